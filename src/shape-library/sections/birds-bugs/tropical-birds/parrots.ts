// Parrots: hooked bills, strong feet.
import {
  both,
  crease,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  type Piece,
  slot,
  strip,
  stroke,
} from '../../../drawing'
import { angularEye } from '../../../kits/animals/angular'
import { SPREAD_WING } from '../../../kits/birds'

/**
 * The branch lies on y = 0 and y grows downwards, so heads have negative y and tails hang at
 * positive y. The macaw, the cockatoo and the baby parrot share it; moving it moves all three.
 */
const perch = stroke(7, k`-44 0, 56 0`)
/**
 * Each foot is a short level stroke from x - 3 to x + 5: 8 gives 5 to 13, 21 gives 18 to 26. At y
 * = -3 it overlaps the upper half of the 7 wide perch, so the two fuse without a seam.
 */
const feet = [8, 21].map((x) => stroke(6, k`${x - 3} -3, ${x + 5} -3`))

/**
 * One closed outline for bill, body and tail: it starts at the bill, runs down the breast to y =
 * -4 just above the perch, on to the tail tip at y = 72, and back up to the crown at y = -95.
 */
const MACAW = k`46 -84, 50 -72, 44 -58 c, 38 -66, 32 -68 c, 34 -52, 34 -34, 26 -16, 16 -6, 2 -4 c, -6 24,
  -20 72 c, -32 70 c, -30 20, -28 -8, -22 -36, -8 -64, 4 -84, 18 -95, 34 -95`

/**
 * Bird, perch and feet become one piece first, and the eye and lines are cut from the result. The
 * tail line starts at y = 6, below the perch's lower edge at about 3.5, so it does not nick the
 * perch.
 */
export const macaw = (): Piece =>
  fused(MACAW, perch, feet).holed(
    dot(25, -82, 3),
    slot(k`15 -88, 14 -76, 20 -69, 29 -70`, 2.8),
    slot(k`8 -60, 14 -42, 8 -22, -6 -10`, 3.2),
    slot(k`-14 6, -21 44`, 3),
  )

/** Straight edges: a large hooked bill, a folded wing, a long tail behind the perch. */
export const macawGeometric = (): Piece[] =>
  layered(
    [
      k`-56 6, 52 -4, 54 6, -54 17`.straight(),
      fused(
        k`-16 -74, -6 -94, 16 -104, 38 -98, 54 -82, 54 -62, 44 -48, 40 -66, 28 -68, 34 -50, 32 -22, 16 2, 4 10, -8 64, -24 70, -24 10, -34 -20, -30 -50`.straight(),
      ).holed(
        angularEye(20, -84, 4),
        strip(3.8, k`34 -93, 37 -80, 31 -71`),
        strip(4, k`-18 -52, 4 -44, 10 -22, -4 -8`),
        strip(3.8, k`-16 26, -16 56`),
      ),
    ],
    { gap: 4 },
  )

/**
 * Wings and wing creases are mirrored, but the head is drawn once because it looks to the right.
 * The body starts at y = -34 while the neck reaches down to y = -24, and that overlap joins the
 * head to the body.
 */
export const macawFlying = (): Piece =>
  fused(
    both(SPREAD_WING.at(2, -10, 34)),
    half`0 -34, 12 -26, 15 -8, 12 10, 9 34, 5 62, 0 80 c`,
    k`-11 -24 c, -13 -44, -8 -58, 4 -64, 18 -62, 29 -52, 31 -38, 27 -28 c, 21 -38, 14 -40 c, 12 -24 c`,
  ).holed(dot(8, -52, 3), both(crease(k`32 -16, 50 -20, 68 -24`, 4.6)), crease(k`0 14, 0 44`, 4))

/** Five plumes stand on its head. */
export const cockatoo = (): Piece =>
  fused(
    k`46 -82, 49 -70, 42 -60 c, 37 -67, 31 -68 c, 34 -54, 36 -34, 28 -16, 16 -6, 2 -4 c, -8 20, -18 44 c,
      -32 40 c, -30 6, -28 -18, -20 -44, -6 -66, 4 -84, 16 -94, 34 -94`,
    [
      [-72, 30],
      [-92, 36],
      [-112, 38],
      [-132, 35],
      [-152, 30],
    ].map(([degrees, length]) =>
      k`0 -5 c, ${0.6 * length} -6, ${length} 0 c, ${0.6 * length} 5, 0 5 c`.at(20, -88, degrees),
    ),
    perch,
    feet,
  ).holed(dot(27, -81, 3), slot(k`8 -60, 14 -42, 8 -22, -8 -10`, 3.2))

