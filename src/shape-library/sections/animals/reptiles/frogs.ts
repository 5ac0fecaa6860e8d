// Frogs, toads, tadpoles and a salamander. They face right and sit on the line y = 0.
import { both, crease, dot, fused, half, k, layered, limb, type Piece, slot, stroke } from '../../../drawing'

/** Toes from an ankle, each at its angle. */
const toes = (x: number, y: number, angles: readonly number[], length: number, width = 4.4): Piece[] =>
  angles.map((degrees) => stroke(width, k`0 0, ${length} 0`).at(x, y, degrees))

/** With round tips. */
const pads = (x: number, y: number, angles: readonly number[], length: number): Piece[] => [
  ...toes(x, y, angles, length, 3.6),
  ...angles.map((degrees) => dot(length, 0, 3.4).at(x, y, degrees)),
]

/** Its head up, its long hind leg folded. */
export const bullfrog = (): Piece =>
  fused(
    k`70 -64 c, 73 -57, 70 -50, 60 -45, 50 -40, 42 -30, 32 -22, 12 -16, -10 -12, -30 -8, -44 -8, -46 -18,
      -36 -32, -20 -46, -4 -60, 10 -72, 20 -79, 23 -90, 34 -95, 44 -91, 49 -80, 60 -74`,
    limb(k`30 -36, 42 -22, 36 -5`, [16, 10, 8]),
    toes(36, -4, [0, 180], 12, 5),
    stroke(5, k`38 -6, 52 -12`),
    limb(k`-28 -20, -6 -32, 8 -28`, [22, 22, 16]),
    limb(k`8 -28, -8 -14, -30 -5`, [13, 10, 9]),
    stroke(8, k`-32 -4, 0 -4`),
    toes(-2, -4, [0, -24], 16, 5),
  ).holed(dot(35, -82, 5.4), slot(k`66 -57, 54 -57, 42 -62`, 3.2), slot(k`-30 -24, -14 -38, 4 -38`, 3.4))

/**
 * The toes of each front foot fan out from a point just inside the end of the leg, so they fuse
 * with it: the leg ends at 56 -26 and the toes start at 55 -26. The hind legs taper, from 14 to 8
 * and from 12 to 7, and each runs into a foot drawn as its own outline.
 */
export const leapingFrog = (): Piece =>
  fused(
    k`62 -56, 58 -49, 46 -42, 32 -34, 14 -28, -4 -24, -18 -22, -24 -28, -18 -38, -4 -48, 14 -58, 28 -64,
      34 -70, 43 -71, 49 -65, 56 -62`,
    stroke(8, k`32 -40, 42 -30, 56 -26`),
    toes(55, -26, [-26, 6, 38], 12),
    stroke(7, k`20 -34, 24 -22, 36 -14`),
    toes(35, -15, [0, 34], 11),
    stroke((share) => 14 - 6 * share, k`-10 -32, -28 -18, -46 -16, -56 -4`),
    k`-52 -10 c, -46 -4, -62 8, -82 14 c, -78 8 c, -86 4 c, -78 0 c, -80 -8 c, -64 -8`,
    stroke((share) => 12 - 5 * share, k`-6 -28, -16 -10, -34 2`),
    k`-30 -4 c, -26 4, -38 16, -56 24 c, -54 18 c, -62 16 c, -54 11 c, -56 5 c, -42 2`,
  ).holed(dot(41, -62, 3.6), slot(k`-2 -32, -8 -40`, 3.2))

/** Blotched, with round toes; seen from above. */
export const dartFrog = (): Piece => {
  // Each call to pads gives a list of three toes and three tips, so the list is flattened: three
  // strokes and twelve pad pieces make fifteen. Without that, the mirroring below would meet lists
  // where it expects pieces.
  const right = [
    stroke(8, k`12 -34, 30 -30, 36 -46`),
    pads(36, -45, [-130, -84, -38], 12),
    stroke(11, k`10 -4, 32 -14, 40 -4`),
    stroke(8, k`39 -6, 24 12, 32 24`),
    pads(32, 23, [0, 48, 100], 13),
  ].flat()
  // The legs start inside the body, so they join it on both sides. The eyes are written out as a
  // pair, while the blotches are placed one by one and differ from left to right.
  return fused(
    half`0 -66, 9 -64, 13 -60, 20 -58, 21 -50, 17 -45, 18 -34, 17 -16, 14 2, 8 10, 0 12`,
    right,
    right.map((piece) => piece.mirrored()),
  ).holed(
    dot(12.6, -52, 3),
    dot(-12.6, -52, 3),
    k`-2 -42, 7 -40, 9 -32, 2 -29, -3 -34`,
    k`-11 -33, -6 -28, -8 -20, -13 -22`,
    k`3 -22, 10 -21, 10 -12, 4 -9, -1 -15`,
    k`-9 -13, -3 -8, -4 0, -9 1, -12 -6`,
  )
}

