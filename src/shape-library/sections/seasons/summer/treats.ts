// Ice, fruit and cold drinks.
import {
  around,
  band,
  both,
  box,
  design,
  disc,
  each,
  figure,
  fused,
  k,
  layered,
  oval,
  type Piece,
  rect,
  sector,
  slot,
  strip,
  stroke,
  without,
} from '../../../drawing'
import { leaf } from '../../../kits/plants'
import { melonWedge, sodaCup } from './refreshment'

/** With its tip down; its rim is on the origin. */
const waffleCone = (): Piece =>
  k`-27 0 c, 27 0 c, 4 66 c, -4 66 c`.holed(
    fused(stroke(4, k`-15 7, 7 46`, 'butt'), stroke(4, k`15 7, -7 46`, 'butt')),
  )

/**
 * The cones share `waffleCone`, whose rim is at y 0, so everything scooped on top is placed at
 * negative y. The triple scoop is layered first and then raised by 8 as a group: the lower scoops,
 * centred at -15 with radius 19, end at -4 and clear the rim. Each soft-serve row gives a height
 * and a half width, so the tiers narrow from 30 to 14 as they rise. In the sundae, the two rear
 * scoops share one nested list and so form one layer. The melon's rind starts at radius 1.26 and
 * its flesh ends at 1.18 around the same centre, which leaves a gap of 0.08.
 */
