// Trees, hills and huts in the snow.
import {
  box,
  design,
  each,
  figure,
  fused,
  half,
  k,
  layered,
  rect,
  S,
  shape,
  star,
  strip,
  stroke,
  taper,
  triangle,
  without,
} from '../../../drawing'
import { fir } from '../../../kits/holidays'
import { rays, sea } from '../../../kits/weather'

/**
 * Builds the catalogue entries for winter scenery, each from an id, a title and a function that
 * returns the drawing. The design entries add a string of comma-separated words and use
 * coordinates of tens of units, while figure and shape stay within about one unit of the centre.
 * The y axis points down, so treetops and peaks have negative y. Crossing parts go through
 * layered, nearest first, or are merged by fused; parts that stand clear of the others are listed
 * loose.
 */
export const LAND = [
  design('winBareTree', 'Bare tree', 'bare tree, winter tree', () => [
    fused(
      stroke(taper(18, 8), k`0 56, -2 26, 1 -6`, 'butt'),
      stroke(taper(9, 5), k`1 0, -4 -26, 4 -60`),
      stroke(taper(10, 5), k`-1 22, -20 2, -30 -20, -34 -44`),
      stroke(taper(10, 5), k`0 14, 22 -4, 34 -22, 36 -48`),
      stroke(taper(6, 5), k`-22 0, -42 -6, -56 -20`),
      stroke(taper(6, 5), k`24 -6, 44 -10, 58 -24`),
      stroke(5, k`-1 -20, -14 -34, -16 -52`),
      stroke(5, k`-1 -28, 14 -38, 18 -56`),
    ),
    k`-60 66 c, -60 60 c, -30 50, -9 53, 9 53, 32 49, 60 60 c, 60 66 c`,
  ]),
  design('winFrostPine', 'Frosted pine', 'pine, fir, snow, frost', () => {
    // Gives the snow cap before its bough, as layered wants the nearer piece first. The second
    // argument is half the width: tier(-6, 38) has a bough from y -28 to 8 that reaches x -38 and
    // 38, and a cap from y -32 with a jagged lower edge between -10 and -3.
    const tier = (y: number, wide: number) => [
      k`0 ${y - 26} c, ${0.62 * wide} ${y - 4}, ${0.4 * wide} ${y + 2}, ${0.2 * wide} ${y - 4}, 0 ${y + 3},
        ${-0.2 * wide} ${y - 4}, ${-0.4 * wide} ${y + 2}, ${-0.62 * wide} ${y - 4}`,
      k`0 ${y - 22} c, ${wide} ${y + 14} c, ${-wide} ${y + 14} c`,
    ]
    // Tiers overlap on purpose: the top bough ends at y -20, below the next one's peak at -28. The
    // trunk can stay outside layered because it starts at 42, under the last bough's base at 24 +
    // 14 = 38.
    return [
      ...layered([...tier(-34, 26), ...tier(-6, 38), ...tier(24, 50)], { gap: 3, least: 40 }),
      box(-6, 42, 6, 60),
    ]
  }),
  design('winPineTrio', 'Pine trio', 'pines, firs, forest, snow', () => {
    const pine = (x: number, y: number, size: number) =>
      half`0 -56 c, 15 -34 c, 8 -34 c, 22 -12 c, 12 -12 c, 30 14 c, 5 14 c, 5 26 c, 0 26 c`.at(x, y, 0, size)
    // The two side pines share one layer, since they never meet: the left one ends near x -9.5,
    // the right one starts at 16.
    return layered(
      [
        pine(2, 0, 1.25),
        [pine(-38, 14, 0.95), pine(40, 18, 0.8)],
        k`-64 56 c, -64 40, -40 33, -10 38, 20 36, 44 33, 64 42, 64 56 c`,
      ],
      { gap: 3 },
    )
  }),
  shape('winMountains', 'Snowy mountains', { wide: true }, () =>
    without(
      k`${-S} 0.6, -0.46 -0.24, -0.3 -0.04, 0.1 -0.66, 0.46 -0.08, 0.6 -0.22, ${S} 0.6`,
      strip(0.08, k`-0.3 -0.22, -0.06 -0.08, 0.04 -0.26, 0.16 -0.06, 0.28 -0.24, 0.5 -0.18`),
      strip(0.07, k`-0.8 0, -0.56 0.08, -0.46 -0.06, -0.36 0.1, -0.2 0`),
    ),
  ),
  figure('winCabin', 'Winter cabin', () => [
    rect(0.6, 0.34).at(0, 0.3).holed(rect(0.13, 0.13).at(-0.28, 0.24), rect(0.12, 0.22).at(0.26, 0.34)),
    k`-0.88 0, 0 -0.62, 0.88 0, 0.76 0.12, 0 -0.4, -0.76 0.12`,
    triangle(0.46, 0.16).at(0, -0.12),
    rect(0.1, 0.18).at(0.46, -0.52),
    k`${-S} 0.86, ${-S} 0.66, -0.4 0.58, 0.4 0.6, ${S} 0.68, ${S} 0.86`,
  ]),
  figure('winSnowFence', 'Fence in snow', () => [
    each(
      [-0.72, -0.36, 0, 0.36, 0.72],
      (x) => k`${x - 0.075} 0.5, ${x + 0.075} 0.5, ${x + 0.075} -0.5, ${x} -0.72, ${x - 0.075} -0.5`,
    ),
    rect(0.86, 0.07).at(0, -0.24),
    rect(0.86, 0.07).at(0, 0.14),
    sea(S, 0.22, 3, 0.2).at(0, 0.72),
  ]),
  figure('winSnowHill', 'Snowy hill', () => [
    k`${-S} 0.8, ${-S} 0.44, -0.5 0.12, -0.1 0.06, 0.4 0.24, ${S} 0.5, ${S} 0.8`,
    fir(0.3, 0.46).at(-0.34, -0.28),
    rect(0.06, 0.1).at(-0.34, 0.2),
    fir(0.2, 0.3).at(0.3, -0.08),
    rect(0.045, 0.08).at(0.3, 0.24),
  ]),
  figure('winNorthStar', 'North star', { regular: true }, () => [
    star(4, S, 0.16),
    rays(4, 0.1, 0.56, 0.18, { first: -45, tip: 0.4 }),
  ]),
]
