// Snow crystals, snowmen and ice.
import {
  band,
  both,
  box,
  design,
  disc,
  dot,
  figure,
  fused,
  k,
  layered,
  ngon,
  rect,
  rhomb,
  S,
  shape,
  slot,
  stroke,
  trapezoid,
  triangle,
} from '../../../drawing'
import { snowflake } from '../../../kits/weather'

/**
 * Makes the entries for snowflakes, snowmen and ice; this helper hangs one icicle for the icicle
 * entry. The trapezoid takes half its height, so moving it down by the same half keeps its top at
 * y -0.56 whatever the length. The bar above ends at -0.72 + 0.22 = -0.5, so each icicle is rooted
 * 0.06 inside it. With length 1 it runs from -0.56 to 0.44. The flakes come from one shared
 * function that differs only in reach, arm width, twigs and extra pieces, while the larger scenes
 * are composed by hand from discs, strokes and boxes.
 */
const icicle = (x: number, length: number) => trapezoid(0.12, 0.035, length / 2).at(x, length / 2 - 0.56)

/**
 * Order matters wherever layered is used, as the nearer piece comes first: hat, scarf, head and
 * body for the hatted snowman, the entrance before the dome for the igloo. That snowman's arms are
 * added outside the layers and still touch the body: they start at 27 8, about 28.2 from its
 * centre at 0 16, within the radius of 30. The igloo's ground bar starts at y 49, five units under
 * the walls, so it needs no trimming. In the globe the fir's three triangles overlap by 0.09,
 * which keeps the tree in one piece.
 */
export const SNOW = [
  figure('winFlakeSix', 'Snowflake (six arm)', { regular: true }, () =>
    snowflake({ reach: 0.95, arm: 0.075, twigs: [[0.66, 0.3]] }),
  ),
  figure('winFlakeDouble', 'Snowflake (two tier)', { regular: true }, () =>
    snowflake({ reach: 0.95, arm: 0.07, twigs: [[0.72, 0.26]], more: [rect(0.15, 0.055).at(0, -0.42)] }),
  ),
  figure('winFlakeFern', 'Snowflake (fern)', { regular: true }, () =>
    snowflake({ reach: S, arm: 0.06, twigs: [[0.56, 0.34]], more: [rect(0.15, 0.055).at(0, -0.82)] }),
  ),
  figure('winFlakeTip', 'Snowflake (arrow tips)', { regular: true }, () =>
    snowflake({ reach: 0.95, arm: 0.075, twigs: [[0.44, 0.24]], more: [rhomb(0.17, 0.19).at(0, -0.78)] }),
  ),
  figure('winFlakeHex', 'Hex flake', { regular: true }, () => [
    band(0.11, ngon(6)),
    snowflake({ reach: 0.62, arm: 0.075, twigs: [[0.44, 0.2]] }),
  ]),
  figure('winFlakePlain', 'Snowflake (plain)', { regular: true }, () =>
    snowflake({ reach: 0.9, arm: 0.08, twigs: [[0.4, 0.22]], more: [disc(0.13, 12).at(0, -0.82)] }),
  ),
  design('winIceCrystal', 'Ice crystal', 'ice crystals, crystal, ice', () =>
    layered([
      k`0 -62 c, 16 -42 c, 16 44 c, 0 54 c, -16 44 c, -16 -42 c`.holed(slot(k`0 -44, 0 40`, 3.4)),
      both(k`18 -8 c, 36 -36 c, 46 -22 c, 40 2 c, 14 46 c, 4 40 c`.holed(slot(k`36 -18, 20 22`, 3.2))),
      both(k`30 22 c, 54 2 c, 60 14 c, 52 28 c, 22 50 c, 10 44 c`),
    ]),
  ),
  shape('winIcicles', 'Icicles', { wide: true }, () => [
    rect(S, 0.22).at(0, -0.72),
    icicle(-0.76, 0.55),
    icicle(-0.42, 1),
    icicle(-0.08, 0.45),
    icicle(0.26, 0.85),
    icicle(0.58, 0.55),
    icicle(0.84, 0.3),
  ]),
  figure('winSnowGlobe', 'Snow globe', { soft: true }, () => [
    band(0.11, disc(0.66).at(0, -0.22)),
    triangle(0.11, 0.14).at(0, -0.44),
    triangle(0.185, 0.14).at(0, -0.25),
    triangle(0.26, 0.14).at(0, -0.06),
    rect(0.055, 0.1).at(0, 0.12),
    trapezoid(0.46, 0.6, 0.24).at(0, 0.56),
    rect(0.66, 0.09).chamfered(0.04).at(0, 0.86),
  ]),
  design('winSnowman', 'Snowman', 'snowman, snow, winter', () => [
    disc(29, 30)
      .at(0, 36)
      .holed(dot(0, 26, 3.4), dot(0, 40, 3.4)),
    disc(21, 26).at(0, -9),
    disc(17, 26)
      .at(0, -44)
      .holed(dot(-6, -49, 2.6), dot(7, -49, 2.6), k`0 -44 c, 13 -40 c, 0 -37 c`),
    both(
      fused(stroke(4.6, k`17 -12, 46 -32`), stroke(4.4, k`37 -26, 40 -40`), stroke(4.4, k`40 -28, 54 -26`)),
    ),
  ]),
  design('winSnowmanHat', 'Snowman in a hat', 'snowman, hat, scarf, snow, winter', () => [
    ...layered(
      [
        [box(-16, -74, 16, -52, 3), box(-26, -54, 26, -46, 3)],
        fused(stroke(8, k`-17 -17, 0 -12, 17 -17`), k`6 -14 c, 15 -16 c, 20 8 c, 10 9 c`),
        disc(17, 26)
          .at(0, -34)
          .holed(dot(-6, -36, 2.6), dot(7, -36, 2.6), k`0 -31 c, 12 -28 c, 0 -25 c`),
        disc(30, 30)
          .at(0, 16)
          .holed(dot(0, 18, 3.4), dot(0, 31, 3.4)),
      ],
      { gap: 3 },
    ),
    fused(stroke(4.6, k`-27 8, -50 -10`), stroke(4.4, k`-42 -4, -44 -18`)),
    fused(stroke(4.6, k`27 8, 50 -10`), stroke(4.4, k`42 -4, 44 -18`)),
  ]),
  design('winIgloo', 'Igloo', 'igloo, snow house, ice', () => [
    ...layered(
      [
        k`-4 44 c, -4 16, 8 2, 22 2, 36 2, 48 16, 48 44 c`.holed(
          k`9 40 c, 9 24, 14 15, 22 15, 30 15, 35 24, 35 40 c`,
        ),
        k`-62 44 c, -60 4, -34 -32, 0 -38, 34 -32, 60 4, 62 44 c`.holed(
          slot(k`-49 8, -26 7, -12 8`, 4),
          slot(k`-34 -14, 0 -17, 34 -14`, 4),
          slot(k`-16 -31, -17 -22`, 4),
          slot(k`14 -31, 15 -22`, 4),
          slot(k`-26 -8, -27 1`, 4),
          slot(k`-1 -11, -2 0`, 4),
          slot(k`-38 15, -39 36`, 4),
          slot(k`-18 15, -18 36`, 4),
        ),
      ],
      { gap: 3.4 },
    ),
    box(-68, 49, 68, 56, 3),
  ]),
]
