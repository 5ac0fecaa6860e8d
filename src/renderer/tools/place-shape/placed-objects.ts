// The objects that a ready shape becomes, each sewn as the user chose for new objects and as its size allows.
import { type BorderRoom, borderRoom } from '../../../shape-library/finest-detail'
import type { LibraryShapeDef } from '../../../shape-library/model'
import type { CommandPayload } from '../../../shared/document/commands'
import { defaultSewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { PlacedBox } from '../../../shared/geometry/figures'
import { DEFAULT_BORDER } from '../../../shared/sewing/borders'
import { type NextObject, nextRegionAttributes } from '../../../shared/sewing/next-object'
import { alikeParts, isExactLike, type Likeness, sewnAlike } from './alike-parts'
import { fittingSewing } from './fitting-sewing'
import { boxSizeMm, type PlacedOutline, placedOutlines } from './placement'

export interface PlacingChoices {
  readonly next: Pick<NextObject, 'stitch' | 'border'>
  /** A border is to be an object of its own. */
  readonly splitsBorder: boolean
  /** Of a rounded rectangle. */
  readonly cornerRadiusMm: number
}

type Sewing = Pick<
  CommandPayload<'CreateShapeWithPoints'>,
  'sewAttributes' | 'borderAttributes' | 'directionLines'
>
export type PlacedObject = PlacedOutline & Sewing

export const placedObjects = (...placing: Parameters<typeof partsPlaced>): PlacedObject[] =>
  [...partsPlaced(...placing)].flat()

/** Part by part: a large drawing takes so long that the window would stand still meanwhile. */
export function* partsPlaced(
  shape: LibraryShapeDef,
  box: PlacedBox,
  choices: PlacingChoices,
): Generator<PlacedObject[]> {
  const { stitch, border } = choices.next
  const rooms =
    border && stitch !== 'run' ? borderRoom(shape.parts, boxSizeMm(box), DEFAULT_BORDER.widthMm!) : []
  const outlines = placedOutlines(shape, box, choices.cornerRadiusMm)
  const likes = alikeParts(outlines)
  for (const [part, outline] of outlines.entries())
    yield sewn(outline, likes[part], choices, rooms[part]).map((sewing) => ({ ...outline, ...sewing }))
}

/** How the object of an outline is sewn; two objects when its border is to be one of its own. */
function sewn(
  outline: PlacedOutline,
  like: Likeness | null,
  { next, splitsBorder }: PlacingChoices,
  room?: BorderRoom,
): Sewing[] {
  const { type } = outline
  if (type === 'runningPattern') return [{}]
  if (next.stitch === 'run') {
    const { sewAttributes, borderAttributes } = nextRegionAttributes(next, type)
    return [
      { sewAttributes, borderAttributes: borderAttributes && { ...borderAttributes, holeBorders: true } },
    ]
  }
  const { stitch } = next
  const fitting = (part: PlacedOutline) => fittingSewing(stitch, type, part, room)
  const model = like && fitting(like.part)
  const isLaid = model && (!model.directionLines || isExactLike(like, outline))
  const body = isLaid ? sewnAlike(model, like, outline.points) : fitting(outline)
  // A region without a border keeps one that is switched off, for the user to switch on.
  const without = { ...body, borderAttributes: { ...DEFAULT_BORDER, enabled: false } }
  // Where satin takes the place of rows its edge is as clean as a border.
  const hasEdge = next.stitch === 'fill' && body.sewAttributes.sewType === 'satin'
  if (!room?.outline || hasEdge) return [without]
  const borderAttributes = { ...DEFAULT_BORDER, holeBorders: room.holes }
  if (!splitsBorder) return [{ ...body, borderAttributes }]
  const sewAttributes = { ...defaultSewAttributes(type), sewType: 'notSewn' } as const
  return [without, { sewAttributes, borderAttributes }]
}