/** It sits on its leaf and looks at us; a water lily opens beside it. */
export const onLilyPad = (): Piece[] => {
  // The feet lie at y = -3 with a width of 6, so their undersides rest on y = 0.
  const frog = fused(
    half`0 -57, 8 -58, 11 -67, 20 -73, 29 -69, 32 -60, 29 -52, 33 -42, 29 -32, 23 -27, 36 -30, 45 -21, 43 -8, 34 -3,
      20 -3, 12 -8, 0 -8`,
    both(stroke(6, k`22 -3, 45 -3`), limb(k`12 -24, 11 -14, 10 -4`, [10, 9, 8]), stroke(5.4, k`4 -3, 17 -3`)),
  ).holed(both(dot(20, -60, 4.6, 5)), crease(k`-18 -42, -9 -36, 0 -34.4, 9 -36, 18 -42`, 4.2))
  // The points 16 24, 9 12 and -7 25 cut the notch in the near edge of the leaf.
  const pad = k`-74 8, -62 1, -30 -3, 30 -3, 60 1, 74 9, 62 18, 34 23, 16 24 c, 9 12 c, -7 25 c, -42 23, -64 17`
  // The base is at the origin, so turning a petal swings its tip and leaves the base in place.
  const petal = k`0 0 c, -8 -12, -6 -25, 0 -33 c, 6 -25, 8 -12`
  // Five petals share the base 59 2, turned in steps of 31 degrees. The upright one keeps its full
  // height of 33; the others shrink to about 31.
  const lily = fused(
    [-62, -31, 0, 31, 62].map((degrees) => petal.at(59, 2, degrees, degrees === 0 ? 1 : 0.94)),
  )
  // Listed from front to back. The outer petals lean across the frog's side, and both lie over the
  // leaf, so the leaf must stay last.
  return layered([lily, frog, pad], { gap: 3.6 })
}

/** Squat, from the front, with a wide mouth and warts. */
export const toad = (): Piece =>
  half`0 -62, 12 -64, 16 -76, 27 -82, 38 -77, 42 -66, 50 -56, 54 -46, 62 -40, 70 -28, 70 -14, 69 -9, 77 -7,
    79 0 c, 40 0 c, 36 -4, 30 -4, 30 0 c, 8 0 c, 8 -4, 4 -8, 0 -9`.holed(
    both(
      dot(27, -69, 5.6, 4.6),
      dot(4, -52, 2.2),
      slot(k`44 -28, 42 -14, 36 -8`, 3.4),
      dot(55, -33, 3.4),
      dot(60, -20, 3.4),
      dot(50, -20, 2.8),
      dot(12, -24, 3.2),
      dot(25, -20, 3.2),
    ),
    slot(k`-46 -46, -26 -36, 0 -34, 26 -36, 46 -46`, 4),
  )

/** Spotted, with a round tail; it bends as it walks, seen from above. */
export const salamander = (): Piece =>
  fused(
    stroke((share) => 17 - 12 * share, k`30 -20, 14 -6, -8 -4, -28 -14, -46 -18, -62 -8, -70 8`),
    k`34 -32, 46 -40, 60 -38, 66 -28, 60 -17, 46 -12, 32 -12, 26 -20`,
    stroke(6.4, k`24 -18, 18 -32, 26 -42`),
    toes(26, -41, [-130, -80, -30], 10),
    stroke(6.4, k`24 -10, 34 2, 30 12`),
    toes(30, 11, [20, 75, 130], 10),
    stroke(6.4, k`-16 -8, -14 -26, -24 -34`),
    toes(-23, -33, [-170, -115, -60], 10),
    stroke(6.4, k`-16 -8, -6 8, -14 18`),
    toes(-14, 17, [40, 95, 150], 10),
  ).holed(
    dot(54, -32, 2.4),
    dot(55, -21, 2.4),
    dot(38, -21, 3),
    dot(22, -13, 3),
    dot(6, -6, 3),
    dot(-11, -5, 3),
    dot(-28, -14, 2.6),
    dot(-44, -17.6, 2.2),
  )

/**
 * Drawn level about the origin, head to the right, so that each copy can be turned and scaled. The
 * tail starts inside the body and narrows from 13 to 5.
 */
const tadpole = (): Piece =>
  fused(
    k`18 0, 14 -8, 4 -12, -8 -9, -14 0, -8 9, 4 12, 14 8`,
    limb(k`-6 0, -20 -5, -34 4, -50 -3`, (share) => 13 - 8 * share),
  ).holed(dot(9, -4, 2.6))

/**
 * Three separate pieces, not fused. Each is given a place, a turn and a scale that defaults to
 * full size; from nose to tail, 68 becomes about 75 at 1.1 and 58 at 0.85. The eye is cut
 * beforehand and moves with the body.
 */
export const tadpoles = (): Piece[] => [
  tadpole().at(-22, 24, -28),
  tadpole().at(28, -18, -18, 1.1),
  tadpole().at(42, 34, -40, 0.85),
]

/** It sits and smiles, seen from the front. */
export const littleFrog = (): Piece[] => {
  // These are the holes for the eyes, not solid pieces; the pupils are added separately.
  const eyes = [-17, 17].map((x) => dot(x, -66, 7.4))
  // The pupils stay outside the fused piece, because the eye holes would cut them away. They sit
  // 1.4 nearer the middle than the holes, which leaves 7.4 - 1.4 - 3.6 = 2.4 clear on the inner
  // side. In the legs, side only flips x; toes at 0 and 180 degrees look the same either way, so
  // their angles need no change.
  return [
    fused(
      half`0 -66, 8 -67, 12 -76, 20 -80, 29 -76, 32 -66, 30 -58, 33 -48, 30 -38, 24 -32, 26 -26, 38 -28,
        46 -18, 44 -6, 36 -3, 20 -3, 12 -8, 0 -8`,
      ...[1, -1].map((side) => [
        ...toes(32 * side, -3, [0, 180], 14),
        stroke(8, k`${12 * side} -24, ${10 * side} -4`),
        ...toes(10 * side, -3, [0, 180], 7),
      ]),
    ).holed(eyes, slot(k`-16 -48, -8 -42, 0 -40, 8 -42, 16 -48`, 3)),
    dot(-15.6, -66, 3.6),
    dot(15.6, -66, 3.6),
  ]
}
