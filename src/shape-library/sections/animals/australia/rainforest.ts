// Animals of the rainforest. They face right and stand on the line y = 0.
import {
  both,
  crease,
  dot,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
  slot,
  stroke,
  taper,
} from '../../../drawing'
import { BIG_CAT, catForelegs, catHindLegs } from '../../../kits/animals/big-cats'
import { DEER, deerForelegs, deerHindLegs } from '../../../kits/animals/deer'
import { tailRings } from '../../../kits/animals/tails'

/**
 * One leg, centred on x = 0 with its sole on the ground. Its top at -24 reaches into the tapir's
 * belly, whose lower edge lies between -17 and -20, so the fusing leaves no gap. Legs of a pair
 * stand 15 apart and meet at the ground: the one at 9 ends at 18.6, the one at 24 begins at 18.
 */
const post = k`7 -24, 6 -8, 9 -4, 9.6 0 c, -6 0 c, -6 -8, -7 -24`

/** A short trunk, and white from its shoulders to its tail. */
export const tapir = (): Piece =>
  fused(
    k`72 -42, 73 -32, 68 -28 c, 64 -36, 56 -37, 47 -34, 38 -27, 26 -20, 4 -17, -20 -18, -40 -20, -50 -32,
      -50 -48, -38 -59, -16 -63, 6 -62, 20 -63, 29 -68, 33 -71 c, 32 -81, 40 -82, 43 -71 c, 54 -66, 64 -54`,
    [24, 9, -22, -37].map((x) => post.at(x, 0)),
  ).holed(dot(48, -56, 2.6), k`8 -57, 11 -42, 6 -25, -14 -24, -33 -26, -41 -36, -40 -47, -30 -54, -12 -58`)

/** A barrel on short legs, with a high square muzzle. */
export const capybara = (): Piece =>
  k`86 -86 c, 90 -72, 87 -54 c, 76 -47, 60 -46, 49 -40, 45 -28, 44 -8, 51 0 c, 33 0 c, 30 -12, 25 -17, 8 -17, -14 -17, -22 -12, -20 0 c,
    -40 0 c, -46 -10, -58 -22, -62 -42, -54 -62, -34 -74, -8 -78, 12 -80, 26 -86, 31 -92 c, 29 -102, 39 -105, 43 -95 c, 56 -96, 72 -92`.holed(
    dot(56, -84, 3),
    dot(80, -76, 2.8, 2, 30),
    slot(k`81 -62, 72 -60, 63 -63`, 3.6),
    crease(k`-24 -28, -36 -32, -46 -46`, 4.4),
  )

/**
 * Distances of three claws from the middle of a paw, used for both sloths. A claw 4 wide leaves
 * 7.6 - 4 = 3.6 open to its neighbour, so thicker claws need wider steps here.
 */
const CLAWS = [-7.6, 0, 7.6]

/** It hangs by its claws, its head turned to us. */
export const slothHanging = (): Piece =>
  fused(
    k`-74 -88 c, -30 -90, 20 -86, 74 -90 c, 75 -79 c, 20 -75, -30 -79, -74 -77 c`,
    k`-48 -44, -46 -58, -34 -50, -14 -44, 10 -44, 26 -50, 36 -54, 34 -34, 22 -20, 0 -14, -24 -16, -40 -26`,
    stroke(12, k`-40 -40, -46 -62, -42 -80`),
    stroke(12, k`22 -38, 20 -60, 16 -80`),
    CLAWS.map((x) => stroke(4, k`${x - 42} -80, ${x - 42} -98`)),
    CLAWS.map((x) => stroke(4, k`${x + 15} -80, ${x + 15} -98`)),
    k`28 -42, 30 -56, 42 -63, 56 -61, 65 -50, 64 -38, 54 -29, 40 -29`,
  ).holed(
    dot(41, -48, 5, 2.6, -24),
    dot(56, -46, 5, 2.6, 30),
    dot(49, -40, 2.6, 2),
    slot(k`43 -35, 49 -33.8, 55 -35`, 3),
    slot(k`-26 -34, -10 -30, 8 -32`, 3),
  )

