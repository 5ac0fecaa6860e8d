// Sweets, buns and cards.
import {
  both,
  design,
  disc,
  dot,
  each,
  figure,
  k,
  placed,
  rect,
  S,
  shape,
  slot,
  strip,
  triangle,
  without,
  zigzag,
} from '../../../drawing'
import { bow, paintedEgg, paperTwist } from '../../../kits/holidays'
import { sittingRabbit } from '../../../kits/rabbits'

const chocolateRabbit = () => [
  sittingRabbit()
    .whole()
    .holed(dot(12, -68, 2.3), slot(k`-19 -47, -6 -42, 8 -44`, 3)),
  k`-56 6 c, 30 6 c, 36 18 c, -62 18 c`,
]

export const SWEETS = [
  design(
    'easChocBunny',
    'Chocolate Easter bunny on its foil',
    'chocolate, bunny, rabbit, easter, candy, figurine',
    chocolateRabbit,
  ),
  figure('easChocEgg', 'Foil egg', () => [
    without(
      paintedEgg(0.6, 0.72, 24).at(0, 0.23),
      strip(0.08, zigzag(0.7, 0.09, 6).at(0, 0.1)),
      strip(0.08, zigzag(0.7, 0.09, 6).at(0, 0.4)),
    ),
    bow(0, -0.62, 0.46),
  ]),
  design('easJellyBeans', 'Jelly beans', 'jelly beans, sweets', () =>
    each(
      [
        [-34, -24, -20],
        [32, -30, 40],
        [-2, 8, 100],
        [-40, 36, 30],
        [40, 34, -30],
      ],
      ([x, y, degrees]) =>
        k`-24 0, -18 -15, 0 -12, 18 -15, 24 0, 15 14, 0 16, -15 14`
          .holed(slot(k`-14 2, -8 8, 0 9`, 3.4))
          .at(x, y, degrees),
    ),
  ),
  figure('easMarshChick', 'Marshmallow chick', () => [
    k`-0.86 -0.24, -0.6 -0.38, -0.54 -0.62, -0.3 -0.78, 0 -0.74, 0.16 -0.52, 0.14 -0.2, 0.4 -0.06, 0.7 -0.3,
      0.86 -0.2, 0.78 0.3, 0.54 0.66, -0.4 0.66, -0.62 0.36, -0.56 0, -0.44 -0.16, -0.6 -0.2`.holed(
      disc(0.07, 8).at(-0.26, -0.46),
    ),
  ]),
  figure('easSweetWrap', 'Wrapped egg', () => [
    without(paintedEgg(0.46, 0.56, 22), strip(0.08, zigzag(0.6, 0.08, 6).at(0, 0.04))),
    both(paperTwist().at(0.42, 0)),
  ]),
  shape('easEggHunt', 'Egg hunt', { wide: true }, () => [
    placed(paintedEgg(0.22, 0.3, 16), k`-0.6 -0.12, 0 -0.24, 0.6 -0.12`),
    each([-0.84, -0.56, -0.28, 0, 0.28, 0.56, 0.84], (x) => triangle(0.11, 0.2).at(x, 0.36)),
    rect(S, 0.07).at(0, 0.54),
  ]),
]
