// Sweets, buns and cards.
import {
  both,
  design,
  dot,
  each,
  figure,
  fringe,
  half,
  k,
  layered,
  slot,
  strip,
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
  design('easMarshChick', 'Marshmallow chick', 'marshmallow chick, sweet, easter', () => [
    k`-6 -50, 14 -50, 26 -36, 26 -30 c, 38 -24 c, 26 -18 c, 24 -8, 38 4, 46 22, 40 40, 20 48, -22 48, -42 42,
      -50 24, -58 2, -50 -6, -38 2, -24 0,
      -18 -10, -22 -26, -18 -42`.holed(dot(8, -32, 4), slot(k`-22 20, -8 28, 10 24, 16 12`, 4)),
  ]),
  figure('easSweetWrap', 'Wrapped egg', { soft: true }, () => [
    without(paintedEgg(0.46, 0.56, 22), strip(0.08, zigzag(0.6, 0.08, 6).at(0, 0.04))),
    both(paperTwist().at(0.42, 0)),
  ]),
  design('easEggHunt', 'Egg hunt', 'egg hunt, eggs, grass, easter', () => {
    const egg = half`0 -30, 15 -21, 23 -2, 18 18, 0 26`
    const grass = k`-66 44 c, ${fringe(k`-66 22, -30 18, 0 20, 30 18, 66 22`, 9, 17, { lean: 0.12 })}, 66 22 c, 66 44 c`
    return layered(
      [
        grass,
        egg.holed(slot(k`-16 -9, 16 -9`, 4)).at(-39, 0, -14),
        egg.holed(dot(-7, -8, 3.6), dot(7, -10, 3.6), dot(0, -19, 3)).at(2, -14),
        egg.holed(slot(k`-14 -12, -7 -7, 0 -12, 7 -7, 14 -12`, 3.8)).at(43, 0, 14),
      ],
      { gap: 3.2, least: 120 },
    )
  }),
]
