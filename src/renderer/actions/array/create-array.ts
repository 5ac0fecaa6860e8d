// Array: repeats the selected objects round a centre or in rows and columns.
import type { Command } from '../../../shared/document/commands'
import { groupCloneIds } from '../../../shared/document/edits/paste'
import { boxCentre, pointsBox } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { frameCentre } from '../../../shared/multi-hoop/design-frame'
import { t } from '../../localisation'
import { oneStep, type Refusal, runAction } from '../run-action'
import { circularArrayPlacements, gridArrayOffsets } from './placements'

export interface ArraySettings {
  readonly mode: 'circular' | 'grid'
  /** Round the circle, the original included. */
  readonly count: number
  readonly spanDeg: number
  readonly pivot: 'hoop' | 'selection'
  readonly keepUpright: boolean
  readonly rows: number
  readonly columns: number
  /** From one copy's left or top edge to that of the next. */
  readonly spacingXMm: number
  readonly spacingYMm: number
}

export const DEFAULT_ARRAY: ArraySettings = {
  mode: 'circular',
  count: 8,
  spanDeg: 360,
  pivot: 'hoop',
  keepUpright: false,
  rows: 2,
  columns: 3,
  spacingXMm: 40,
  spacingYMm: 40,
}

/** The most objects that one array may add to a design. */
const ARRAY_MAX_NEW_SHAPES = 400

export const copiesPlanned = ({ mode, count, rows, columns }: ArraySettings): number =>
  Math.max(0, (mode === 'circular' ? Math.round(count) : Math.round(rows) * Math.round(columns)) - 1)

export const createArray = (settings: ArraySettings): Promise<Refusal> =>
  runAction('layout', async ({ design, selection, selected, send }) => {
    if (!selection.length) throw new Error(t('app.uiToolPanel.selectObjectSRepeatFirst'))
    const box = pointsBox(selected.flatMap(({ points }) => points))
    if (!box) return

    const copies = placements(settings, boxCentre(box), frameCentre(design))
    const newShapeCount = copies.length * selection.length
    if (!newShapeCount) throw new Error(t('app.canvasArea.arrayMakesNoCopiesRaise'))
    if (newShapeCount > ARRAY_MAX_NEW_SHAPES) {
      const limit = { newShapeCount, ARRAY_MAX_NEW_SHAPES }
      throw new Error(t('app.canvasArea.wouldCreateNewShapeCountShapesLimit', limit))
    }

    const stamp = Date.now()
    const commands = copies.flatMap(({ dx, dy, turns }, i): Command[] => {
      const newIds = selection.map((_, place) => `arr-${stamp}-${i + 1}-${place}`)
      const newGroupIds = groupCloneIds(design.shapes, selection, `${stamp}-${i + 1}`)
      return [
        { type: 'DuplicateShapes', payload: { shapeIds: selection, newIds, dx, dy, newGroupIds } },
        ...turns.map(({ degrees, pivot }): Command => {
          const payload = { shapeIds: newIds, degrees, pivotX: pivot.x, pivotY: pivot.y }
          return { type: 'RotateShapes', payload }
        }),
      ]
    })
    const label =
      settings.mode === 'circular' ? t('app.canvasArea.circularArray') : t('app.canvasArea.stepRepeat')
    await send(oneStep(label, commands))
  })

interface Placement {
  readonly dx: number
  readonly dy: number
  readonly turns: readonly { readonly degrees: number; readonly pivot: Point }[]
}

function placements(settings: ArraySettings, motif: Point, hoop: Point): Placement[] {
  const { rows, columns, spacingXMm, spacingYMm, count, spanDeg, keepUpright } = settings
  if (settings.mode === 'grid') {
    return gridArrayOffsets(rows, columns, spacingXMm, spacingYMm).map((offset) => ({ ...offset, turns: [] }))
  }
  const pivot = settings.pivot === 'hoop' ? hoop : motif
  return circularArrayPlacements(count, spanDeg, pivot, motif, keepUpright).map(
    ({ degrees, uprightPivot }) => ({
      dx: 0,
      dy: 0,
      turns: [{ degrees, pivot }, ...(uprightPivot ? [{ degrees: -degrees, pivot: uprightPivot }] : [])],
    }),
  )
}
