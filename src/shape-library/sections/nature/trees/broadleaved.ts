// Trees with leaves.
import { both, each, fused, k, lens, type Piece, smoothed, spot, stroke, taper } from '../../../drawing'
import { treePen } from '../../../kits/pens'
import { clump, crownRim, cushion, forkHole, limbWindows, lobes, steps } from '../../../kits/trees'

const { slot, dot } = treePen

/**
 * Heights are negative: the ground is y 0 and the top clumps sit near -95. The limbs start at
 * about -33, inside a trunk that reaches -40, so fusing leaves no seam between them. Only the
 * right-hand side limbs are written; both() supplies the pair.
 */
export const oak = (): Piece =>
  fused(
    k`21 0 c, -21 0 c, -12 -5, -9.5 -16, -11 -30, -8 -40, 8 -40, 11 -30, 9.5 -16, 12 -5`,
    both(stroke(taper(11, 6), k`5 -32, 20 -44, 44 -58`), stroke(taper(10, 6), k`4 -34, 12 -54, 22 -78`)),
    stroke(taper(9, 5), k`0 -34, -1 -80`),
    clump(-47, -62, 21, 16, 8),
    clump(46, -60, 22, 17, 8),
    clump(-28, -84, 21, 16, 8),
    clump(27, -85, 22, 16, 8),
    clump(0, -95, 22, 15, 8),
  )

/**
 * The outline runs up the left of the trunk, over the crown and down the right. The list after the
 * rim holds one height for each gap between neighbouring points: 12 rim angles and 4 hand-set
 * points make 16 points, hence 15 heights. Adding or dropping an angle means adding or dropping a
 * height.
 */
export const olive = (): Piece =>
  k`17 0 c, -21 0 c, -12 -6, -14 -14, -10.5 -22, -12.5 -30, -12 -36, -20 -41, ${lobes(
    k`-29 -49, -42 -53,
    ${crownRim([-2, -76], [56, 27], [160, 180, 197, 220, 238, 262, 280, 304, 322, 344, 362, 380])}, 38 -56,
    27 -52`,
    [0.3, 0.28, 0.3, 0.38, 0.28, 0.36, 0.3, 0.4, 0.28, 0.38, 0.3, 0.36, 0.3, 0.3, 0.3],
  )}, 19 -43, 10.5 -36, 12 -28, 9 -20, 12 -13, 11 -6`.holed(
    limbWindows(0, -45, 1.15),
    slot(k`-4 -9, 1 -20, -2 -32`),
    forkHole(-28, -80, 10, 10, -10),
    forkHole(36, -74, 10, 10, 10),
  )

/**
 * Five petals stand 72 degrees apart. The steps stop at 198 because the next one, 270, would fall
 * on -90 again. The result is a list, which is why the caller flattens before cutting.
 */
const blossom = (x: number, y: number): Piece[] => [
  fused(each(steps(-90, 198, 4), (degrees) => dot(spot(3.7, degrees).x, spot(3.7, degrees).y, 2.9))).at(x, y),
]

/**
 * The single 0.42 serves every gap of the rim, so angles can be added here without counting
 * heights. The four lenses lie outside the tree as pieces of their own, and the last flat() puts
 * them in the same list as the tree.
 */
export const cherry = (): Piece[] =>
  [
    k`14 0 c, -12 0 c, -7 -5, -6 -14, -7 -23, -12 -31, -21 -37, ${lobes(
      k`-33 -44, -45 -48,
      ${crownRim(
        [0, -74],
        [58, 32],
        [158, 170, 184, 197, 210, 222, 236, 248, 261, 274, 287, 299, 312, 324, 338, 350, 363, 376, 388],
      )}, 44 -48, 33 -44`,
      0.42,
    )}, 21 -37, 12 -31, 7 -23, 6 -14, 8 -5`.holed(
      limbWindows(0, -36, 1.1),
      each(
        [
          [-40, -66],
          [-21, -78],
          [0, -90],
          [21, -79],
          [41, -67],
          [2, -71],
        ],
        ([x, y]) => blossom(x, y),
      ).flat(),
    ),
    each(
      [
        [24, -20, 30],
        [35, -7, -24],
        [-24, -13, 62],
        [-34, -27, -40],
      ],
      ([x, y, lean]) => lens(11, 7, 5).at(x, y, lean),
    ),
  ].flat()

