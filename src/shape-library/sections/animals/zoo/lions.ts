// Lions. They face right and stand on the line y = 0.
import {
  both,
  corner,
  crease,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
  slot,
  spot,
} from '../../../drawing'
import { BIG_CAT, catForelegs, catHindLegs } from '../../../kits/animals/big-cats'

/** Its face in a round mane, from the front. */
export const face = (): Piece =>
  half`0 -101 c, 6 -112, 19 -115, 34 -111 c, 22 -96 c, 32 -103, 45 -101, 57 -91 c, 40 -82 c, 52 -84, 63 -76,
    69 -62 c, 50 -61 c, 62 -58, 68 -46, 67 -31 c, 50 -39 c, 59 -30, 60 -17, 52 -3 c, 40 -18 c, 44 -7, 39 5,
    27 15 c, 22 -4 c, 21 8, 12 17, 0 18 c`.holed(
    both(
      slot(k`3 -82, 12 -82 c, 17 -90, 27 -90, 32 -81, 28 -70 c, 31 -56, 28 -40, 20 -26, 10 -18, 3 -17`, 4.2),
      dot(13, -61, 4.6, 3.6, 12),
      slot(k`2 -33, 8 -29, 13 -32`, 3.4),
    ),
    half`0 -52, 9 -53 c, 6 -44, 0 -39`,
  )

/** From the side, its jaws open. */
export const roaring = (): Piece => {
  // The mane runs from the throat at 20 4 round the back of the head to the brow at 24 -92. The
  // outline below names both ends again as corners, so an end that moves must move in both places.
  const mane = k`20 4, -8 6, -30 -10, -40 -36, -36 -64, -20 -88, 4 -98, 24 -92`
  // The open mouth belongs to the outline and is no hole: the path goes in under the upper jaw at
  // 56 -57 and comes out along the lower one at 49 -29, which leaves 28 units between them.
  return k`20 4 c, ${fringe(mane, 8, 11, { style: 'mane', lean: 0.4 })}, 24 -92 c, 26 -98, 33 -97, 34 -90 c,
    44 -88, 56 -82, 66 -76, 71 -70 c, 70 -62, 64 -58 c, 62 -46 c, 56 -57 c, 46 -54, 38 -46, 34 -38 c, 42 -32,
    49 -29 c, 53 -38 c, 57 -26 c, 58 -18, 52 -12, 42 -10, 32 -12 c`.holed(
    dot(46, -74, 3.4, 2.2, -25),
    slot(k`26 -80, 17 -64, 15 -44, 20 -24`, 3.2),
    slot(k`54 -68, 60 -64`, 3),
  )
}

/**
 * The leg calls, the rump and the tail have the same numbers as in lioness, so a change to the
 * build has to be made in both to keep the pair alike.
 */
export const lion = (): Piece => {
  const mane = k`-6 -64, 2 -80, 16 -92, 32 -95, 45 -89`
  // It goes from the chin back to the chest, the way the outline is travelling at that point. Its
  // last point, 30 -28, is written out after the fringe, and so the forelegs drop their first node
  // with slice(1).
  const beard = k`56 -58, 52 -44, 42 -32, 30 -28`
  // The tail starts at -44 -54, inside the rump, so that fusing leaves no seam. Its last width, 10
  // after 5, makes the tuft.
  return fused(
    k`-6 -64 c, ${fringe(mane, 5, 7, { style: 'mane', lean: 0.3 })}, 45 -89 c, 52 -84, 58 -78, 66 -76 c,
      69 -72, 66 -68 c, 67 -62, 62 -58, 56 -58 c,
      ${fringe(beard, 4, 7, {
        style: 'mane',
        lean: 0.2,
      })}, 30 -28 c, ${catForelegs(28, 11, { tall: 1.12, wide: 1.15 }).nodes.slice(1)}, 2 -31, -12 -33,
      ${catHindLegs(-20, -42, { tall: 1.1, wide: 1.1 })}, -50 -46, -48 -57, -38 -63, -22 -64`,
    limb(k`-44 -54, -58 -48, -62 -34, -70 -24, -80 -26`, [5.4, 5, 5, 5, 10], { tip: 'point' }),
  ).holed(dot(54, -74, 2.7, 2, -15), slot(k`44 -84, 38 -72, 42 -58`, 3.2))
}

/** Built as the lion, without his mane. */
export const lioness = (): Piece =>
  fused(
    k`${BIG_CAT.at(52, -70, 0, 1.3)}, 38 -38, ${catForelegs(28, 11, { tall: 1.12, wide: 1.15 }).nodes.slice(1)},
      2 -31, -12 -33, ${catHindLegs(-20, -42, { tall: 1.1, wide: 1.1 })}, -50 -46, -48 -57, -38 -63, -22 -64, -4 -62`,
    limb(k`-44 -54, -58 -48, -62 -34, -70 -24, -80 -26`, [5.4, 5, 5, 5, 10], { tip: 'point' }),
  ).holed(dot(53, -70, 3.2, 2.4, -15))

/** It sits and looks at us; its mane has only begun to grow. */
export const cub = (): Piece[] => {
  // Head, ears and nose are drawn round 0 0 and moved up by 74 only at the end.
  const ear = dot(28, -26, 12.4)
  // Fourteen tufts of 360 / 14, about 25.7 degrees, make the ring. Each gives a corner at its root
  // (reach 33), a soft point (38) and a corner at its tip (42). The tip sits at 0.75 of the step,
  // not at the middle, so all tufts sweep the same way round. The callback returns three points at
  // a time, hence the flat().
  const head = fused(
    k`${Array.from({ length: 14 }, (_, i) => {
      const tuft = (share: number, reach: number) => spot(reach, (360 * (i + share)) / 14 - 90)
      return [corner(tuft(0, 33)), tuft(0.3, 38), corner(tuft(0.75, 42))]
    }).flat()}`,
    both(ear),
  ).holed(both(dot(13, -6, 3.6, 4.2), dot(29, -27, 4.6)), half`0 -2 c, 5 2, 9 7, 18 10, 19 18, 9 24, 0 24`)
  // An island in the muzzle hole: it reaches 9 to the side where the hole reaches 19.
  const nose = half`0 4, 8 4.6, 6 10, 2 13, 2 15, 9 16, 8.4 19.6, 0 19`
  const body = fused(
    half`0 -52, 16 -50, 22 -34, 27 -18, 24 -6, 31 -3, 31 0 c, 0 0`,
    limb(k`20 -7, 44 -5, 60 -14, 62 -32`, [8, 6.6, 6.6, 7]),
    k`57 -28 c, 51 -40, 58 -54, 67 -60 c, 75 -48, 74 -34, 67 -27 c`,
  ).holed(both(crease(k`10 -6, 11 -18, 7 -30`, 4.2)))
  // The mane hangs to about -32 and the body begins at -52, so the two overlap and need the gap of
  // 4. The nose joins afterwards with the same shift as the head; if only one of them moved, it
  // would leave its hole.
  return [...layered([head.at(0, -74), body], { gap: 4 }), nose.at(0, -74)]
}
