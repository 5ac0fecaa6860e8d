// Merge, Subtract, Intersect and Break apart: several areas become others. The first one in sewing order gives them its
// place, its colour and its sewing.
import type { Shape } from '../../../shared/document/shape'
import type { BooleanOperation, ShapeComponent } from '../../../shared/outlines/areas/boolean-shapes'
import { isMergeable } from '../../../shared/overlap/mergeable'
import { appBridge } from '../../bridge'
import { readDesign } from '../../document/command-series'
import { selectMade } from '../../editing/select'
import { t } from '../../localisation'
import { type ActionRun, type Refusal, runAction } from '../run-action'

export const mergeSelected = (): Promise<Refusal> =>
  runAction('combine', async (run) => {
    const shapes = run.selected.filter(isMergeable)
    if (shapes.length < 2) return
    const { components } = await appBridge.mergeShapesOutline(shapes)
    if (components.length >= shapes.length) throw new Error(t('app.canvasArea.selectedShapesDonTOverlap'))
    await replace(run, shapes, components, 'merged')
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
    await replace(run, shapes, components, 'bool')
  })

async function replace(
  { tabId, send, needUnchanged }: ActionRun,
  shapes: readonly Shape[],
  contours: readonly ShapeComponent[],
  prefix: string,
): Promise<void> {
  needUnchanged(shapes)
  const stamp = Date.now()
  const newIds = contours.map((_, i) => `${prefix}-${stamp}-${i}`)
  const shapeIds = shapes.map(({ id }) => id)
  await send({ type: 'MergeShapes', payload: { shapeIds, newIds, contours } })
  // When one of the objects was deleted meanwhile, the design stays as it is.
  const isThere = (await readDesign(tabId)).shapes.some(({ id }) => id === newIds[0])
  if (!isThere) throw new Error(t('app.canvasArea.objectsChangedMeanwhile'))
  selectMade(newIds, tabId)
}
