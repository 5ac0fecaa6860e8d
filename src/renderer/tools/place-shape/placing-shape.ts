import { smoothCurvedOutline } from '../../../shared/geometry/curved-outline'
import { DEFAULT_BORDER } from '../../../shared/sewing/borders'
import { nextRegionAttributes } from '../../../shared/sewing/next-object'
import { getDesign } from '../../document/open-designs'
import { setSelection } from '../../document/selection'
import type { LibraryShapeDef } from '../../shape-library/model'
import { clickedBox, draggedBox, type PlacedOutline, placedOutlines } from '../../shape-library/placement'
import { armTool } from '../armed-tool'
import type { DraggedFrame, GhostOutline } from '../canvas-input'
import { mergeWithNeighbours } from '../finished-region'
import { gesture } from '../gesture'
import { setToolState } from '../hand'
import { newObject } from '../new-object'
import { nextObject } from '../next-object'
import { storedChoice } from '../stored-choice'
import type { ToolState } from '../tool-state'

/** Of the rounded rectangle, in millimetres. */
export const roundedCornerMm = storedChoice('quendle.roundedCornerMm', (text) => Number(text) || 3, String)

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
    return 'select'
  },
  cancel: () => 'select',
})

function outlinesOf(shape: LibraryShapeDef, { from, to, shift, isDrag }: DraggedFrame): PlacedOutline[] {
  const box = isDrag
    ? draggedBox(from, to, shift && !shape.regular)
    : clickedBox(shape, from, getDesign().hoopSize)
  return placedOutlines(shape, box, roundedCornerMm.get())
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
  const ids: string[] = []
  let color: string | null = null
  for (const outline of outlines) {
    const { id, create, step, ...object } = newObject()
    color ??= object.color
    create({
      type: 'CreateShapeWithPoints',
      payload: { id, color, closed: true, ...outline, ...sewing(outline) },
    })
    step(async () => ids.push(id))
  }
  const { tabId, step } = gesture()
  step(async (send) => {
    if (ids.length > 1)
      await send({ type: 'GroupShapes', payload: { shapeIds: ids, groupId: `grp-${Date.now()}` } })
    setSelection(ids, tabId)
    if (ids.length === 1) await mergeWithNeighbours(tabId, ids[0])
  })
}

/** A region without a border keeps one that is switched off, for the user to switch on. */
function sewing(outline: PlacedOutline) {
  if (outline.type === 'runningPattern') return {}
  const { sewAttributes, borderAttributes } = nextRegionAttributes(nextObject.get(), outline.type, outline)
  const border = borderAttributes
    ? { ...borderAttributes, holeBorders: true }
    : { ...DEFAULT_BORDER, enabled: false }
  return { sewAttributes, borderAttributes: border }
}