export const beech = (): Piece => {
  // Fifteen heights cover the gaps between the 16 rim points that steps(128, 412, 15) yields. With
  // three more at either end they make 21, for 22 points in all. Change the 15 in both places
  // together.
  const heights = Array.from({ length: 15 }, (_, i) => [0.3, 0.36, 0.3, 0.38][i % 4])
  return k`9 0 c, -9 0 c, -6.4 -5, -6 -14, -6.8 -23, ${lobes(
    k`-8.5 -30, -17 -27.5, -25 -21.5, ${crownRim([0, -66], [50, 52], steps(128, 412, 15))}, 25 -21.5,
    17 -27.5, 8.5 -30`,
    [0.3, 0.32, 0.3, ...heights, 0.3, 0.32, 0.3],
  )}, 6.8 -23, 6 -14, 6.4 -5`.holed(
    limbWindows(0, -38, 1.15),
    forkHole(-26, -66, 11, 10, -4),
    forkHole(29, -76, 11, 10, 4),
    forkHole(-5, -90, 10, 10),
  )
}

export const aspen = (): Piece => {
  // Drawn once round the origin, then placed twice on the trunk with its own tilt and scale.
  const eye = k`-2.2 0 c, -1.1 -1.2, 1.1 -1.2, 2.2 0 c, 1.1 1.2, -1.1 1.2`
  // The rim goes round by 18 degrees from 106 to 412, then takes a wider step of 22 to 434. That
  // end lies as far to the right of straight down as 106 lies to the left, so both ends meet the
  // trunk at one level.
  return k`7.5 0 c, -7.5 0 c, -4.8 -5, -4.4 -20, -4.4 -34, -4.6 -44,
    ${lobes(crownRim([2, -86], [19, 40], [...steps(106, 412, 17), 434]))}, 5.4 -44, 5 -34, 4.8 -20,
    4.8 -5`.holed(
    eye.at(0.2, -14, -8, 1.2),
    eye.at(0.4, -30, 10, 1.2),
    forkHole(2, -58, 9, 9),
    forkHole(-5, -80, 8, 8, -2),
    forkHole(9, -96, 8, 8, 2),
  )
}

/** Slender, with a marked trunk and a crown that hangs. */
const birch = (x: number, high: number, lean: number): Piece => {
  // The ring names its first point again at the end so that lobes also covers the closing gap;
  // slice then drops the duplicate. The crown is drawn for a tree 100 high and is stretched and
  // leaned further down.
  const crown = lobes(
    k`-13 -30, -17 -38, -15 -54, -12 -70, -8 -84, -2 -97, 4 -97, 9 -83, 13 -68, 15 -52, 17 -35, 12 -26, 8 -34,
      -6 -37, -13 -30`,
    [0.2, 0.3, 0.3, 0.3, 0.3, 0.3, 0.3, 0.3, 0.3, 0.3, 0.2, 0.1, 0.1, 0.1],
  ).nodes.slice(0, -1)
  // The marks follow the same lean as the crown. With high 122 and lean 3, the share -0.22 lands
  // at x 0.66, y -26.84.
  const marks = each([-0.06, -0.14, -0.22, -0.3], (share) => dot(lean * -share, share * high, 2.2, 1.5, 12))
  return fused(
    stroke(taper(9.6, 7), k`0 -2, ${0.45 * lean} ${-0.5 * high}`, 'butt'),
    k`${crown}`.moved(({ x: across, y }) => ({ x: across - (lean * y) / 100, y: (y * high) / 100 })),
  )
    .holed(marks, forkHole(0.5 * lean, -0.52 * high, 7, 11), forkHole(0.7 * lean - 1, -0.72 * high, 6, 9))
    .at(x, 0)
}

export const birches = (): Piece => {
  const trees = [birch(-36, 90, -3), birch(0, 122, 3), birch(36, 78, 4)]
  // The outlines are fused first and the holes cut from the result, so joining the trees and the
  // ground cannot disturb them. Each birch has already been moved to its x, so its holes need no
  // further shift.
  return fused(
    trees.map((tree) => tree.whole()),
    k`-58 0 c, -44 -4, 0 -5, 44 -4, 58 0 c`,
  ).holed(trees.flatMap(({ holes }) => holes))
}

