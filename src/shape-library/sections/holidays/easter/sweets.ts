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
  type Piece,
  slot,
  stacked,
  strip,
  without,
  zigzag,
} from '../../../drawing'
import { bow, paintedEgg, paperTwist } from '../../../kits/holidays'
import { headAt } from '../../../kits/rabbits'
import { tiedBow } from '../../../kits/ribbons'
import { marshmallowChick } from './breakfast'

/** With a bow round its neck, on crimped foil. */
const chocolate = (): Piece[] => [
  ...stacked(
    [
      k`${headAt(10, -88)}, 16 -66, 26 -54, 27 -44, 20 -38, 24 -26, 21 -14, 27 -6, 36 -4, 36 0 c, -22 0 c, -30 -6, -40 -8, -43 -16,
      -38 -23, -31 -22, -30 -40, -22 -60, -10 -76`.holed(
        dot(10, -88, 2.8),
        slot(k`-18 -28, -5 -32, 6 -22, 4 -9`, 3.2),
      ),
      tiedBow().at(11, -66, -8, 1.1),
    ],
    { gap: 3.4 },
  ),
  k`-42 5 c, 42 5 c, 52 20 c, 44 16 c, 36 20 c, 28 16 c, 20 20 c, 12 16 c, 4 20 c, -4 16 c, -12 20 c, -20 16 c, -28 20 c, -36 16 c, -44 20 c, -52 20 c`.straight(),
]

/**
 * Foil and wrapper patterns are cut out of the eggs, so the background shows through them. The
 * jelly beans are written once round the origin, with the highlight cut before the bean is placed,
 * so it turns with the bean. A row gives x, y and the turn in degrees, and a further bean needs
 * just another row, kept clear of its neighbours since nothing trims them.
 */
export const SWEETS = [
  design(
    'easChocBunny',
    'Chocolate Easter bunny on its foil',
    'chocolate, bunny, rabbit, easter, candy, figurine',
    chocolate,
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
  design('easMarshChick', 'Marshmallow chick', 'marshmallow chick, sweet, easter', marshmallowChick),
  figure('easSweetWrap', 'Wrapped egg', { soft: true }, () => [
    without(paintedEgg(0.46, 0.56, 22), strip(0.08, zigzag(0.6, 0.08, 6).at(0, 0.04))),
    both(paperTwist().at(0.42, 0)),
  ]),
  design('easEggHunt', 'Egg hunt', 'egg hunt, eggs, grass, easter', () => {
    // Half an egg round the origin, 56 tall. The markings below are cut before an egg is placed,
    // so they lean and move with it.
    const egg = half`0 -30, 15 -21, 23 -2, 18 18, 0 26`
    // The fringe supplies the blades along the upper edge, from -66 22 to 66 22. The corners at 44
    // before and after it close the shape into a solid bank.
    const grass = k`-66 44 c, ${fringe(k`-66 22, -30 18, 0 20, 30 18, 66 22`, 9, 17, { lean: 0.12 })}, 66 22 c, 66 44 c`
    // The grass leads and so lies in front of the eggs. The outer two reach down to about 26,
    // below the bank's edge at 18 to 22, and look nestled in it. The middle egg is last but one,
    // raised by 14, so it lies behind the left egg and in front of the right.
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
