// Canes, biscuits and sweets.
import {
  both,
  box,
  design,
  disc,
  dot,
  figure,
  half,
  k,
  layered,
  type Piece,
  placed,
  rect,
  slot,
  star,
  strip,
  stroke,
  without,
} from '../../../drawing'
import { icing, mug } from '../../../kits/cups'
import { fullHeart, holly, paperTwist } from '../../../kits/holidays'
import * as canes from './canes'
import { sugarPlum } from './finery'

/**
 * The outline is half a figure, from the crown at 0 -62 to the crotch at 0 24, and both ends lie
 * on the axis so that the two sides close. Paired holes are given for the right side and doubled
 * by `both`. The mouth and the two buttons already lie on the axis, so they stay outside it.
 */
const gingerbread = (): Piece =>
  half`0 -62, 16 -56, 21 -40, 14 -25 c, 30 -26, 50 -28, 56 -18, 48 -8, 26 -4, 22 0 c, 24 14, 36 36, 36 50,
    22 56, 12 44, 0 24`.holed(
    both(dot(7, -44, 2.8)),
    slot(k`-8 -35, 0 -31, 8 -35`, 3.4),
    dot(0, -14, 3.4),
    dot(0, 2, 3.4),
    both(slot(k`42 -25, 40 -12`, 3.4), slot(k`18 43, 30 39`, 3.4)),
  )

/**
 * Two scales meet in this list: `figure` entries are drawn in fractions around 1, while `design`
 * entries use units in the tens, so numbers can't be copied from one kind to the other. Gaps come
 * from sizes that have to stay in step. In the cookie, the outer star has a hole with tips at 46
 * and the inner star ends at 39, which leaves 7 at the tips. In the wrapped sweet, the strips run
 * from -0.6 to 0.6 across a disc of 0.42, so the cuts pass right through its rim.
 */
export const SWEETS = [
  design('xmasCane', 'Candy cane', 'candy cane, bow, sweet, christmas', canes.caneWithBow),
  design('xmasCaneStripe', 'Striped cane', 'candy cane, striped, sweet, christmas', canes.stripedCane),
  design('xmasCanePair', 'Crossed canes', 'candy canes, crossed, bow, christmas', canes.crossedCanes),
  design('xmasGingerMan', 'Gingerbread man', 'gingerbread man, biscuit, christmas', () => gingerbread()),
  figure('xmasGingerHouse', 'Gingerbread house', () => [
    rect(0.56, 0.4)
      .at(0, 0.5)
      .holed(both(rect(0.1).at(0.33, 0.36)), rect(0.13, 0.24).at(0, 0.6)),
    k`-0.84 0, 0 -0.84, 0.84 0, 0.66 0.02, 0.5 -0.08, 0.34 0.02, 0.17 -0.08, 0 0.02, -0.17 -0.08, -0.34 0.02,
      -0.5 -0.08, -0.66 0.02`.holed(fullHeart(0.13).at(0, -0.36)),
    rect(0.09, 0.16).at(0.5, -0.62),
  ]),
  design('xmasCookie', 'Star cookie', 'star cookie, biscuit, icing, christmas', () => [
    star(5, 62, 33, { flat: 0.3 })
      .curved()
      .holed(star(5, 46, 24, { flat: 0.3 }).curved()),
    star(5, 39, 20, { flat: 0.3 })
      .curved()
      .holed(placed(disc(3.2, 10), k`0 -22, 19 -6, -19 -6, 12 15, -12 15, 0 0`)),
  ]),
  design('xmasPudding', 'Pudding', 'christmas pudding, plum pudding, holly', () => [
    ...layered(
      [
        icing(),
        disc(46, 36)
          .at(0, 8)
          .holed(dot(-22, 30, 4), dot(2, 40, 4), dot(24, 28, 4), dot(2, 24, 3.4)),
      ],
      { gap: 3.4 },
    ),
    both(holly(8, 15).straight().at(15, -50, 66)),
    disc(6, 14).at(0, -45),
  ]),
  design('xmasCocoa', 'Hot cocoa', 'cocoa, hot chocolate, candy cane, christmas', () => [
    ...mug(star(5, 18, 8.6)),
    box(-28, -50, -12, -36.5, 4),
    box(-8, -50, 8, -36.5, 4),
    stroke(6.5, k`18 -32, 24 -60, 34 -70, 46 -64, 46 -56`),
  ]),
  figure('xmasSweet', 'Wrapped sweet', () => [
    without(
      disc(0.42, 16),
      ...[0, 60, 120].map((lean) => strip(0.06, k`0 -0.6, 0.14 0, 0 0.6`.turned(lean))),
    ),
    both(paperTwist().at(0.38, 0)),
  ]),
  design('xmasSugarPlum', 'Sugar plum', 'sugar plum, sweet, plum', sugarPlum),
]
