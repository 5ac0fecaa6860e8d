// Wolves, badgers, raccoons, otters and a skunk. They face right and stand on the line y = 0.
import { both, crease, dot, fused, half, k, layered, limb, type Piece, slot, stroke } from '../../../drawing'
import { forelegs, hindLegs } from '../../../kits/animals/dogs'
import { tailRings } from '../../../kits/animals/tails'

/** From the nape over the ears and the nose to the ruff, drawn about the eye. */
const WOLF = k`-21 -2, -17 -10 c, -17 -25 c, -8 -15 c, -3 -26 c, 1 -10 c, 6 -6, 13 -4.4, 25 -2.6 c, 27.6 0,
  26 5, 18 8, 9 10 c, 6 19 c, 0 15 c, -4 26 c, -10 20 c`

/**
 * The head is spliced in first, and the back ends at 24 -76, just behind the nape where the head's
 * outline begins. Both pairs of legs lose their first node here, so the body points before them
 * make the joins. The eye belongs 1 to the right of the head's anchor.
 */
export const wolf = (): Piece =>
  fused(
    k`${WOLF.at(50, -74, 4, 1.06)}, 38 -44, 36 -36,
      ${forelegs(29, 14, { tall: 1.3, wide: 1.16 }).nodes.slice(1)}, 6 -34, -6 -37,
      ${hindLegs(-22, -42, { tall: 1.2, wide: 1.1 }).nodes.slice(1)}, -48 -50, -48 -60, -38 -67, -20 -67,
      -2 -66, 14 -70, 24 -76`,
    limb(k`-42 -58, -54 -50, -60 -36, -62 -18`, [8, 12, 14, 6], { tip: 'point' }),
  ).holed(dot(51, -74, 2.5, 1.9, -10))

/**
 * The legs are free limbs instead of kit legs, since each one bends its own way in the stride.
 * Their wide roots, 22 in front and 26 behind, start inside the trunk and merge into shoulder and
 * haunch. The head is scaled by 1.36 against 1.06 for the standing wolf, so the eye is larger too.
 */
export const wolfRunning = (): Piece =>
  fused(
    k`${WOLF.at(62, -66, 8, 1.36)}, 42 -36, 30 -30, 10 -28, -10 -33, -28 -28, -42 -36, -44 -50, -34 -60, -14 -62,
      6 -63, 20 -67`,
    limb(k`36 -44, 54 -32, 68 -30, 84 -18`, [22, 12, 8.4, 7.6]),
    limb(k`28 -40, 40 -18, 54 -13, 66 0`, [22, 12, 8.4, 7.6]),
    limb(k`-32 -44, -48 -30, -60 -28, -76 -13`, [26, 14, 8.4, 7.6]),
    limb(k`-24 -40, -32 -18, -46 -12, -56 4`, [26, 14, 8.4, 7.6]),
    limb(k`-36 -52, -54 -60, -72 -58, -92 -68`, [10, 17, 19, 7], { tip: 'point' }),
  ).holed(dot(63, -66, 3.2, 2.4, -10))

/** Its forehead runs almost straight into the muzzle; a ruff hangs from its cheeks. */
export const wolfHead = (): Piece =>
  k`-46 8 c, -42 -18, -34 -40, -22 -54 c, -21 -84 c, -6 -74, 2 -62 c, 10 -83 c, 18 -72, 20 -57, 30 -48, 42 -43, 56 -39,
    70 -37 c, 75 -32, 71 -25 c, 68 -19, 54 -16, 38 -15 c, 33 -2 c, 24 -7 c, 20 10 c, 9 0 c, 3 18 c, -8 8 c, -18 24 c,
    -27 12 c`.holed(
    k`16 -44 c, 22 -48, 28 -42 c, 22 -40`,
    k`-14 -60 c, -14 -73 c, -5 -61 c`,
    crease(k`66 -26, 54 -25, 43 -28`, 4),
    crease(k`5 -46, 4 -32, 14 -18`, 4.6),
    crease(k`-12 -36, -14 -20, -6 -6`, 4.6),
  )

/** All ears and paws; it looks up and tries to howl. */
export const wolfPup = (): Piece =>
  fused(
    k`${k`-24 8, -27 -3, -21 -13 c, -27 -35 c, -13 -26, -7 -19 c, -3 -34 c, 6 -26, 8 -12 c, 14 -7, 21 -5, 29 -4 c, 31 0, 28 5 c, 20 9, 12 10,
      10 18 c, 4 16, 0 24`.at(
      12,
      -80,
      -14,
      1.08,
    )}, 24 -46, 27 -30, 27 -9, 32 -6, 39 -5, 42 0 c, 19 0 c, 15 -10, 11 -20, 8 -10,
      11 -4, 16 -3, 17 0 c, -20 0 c, -32 -4, -36 -18, -31 -34, -21 -50, -16 -64`,
    limb(k`-22 -8, -42 -4, -58 -10, -68 -26`, [9, 16, 18, 8], { tip: 'point' }),
  ).holed(dot(14, -82, 3.4), crease(k`-20 -28, -5 -30, 1 -17`, 4.4))

