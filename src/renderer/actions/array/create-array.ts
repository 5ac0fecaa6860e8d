// Array: repeats the selected objects with their shadows, round a centre or in rows and columns.
import type { Command } from '../../../shared/document/commands'
import { groupCloneIds } from '../../../shared/document/edits/paste'
import { copyIds, idsWithoutShadows, withShadows } from '../../../shared/document/edits/shadows'
import type { Shape } from '../../../shared/document/shape'
import { boxCentre } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { frameCentre } from '../../../shared/multi-hoop/design-frame'
import { readDesign } from '../../document/open-designs'
import { newStamp } from '../../document/shape-ids'
import { t } from '../../localisation'
import { shapesBox } from '../../stage/objects/boxes'
import { oneStep, type Refusal, runAction } from '../run-action'
import { lineByLine } from './line-by-line'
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
  runAction('layout', async ({ tabId, design, selection, selected, send }) => {
    if (!selection.length) throw new Error(t('app.uiToolPanel.selectObjectSRepeatFirst'))
    const box = shapesBox(selected)
    if (!box) return

    const copies = placements(settings, boxCentre(box), frameCentre(design))
    const shapeIds = withShadows(design.shapes, selection)
    const newShapeCount = copies.length * shapeIds.length
    if (!newShapeCount) throw new Error(t('app.canvasArea.arrayMakesNoCopiesRaise'))
    if (newShapeCount > ARRAY_MAX_NEW_SHAPES) {
      const limit = { newShapeCount, ARRAY_MAX_NEW_SHAPES }
      throw new Error(t('app.canvasArea.wouldCreateNewShapeCountShapesLimit', limit))
    }

    const label =
      settings.mode === 'circular' ? t('app.canvasArea.circularArray') : t('app.canvasArea.stepRepeat')
    const commands = copyCommands(design.shapes, shapeIds, copies)
    const undoGroup = `array:${copies[0].stamp}`
    await send({ ...oneStep(label, commands), undoGroup })
    if (!selected.some(({ haltAfter }) => haltAfter)) return
    const { shapes } = await readDesign(tabId)
    const order = lineByLine(shapes, [shapeIds, ...copies.map(({ stamp }) => copyIds(shapeIds, stamp))])
    if (order) await send({ type: 'ReorderShapes', payload: { order }, undoGroup })
  })

function copyCommands(
  shapes: readonly Shape[],
  shapeIds: readonly string[],
  placements: readonly Placement[],
): Command[] {
  const throwers = new Set(idsWithoutShadows(shapeIds))
  const shadows: Command[] = []
  const others: Command[] = []
  for (const { dx, dy, turns, stamp } of placements) {
    const newIds = copyIds(shapeIds, stamp)
    const newGroupIds = groupCloneIds(shapes, shapeIds, stamp)
    const copy = (isWanted: (id: string) => boolean) => {
      const places = shapeIds.flatMap((id, place) => (isWanted(id) ? place : []))
      const [from, to] = [shapeIds, newIds].map((ids) => places.map((place) => ids[place]))
      return {
        type: 'DuplicateShapes',
        payload: { shapeIds: from, newIds: to, dx, dy, newGroupIds },
      } as const
    }
    if (throwers.size < shapeIds.length) shadows.push(copy((id) => !throwers.has(id)))
    const made = copy((id) => throwers.has(id))
    others.push(made)
    // Their shadows turn with them.
    for (const { degrees, pivot } of turns) {
      const payload = { shapeIds: made.payload.newIds, degrees, pivotX: pivot.x, pivotY: pivot.y }
      others.push({ type: 'RotateShapes', payload })
    }
  }
  // All shadows are sewn first, or the thread would change for every copy.
  return [...shadows, ...others]
}

interface Placement {
  /** The time in the ids of the copy. */
  readonly stamp: number
  readonly dx: number
  readonly dy: number
  readonly turns: readonly { readonly degrees: number; readonly pivot: Point }[]
}

function placements(settings: ArraySettings, motif: Point, hoop: Point): Placement[] {
  const { rows, columns, spacingXMm, spacingYMm, count, spanDeg, keepUpright } = settings
  if (settings.mode === 'grid') {
    return gridArrayOffsets(rows, columns, spacingXMm, spacingYMm).map((offset) => ({
      ...offset,
      turns: [],
      stamp: newStamp(),
    }))
  }
  const pivot = settings.pivot === 'hoop' ? hoop : motif
  return circularArrayPlacements(count, spanDeg, pivot, motif, keepUpright).map(
    ({ degrees, uprightPivot }) => ({
      ...{ dx: 0, dy: 0, stamp: newStamp() },
      turns: [{ degrees, pivot }, ...(uprightPivot ? [{ degrees: -degrees, pivot: uprightPivot }] : [])],
    }),
  )
}