/** Its twigs hang down to the ground like a curtain. */
export const willow = (): Piece => {
  const strand = (x: number, foot: number) => {
    // Outer strands leave the crown lower: x 18 starts at -106.6, x 66 at -92.2.
    const top = -112 + 0.3 * x
    return stroke(
      taper(13, 5),
      k`${0.3 * x} ${top}, ${0.78 * x} ${top + 4}, ${0.98 * x} ${top + 30}, ${x} ${0.4 * top + 0.6 * foot}, ${0.98 * x} ${foot}`,
    )
  }
  // Smoothing comes after fusing, so that it also reaches the creases where strands, crown and
  // trunk meet.
  return smoothed(
    fused(
      k`17 0 c, -17 0 c, -8 -7, -6.4 -24, -7 -104, 7 -104, 6.4 -24, 8 -7`,
      clump(0, -104, 46, 22, 8, 0.2),
      both(strand(18, -56), strand(30, -30), strand(42, -12), strand(54, -22), strand(66, -8)),
    ),
    1.7,
  )
}

export const baobab = (): Piece =>
  fused(
    k`27 0 c, -27 0 c, -23 -5, -25 -26, -23 -48, -17 -70, -14 -80, 14 -80, 17 -70, 23 -48, 25 -26, 23 -5`,
    both(
      stroke(taper(11, 5), k`9 -74, 20 -88, 42 -92`),
      stroke(taper(8, 4.4), k`20 -87, 28 -98, 30 -108`),
      stroke(taper(10, 4.6), k`5 -76, 9 -96, 10 -112`),
      cushion(45, -92, 14, 8, 4),
      cushion(30, -105, 11, 8, 4),
      cushion(10, -112, 11, 8, 4),
    ),
  ).holed(slot(k`-8 -12, -9 -40, -6 -62`), slot(k`8 -20, 9 -46, 6 -68`))

export const acacia = (): Piece =>
  fused(
    k`9 0 c, -9 0 c, -4 -5, -4 -28, 4 -28, 4 -5`,
    stroke(taper(7, 4.4), k`0 -24, -14 -46, -40 -72`),
    stroke(taper(7, 4.4), k`0 -24, 14 -48, 42 -74`),
    stroke(taper(5.4, 4), k`-11 -42, -9 -58, -12 -74`),
    stroke(taper(5.4, 4), k`12 -45, 16 -58, 14 -74`),
    cushion(-26, -70, 37, 13, 7, 0.2),
    cushion(26, -72, 38, 16, 7, 0.2),
  )

/**
 * The crown is a closed ring: over the top from 180 to 360 degrees, then back from right to left
 * along an underside that alternates between -44 and -40.5. The hanging stems begin at -44 in that
 * edge and end at -2, inside the ground strip, which ties them all together.
 */
export const banyan = (): Piece =>
  fused(
    k`-62 0 c, -50 -5, 0 -6, 50 -5, 62 0 c`,
    k`${lobes(
      k`-62 -44, ${crownRim([0, -56], [62, 38], steps(180, 360, 11))}, 62 -44,
      ${Array.from({ length: 11 }, (_, i) => ({ x: 57 - 11.4 * i, y: i % 2 ? -40.5 : -44 }))},
      -62 -44`,
      0.28,
    ).nodes.slice(0, -1)}`,
    k`15 -2 c, -15 -2 c, -9 -12, -10 -30, -16 -46 c, 16 -46 c, 10 -30, 9 -12`,
    both(
      stroke(taper(4.6, 5.4), k`23 -44, 22 -24, 24 -2`, 'butt'),
      stroke(taper(4.4, 5), k`35 -44, 36 -24, 34 -2`, 'butt'),
      stroke(taper(4.4, 5), k`47 -44, 46 -24, 48 -2`, 'butt'),
    ),
  ).holed(
    k`-2 -14 c, 3 -20, 3.5 -28, 0.5 -34 c, -3.5 -28, -4 -20`,
    forkHole(-26, -64, 11, 10, -4),
    forkHole(26, -64, 11, 10, 4),
    forkHole(0, -72, 11, 10),
  )
