/*
 * Cuts objects along a drawn line and leaves selected what lies on side 1 of it. Targets are
 * picked from a freshly read design, the bridge works out the pieces, and one SliceShapes command
 * carries all the cuts. Refusals from picking and from slicing end up in the same note, which goes
 * back through the callback.
 */
import type { SlicePiece } from '../../../shared/document/commands/geometry-payloads'
import { shapesNamed } from '../../../shared/document/named-shapes'
import type { Point } from '../../../shared/geometry/point'
import { sideOfCut } from '../../../shared/outlines/slicing/cut'
import type { SliceResult } from '../../../shared/outlines/slicing/slice-shapes'
import { appBridge } from '../../bridge'
import { commandSeries } from '../../document/command-series'
import { getDesign, readDesign } from '../../document/open-designs'
import { getSelection, setSelection } from '../../document/selection'
import { nextShapeId } from '../../document/shape-ids'
import { t } from '../../localisation'
import { shownObjects } from '../../view/shown-objects'
import { type NotCut, sliceNote, sliceTargets } from './targets'

/** Cuts the objects along a line and selects what lies to its right; tells what could not be cut, or null. */
export function cutObjects(cut: readonly Point[], tell: (note: string | null) => void): void {
  const { tabId, step } = commandSeries()
  const shown = new Set(shownObjects())
  // Noted before the step runs. It lists what is hidden rather than what is shown, so an object
  // added to the design in between still counts as in reach.
  const unseen = new Set(getDesign().shapes.flatMap((shape) => (shown.has(shape) ? [] : shape.id)))
  step(async (send) => {
    const { shapes } = await readDesign(tabId)
    const selection = getSelection(tabId)
    // Nobody means to cut what is hidden, unless it is selected.
    const inReach = selection.length ? shapes : shapes.filter(({ id }) => !unseen.has(id))
    const { ids, refused } = sliceTargets(inReach, cut, selection)
    const targets = shapesNamed(shapes, ids)

    const notCut: NotCut[] = [...refused]
    const cuts: { shapeId: string; pieces: SlicePiece[] }[] = []
    const toSelect: string[] = []
    for (const result of targets.length ? await sliced(targets, cut) : []) {
      const { shapeId } = result
      if ('refused' in result) {
        notCut.push({ id: shapeId, why: result.refused })
        if (result.error) console.error('[tools] An object could not be cut:', result.error)
      } else {
        const pieces = result.pieces.map(({ side, type, ...geometry }) => {
          // Ids are given before the command is sent, so the pieces to select are known without
          // reading the design again.
          const id = nextShapeId()
          if (side === 1) toSelect.push(id)
          return { id, ...geometry }
        })
        cuts.push({ shapeId, pieces })
      }
    }
    const note = sliceNote(notCut)
    // Without cuts and without refusals, the line crossed nothing.
    if (!cuts.length) return tell(note ?? t('app.toolState.nothingCutLineCrossesNo'))
    // When the command fails, the selection stays as it was.
    if (!(await send({ type: 'SliceShapes', payload: { cuts } })).ok) return tell(note)

    const wasCut = new Set(cuts.map(({ shapeId }) => shapeId))
    // Selected objects that were not cut, refused ones included, stay selected if the mean of
    // their points is on side 1. Empty ones drop out first, since their mean would be 0 / 0.
    const untouched = shapes.filter(
      ({ id, points }) =>
        selection.includes(id) &&
        !wasCut.has(id) &&
        points.length &&
        sideOfCut(cut, pointsMean(points)) === 1,
    )
    setSelection([...toSelect, ...untouched.map(({ id }) => id)], tabId)
    tell(note)
  })
}

async function sliced(
  targets: Parameters<typeof appBridge.sliceShapes>[0],
  cut: readonly Point[],
): Promise<SliceResult[]> {
  try {
    return (await appBridge.sliceShapes(targets, cut)).results
  } catch (error) {
    console.error('[tools] The cut failed:', error)
    // A failed call becomes one refusal for each target, so the caller needs no separate path for
    // it.
    return targets.map(({ id }) => ({ shapeId: id, refused: 'failed' }))
  }
}

function pointsMean(points: readonly Point[]): Point {
  // Points (0, 0), (4, 0), (4, 2) and (0, 2) sum to (8, 4), which gives the mean (2, 1).
  const sum = points.reduce((total, { x, y }) => ({ x: total.x + x, y: total.y + y }), { x: 0, y: 0 })
  return { x: sum.x / points.length, y: sum.y / points.length }
}
