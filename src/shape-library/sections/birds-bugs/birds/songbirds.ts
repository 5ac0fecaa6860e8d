// Small birds of gardens and woods: each has its bill, its tail and its stance.
import {
  crease,
  disc,
  dot,
  each,
  fused,
  half,
  k,
  type Piece,
  placed,
  slot,
  stroke,
  taper,
} from '../../../drawing'
import { inFlight, leg, onTwig, openWing, RAISED_WING } from '../../../kits/birds'
import { blueTitBody, cardinalBody } from '../../../kits/garden-birds'
import { notch } from './well-known'

/** Head up, bill open, breast out. */
export const robin = (): Piece =>
  fused(
    k`48 -86 c, 40 -77 c, 50 -75 c, 38 -67 c, 38 -54, 40 -42, 34 -26, 20 -13, 4 -10, -8 -14, -16 -20 c,
      -42 -4 c, -48 -12 c, -22 -36, -12 -52, 2 -68, 14 -80, 28 -85, 36 -82 c`,
    onTwig([8, 18], -16),
  ).holed(
    dot(26, -72, 2.6),
    slot(k`33 -66, 22 -62, 18 -50, 22 -36, 31 -30`, 3),
    slot(k`9 -54, 6 -38, -6 -29, -18 -27`, 3),
  )

/**
 * Both legs start at y -12, a little inside the belly, whose lower edge runs there from about y
 * -10 to -8. That overlap lets the fusing yield one silhouette. The eye and the wing lines are cut
 * afterwards, from the joined shape.
 */
export const sparrow = (): Piece =>
  fused(
    k`50 -45 c, 42 -38 c, 42 -28, 36 -18, 22 -10, 4 -8, -12 -10, -24 -15 c, -60 -18 c, -60 -27 c, -28 -30,
      -14 -42, 4 -50, 16 -58, 30 -60, 40 -54 c`,
    leg(20, -12, { lean: 3 }),
    leg(4, -12, { lean: 3 }),
  ).holed(dot(32, -48, 2.4), slot(k`14 -40, 10 -26, -8 -20, -30 -22`, 3), slot(k`0 -36, -6 -31`, 3))

/** A round bird with a bright breast, on thin legs. */
export const fluffyRobin = (): Piece =>
  fused(
    k`60 -68 c, 44 -60 c, 46 -46, 38 -28, 20 -18, -4 -18, -22 -27, -34 -42, -62 -56 c, -56 -67 c, -34 -62,
      -24 -74, -8 -90, 14 -97, 34 -90, 45 -74 c`,
    leg(18, -20, { lean: 2, toes: 11, wide: 4.6 }),
    leg(-2, -20, { lean: 2, toes: 11, wide: 4.6 }),
  ).holed(
    dot(27, -76, 4.4),
    k`38 -61 c, 41 -46, 33 -31, 18 -23, 6 -26, 2 -38, 6 -52, 18 -62, 28 -65`,
    slot(k`-8 -58, -10 -44, -22 -39`, 3.4),
  )

/**
 * Everything hangs on a disc of radius 36 about (0, -38). The base points of bill and tail lie
 * inside it: (30, -50) is about 32 from the centre, while the bill's tip at (48, -44) is about 48
 * away. If the disc shrinks or moves, these parts can come loose from the bird.
 */
export const roundSparrow = (): Piece =>
  fused(
    disc(36, 40).at(0, -38),
    k`30 -50 c, 48 -44 c, 31 -36 c`,
    k`-26 -36 c, -58 -46 c, -62 -36 c, -30 -20 c`,
    onTwig([4, 16], -8),
  ).holed(
    dot(15, -48, 6),
    slot(k`-12 -46, -8 -28, -22 -20`, 3.4),
    notch(k`4 -24, 8 -20, 12 -24`),
    notch(k`15 -26, 19 -22, 23 -26`),
  )

/** It flies, though it hardly looks like it. */
export const chubbyBluebird = (): Piece =>
  fused(
    k`62 -38 c, 47 -31 c, 45 -14, 30 0, 8 3, -14 -4, -28 -16, -62 -8 c, -54 -20 c, -66 -30 c, -30 -34,
      -10 -44, 8 -60, 28 -64, 43 -56, 48 -44 c`,
    openWing({
      arm: k`8 -46, -4 -66, -8 -84`,
      thick: 16,
      feathers: 4,
      wide: 17,
      first: [34, 184],
      last: [30, 236],
    }),
  ).holed(dot(32, -45, 3.6), k`33 -20 c, 30 -10, 18 -5, 2 -7 c, 6 -15, 22 -22`)