/** It smiles at us from its bough; its face is light, with a dark stripe through each eye. */
export const youngSloth = (): Piece[] => {
  // The sign of the length gives the direction, as y grows downwards: from -98 with -20 the claws
  // rise to -118, past the bough's upper edge at -106, while from 0 with 14 they hang down.
  const claws = (x: number, y: number, length: number) =>
    CLAWS.map((step) => stroke(4.4, k`${x + step} ${y}, ${x + step} ${y + length}`))
  // The opening leaves a dark rim that is 31 - 19 = 12 deep at the brow and 28 - 21 = 7 at the
  // chin.
  const head = half`0 -31, 15 -30, 28 -20, 33 -3, 28 15, 15 26, 0 28`.holed(
    half`0 -19, 13 -20, 23 -12, 26 0, 21 13, 11 20, 0 21`,
  )
  // Stripes, nose and mouth are solid pieces for the light opening of the head, in the head's own
  // coordinates. The eye is a hole in its stripe.
  const features = [
    ...both(k`5 -4, 9 -9, 17 -6, 24 4 c, 19 8, 10 5`.holed(dot(12, -2, 2.2))),
    half`0 0, 5 0, 4 4.4, 0 6.4`,
    crease(k`-9 10, 0 14, 9 10`, 3.8),
  ]
  // Multiplying x by 1 and -1 gives both arms and both legs from one set of numbers. The claws
  // need no mirroring, since their steps are the same to the left and right. The hands end at -98,
  // within the bough, which spans -106 to -94.
  const body = fused(
    k`-68 -106 c, 68 -106 c, 68 -94 c, -68 -94 c`,
    half`0 -60, 18 -58, 27 -42, 26 -26, 16 -14, 0 -12`,
    ...[1, -1].flatMap((side) => [
      limb(k`${16 * side} -46, ${38 * side} -58, ${44 * side} -78, ${42 * side} -98`, [18, 14, 12, 12]),
      ...claws(42 * side, -98, -20),
      limb(k`${14 * side} -26, ${25 * side} -12, ${23 * side} 0`, [17, 14, 13]),
      ...claws(23 * side, 0, 14),
    ]),
  ).holed(crease(k`-11 -24, 0 -20, 11 -24`, 4.2))
  // The features take the same shift as the head; change one and the other has to follow.
  return [...layered([head.at(0, -64), body], { gap: 3.8 }), ...features.map((piece) => piece.at(0, -64))]
}

/** A masked face with wide eyes, and a ringed tail as long as its body. */
export const lemur = (): Piece[] => {
  // The stroke and the rings share this way, so that a new curve moves both.
  const tail = k`-32 -44, -46 -52, -54 -64, -57 -78, -54 -92, -45 -103, -31 -109, -16 -107, -4 -98, 2 -88`
  // The eyes are openings here; the pupils inside them are separate pieces, added at the end.
  const face =
    half`0 -20, 9 -21, 13 -24 c, 17 -35, 26 -38, 31 -29, 28 -18 c, 30 -8, 25 5, 14 14, 7 23, 0 25`.holed(
      both(dot(12, -4, 7.4, 8)),
      half`0 11, 4 11, 6 15, 0 20`,
    )
  // Each foot is a stroke 6.4 wide at y = -3.2, so its lower edge is exactly on the ground: -3.2 +
  // 6.4 / 2 = 0. The width of 13 is given to the tail and again to its rings, and the two have to
  // agree.
  const body = fused(
    k`62 -44, 50 -36, 38 -34, 24 -29, 4 -28, -14 -28, -30 -26, -40 -34, -40 -46, -28 -55, -8 -55, 12 -56, 30 -60, 52 -66, 64 -60`,
    [k`38 -40, 37 -20, 39 -4`, k`22 -36, 18 -18, 16 -4`].map((way) => stroke(9, way)),
    [k`-18 -38, -9 -24, -19 -12, -14 -4`, k`-31 -38, -29 -22, -40 -12, -36 -4`].map((way) =>
      stroke(taper(15, 8), way),
    ),
    [38, 15, -15, -37].map((x) => stroke(6.4, k`${x} -3.2, ${x + 9} -3.2`)),
    stroke(13, tail),
  ).holed(tailRings(tail, 13, [0.22, 0.34, 0.46, 0.58, 0.7, 0.82, 0.93], 4.6))
  // The pupils are paired round the origin before they are moved, which puts them at 62 and 38.
  // Moved first, the second would be mirrored to -62. Beside an eye opening of 7.4 by 8, a pupil
  // of 3.6 by 4.2 leaves a light ring 3.8 wide.
  return [
    ...layered([face.at(50, -64), body], { gap: 3.6 }),
    ...both(dot(12, -4, 3.6, 4.2)).map((pupil) => pupil.at(50, -64)),
  ]
}