/**
 * The sole spans x - 6 to x + 11, so `paw(26)` stands on 20 to 37, toes to the right. The badger
 * passes it straight to `map`, which also hands over the index; a second parameter here would
 * receive that index.
 */
const paw = (x: number): Piece => k`7 -22, 6 -8, 10 -4, 11 0 c, -6 0 c, -6.4 -8, -8 -22`.at(x, 0)

/** Low and broad, with a striped face. */
export const badger = (): Piece =>
  fused(
    k`82 -22 c, 83 -15, 72 -11, 58 -9, 46 -11, 34 -12, 6 -11, -20 -11, -42 -14, -52 -26, -48 -40, -34 -50,
      -12 -54, 10 -54, 26 -52, 36 -52 c, 36 -60, 45 -61, 48 -51 c, 60 -45, 70 -32`,
    [26, 10, -20, -38].map(paw),
    limb(k`-46 -32, -58 -28, -66 -20`, [11, 10, 6]),
  ).holed(
    dot(59, -29.6, 2.4),
    slot(k`32 -43, 46 -42, 60 -38, 70 -28`, 4),
    slot(k`30 -24, 44 -22, 58 -20, 72 -18`, 4),
  )

/** From the front, with three white stripes. */
export const badgerHead = (): Piece =>
  k`0 -96, 10 -95, 22 -90 c, 26 -101, 37 -100, 40 -90, 36 -80 c, 46 -66, 48 -50, 40 -36, 28 -22, 16 -6, 8 2,
    0 4, -8 2, -16 -6, -28 -22, -40 -36, -48 -50, -46 -66, -36 -80 c, -40 -90, -37 -100, -26 -101, -22 -90 c,
    -10 -95`.holed(
    k`-4 -88 c, 4 -88 c, 6 -60, 5 -22 c, -5 -22 c, -6 -60`,
    [1, -1].flatMap((side) => [
      k`${28 * side} -80 c, ${36 * side} -70, ${40 * side} -54, ${34 * side} -40 c, ${24 * side} -24,
        ${14 * side} -16 c, ${22 * side} -34, ${28 * side} -56`,
      dot(15 * side, -44, 3.2),
    ]),
    slot(k`-7 -10, 0 -8, 7 -10`, 3),
  )

/** A dark mask between light brows and a light muzzle, about the middle between its eyes. */
const RACCOON = [
  half`0 -20, 9 -21 c, 11 -32, 20 -35, 26 -28, 23 -15 c, 32 -7, 39 5 c, 27 10, 15 18, 0 21`.holed(
    both(k`4 -15 c, 13 -17, 21 -13, 26 -5 c, 20 -8, 13 -10, 5 -7.4 c`),
    both(dot(12, 0, 2.9)),
    half`0 2, 6 4, 13 9, 10 13.4, 0 14.8`,
  ),
  half`0 5.6, 5 5.6, 4 9.4, 0 12`,
]

/**
 * The stroke and its rings share this path, so they bend together. It starts inside the trunk,
 * which hides the root.
 */
const RACCOON_TAIL = k`-40 -34, -54 -42, -70 -46, -86 -42`

/** A mask and a ringed tail. */
export const raccoon = (): Piece[] => {
  // Face and nose get the same move and scale, which keeps the nose inside the opening of the
  // muzzle.
  const [face, nose] = RACCOON.map((piece) => piece.at(46, -50, 0, 0.94))
  // The 17 is the tail's width and is given twice, to the stroke and to the rings; change both
  // together.
  const body = fused(
    k`50 -36, 42 -22, 34 -18, 8 -16, -18 -16, -38 -18, -47 -32, -42 -50, -26 -61, -4 -63, 18 -60, 46 -52`,
    [30, 13, -19, -37].map((x) => k`8 -26, 6 -11, 7 -5, 11 -3, 11 0 c, -5 0 c, -6 -10, -8 -26`.at(x, 0)),
    stroke(17, RACCOON_TAIL),
  ).holed(tailRings(RACCOON_TAIL, 17, [0.3, 0.55, 0.8], 5))
  // The nose stays out of the layering, as it already sits in a hole of the face and needs no gap
  // cut around it.
  return [...layered([face, body], { gap: 3.6 }), nose]
}

/**
 * Shared by the kit's tail and its rings, as in the grown raccoon.
 */
const KIT_TAIL = k`-20 -10, -40 -8, -56 -18, -60 -38`

