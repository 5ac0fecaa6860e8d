// Ice, fruit and cold drinks.
import {
  around,
  band,
  both,
  disc,
  each,
  figure,
  k,
  oval,
  rect,
  S,
  sector,
  strip,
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
  figure('sumLemonSlice', 'Lemon slice', { regular: true }, () => [
    band(0.13, disc(S)),
    around(7, k`0.16 -0.03, 0.7 -0.19, 0.7 0.19, 0.16 0.03`),
  ]),
  figure('sumLemonade', 'Lemonade', () => [
    band(0.1, trapezoid(0.46, 0.36, 0.6).at(0, 0.34)),
    rect(0.2, 0.26).at(0, 0.48),
    strip(0.1, k`0.1 -0.2, 0.22 -0.66, 0.5 -0.78`),
    disc(0.27, 14).at(-0.42, -0.3).holed(disc(0.1, 8).at(-0.42, -0.3)),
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
