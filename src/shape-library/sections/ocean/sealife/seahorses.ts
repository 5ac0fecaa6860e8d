// Seahorses. They look to the right, and the tail curls forwards.
import { behind, k, limb, type Node, type Piece, stroke, taper } from '../../../drawing'
import { coil } from '../../../kits/limb-ways'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

/**
 * A short stem, then the coil. At 180 degrees and radius 14 the coil begins at x 14.5 - 14 = 0.5,
 * right below the last node of the stem. Change the centre and the first radius together, or the
 * tail gets a kink.
 */
const TAIL = [
  ...k`1.5 -29, 0.5 -23`,
  ...coil({ x: 14.5, y: -14, from: 180, turns: -0.95, radii: [14, 4.5], steps: 14 }),
]

/** Between its belly and its back comes the tail. */
const upright = (tail: Iterable<Node>): Piece =>
  k`8 -124 c, 11 -115, 17 -110, 25 -104, 38 -102.5, 41 -103.5 c, 40 -98.15, 39 -93 c, 36 -95, 24 -95, 17 -92, 13 -87,
    16 -80, 22 -71, 24 -59, 20 -45, 13 -35, 7 -28.5, ${tail}, -5 -31, -9 -42, -12 -51 c, -23 -54, -27 -66, -24 -77,
    -13 -76 c, -10 -84, -9 -92, -12 -99 c, -17 -103 c, -11 -108 c, -12 -115 c, -4 -115 c, -1 -122 c, 3 -118`

const RINGS = [
  k`-4 -39, 4 -37, 12 -41`,
  k`-6 -49, 5 -47, 17 -51`,
  k`-7 -60, 6 -58, 19 -61`,
  k`-6 -71, 6 -69, 17 -71`,
].map((way) => slot(way, 2.7))

export const seahorse = (): Piece => upright(limb(TAIL, taper(9.5, 3.8))).holed(dot(6, -105.5, 1.9), RINGS)

/**
 * The body is built once without holes: that plain shape is what the stalk passes behind, with a
 * gap of 2.7, while the returned animal gets its eye and rings.
 */
export function holdingOn(): Piece[] {
  const tail = [
    ...k`1.5 -29, 0.5 -23`,
    ...coil({ x: 12.5, y: -15, from: 180, turns: -0.8, radii: [12, 8.4], steps: 12 }),
  ]
  const animal = upright(limb(tail, taper(9.5, 3.8)))
  return [
    animal.holed(dot(6, -105.5, 1.9), RINGS),
    ...behind(stroke(5, k`-40 -6, 60 -26`), [animal], { gap: 2.7 }),
  ]
}

export function pair(): Piece[] {
  const left = upright(limb(TAIL, taper(9.5, 3.8)))
    .holed(dot(5, -105.5, 2.3))
    .turned(9, 5, -60)
  // Measured after the turn, because turning moves the snout. The shift puts the rightmost node at
  // x -1.8, so the mirrored twin begins at 1.8 and 3.6 remains between them.
  const snout = Math.max(...left.nodes.map(({ x }) => x))
  const placed = left.at(-1.8 - snout, 0)
  return [placed, placed.mirrored()]
}

/**
 * The pupil is a piece of its own inside the eye's hole. It lies about 1.5 off the centre with a
 * radius of 2.1, so at least 1 of the hole's 4.6 stays open around it.
 */
export function little(): Piece[] {
  const tail = [
    ...k`3.5 -27, 1.5 -19`,
    ...coil({ x: 9.5, y: -10, from: 180, turns: -0.82, radii: [8, 4.8], steps: 10 }),
  ]
  return [
    k`7 -108 c, 8 -101, 18 -95, 25 -85, 36 -83, 46 -86 c, 49 -84 c, 49 -70 c, 46 -68 c, 36 -71, 26 -69, 19 -62, 16 -57,
      21 -48, 21 -39, 15 -30, 9 -25, ${limb(tail, taper(9.5, 4.2))}, -3 -28, -8 -36, -10 -41 c, -20 -37 c, -27 -46, -24 -60 c, -11 -57 c,
      -14 -62, -20 -70, -22 -80, -18 -91, -14 -96 c, -18 -105 c, -15 -107 c, -7 -102 c, -3 -113 c, 0 -113 c, 3 -103 c,
      5 -109 c`.holed(dot(7, -81, 4.6)),
    dot(8.4, -80.5, 2.1).detail(),
  ]
}
