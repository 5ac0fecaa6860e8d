import type { LibraryShapeDef, PlacedBox } from '../../../shape-library/model'
import {
  boxSizeMm,
  clickedBox,
  draggedBox,
  type PlacedOutline,
  placedOutlines,
  usualSizeMm,
} from '../../../shape-library/placement'
import type { CommandPayload } from '../../../shared/document/commands'
import { defaultSewAttributes } from '../../../shared/document/sew-attributes'
import { smoothCurvedOutline } from '../../../shared/geometry/curved-outline'
import { DEFAULT_BORDER } from '../../../shared/sewing/borders'
import { nextRegionAttributes } from '../../../shared/sewing/next-object'
import { commandSeries } from '../../document/command-series'
import { getDesign } from '../../document/open-designs'
import { setSelection } from '../../document/selection'
import { t } from '../../localisation'
import { showNotice } from '../../notices/notices'
import { armTool } from '../armed-tool'
import type { DraggedFrame, GhostOutline } from '../canvas-input'
import { mergeWithNeighbours } from '../finished-region'
import { setToolState } from '../hand'
import { newObject } from '../new-object'
import { nextObject } from '../next-object'
import { storedChoice, storedSwitch } from '../stored-choice'
import type { ToolState } from '../tool-state'

/** Of the rounded rectangle, in millimetres. */
export const roundedCornerMm = storedChoice('quendle.roundedCornerMm', (text) => Number(text) || 3, String)

/** The border of a shape is placed as an object of its own. */
export const splitsBorder = storedSwitch('quendle.splitBorder')

/** The next drag or click puts this shape into the design. */
export function placeShape(shape: LibraryShapeDef): void {
  armTool('presetShape')
  setToolState(placingShape(shape))
}

const placingShape = (shape: LibraryShapeDef): ToolState => ({
  draft: { kind: 'presetShape', shape },
  ghost: (frame) => outlinesOf(shape, frame).flatMap(ghostsOf),
  place(frame) {
    makeObjects(outlinesOf(shape, frame))
    if (!frame.isDrag) tellGrown(shape, boxSizeMm(boxOf(shape, frame)))
    return 'select'
  },
  cancel: () => 'select',
})

const boxOf = (shape: LibraryShapeDef, { from, to, shift, isDrag }: DraggedFrame): PlacedBox =>
  isDrag ? draggedBox(from, to, shift && !shape.regular) : clickedBox(shape, from, getDesign().hoopSize)

const outlinesOf = (shape: LibraryShapeDef, frame: DraggedFrame): PlacedOutline[] =>
  placedOutlines(shape, boxOf(shape, frame), roundedCornerMm.get())

/** Whether the shape would not sew cleanly in the size that is dragged out. */
export const isTooSmall = (shape: LibraryShapeDef, frame: DraggedFrame): boolean =>
  boxSizeMm(boxOf(shape, frame)) < (shape.minSizeMm ?? 0)

/** A click makes a shape larger than usual when it would not sew cleanly otherwise. */
function tellGrown({ minSizeMm = 0, wide }: LibraryShapeDef, sizeMm: number): void {
  if (sizeMm <= usualSizeMm(wide)) return
  const isSmall = sizeMm < minSizeMm
  const toFixed = sizeMm.toFixed(0)
  showNotice({
    source: t('app.shapeLibraryPopover.designElements'),
    tool: t('app.app.placement'),
    text: isSmall
      ? t('app.app.placedToFixedMmSmallestClean', { toFixed, v: minSizeMm.toFixed(0) })
      : t('app.app.placedToFixedMm', { toFixed }),
    kind: isSmall ? 'warn' : 'ok',
  })
}

function ghostsOf(outline: PlacedOutline): GhostOutline[] {
  const { type, points, holes = [], cornerNodes, cornersExplicit, holeCornerNodes } = outline
  if (type === 'runningPattern') return [{ points: smoothCurvedOutline(points, false), isOpen: true }]
  if (type === 'straightBlock') return [points, ...holes].map((ring) => ({ points: ring }))
  return [
    { points: smoothCurvedOutline(points, true, cornerNodes, cornersExplicit) },
    ...holes.map((hole, i) => ({
      points: smoothCurvedOutline(hole, true, holeCornerNodes?.[i], cornersExplicit),
    })),
  ]
}

function makeObjects(outlines: readonly PlacedOutline[]): void {
  const undoGroup = `place-${Date.now()}`
  const ids: string[] = []
  let color: string | null = null
  const objects = outlines.flatMap((outline) => sewn(outline).map((sewing) => ({ ...outline, ...sewing })))
  for (const made of objects) {
    const { id, create, step, ...object } = newObject(undoGroup)
    color ??= object.color
    create({ type: 'CreateShapeWithPoints', payload: { id, color, closed: true, ...made } })
    step(async () => ids.push(id))
  }
  const { tabId, step } = commandSeries(undoGroup)
  step(async (send) => {
    if (ids.length > 1)
      await send({ type: 'GroupShapes', payload: { shapeIds: ids, groupId: `grp-${Date.now()}` } })
    setSelection(ids, tabId)
    if (ids.length === 1) await mergeWithNeighbours(tabId, ids[0])
  })
}

type Sewing = Pick<CommandPayload<'CreateShapeWithPoints'>, 'sewAttributes' | 'borderAttributes'>

/** How the object of an outline is sewn; two objects when its border is to be one of its own. */
function sewn(outline: PlacedOutline): Sewing[] {
  const { type } = outline
  if (type === 'runningPattern') return [{}]
  const next = nextObject.get()
  const { sewAttributes, borderAttributes } = nextRegionAttributes(next, type, outline)
  // A region without a border keeps one that is switched off, for the user to switch on.
  const without = { sewAttributes, borderAttributes: { ...DEFAULT_BORDER, enabled: false } }
  if (!borderAttributes) return [without]
  const border = { ...borderAttributes, holeBorders: true }
  if (!splitsBorder.get() || next.stitch === 'run') return [{ sewAttributes, borderAttributes: border }]
  const unsewn = { ...defaultSewAttributes(type), sewType: 'notSewn' } as const
  return [without, { sewAttributes: unsewn, borderAttributes: border }]
}
