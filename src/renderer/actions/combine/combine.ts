// Merge, Subtract, Intersect and Break apart: several areas become others. The first one in sewing order gives them its
// place, its colour and its sewing.
import { haltSections } from '../../../shared/document/halts'
import { type Shape, sewsSomething } from '../../../shared/document/shape'
import type { BooleanOperation, ShapeComponent } from '../../../shared/outlines/areas/boolean-shapes'
import { isMergeable } from '../../../shared/overlap/mergeable'
import { appBridge } from '../../bridge'
import { readDesign } from '../../document/open-designs'
import { selectMade } from '../../editing/select'
import { t } from '../../localisation'
import { type ActionRun, type Refusal, runAction } from '../run-action'

export const mergeSelected = (): Promise<Refusal> =>
  runAction('combine', async (run) => {
    const mergeable = new Set(run.selected.filter(isMergeable))
    if (mergeable.size < 2) return
    // Each stays on its own fabric, and nothing becomes a ground that isn't sewn.
    const sets = haltSections(run.design.shapes).flatMap((section) =>
      [true, false].map((isSewn) =>
        section.filter((shape) => mergeable.has(shape) && sewsSomething(shape) === isSewn),
      ),
    )
    const meant = sets.filter(({ length }) => length > 1)
    if (!meant.length) throw new Error(t('app.canvasArea.selectedShapesLieApart'))
    const merged: Replaced[] = []
    for (const shapes of meant) {
      const { components, joined } = await appBridge.mergeShapesOutline(shapes)
      if (joined) merged.push({ shapes, contours: components })
    }
    if (!merged.length) throw new Error(t('app.canvasArea.selectedShapesDonTOverlap'))
    await replace(run, merged, 'merged')
  })

const NOTHING_LEFT: Readonly<Record<BooleanOperation, string>> = {
  subtract: 'app.canvasArea.nothingLeftFirstShapeCut',
  intersect: 'app.canvasArea.thoseShapesHaveNoCommon',
  breakApart: 'app.canvasArea.nothingBreakApart',
}

export const combineSelected = (operation: BooleanOperation): Promise<Refusal> =>
  runAction('combine', async (run) => {
    const mergeable = run.selected.filter(isMergeable)
    const isApart = operation === 'breakApart'
    const shapes = isApart ? mergeable.slice(0, 1) : mergeable
    if (shapes.length < (isApart ? 1 : 2)) return
    const { components } = await appBridge.booleanShapes(operation, shapes)
    if (!components.length) throw new Error(t(NOTHING_LEFT[operation]))
    if (isApart && components.length < 2) throw new Error(t('app.canvasArea.shapeHasNoHolesBreak'))
    await replace(run, [{ shapes, contours: components }], 'bool')
  })

interface Replaced {
  readonly shapes: readonly Shape[]
  readonly contours: readonly ShapeComponent[]
}

async function replace(
  { tabId, send, needUnchanged }: ActionRun,
  sets: readonly Replaced[],
  prefix: string,
): Promise<void> {
  needUnchanged(sets.flatMap(({ shapes }) => shapes))
  const stamp = Date.now()
  const undoGroup = `${prefix}:${stamp}`
  const made: string[] = []
  for (const { shapes, contours } of sets) {
    const newIds = contours.map((_, i) => `${prefix}-${stamp}-${made.length + i}`)
    const shapeIds = shapes.map(({ id }) => id)
    await send({ type: 'MergeShapes', payload: { shapeIds, newIds, contours }, undoGroup })
    made.push(...newIds)
  }
  // When one of the objects was deleted meanwhile, the design stays as it is.
  const isThere = (await readDesign(tabId)).shapes.some(({ id }) => id === made[0])
  if (!isThere) throw new Error(t('app.canvasArea.objectsChangedMeanwhile'))
  selectMade(made, tabId)
}
