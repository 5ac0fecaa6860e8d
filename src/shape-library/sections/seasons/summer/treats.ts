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
  k,
  layered,
  oval,
  rect,
  S,
  sector,
  strip,
  stroke,
  trapezoid,
  triangle,
  without,
} from '../../../drawing'
import { leaf } from '../../../kits/plants'

export const TREATS = [
  figure('sumIceCream', 'Ice cream cone', () => [
    disc(0.46, 14).at(0, -0.42),
    triangle(0.4, 0.56).flipped().at(0, 0.38),
  ]),
  figure('sumIceCreamTri', 'Triple scoop', () => [
    disc(0.3, 12).at(-0.26, -0.44),
    disc(0.3, 12).at(0.26, -0.44),
    disc(0.3, 12).at(0, -0.74),
    triangle(0.42, 0.52).flipped().at(0, 0.3),
  ]),
  figure('sumIceCreamSwirl', 'Soft-serve', () => [
    each([0, 1, 2, 3], (i) => oval(0.4 - 0.09 * i, 0.18 - 0.03 * i, 11).at(0, -0.36 - 0.16 * i)),
    triangle(0.36, 0.52).flipped().at(0, 0.3),
  ]),
  figure('sumSundae', 'Sundae', () => [
    disc(0.27, 12).at(-0.26, -0.4),
    disc(0.27, 12).at(0.26, -0.4),
    disc(0.27, 12).at(0, -0.62),
    disc(0.09, 8).at(0, -0.94),
    trapezoid(0.6, 0.24, 0.28).at(0, 0.12),
    rect(0.08, 0.2).at(0, 0.5),
    rect(0.36, 0.09).chamfered(0.05).at(0, 0.76),
  ]),
  figure('sumLollyTwin', 'Twin lolly', () => [
    rect(0.2, 0.6).chamfered(0.16, 0, 1).at(-0.24, -0.24),
    rect(0.2, 0.6).chamfered(0.16, 0, 1).at(0.24, -0.24),
    rect(0.07, 0.4).at(-0.24, 0.56),
    rect(0.07, 0.4).at(0.24, 0.56),
  ]),
  figure('sumLollyBite', 'Bitten lolly', () => [
    without(
      rect(0.34, 0.62).chamfered(0.2, 0, 1).at(0, -0.2),
      disc(0.2, 12).at(0.3, -0.66),
      disc(0.17, 12).at(-0.16, -0.82),
    ),
    rect(0.09, 0.34).at(0, 0.62),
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
  figure('sumMelonWedge', 'Melon wedge', () => [
    k`${-S} 0.6, ${S} 0.6, 0.72 0.86, -0.72 0.86`,
    without(
      k`-0.92 0.52, 0.92 0.52, 0 -0.86`,
      disc(0.09, 8).at(0, -0.16),
      disc(0.09, 8).at(-0.32, 0.2),
      disc(0.09, 8).at(0.32, 0.2),
    ),
  ]),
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
  figure('sumCocktail', 'Cocktail', () => [
    band(0.11, k`-0.66 -0.44, 0.66 -0.44, 0.09 0.2, -0.09 0.2`),
    rect(0.07, 0.3).at(0, 0.44),
    rect(0.42, 0.09).chamfered(0.05).at(0, 0.8),
    strip(0.07, k`0.16 -0.3, 0.44 -0.86`),
    k`0.1 -0.74, 0.4 -0.95, 0.76 -0.7`,
  ]),
  figure('sumSodaCup', 'Soda cup', () => [
    band(0.1, trapezoid(0.42, 0.3, 0.56).at(0, 0.34)),
    rect(0.5, 0.09).chamfered(0.04).at(0, -0.28),
    strip(0.11, k`0.1 -0.32, 0.3 -0.9`),
  ]),
  figure('sumPineapple', 'Pineapple', () => {
    const fruit = oval(0.5, 0.66, 16).at(0, 0.26)
    const cuts = [-0.5, -0.14, 0.22, 0.58, 0.94].flatMap((y) =>
      both(strip(0.07, k`-0.7 ${y - 0.3}, 0.7 ${y + 0.3}`)),
    )
    return [
      without(fruit, ...cuts),
      each([-40, -14, 14, 40], (lean) => leaf(0.58, 0.2, 0.34).at(0, -0.36, lean)),
    ]
  }),
]
