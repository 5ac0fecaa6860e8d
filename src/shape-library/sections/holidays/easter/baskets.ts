// Baskets and nests.
import {
  arc,
  beneath,
  design,
  figure,
  half,
  k,
  layered,
  placed,
  rect,
  slot,
  strip,
  together,
  without,
} from '../../../drawing'
import { bow, paintedEgg, wickerBasket } from '../../../kits/holidays'
import { nest, perchedBird } from '../../../kits/small-animals'
import { eggInCup } from './breakfast'

/**
 * `figure` entries use fractions around 1 and `design` entries use tens. In the first basket, the
 * eggs are tucked behind the first piece that `wickerBasket` returns, so that piece has to remain
 * the one covering them. `flatMap` flattens what `beneath` gives for the three eggs into one list.
 */
export const BASKETS = [
  figure('easBasketEggs', 'Basket of eggs', () => [
    wickerBasket(),
    placed(paintedEgg(0.2, 0.27, 20), k`-0.46 -0.2, 0 -0.24, 0.46 -0.2`).flatMap((egg) =>
      beneath(egg, wickerBasket()[0]),
    ),
    strip(0.1, arc(0.74, 180, 360, 14, 0, 0.06, 0.94)),
  ]),
  figure('easNest', 'Nest', () => [nest(), together(perchedBird(), 0, 0.24, 0, 1.3)]),
  figure('easNestEggs', 'Nest with eggs', () => [
    nest(),
    placed(paintedEgg(0.2, 0.3, 24), k`-0.48 -0.02, 0 0.02, 0.48 -0.02`),
  ]),
  design('easEggCup', 'Egg cup', 'egg cup, boiled egg, spoon, breakfast', eggInCup),
  design('easCarton', 'Egg box', () => {
    // Half an egg, used for both rows; only the front row gets the cut highlight.
    const egg = half`0 -34, 13 -25, 21 -6, 20 10, 11 22, 0 24`
    // The box comes first and covers the front eggs from y 10 down to their ends at 24. The back
    // eggs sit 20 higher and half a step across, at 23 between 0 and 46, so they show in the gaps.
    return layered(
      [
        k`-72 10 c, 72 10 c, 70 22 c, 62 48 c, 34 48 c, 25 28 c, 14 48 c, -14 48 c, -25 28 c, -34 48 c,
          -62 48 c, -70 22 c`.holed(slot(k`-60 19, 60 19`, 3.4)),
        placed(egg.holed(slot(k`-11 -4, -8 -14, -2 -21`, 3.4)), k`-46 0, 0 0, 46 0`),
        placed(egg, k`-23 -20, 23 -20`),
      ],
      { gap: 4 },
    )
  }),
  figure('easHamper', 'Hamper', () => [
    without(
      rect(0.86, 0.42).at(0, 0.36),
      rect(0.04, 0.13).at(-0.4, 0.16),
      rect(0.04, 0.13).at(0, 0.16),
      rect(0.04, 0.13).at(0.4, 0.16),
      rect(1, 0.04).at(0, 0.34),
      ...placed(rect(0.04, 0.13), k`-0.6 0.56, -0.2 0.56, 0.2 0.56, 0.6 0.56`),
    ),
    rect(0.95, 0.14).chamfered(0.06).at(0, -0.28),
    strip(0.1, k`-0.3 -0.4, -0.24 -0.7, 0.24 -0.7, 0.3 -0.4`),
  ]),
  figure('easBasketBow', 'Basket with bow', () => [
    wickerBasket(),
    strip(0.1, arc(0.66, 180, 360, 14, 0, 0.1, 0.8)),
    bow(0, -0.72, 0.36),
  ]),
]
