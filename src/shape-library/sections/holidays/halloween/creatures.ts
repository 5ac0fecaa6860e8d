// Bats, cats and spiders.
import {
  both,
  design,
  dot,
  figure,
  fused,
  half,
  k,
  type Piece,
  placed,
  rhomb,
  S,
  slot,
  spot,
  stacked,
  strip,
  stroke,
  taper,
  together,
} from '../../../drawing'
import { openWing } from '../../../kits/birds'
import { cobweb, smallBat } from '../../../kits/holidays'
import { spider } from '../../../kits/small-animals'

/** It hangs in the upper left corner. */
const webCorner = () => [
  ...[0, 30, 60, 90].map((lean) => strip(0.08, [spot(0, 0, -S, -S), spot(1.9, lean, -S, -S)])),
  ...[0.7, 1.2, 1.7].map((reach) =>
    strip(
      0.08,
      [0, 15, 30, 45, 60, 75, 90].map((lean, i) => spot(i % 2 ? 0.9 * reach : reach, lean, -S, -S)),
    ),
  ),
]

/**
 * Gives a list of strokes, one for each path and in the same order, all 4.6 thick. `widow` passes
 * two differing sets and mirrors the second, so its left and right legs don't match; `dropping`
 * passes one set through `both` and gets a symmetrical pair. Either way the paths are written for
 * the right side, with x above 0.
 */
const legs = (...ways: Piece[]) => ways.map((way) => stroke(4.6, way))

/** An hourglass on its back. */
const widow = (): Piece =>
  fused(
    half`0 -38, 6 -37, 10 -30, 11 -20, 8 -10, 5 -7 c, 13 -4, 19 6, 19 18, 12 31, 0 36`,
    both(stroke(4.2, k`3 -34, 7 -42, 4 -48`)),
    legs(
      k`7 -33, 28 -50 c, 26 -78`,
      k`9 -27, 38 -38 c, 48 -62`,
      k`9 -21, 36 -12 c, 47 10`,
      k`8 -14, 30 4 c, 31 36`,
    ),
    legs(
      k`7 -33, 24 -54 c, 16 -80`,
      k`9 -27, 42 -34 c, 54 -56`,
      k`9 -21, 38 -8 c, 43 16`,
      k`8 -15, 30 4 c, 23 38`,
    ).map((each) => each.mirrored()),
  ).holed(k`-6.4 4 c, 6.4 4 c, 1.6 14 c, 6.4 24 c, -6.4 24 c, -1.6 14 c`)

/**
 * One fused silhouette, so the parts have to overlap. The thread starts at y -74, 6 below the top
 * of the body at -80, and climbs to -138 with small sideways shifts of 0.6. The legs start at or
 * inside the edge of the narrower lower part: at y -37 the first leg begins at x 8, where the body
 * is nearly 10 wide to that side. A start moved outside the outline would leave that leg loose.
 */
const dropping = (): Piece =>
  fused(
    half`0 -80, 10 -77, 16.6 -66, 15 -54, 8 -45, 5 -42 c, 10 -36, 11 -28, 7 -19, 0 -16`,
    both(
      legs(
        k`8 -37, 30 -56 c, 44 -38`,
        k`9 -31, 28 -38 c, 36 -18`,
        k`9 -27, 24 -27 c, 28 -6`,
        k`7 -21, 16 -13 c, 13 6`,
      ),
    ),
    stroke(3.8, k`0 -74, 0.6 -96, -0.6 -116, 0 -138`, 'butt'),
  )

/**
 * Builds the owl in layers: the branch, then the bird with its face and feather marks cut out, and
 * last the pupils. The body is written as a half and mirrored, but the raised wing is on the right
 * only. The left side gets a single long slot instead, from (-21, -62) to (-15, -28), which reads
 * as the folded wing.
 */
const owl = (): Piece[] => {
  // The arm starts at (16, -58), well inside the body, whose edge is near x 30 at that height.
  // This overlap is what lets the wing fuse with the body. The last feather setting drops from 88
  // to 22 while the first number stays at 30.
  const wing = openWing({
    arm: k`16 -58, 36 -76, 56 -96`,
    thick: 14,
    feathers: 6,
    wide: 14,
    first: [30, 88],
    last: [30, 22],
  })
  // The branch is listed before the bird, which lies over it: the feet end at y -3 while the
  // branch runs at about -8, and the gap of 3 keeps the two apart. Eyes are holes of radius 6.4
  // cut after the fuse, and the pupils of radius 2.6 share their centre (11, -91), leaving an open
  // ring 3.8 wide. The pupils are added after stacking, so they take no part in the gaps. Move
  // hole and pupil together.
  return stacked(
    [
      fused(
        stroke(taper(9, 6), k`-66 -4, -20 -8, 30 -8, 72 -14`),
        stroke(taper(6, 4.4), k`44 -10, 54 -24, 56 -38`),
        stroke(taper(6, 4.4), k`-42 -6, -54 4, -58 14`),
      ),
      fused(
        half`0 -104, 10 -107 c, 18 -122 c, 24 -106 c, 29 -94, 27 -82 c, 31 -66, 30 -40, 20 -18, 12 -10, 0 -10`,
        wing,
        both(stroke(5, k`9 -14, 9 -3`), stroke(4.4, k`4 -3, 15 -3`)),
      ).holed(
        both(dot(11, -91, 6.4)),
        k`-3.4 -84 c, 3.4 -84 c, 0 -75 c`,
        slot(k`-12 -60, -6 -55, 0 -60, 6 -55, 12 -60`, 3),
        slot(k`-9 -46, 0 -41, 9 -46`, 3),
        slot(k`-21 -62, -22 -44, -15 -28`, 3),
      ),
    ],
    { gap: 3 },
  ).concat(both(dot(11, -91, 2.6)))
}

