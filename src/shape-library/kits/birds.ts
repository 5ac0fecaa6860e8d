// What birds are put together from: wings, legs, and what they sit on. They look to the right and stand on the line
// y = 0; a twig lies under it.
import { vectorAngle } from '../../shared/geometry/angle'
import type { Point } from '../../shared/geometry/point'
import { polylineAt, polylineLength } from '../../shared/geometry/polyline'
import { corner, fused, k, layered, type Node, type Piece, smoothed, stroke, taper } from '../drawing'
import { placeOn, pointOff } from '../drawing/words/ways'

interface Wing {
  /** From the shoulder along the front edge to the root of the last feather. */
  readonly arm: Piece
  readonly thick?: number
  readonly feathers: number
  readonly wide: number
  /** Length and direction of the feather at the shoulder, and of the last one. */
  readonly first: readonly [length: number, degrees: number]
  readonly last: readonly [length: number, degrees: number]
}

/** An open wing, feather by feather. */
export const openWing = ({ arm, thick = 9, feathers, wide, first, last }: Wing): Piece => {
  const way = stroke(thick, arm)
  const blades = Array.from({ length: feathers }, (_, i) => {
    const share = i / (feathers - 1)
    const [length, degrees] = [0, 1].map((of) => first[of] + (last[of] - first[of]) * share)
    const root = polylineAt(arm.nodes, share * polylineLength(arm.nodes))
    return k`0 ${-wide / 2} c, ${0.7 * length} ${-wide / 2}, ${length} ${-0.1 * wide},
      ${0.94 * length} ${0.3 * wide}, ${0.7 * length} ${wide / 2}, 0 ${wide / 2} c`.at(
      root.x,
      root.y,
      degrees,
    )
  })
  return smoothed(fused(way, blades), 0.24 * wide)
}

/** The tips of flight feathers along a way, each reaching on towards its end. They grow to the left of the way. */
export const plumes = (way: Iterable<Point>, count: number, length: (index: number) => number): Piece => {
  const line = [...way]
  const node = (i: number, share: number, out: number): Node => {
    const place = placeOn(line, Math.min(1, (i + share) / count))
    return pointOff(place.point, place.out, out * length(i))
  }
  const feathers = Array.from({ length: count }, (_, i) => [
    corner(node(i, 0, 0)),
    node(i, 0.4, 0.72),
    node(i, 0.8, 1),
    node(i, 1, 0.86),
    corner(node(i, 1.08, 0.5)),
  ])
  return k`${feathers.flat()}`
}

/** A wing that beats upwards, drawn about its shoulder. */
export const RAISED_WING = k`${plumes(k`-24 4, -30 -18, -28 -42, -16 -64`, 5, (i) => 8 + i)}, -12 -76, -4 -82, 4 -78,
  12 -56,
  14 -30, 8 4 c`

/** The right wing of a bird that faces us, both of them raised, drawn about its breast. */
export const SPREAD_WING = k`4 -10, 14 -22, 28 -44, 46 -64, 60 -72, ${plumes(
  k`66 -64, 70 -38, 58 -10, 36 6, 14 12`,
  6,
  () => 9,
)}, 8 16`

/** A bird in flight, from the side: the near wing before its body, the far one behind. */
export const inFlight = (body: Piece, near: Piece, far: Piece): Piece[] =>
  layered([near, body, far], { gap: 3.6, opening: 1.6 })

/** Legs that grip a twig, by the places of their feet and how high the belly is. */
export const onTwig = (
  feet: readonly number[],
  belly: number,
  twig = k`-52 5, -20 3.6, 20 3.4, 54 1.4`,
): Piece[] => [
  stroke(taper(7.6, 5.6), twig),
  ...feet.flatMap((x) => [stroke(4, k`${x - 2} ${belly}, ${x} 2`), stroke(5, k`${x - 3} 0, ${x + 5} 0`)]),
]

/** A leg with its toes on the ground. */
export const leg = (x: number, belly: number, { lean = 0, toes = 9, wide = 3.8 } = {}): Piece[] => [
  stroke(wide, k`${x - lean} ${belly}, ${x} -2.4`),
  k`${x - 0.7 * toes} -1.6 c, ${x - 0.7 * toes} 0 c, ${x + toes} 0 c, ${x + toes} -1.8 c, ${x + 0.5 * toes} -3.6,
    ${x + 0.5 * wide} ${-1.6 * wide} c, ${x - 0.5 * wide} ${-1.6 * wide} c, ${x - 0.4 * toes} -3`,
]

/** A band of water with so many crests. */
export const ripples = (from: number, to: number, y: number, crests = 4): Piece =>
  stroke(
    3.8,
    Array.from({ length: 4 * crests + 1 }, (_, i) => ({
      x: from + ((to - from) * i) / (4 * crests),
      y: y - 1.8 * Math.sin((Math.PI * i) / 2),
    })),
  )

/** A white patch, pointed at both ends. */
export const patch = (x: number, y: number, toX: number, toY: number, width: number): Piece => {
  const length = Math.hypot(toX - x, toY - y)
  const edge = k`0.25 0.4, 0.5 0.5, 0.75 0.4`.scaled(length, width)
  return k`0 0 c, ${edge.flipped().nodes.toReversed()}, ${length} 0 c, ${edge.nodes.toReversed()}`.at(
    x,
    y,
    vectorAngle({ x: toX - x, y: toY - y }),
  )
}
