// Warm clothes.
import {
  band,
  both,
  box,
  design,
  disc,
  each,
  figure,
  half,
  k,
  oval,
  type Piece,
  placed,
  rect,
  rhomb,
  slot,
  strip,
  stroke,
  together,
} from '../../../drawing'
import { bobbleHat, mitten, stocking, woundScarf } from '../../../kits/clothes'

const scarfEnd = () => [
  rect(0.2, 0.34).at(0, 0.3),
  rect(0.2, 0.07).at(0, 0.78),
  ...placed(rect(0.045, 0.12), k`-0.15 0.96, 0 0.96, 0.15 0.96`),
]

/** A knitted cap whose sides hang down over the ears, with cords. */
const earflapHat = (): Piece[] => [
  disc(10, 16).at(0, -58),
  half`0 -46, 26 -40, 42 -18, 44 12, 40 32, 30 42, 22 32, 16 12 c, 0 10 c`.holed(
    k`-34 -8 c, -22 -20 c, -11 -8 c, 0 -20 c, 11 -8 c, 22 -20 c, 34 -8 c, 34 0 c, 22 -11 c, 11 0 c, 0 -11 c,
      -11 0 c, -22 -11 c, -34 0 c`,
  ),
  ...both(stroke(6, k`31 40, 34 54`), disc(7, 12).at(35, 62)),
]

export const WEAR = [
  figure('winMittenPair', 'Mittens', () => both(together(mitten(), 0.56, 0, 8, 0.76))),
  design('winScarf', 'Scarf', 'scarf, woolly scarf, winter', () =>
    woundScarf([slot(k`-9 -10, 9 -10`, 5), slot(k`-9 2, 9 2`, 5)]),
  ),
  figure('winScarfKnot', 'Knotted scarf', () => [
    band(0.2, oval(0.74, 0.34, 20).at(0, -0.6)),
    rect(0.22, 0.2).chamfered(0.08).at(0, -0.3),
    together(scarfEnd(), -0.2, -0.2, 12, 0.9),
    together(scarfEnd(), 0.24, -0.2, -12, 0.9),
  ]),
  figure('winBobbleHat', 'Bobble hat', () => bobbleHat()),
  design('winBeanie', 'Beanie', 'beanie, knitted hat, woolly hat', () => [
    half`0 -54, 28 -47, 45 -20, 48 14 c, 0 14 c`.holed(
      slot(k`0 -40, 0 5`, 4),
      both(slot(k`14 -36, 21 -14, 22 5`, 4)),
    ),
    box(-55, 19, 55, 48, 9).holed(each([-36, -18, 0, 18, 36], (x) => slot(k`${x} 26, ${x} 41`, 4))),
  ]),
  design('winEarflapHat', 'Earflap hat', 'earflap hat, woolly hat, winter', earflapHat),
  figure('winWoolSock', 'Wool sock', () => stocking()),
  figure('winSnowBoot', 'Snow boot', () => [
    k`-0.5 -0.5, 0.14 -0.5, 0.16 0, 0.34 0.2, 0.66 0.3, 0.8 0.5, 0.8 0.62, -0.52 0.62`.holed(
      placed(rect(0.12, 0.045), k`-0.08 -0.28, -0.06 -0.02, -0.02 0.24`),
    ),
    k`-0.56 -0.58, -0.62 -0.74, -0.52 -0.92, 0.16 -0.92, 0.26 -0.74, 0.2 -0.58`,
    rect(0.74, 0.1).notched(2, { shape: 'square', count: 5, width: 0.4, depth: 0.07 }).at(0.14, 0.82),
  ]),
  figure('winCoat', 'Winter coat', () => [
    both(
      k`0.05 -0.5, 0.26 -0.62, 0.52 -0.52, 0.92 0.3, 0.68 0.44, 0.5 0.08, 0.56 0.92, 0.05 0.92`.holed(
        rect(0.13, 0.04).at(0.3, 0.36),
      ),
    ),
    k`-0.34 -0.74, -0.2 -0.95, 0.2 -0.95, 0.34 -0.74, 0 -0.58`,
  ]),
  figure('winJumper', 'Knitted jumper', () => [
    k`-0.46 -0.62, -0.2 -0.62, 0 -0.46, 0.2 -0.62, 0.46 -0.62, 0.92 -0.1, 0.92 0.42, 0.66 0.42, 0.66 0.1,
      0.48 -0.12, 0.5 0.6, -0.5 0.6, -0.48 -0.12, -0.66 0.1, -0.66 0.42, -0.92 0.42, -0.92 -0.1`.holed(
      placed(rhomb(0.1, 0.15), k`-0.27 0.08, 0 0.08, 0.27 0.08`),
    ),
    rect(0.5, 0.1).at(0, 0.8),
    both(rect(0.13, 0.08).at(0.79, 0.58)),
  ]),
  figure('winGlove', 'Glove', () => [
    k`-0.4 0.4, -0.42 0.14, -0.78 -0.12, -0.82 -0.3, -0.68 -0.4, -0.42 -0.26, -0.42 -0.72, -0.34 -0.8,
      -0.24 -0.74, -0.2 -0.36, -0.15 -0.36, -0.15 -0.86, -0.05 -0.95, 0.06 -0.86, 0.07 -0.36, 0.12 -0.36,
      0.14 -0.82, 0.24 -0.9, 0.34 -0.8, 0.33 -0.32, 0.38 -0.3, 0.42 -0.6, 0.52 -0.66, 0.6 -0.56, 0.54 0,
      0.44 0.4`,
    rect(0.46, 0.2).chamfered(0.07).at(0.02, 0.72),
  ]),
  figure('winHatScarfSet', 'Hat & scarf', () => [
    together(bobbleHat(), 0, -0.42, 0, 0.62),
    strip(0.2, k`-0.9 0.34, -0.4 0.5, 0.4 0.5, 0.9 0.34`),
    together(scarfEnd(), 0.3, 0.42, -8, 0.56),
  ]),
]