/** It lies along a bough and looks at us; its legs and its ringed tail hang down. */
export const redPanda = (): Piece[] => {
  // It starts inside the rump and ends at y = 48, well below the bough.
  const tail = k`-58 -28, -76 -18, -82 4, -80 28, -70 48`
  // Markings that come in pairs are written once, for the right side; the nose lies on the middle
  // line and is a half shape instead.
  const head =
    half`0 -32, 12 -31, 20 -27 c, 26 -42, 38 -46, 42 -38, 38 -18 c, 42 -6, 50 4 c, 42 12, 32 20, 18 27,
    0 29`.holed(
      both(
        k`27 -28 c, 31 -36, 36 -37, 36 -28, 33 -21 c`,
        k`8 -20, 17 -19, 18 -13, 9 -14`,
        k`24 0, 34 -4, 41 4, 32 12, 24 14, 21 7`,
        dot(13, -3, 3.4),
        slot(k`2 17, 9 19`, 3.2),
      ),
      half`0 5, 6 5, 5 10, 0 12`,
    )
  // Here the bough, not the ground, carries the animal: its upper edge is near -12, and the legs
  // cross it to hang as far as 28. The rings start at 0.5, so the first half of the tail stays
  // plain.
  const body = fused(
    k`-100 -12 c, -40 -9, 30 -12, 96 -16 c, 96 -4 c, 40 0, -20 4, -100 1 c`,
    k`40 -8, -50 -8, -68 -18, -66 -38, -50 -52, -24 -56, 4 -52, 30 -40`,
    limb(k`4 -12, 2 10, 6 28`, [16, 14, 14]),
    limb(k`46 -16, 48 10, 44 28`, [16, 14, 14]),
    limb(k`-42 -14, -46 8, -42 24`, [18, 14, 14]),
    stroke(19, tail),
  ).holed(tailRings(tail, 19, [0.5, 0.66, 0.82, 0.95], 5))
  // The chin comes to -42 + 29 * 1.05 = -11.55, about level with the top of the bough, so the head
  // seems to rest on it.
  return layered([head.at(26, -42, 0, 1.05), body], { gap: 4 })
}

/** Heavy, with rosettes. */
export const jaguar = (): Piece =>
  fused(
    k`${BIG_CAT.at(54, -58, 4, 1.3)}, 42 -32,
      ${catForelegs(36, 13, { tall: 0.92, wide: 1.25 }).nodes.slice(1)}, 2 -24, -14 -28,
      ${catHindLegs(-23, -52, {
        tall: 0.94,
        wide: 1.2,
      })}, -60 -40, -58 -53, -46 -60, -24 -62, 0 -59`,
    limb(k`-54 -50, -70 -44, -74 -26, -86 -18`, 7.4),
  ).holed(
    dot(54.6, -58, 2.8, 2.1, -15),
    ...[
      [-48, -50],
      [-34, -53],
      [-20, -52],
      [-6, -50],
      [8, -52],
      [-42, -38],
      [-27, -41],
      [-13, -40],
      [1, -39],
      [15, -41],
      [23, -53],
      [31, -36],
    ].map(([x, y], i) => dot(x, y, 3.8, 2.8, 25 - 50 * (i % 2))),
  )

/** A short giraffe with the legs of a zebra. */
export const okapi = (): Piece =>
  fused(
    k`${DEER.at(50, -104, 0, 1.1)}, 42 -80, 40 -62, 36 -48,
      ${deerForelegs(30, 14, { wide: 1.25, tall: 1.06 }).nodes.slice(1)}, 6 -38, -8 -38,
      ${deerHindLegs(-20, -35, {
        wide: 1.25,
        tall: 1.02,
      })}, -45 -48, -44 -58, -34 -64, -16 -67, 2 -72, 16 -82, 28 -98`,
    limb(k`-40 -56, -50 -48, -52 -34`, [5, 4.4, 7]),
    limb(k`44 -112, 43 -120`, 5.4),
  ).holed(
    dot(51, -104, 2.7),
    slot(k`-38 -57, -22 -60`, 3.6),
    slot(k`-38 -49, -20 -52`, 3.6),
    slot(k`-37 -41, -28 -43`, 3.6),
    slot(k`-24 -38, -14 -42`, 3.6),
    slot(k`30 -54, 18 -56`, 3.6),
    slot(k`32 -46, 22 -47`, 3.6),
  )