/** It sits and looks at us. */
export const raccoonKit = (): Piece[] => {
  // The move keeps x at 0 because the body below is mirrored about that axis.
  const [face, nose] = RACCOON.map((piece) => piece.at(0, -66, 0, 1.24))
  // Only the tail is one-sided, as it is not part of the mirrored half. Its rings start further
  // along than the raccoon's, at 0.42, to clear the broad haunch.
  const body = fused(
    half`0 -50, 16 -48, 24 -34, 28 -18, 25 -6, 32 -3, 32 0 c, 0 0`,
    stroke(18, KIT_TAIL),
  ).holed(both(crease(k`10 -5, 11 -18, 6 -30`, 4.2)), tailRings(KIT_TAIL, 16.6, [0.42, 0.66, 0.88], 5))
  // The chin reaches down to about -40 (-66 + 21 × 1.24) while the body starts at -50, so the face
  // has to be layered over it.
  return [...layered([face, body], { gap: 3.8 }), nose]
}

/** Slender and upright, its neck as thick as its head, with a fish in its paws. */
export const otter = (): Piece[] =>
  layered(
    [
      k`-26 0, -15 -10, 2 -11, 14 -4 c, 28 -13 c, 24 0 c, 28 13 c, 14 4 c, 2 11, -15 10`
        .holed(dot(-15, -2, 2.8))
        .at(34, -58, -14),
      fused(
        k`50 -114 c, 53 -106, 49 -98, 38 -95, 28 -91, 25 -80, 27 -64, 29 -46, 26 -28, 26 -12, 39 -6, 43 0 c, 0 0 c,
          -24 1, -52 2, -84 -3 c, -62 -14, -42 -17, -25 -24, -24 -42, -20 -62, -16 -82, -12 -102, -2 -115 c,
          -5 -123, 4 -127, 9 -120 c, 20 -125, 36 -122, 44 -117`,
        limb(k`6 -82, 26 -80, 40 -72`, [13, 10, 10]),
        limb(k`10 -42, 28 -40, 42 -46`, [13, 10, 10]),
      ).holed(dot(27, -110, 3.2), slot(k`-10 -28, 4 -30, 12 -20, 10 -9`, 3.2)),
    ],
    { gap: 3.6 },
  )

/** It floats on its back, its paws on its belly, and looks at us. */
export const otterPup = (): Piece[] => {
  // The nose leaves an even rim in the muzzle: the hole runs from -1 to 17.4 and the nose from 3
  // to 13.4, which is 4 above and 4 below before scaling.
  const [face, nose] = [
    half`0 -21, 11 -20, 17 -17, 21 -20, 27 -17, 25 -8, 29 3, 23 15, 10 21, 0 22`.holed(
      both(dot(12, -4, 3.1)),
      half`0 -1, 7 -1, 16 6, 15 14, 7 17.4, 0 17.4`,
    ),
    half`0 3, 5.6 3, 5 7, 2 9, 2 10.6, 7 11, 6 13.4, 0 13.4`,
  ].map((piece) => piece.at(44, -32, 0, 1.06))
  // The forelegs start apart, at x -14.4 and 17.6, and both end at 1 -14, so they fuse into one
  // piece with the paws together.
  const paws = fused([-9, 11].map((x) => limb(k`${1.6 * x} 4, ${x} -9, 1 -14`, [13, 11, 9]))).at(8, -30)
  // Drawn upright about its base, so the two copies can tilt apart by 8 and -10.
  const foot = k`-7 8 c, -12 -8, -13 -20, -5 -27, 5 -27, 13 -20, 11 -6, 8 8 c`
  // Its lowest point is at y 6, which leaves it just above the wave, whose crests lie at y 12.
  const body = k`62 -20, 56 -4, 40 4, 8 6, -28 4, -60 -4, -88 -22 c, -84 -29, -60 -26, -44 -29, -20 -33, 4 -33,
    24 -30, 44 -32`
  // From front to back: the face, the paws, the body, then the feet, whose lower ends disappear
  // behind the belly. The wave touches none of them and is added outside the layering.
  return [
    ...layered([face, paws, body, foot.at(-38, -30, 8), foot.at(-62, -27, -10)], { gap: 3.6 }),
    nose,
    stroke(5.6, k`-92 12, -74 17, -56 12, -38 17, -20 12, -2 17, 16 12, 34 17, 52 12, 70 17`),
  ]
}

/** A stripe that runs from its head up its tail. */
export const skunk = (): Piece =>
  fused(
    k`68 -18 c, 69 -12, 60 -9, 48 -10, 36 -10, 8 -10, -16 -11, -34 -14, -40 -26, -34 -40, -18 -48, 2 -46,
      20 -40, 32 -38, 38 -40 c, 40 -46, 46 -44, 46 -37 c, 56 -32, 62 -25`,
    [26, 10, -14, -29].map((x) => k`6.4 -20, 5 -8, 9 -4, 9.6 0 c, -5 0 c, -5 -8, -7 -20`.at(x, 0)),
    k`-22 -22, -38 -26, -54 -40, -62 -62, -56 -84, -38 -98 c, -38 -92, -30 -94 c, -30 -86, -20 -84 c, -24 -76,
      -18 -68 c, -28 -62, -26 -50, -14 -42`,
  ).holed(
    dot(50, -27, 2.4),
    slot(k`36 -32, 20 -34, 2 -38, -14 -38, -28 -40, -40 -50, -45 -64, -42 -78, -36 -86`, 5),
  )
