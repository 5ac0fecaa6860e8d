// The edges of a block as borders follow them. Where a hole is open at the outline they lead round it, not across.
import type { Immutable } from '../../document/immutable'
import { type SewType, sewsAcrossHoles } from '../../document/settings/sew-types'
import { boxContains, boxesMeet, pointsBox } from '../../geometry/box'
import { type Point, pointDistance } from '../../geometry/point'
import { ringRegions } from '../../geometry/regions/region-operations'
import { ringContains } from '../../geometry/ring'
import { sewnHoles, sewnOutline } from '../shape-outline'
import { holesAsShapes, type OutlinedShape } from './shaped-outline'

type EdgedShape = OutlinedShape & {
  readonly sewAttributes: { readonly sewType: SewType }
  readonly appliqueAttributes?: Immutable<{ enabled: boolean; traceHoles?: boolean }>
}

/** In document units. */
const SAME_PLACE = 1e-3

/** Each edge as a shape of its own. A block that its holes cut apart has several outlines. */
export function edgesAsShapes<S extends EdgedShape>(shape: S): { outlines: S[]; holes: S[] } {
  const drawn = { outlines: [shape], holes: holesAsShapes(shape) }
  if (drawn.holes.length === 0 || coversHoles(shape)) return drawn
  const outline = sewnOutline(shape)
  const rings = sewnHoles(shape).filter(({ length }) => length >= 3)
  if (lieApartWithin(outline, rings)) return drawn
  const parts = ringRegions(outline, rings)
  const holes = parts.flatMap((part) => part.holes)
  if (parts.length === 0 || holes.length === rings.length) return drawn

  const edge = (points: readonly Point[]): S => {
    // Nodes with corner settings of their own have another number in the ring, unless a hole has taken them.
    const cornersAt = shape.cornersAt?.flatMap((corner) => {
      const place = shape.points[corner.node]
      const node = place ? points.findIndex((point) => pointDistance(point, place) < SAME_PLACE) : -1
      return node < 0 ? [] : { ...corner, node }
    })
    return { ...shape, type: 'straightBlock', points, holes: undefined, cornerNodes: undefined, cornersAt }
  }
  return { outlines: parts.map(({ points }) => edge(points)), holes: holes.map(edge) }
}

/** Whether thread or fabric lies over the holes, too. */
const coversHoles = ({ sewAttributes, appliqueAttributes: applique }: EdgedShape): boolean =>
  applique?.enabled ? !applique.traceHoles : sewsAcrossHoles(sewAttributes.sewType)

function lieApartWithin(outline: readonly Point[], holes: readonly (readonly Point[])[]): boolean {
  const boxes = holes.map((hole) => pointsBox(hole)!)
  return holes.every(
    (hole, i) =>
      !boxes.some((box, k) => k > i && boxesMeet(box, boxes[i])) &&
      hole.every((point) => ringContains(outline, point)) &&
      !outline.some((point) => boxContains(boxes[i], point) && ringContains(hole, point)),
  )
}