/** Red bristles of a flower before its bill. */
export const lorikeet = (): Piece =>
  fused(
    k`42 -80, 44 -70, 38 -62 c, 33 -67, 28 -68 c, 30 -52, 30 -32, 22 -16, 12 -8, 0 -6 c, -10 18, -20 50 c,
      -30 47 c, -28 10, -26 -12, -20 -38, -8 -60, 2 -80, 16 -90, 32 -89`,
    stroke(7, k`-46 0, 30 0, 54 -6, 64 -26, 62 -44`),
    k`54 -38 c, ${fringe(
      k`54 -38, 50 -56, 52 -78, 60 -88, 70 -78, 74 -56,
      70 -38`,
      11,
      9,
      { lean: 0, belly: 0.1 },
    )}, 70 -38 c`,
    [6, 18].map((x) => stroke(6, k`${x - 3} -3, ${x + 5} -3`)),
  ).holed(
    dot(22, -77, 2.6),
    slot(k`4 -72, 14 -64, 26 -61`, 2.8),
    slot(k`6 -52, 10 -36, 4 -20, -8 -10`, 3.2),
    slot(k`62 -74, 62 -50`, 3),
  )

/** It takes the next step up its branch: a bare white face, scales on its breast, a short tail. */
export const africanGrey = (): Piece[] => {
  // Kept apart from the bird so that it can lie in front of it with a visible gap; the head's own
  // edge runs behind it.
  const bill = k`42 -96 c, 56 -94, 61 -80, 54 -62 c, 50 -70, 42 -72 c, 46 -84`
  // The branch rises to the right, from y = 26 to y = -52, and the two feet meet it at different
  // heights. Each scale is a shallow sagging crease round its centre: 24, -56 runs from 20, -58
  // through 24, -54.6 to 28, -58.
  const bird = fused(
    k`40 -98 c, 44 -84, 40 -70 c, 46 -54, 44 -32, 32 -14, 16 -5, 0 -4 c, -8 28 c, -28 24 c, -30 2, -32 -24, -24 -50,
      -12 -70, -8 -90,
      6 -104, 24 -107`,
    stroke(8, k`-52 26, -10 6, 40 -18, 82 -52`),
    stroke(7, k`30 -34, 48 -38, 62 -38`),
    stroke(7, k`14 -8, 26 -9`),
  ).holed(
    k`12 -88, 20 -97, 31 -94, 35 -84, 31 -73, 20 -71, 12 -78`,
    crease(k`2 -62, 10 -42, 4 -22, -14 -10`, 4.6),
    [
      [24, -56],
      [34, -46],
      [23, -40],
      [32, -30],
    ].map(([x, y]) => crease(k`${x - 4} ${y - 2}, ${x} ${y + 1.4}, ${x + 4} ${y - 2}`, 3.6)),
  )
  // The first layer lies in front, so the bill comes before the bird. The pupil has to be a solid
  // piece of its own, since the face round it is already a hole, and it is added after the
  // layering.
  return [...layered([bill, bird], { gap: 3.6 }), dot(23.6, -84.6, 4).detail()]
}

/**
 * Only the right-hand bird is drawn; the left one is its mirror image. The small shape from x = -5
 * to 5 bridges the bills across the middle, and together with the shared branch it makes the pair
 * one piece. Eye and wing line sit inside the mirrored group, so both birds get them.
 */
export const lovebirds = (): Piece =>
  fused(
    both(
      k`2 -64, 8 -72, 20 -78, 32 -74, 40 -62, 44 -44, 42 -24, 34 -8 c, 46 18 c, 34 24 c, 22 -4 c, 12 -12,
        10 -30, 12 -46, 10 -54, 3 -54 c`,
    ),
    k`-5 -66, 0 -63, 5 -66, 5 -56, 0 -58, -5 -56`,
    stroke(7.6, k`-60 2, 0 -1, 60 2`),
    both(stroke(6, k`15 -4, 25 -4`)),
  ).holed(both(dot(18, -65, 3.4), slot(k`32 -52, 25 -36, 29 -18, 34 -12`, 3.2)))

/** A large head with a hooked bill, and wings that are still too short. */
export const babyParrot = (): Piece[] => [
  fused(
    k`28 -94 c, 46 -94, 56 -78, 50 -56 c, 42 -66, 31 -64 c, 36 -50, 36 -30, 26 -14, 12 -3, -4 -3 c, -8 14, -14 36 c,
      -28 34 c, -27 12, -25 -9 c, -45 -19 c, -44 -34, -30 -50, -20 -58 c, -24 -76, -16 -94, -2 -102, 14 -102`,
    [
      [-84, 26],
      [-112, 30],
      [-140, 26],
    ].map(([degrees, length]) =>
      k`0 -6 c, ${0.6 * length} -7, ${length} 0, ${0.6 * length} 7, 0 6 c`.at(0, -96, degrees),
    ),
    perch,
    feet.map((foot) => foot.at(-6, 0)),
  ).holed(
    k`-8 -79, -2 -91, 12 -93, 21 -84, 20 -70, 8 -65, -4 -68`,
    slot(k`30 -87, 33 -78, 30 -70`, 3.2),
    slot(k`-14 -50, -6 -36, -12 -20, -24 -13`, 3.4),
    [
      [8, -44],
      [20, -42],
      [12, -28],
    ].map(([x, y]) => slot(k`${x - 4} ${y}, ${x} ${y + 3.4}, ${x + 4} ${y}`, 3.4)),
  ),
  dot(9, -79, 5.6).detail(),
]