export const TREATS = [
  design('sumIceCream', 'Ice cream cone', 'ice cream, cone, scoop', () => [
    waffleCone(),
    k`-32 -6, -30 -30, -14 -48, 0 -51, 14 -48, 30 -30, 32 -6, 24 -1, 15 -6, 6 0, -4 -5, -14 0, -24 -5`.holed(
      slot(k`-20 -22, -15 -32, -6 -39`, 4.4),
    ),
  ]),
  design('sumIceCreamTri', 'Triple scoop', 'ice cream, cone, three scoops', () => [
    waffleCone(),
    layered([disc(19, 24).at(0, -42), disc(19, 24).at(-17, -15), disc(19, 24).at(17, -15)], { gap: 3 }).map(
      (scoop) => scoop.at(0, -8),
    ),
  ]),
  design('sumIceCreamSwirl', 'Soft-serve', 'ice cream, soft serve, swirl, cone', () => [
    waffleCone(),
    ...[
      [0, 30],
      [-15, 22],
      [-29, 14],
    ].map(([y, wide]) =>
      k`${-wide} ${y - 4}, ${-wide + 4} ${y - 11}, ${wide - 4} ${y - 15}, ${wide} ${y - 9},
        ${wide - 5} ${y - 4}, ${-wide + 5} ${y + 1}`.at(0, -6),
    ),
    k`-8 -48, 4 -54, 6 -66 c, 14 -58, 10 -50, 0 -46`,
  ]),
  design('sumSundae', 'Sundae', 'sundae, ice cream, glass, cherry', () => [
    ...layered(
      [
        disc(7, 16).at(0, -56),
        k`-40 -8 c, 40 -8 c, 30 22, 8 32, 6 44 c, 6 50 c, 24 56 c, 24 62 c, -24 62 c, -24 56 c, -6 50 c,
          -6 44 c, -8 32, -30 22`.holed(slot(k`-28 2, -20 14, -12 20`, 4)),
        disc(19, 24).at(0, -32),
        [disc(17, 24).at(-20, -14), disc(17, 24).at(20, -14)],
      ],
      { gap: 3 },
    ),
    stroke(4.4, k`0 -60, 4 -70, 12 -74`),
  ]),
  design('sumLollyTwin', 'Twin lolly', 'ice lolly, popsicle, twin', () => [
    both(
      k`3 26 c, 3 -40, 8 -56, 18 -60, 30 -54, 36 -38, 36 26 c`.holed(slot(k`20 -40, 20 8`, 5)),
      box(14, 22, 24, 60, 4),
    ),
  ]),
  design('sumLollyBite', 'Bitten lolly', 'ice lolly, popsicle, bite', () => [
    k`-24 30 c, -24 -34, -18 -54, -4 -62 c, -5 -50, 4 -46, 8 -48 c, 6 -36, 15 -32, 24 -35 c, 24 30 c`.holed(
      slot(k`-11 -30, -11 12`, 6),
      slot(k`8 -18, 8 12`, 6),
    ),
    box(-6, 26, 6, 62, 5),
  ]),
  figure('sumWatermelon', 'Watermelon slice', () => [
    sector(1.5, 1.26, 180, 360, 24).at(0, 0.62),
    without(
      sector(1.18, 0, 180, 360, 24).at(0, 0.62),
      disc(0.085, 8).at(-0.52, 0.24),
      disc(0.085, 8).at(0, 0.06),
      disc(0.085, 8).at(0.52, 0.24),
      disc(0.085, 8).at(-0.26, 0.44),
      disc(0.085, 8).at(0.26, 0.44),
    ),
  ]),
  design('sumMelonWedge', 'Melon wedge', 'watermelon, melon, wedge, slice, fruit', melonWedge),
  design('sumLemonSlice', 'Lemon slice', 'lemon, slice, citrus, orange', () =>
    disc(58, 44).holed(around(8, k`13 0 c, 26 -7, 38 -12, 43 -7, 44 0, 43 7, 38 12, 26 7`)),
  ),
  design('sumLemonade', 'Lemonade', 'lemonade, drink, glass, lemon, straw', () => [
    ...layered(
      [
        disc(16, 26).holed(around(6, k`4.5 0 c, 10 -4, 11.5 0, 10 4`)).at(-28, -28),
        k`-30 -26 c, 34 -26 c, 26 58 c, -22 58 c`.holed(
          k`-21 -18 c, 26 -18 c, 25 -4, 14 -8, 4 -2, -8 -8, -20 -3`,
          box(-9, 12, 3, 24, 2).turned(-12),
          box(6, 28, 18, 40, 2).turned(14, 12, 34),
        ),
      ],
      { gap: 3 },
    ),
    stroke(6, k`14 -30, 22 -56 c, 40 -62`),
  ]),
  figure('sumCocktail', 'Cocktail', { soft: true }, () => [
    band(0.11, k`-0.66 -0.44, 0.66 -0.44, 0.09 0.2, -0.09 0.2`),
    rect(0.07, 0.3).at(0, 0.44),
    rect(0.42, 0.09).chamfered(0.05).at(0, 0.8),
    strip(0.07, k`0.16 -0.3, 0.44 -0.86`),
    k`0.1 -0.74, 0.4 -0.95, 0.76 -0.7`,
  ]),
  design('sumSodaCup', 'Soda cup', 'soda, cup, straw, cold drink', sodaCup),
  figure('sumPineapple', 'Pineapple', () => {
    // Centred at 0.26 with a half height of 0.66, the fruit spans y -0.4 to 0.92; the cuts and the
    // leaves below are placed to fit that span.
    const fruit = oval(0.5, 0.66, 16).at(0, 0.26)
    // Each y gives a slanting strip and its mirror image, ten cuts in all, which cross to leave
    // diamonds. For y -0.5 the strip runs from (-0.7, -0.8) to (0.7, -0.2). The ends at 0.7 lie
    // beyond the fruit's half width of 0.5, so a cut goes right through to the edge. The steps of
    // 0.36 set the size of the diamonds.
    const cuts = [-0.5, -0.14, 0.22, 0.58, 0.94].flatMap((y) =>
      both(strip(0.07, k`-0.7 ${y - 0.3}, 0.7 ${y + 0.3}`)),
    )
    // The leaves are added after the cutting, because the topmost strips pass through the space
    // they fill. They start at y -0.36, just inside the top of the fruit.
    return [
      without(fruit, ...cuts),
      each([-40, -14, 14, 40], (lean) => leaf(0.58, 0.2, 0.34).at(0, -0.36, lean)),
    ]
  }),
]
