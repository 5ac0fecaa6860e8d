// A castle, a crown and a tail of straight edges.
import { both, half, k, type Node, ngon, type Piece, spot } from '../../../drawing'
import { TAIL } from './water'

/**
 * An opening with upright walls and a pointed top. For arched(0, -3, 7, -24) the walls stand at x
 * -7 and 7 and rise from -3 to -17, the shoulders lie at -22.25 and the peak at -24.
 */
const arched = (x: number, foot: number, across: number, top: number): Piece =>
  k`${x - across} ${foot}, ${x - across} ${top + across}, ${x - 0.5 * across} ${top + 0.25 * across}, ${x} ${top},
    ${x + 0.5 * across} ${top + 0.25 * across}, ${x + across} ${top + across}, ${x + across} ${foot}`.straight()

const octagon = (x: number, y: number, radius: number): Piece => ngon(8, radius, 22.5).straight().at(x, y)

/** Its spires are shells; bubbles rise beside them. */
export const castle = (): Piece[] => [
  half`0 -124, 5 -111, 3.6 -110, 9.5 -98, 7.6 -97, 16 -84, 12.5 -84, 12.5 -50, 16.5 -50, 16.5 -55, 21 -55, 21 -50,
    25 -50, 25 -64, 22 -64, 28 -79, 26.8 -80, 33 -99, 39.2 -80, 38 -79, 44 -64, 41 -64, 41 -7, 45 -7, 45 0, 0 0`
    .straight()
    .holed(arched(0, -3, 7, -24), arched(0, -60, 2.6, -73.5), both(arched(33, -36, 2.5, -49.5))),
  octagon(38.5, -108.5, 3.2),
  octagon(45, -119.5, 4.6).holed(octagon(45, -119.5, 2.2)),
  octagon(40, -133, 5.6).holed(octagon(40, -133, 2.9)),
  k`-52.6 0, -50.1 -11, -54.1 -22, -50.1 -33, -54.1 -44, -51.1 -54, -55 -63, -55.9 -54, -58.9 -44, -54.9 -33,
    -58.9 -22, -54.9 -11, -57.4 0`.straight(),
]

/** A scallop that stands on the band. */
function fan(x: number, radius: number, scallops: number): Node[] {
  // The centre floats above the band by 0.3 of the radius: y -21 for a radius of 20. rib uses the
  // same formula and must keep to it.
  const y = -15 - 0.3 * radius
  // Odd points lie on the full radius and even ones at 0.9 of it, so the rim starts and ends in a
  // dip. Four scallops give nine points, 13.75 degrees apart, from 215 to 325, evenly about
  // straight up.
  const rim = Array.from({ length: 2 * scallops + 1 }, (_, i) =>
    spot((i % 2 ? 1 : 0.9) * radius, 215 + (110 * i) / (2 * scallops), x, y),
  )
  return [{ x: x - 0.32 * radius, y: -15 }, ...rim, { x: x + 0.32 * radius, y: -15 }]
}

/**
 * Drawn pointing right, then turned by aside - 90, so that 0 stands upright.
 */
const rib = (x: number, radius: number, aside: number): Piece =>
  k`${0.35 * radius} -1.3, ${0.7 * radius} -1.3, ${0.7 * radius} 1.3, ${0.35 * radius} 1.3`
    .straight()
    .at(x, -15 - 0.3 * radius, aside - 90)

/**
 * The fans are spliced in from left to right, with their feet on the band's top edge at -15.
 */
export const crown = (): Piece =>
  k`-48 0, -48 -15, ${fan(-33, 13, 3)}, -22.6 -15, -20.2 -36, -18.8 -36, -16 -15, ${fan(0, 20, 4)}, 16 -15, 18.8 -36,
    20.2 -36, 22.6 -15, ${fan(33, 13, 3)}, 48 -15, 48 0`
    .straight()
    .holed(
      [-32, -16, 0, 16, 32].map((x) => octagon(x, -7.5, 2.5)),
      [-30, 0, 30].map((aside) => rib(0, 20, aside)),
      both(rib(33, 13, 0)),
    )

/**
 * Corners always stay, and of the other nodes only those at even places. The place is counted in
 * the full list, so a node added to TAIL changes which of the later ones survive.
 */
export const tail = (): Piece =>
  k`${TAIL.nodes.filter(({ corner }, i) => corner || i % 2 === 0)}`
    .straight()
    .holed(k`-4 -24, 1 -30, 6 -24, 1 -27`.straight(), k`-6 -46, -1 -52, 4 -46, -1 -49`.straight())