/** Its tail stands straight up. */
export const wren = (): Piece =>
  fused(
    k`60 -52 c, 41 -46 c, 42 -32, 34 -14, 16 -6, -4 -6, -22 -14, -30 -28, -40 -74 c, -26 -78 c, -16 -50,
      -8 -52, 2 -64, 18 -72, 34 -68, 42 -56 c`,
    leg(16, -10, { toes: 8, wide: 4.2 }),
    leg(0, -10, { toes: 8, wide: 4.2 }),
  ).holed(dot(26, -54, 5), slot(k`8 -46, 10 -30, -4 -22, -16 -24`, 3.4), slot(k`-29 -62, -25 -48`, 3))

/**
 * No holes are cut here, so any eye or wing line has to come with cardinalBody. The twig gets a
 * path of its own, from x -56 to 56, where blueTit leaves that argument out.
 */
export const cardinal = (): Piece =>
  fused(cardinalBody(), onTwig([10, 20], -16, k`-56 4, -20 3.4, 20 3.4, 56 1`))

/**
 * The same recipe as the cardinal, but with the twig's default path. A change to blueTitBody shows
 * up here directly.
 */
export const blueTit = (): Piece => fused(blueTitBody(), onTwig([6, 16], -14))

/** A black cap, a white cheek. */
export const chickadee = (): Piece =>
  fused(
    k`46 -52 c, 39 -48 c, 40 -36, 36 -20, 20 -10, 2 -9, -12 -14, -20 -20 c, -54 -22 c, -55 -31 c, -24 -36,
      -12 -50, 0 -64, 16 -72, 30 -69, 38 -60, 40 -55 c`,
    onTwig([8, 18], -12),
  ).holed(
    k`6 -54 c, 18 -52, 30 -51 c, 32 -44, 24 -37, 12 -39, 5 -46`,
    slot(k`2 -38, -2 -28, -14 -24, -28 -26`, 3),
    dot(27, -60, 2.2),
  )

/** Tiny and round, with a bright crown, on a twig of pine. */
export const kinglet = (): Piece[] => {
  // The right edge runs from (0, 0) to (0, 43) and steps in and out for the scales. The heights 9,
  // 20 and 31 give one V-shaped crease apiece: 9 becomes (-7, 6), (0, 11), (7, 6). They end at x 7
  // and -7, short of the rim, so the cone holds together.
  const cone = half`0 0, 8 1, 14 8 c, 12 10 c, 17 19 c, 14 21 c, 14 31 c, 10 32 c, 6 41, 0 43`.holed(
    [9, 20, 31].map((y) => crease(k`-7 ${y - 3}, 0 ${y + 2}, 7 ${y - 3}`, 3.8)),
  )
  // An x yields two paths, one upward and one downward: 40 gives (40, 3) to (49, -13) and (40, 3)
  // to (49, 18). They start at y 3, on the twig, so that they fuse with it. The gap between -40
  // and 40 leaves room for the bird and the cone.
  const needles = [-52, -40, 40, 52, 62].flatMap((x) => [k`${x} 3, ${x + 9} -13`, k`${x} 3, ${x + 9} 18`])
  return [
    fused(
      k`52 -60 c, 40 -54 c, 42 -39, 34 -22, 18 -12, 0 -11, -14 -16 c, -34 -4 c, -44 -14 c, -28 -32, -26 -50, -13 -71, 5 -82, 23 -83, 35 -75, 41 -65 c`,
      onTwig([6, 20], -14, k`-68 4, -14 4, 20 3.6, 68 3`),
      needles.map((way) => stroke(taper(5, 4), way)),
    ).holed(dot(26, -60, 3.4), crease(k`-2 -70, 13 -75, 30 -71`, 4.8), crease(k`2 -50, 0 -34, -16 -24`, 4.6)),
    cone.at(4, 12, 0, 0.94),
  ]
}

/** A swept crest, a black mask. */
export const waxwing = (): Piece =>
  fused(
    k`42 -58 c, 35 -53 c, 36 -42, 32 -26, 18 -13, 4 -11, -8 -16 c, -38 4 c, -46 -4 c, -18 -34, -10 -50,
      -4 -62, -18 -74 c, 4 -76, 22 -74, 33 -66, 37 -60 c`,
    dot(44, -55, 5),
    onTwig([8, 18], -16, k`-50 5, -10 3.8, 20 3.6, 58 3`),
    each(
      [
        [29, 26, 20],
        [40, 40, 27],
        [51, 54, 20],
      ],
      ([from, x, y]) => [stroke(3.6, k`${from} 4, ${x} ${y - 4}`), dot(x, y, 6)],
    ).flat(),
  ).holed(slot(k`34 -59, 22 -61, 8 -60`, 3.4), slot(k`8 -44, 4 -32, -8 -24, -22 -16`, 3))

/**
 * The thistle is built first because the bird's legs are set by hand on its stem, without onTwig.
 */
