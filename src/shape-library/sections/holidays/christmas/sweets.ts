// Canes, biscuits and sweets.
import {
  arc,
  band,
  beneath,
  both,
  design,
  disc,
  figure,
  k,
  placed,
  rect,
  slot,
  star,
  strip,
  stroke,
  trapezoid,
  without,
} from '../../../drawing'
import { gemHeart, holly, paperTwist } from '../../../kits/holidays'
import { leafFrom } from '../../../kits/plants'

/** The way of a candy cane, from the end of its hook to its foot. */
const hook = () => k`${arc(0.34, 180, 360, 10, 0, -0.5)}, 0.34 0.95`
const cane = () => strip(0.24, hook())

/** A cane between slanting gaps. */
const stripedCane = () => {
  const seams = [
    k`-0.6 -0.62, -0.1 -0.42`,
    k`-0.4 -1, -0.06 -0.6`,
    k`0.1 -1.1, 0.06 -0.6`,
    k`0.1 -0.5, 0.7 -0.7`,
    k`0.1 -0.06, 0.7 -0.3`,
    k`0.1 0.34, 0.7 0.1`,
    k`0.1 0.74, 0.7 0.5`,
  ]
  return without(cane(), ...seams.map((way) => strip(0.09, way)))
}

const gingerbreadMan = () =>
  k`-0.2 -0.36, -0.3 -0.56, -0.24 -0.82, 0 -0.95, 0.24 -0.82, 0.3 -0.56, 0.2 -0.36, 0.5 -0.3, 0.76 -0.36,
    0.88 -0.2, 0.78 -0.02, 0.36 0.02, 0.34 0.3, 0.56 0.66, 0.54 0.88, 0.34 0.93, 0.18 0.78, 0 0.44,
    -0.18 0.78, -0.34 0.93, -0.54 0.88, -0.56 0.66, -0.34 0.3, -0.36 0.02, -0.78 -0.02, -0.88 -0.2,
    -0.76 -0.36, -0.5 -0.3`.holed(
    both(disc(0.045, 7).at(0.11, -0.68)),
    strip(0.05, k`-0.12 -0.54, 0 -0.48, 0.12 -0.54`),
    placed(disc(0.055, 7), k`0 -0.16, 0 0.1`),
  )

export const SWEETS = [
  figure('xmasCane', 'Candy cane', () => cane()),
  figure('xmasCaneStripe', 'Striped cane', () => stripedCane()),
  figure('xmasCanePair', 'Crossed canes', () => {
    const front = cane().at(-0.2, 0.1, -34)
    return [front, beneath(front.mirrored(), front)]
  }),
  figure('xmasGingerMan', 'Gingerbread man', () => gingerbreadMan()),
  figure('xmasGingerHouse', 'Gingerbread house', () => [
    rect(0.56, 0.4)
      .at(0, 0.5)
      .holed(both(rect(0.1).at(0.33, 0.36)), rect(0.13, 0.24).at(0, 0.6)),
    k`-0.84 0, 0 -0.84, 0.84 0, 0.66 0.02, 0.5 -0.08, 0.34 0.02, 0.17 -0.08, 0 0.02, -0.17 -0.08, -0.34 0.02,
      -0.5 -0.08, -0.66 0.02`.holed(gemHeart(0.13).at(0, -0.36)),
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
  figure('xmasPudding', 'Pudding', () => [
    k`-0.8 -0.02, -0.5 0.14, -0.24 -0.04, 0 0.16, 0.26 0, 0.5 0.14, 0.8 -0.02, 0.72 0.4, 0.46 0.76,
      -0.46 0.76, -0.72 0.4`.holed(placed(disc(0.06, 7), k`-0.4 0.4, 0 0.46, 0.4 0.4`)),
    k`-0.8 -0.14, -0.66 -0.42, -0.34 -0.6, 0.34 -0.6, 0.66 -0.42, 0.8 -0.14, 0.5 0.02, 0.26 -0.14, 0 0.03,
      -0.24 -0.16, -0.5 0.02`,
    both(holly(0.13, 0.22).at(0.24, -0.78, 66)),
    disc(0.09, 8).at(0, -0.72),
  ]),
  figure('xmasCocoa', 'Hot cocoa', () => [
    trapezoid(0.5, 0.42, 0.48)
      .at(-0.12, 0.42)
      .holed(star(6, 0.24, 0.11).at(-0.12, 0.42)),
    band(0.11, disc(0.28, 14).at(0.5, 0.38)),
    placed(rect(0.13, 0.11).chamfered(0.04), k`-0.36 -0.18, 0.02 -0.18`),
    strip(0.1, k`0.2 -0.1, 0.36 -0.6, 0.5 -0.72, 0.64 -0.6`),
  ]),
  figure('xmasSweet', 'Wrapped sweet', () => [
    without(
      disc(0.42, 16),
      ...[0, 60, 120].map((lean) => strip(0.06, k`0 -0.6, 0.14 0, 0 0.6`.turned(lean))),
    ),
    both(paperTwist().at(0.38, 0)),
  ]),
  design('xmasSugarPlum', 'Sugar plum', 'sugar plum, sweet, plum', () => [
    k`0 -22, 12 -28, 34 -22, 46 2, 38 32, 14 52, -10 52, -36 34, -46 4, -34 -22, -12 -28`.holed(
      slot(k`3 -14, 13 14, 5 42`, 4),
      placed(star(4, 6, 2.6), k`-24 -4, -8 20, 28 6, -20 32`),
    ),
    stroke(6, k`0 -22, 4 -48`),
    leafFrom(4, -42, -20, 40, 20),
  ]),
]