/**
 * Several entries share their drawings. `webCorner` serves both the bare corner and the spider
 * scene, where the spider is scaled to 0.56 at (0.4, 0.5) and a strip from y 0.3 to -0.5 at the
 * same x is its thread; shifting the spider means shifting the strip. The bat trail grows from
 * 0.36 at the lower left to 0.6 at the upper right, which makes it seem to come nearer. The
 * sitting cat's eyes at -0.22 and 0.02 centre on x -0.1, the middle of its head, not on 0.
 * `widow`, `dropping` and `owl` are passed as functions, uncalled.
 */
export const CREATURES = [
  design('hwBatWide', 'Bat (spread)', 'bat, wings, spread, vampire bat', () =>
    half`0 -16, 4 -17 c, 9 -32 c, 13 -18, 13 -6 c, 22 -10, 30 -26, 34 -48 c, 50 -40, 64 -16, 66 18 c, 58 9, 49 9,
      44 20 c, 36 11, 28 13, 23 26 c, 17 20, 12 22, 8 36, 0 46 c`.holed(
      both(dot(5.2, -8, 3), slot(k`41 -28, 48 -10, 49 4`, 3.8), slot(k`34 -22, 31 -6, 26 12`, 3.8)),
    ),
  ),
  figure('hwBatPair', 'Two bats', () => [
    smallBat(0.66).at(-0.32, -0.26, -14),
    smallBat(0.54).at(0.36, 0.3, 12),
  ]),
  figure('hwBatFlight', 'Bat trail', () => [
    smallBat(0.36).at(-0.6, 0.5, -20),
    smallBat(0.46).at(-0.06, 0.06, -14),
    smallBat(0.6).at(0.4, -0.46, -10),
  ]),
  design('hwCatArch', 'Arched cat', () =>
    fused(
      k`-78 86 c, -80 45, -72 10, -60 -25, -35 -52, -5 -62, 22 -50, 38 -30, 46 -40, 50 -80 c, 63 -58, 74 -60, 82 -80 c, 86 -44, 94 -28, 84 -14,
        66 -10, 60 10, 58 86 c, 42 86 c, 42 22, 20 4, -10 -4, -38 6, -52 26, -56 86 c`,
      stroke(10, k`-66 2, -86 -12, -94 -42, -84 -66`),
    ).holed(rhomb(5, 3.5).at(73, -36)),
  ),
  figure('hwCatHead', 'Cat head', { soft: true, regular: true }, () => [
    k`-0.7 -0.86, -0.36 -0.5, 0.36 -0.5, 0.7 -0.86, 0.78 -0.1, 0.66 0.36, 0.34 0.66, -0.34 0.66, -0.66 0.36,
      -0.78 -0.1`.holed(both(k`0.16 0, 0.34 -0.2, 0.52 -0.06, 0.34 0.08`), k`-0.1 0.22, 0.1 0.22, 0 0.34`),
    both(strip(0.06, k`0.76 0.24, 1.02 0.16`), strip(0.06, k`0.68 0.42, 0.98 0.48`)),
  ]),
  figure('hwCatSit', 'Sitting cat', { soft: true }, () => [
    k`-0.36 -0.95, -0.22 -0.7, 0.02 -0.7, 0.16 -0.95, 0.24 -0.5, 0.14 -0.24, 0.3 0.1, 0.44 0.5, 0.44 0.95,
      -0.46 0.95, -0.42 0.5, -0.32 0.1, -0.34 -0.24, -0.44 -0.5`.holed(
      placed(rhomb(0.05), k`-0.22 -0.5, 0.02 -0.5`),
    ),
    strip(0.12, k`0.4 0.88, 0.74 0.84, 0.84 0.5, 0.7 0.2, 0.82 0`),
  ]),
  design('hwSpider', 'Black widow (from above)', 'spider, black widow, hourglass, halloween, creepy', widow),
  design(
    'hwSpiderDrop',
    'Spider dropping on its thread',
    'spider, thread, dangling, halloween, creepy',
    dropping,
  ),
  figure('hwWeb', 'Cobweb', { regular: true }, () => cobweb([0.34, 0.62, 0.92], S)),
  figure('hwWebCorner', 'Web corner', { regular: true }, () => webCorner()),
  figure('hwSpiderWeb', 'Spider & web', { regular: true }, () => [
    webCorner(),
    together(spider(), 0.4, 0.5, 0, 0.56),
    strip(0.07, k`0.4 0.3, 0.4 -0.5`),
  ]),
  design('hwOwl', 'Owl on a bare branch, wing raised', 'owl, halloween, branch, night, wing, bird', owl),
]