export const goldfinch = (): Piece => {
  // The stem begins at (57, -12), within the flower head, and the leaf's two base points lie on
  // the stem near y 8 to 10. These overlaps make the three parts one piece.
  const thistle = fused(
    k`46 -16 c, 42 -24, 46 -32, 44 -44 c, 50 -38, 54 -48 c, 59 -38, 64 -46 c, 66 -36, 73 -40 c, 68 -28,
      72 -22, 66 -14 c, 60 -10, 52 -10`,
    stroke(taper(5.6, 5), k`57 -12, 54 2, 36 8, 4 6, -30 7, -54 14`),
    k`-22 8 c, -34 16, -36 28 c, -22 24, -10 10 c`,
  )
  // For x 4 the leg runs from (2, -14), inside the belly, to (4, 6), a point of the stem's own
  // path, and the foot from (1, 2) to (9, 2). Move the stem and these numbers must follow.
  return fused(
    k`43 -53 c, 31 -48 c, 32 -36, 27 -22, 14 -12, 0 -11, -10 -15 c, -36 0 c, -42 -8 c, -20 -30, -14 -46,
      -4 -60, 10 -68, 22 -66, 30 -58 c`,
    thistle,
    [4, 14].flatMap((x) => [stroke(4, k`${x - 2} -14, ${x} 6`), stroke(5, k`${x - 3} 2, ${x + 5} 2`)]),
  ).holed(
    dot(19, -56, 2.6),
    slot(k`10 -66, 9 -54, 14 -45, 25 -42`, 2.8),
    slot(k`2 -40, -2 -30, -14 -21, -24 -14`, 3),
    slot(k`4 -26, -4 -21`, 3),
  )
}

/**
 * The post's top is at y -3 and the legs end at y 2, five units down inside it, which ties bird
 * and post together. The tail passes to the left of the post, whose edge is at x -12. The last two
 * slots are grain, cut into the post only.
 */
export const bluebirdOnPost = (): Piece =>
  fused(
    k`41 -60 c, 34 -55 c, 36 -42, 32 -26, 18 -13, 4 -10, -8 -14 c, -36 8 c, -43 0 c, -20 -30, -12 -48, -2 -64,
      10 -74, 24 -74, 33 -66, 36 -62 c`,
    k`-12 0 c, -10 -3 c, 26 -3 c, 28 0 c, 27 48 c, -11 48 c`,
    [6, 16].map((x) => stroke(4.4, k`${x - 1} -14, ${x} 2`)),
  ).holed(
    dot(23, -61, 2.6),
    slot(k`8 -50, 4 -36, -8 -26, -18 -18`, 3),
    slot(k`2 8, 3 38`, 3),
    slot(k`15 12, 14 30`, 3),
  )

/**
 * The bill is open: its tips are (46, -96) and (50, -82), with the corner of the mouth at (39,
 * -84) between them. The last outline, at the left, covers the tail's corner at (-44, 4), so it is
 * joined to the bird.
 */
export const nightingale = (): Piece =>
  fused(
    k`46 -96 c, 39 -84 c, 50 -82 c, 37 -74 c, 35 -60, 33 -38, 22 -20, 8 -13, -4 -16, -10 -22 c, -44 4 c,
      -50 -6 c, -22 -38, -12 -56, 0 -74, 12 -86, 26 -90, 35 -88 c`,
    onTwig([10, 20], -18),
    k`-40 4 c, -58 -4, -70 4 c, -60 14, -44 8 c`,
  ).holed(dot(26, -78, 2.4), slot(k`10 -60, 6 -42, -8 -32, -22 -24`, 3))

/** A pointed bill, a short tail, and a coat full of stars. */
export const starling = (): Piece[] =>
  inFlight(
    k`70 -26 c, 48 -21 c, 43 -9, 27 2, 4 6, -16 2, -46 7 c, -42 -5 c, -49 -16 c, -18 -20, 2 -28, 18 -38, 34 -42, 46 -37, 50 -31 c`.holed(
      dot(37, -32, 3.2),
      placed(dot(0, 0, 2.8), k`32 -17, 22 -8, 20 -22, 10 -1, -3 -2`),
    ),
    RAISED_WING.scaled(0.92, 0.94).at(0, -26, -26),
    RAISED_WING.scaled(0.74, 0.78).at(24, -34, 18),
  )

/**
 * The wavy strand starts at (50, -51), within the bill, and swings between x 50 and 58 on its way
 * down. Starting it outside the bill would leave it floating.
 */
export const blackbird = (): Piece =>
  fused(
    k`58 -51 c, 42 -45 c, 42 -32, 34 -18, 18 -11, 0 -11, -14 -16 c, -56 -34 c, -54 -44 c, -20 -42, -6 -50,
      10 -62, 24 -68, 38 -63, 43 -55 c`,
    stroke(3.8, k`50 -51, 58 -40, 50 -30, 58 -18, 54 -6`),
    leg(20, -13, { lean: 4 }),
    leg(2, -13, { lean: 4 }),
  ).holed(dot(33, -55, 2.6), slot(k`14 -44, 8 -28, -10 -24, -28 -31`, 3.2))
