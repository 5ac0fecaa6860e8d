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
  layered,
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
import { bobbleHat, mitten, stocking } from '../../../kits/clothes'

const scarfEnd = () => [
  rect(0.2, 0.34).at(0, 0.3),
  rect(0.2, 0.07).at(0, 0.78),
  ...placed(rect(0.045, 0.12), k`-0.15 0.96, 0 0.96, 0.15 0.96`),
]

/** A scarf round a neck, with fringes at both ends. */
const hangingScarf = (): Piece[] => [
  ...layered([
    k`-46 -40, -20 -28, 0 -26, 20 -28, 46 -40, 50 -24, 32 -6, 0 0, -32 -6, -50 -24`,
    k`-4 -8 c, 22 -8 c, 34 40 c, 6 44 c`.holed(slot(k`9 22, 25 20`, 4), slot(k`11 32, 27 30`, 4)),
    k`-30 -10 c, -4 -8 c, -8 26 c, -34 24 c`.holed(slot(k`-28 14, -13 15`, 4)),
  ]),
  ...[0, 1, 2].map((i) => stroke(5, k`${11 + 9 * i} ${41 - i}, ${13 + 9 * i} ${56 - i}`)),
  ...[0, 1, 2].map((i) => stroke(5, k`${-31 + 10 * i} 22, ${-32 + 10 * i} 38`)),
]

export const WEAR = [
  figure('winMittenPair', 'Mittens', () => both(together(mitten(), 0.56, 0, 8, 0.76))),
  design('winScarf', 'Scarf', 'scarf, woolly scarf, winter', () => hangingScarf()),
  figure('winScarfKnot', 'Knotted scarf', () => [
    band(0.2, oval(0.74, 0.34, 20).at(0, -0.6)),
    rect(0.22, 0.2).chamfered(0.08).at(0, -0.3),
    together(scarfEnd(), -0.2, -0.2, 12, 0.9),
    together(scarfEnd(), 0.24, -0.2, -12, 0.9),
  ]),
  figure('winBobbleHat', 'Bobble hat', () => bobbleHat()),
  design('winBeanie', 'Beanie', 'beanie, knitted hat, woolly hat', () => [
    half`0 -52, 26 -46, 44 -20, 48 14 c, 0 14 c`.holed(
      slot(k`0 -40, 0 6`, 3.6),
      slot(k`12 -36, 18 -14, 19 6`, 3.6),
      slot(k`-12 -36, -18 -14, -19 6`, 3.6),
      slot(k`28 -24, 35 -8, 36 6`, 3.6),
      slot(k`-28 -24, -35 -8, -36 6`, 3.6),
    ),
    box(-54, 18, 54, 46, 9).holed(each([-40, -24, -8, 8, 24, 40], (x) => slot(k`${x} 24, ${x} 40`, 3.6))),
  ]),
  figure('winEarflapHat', 'Earflap hat', () => [
    k`-0.62 -0.06, -0.56 -0.5, -0.3 -0.8, 0 -0.88, 0.3 -0.8, 0.56 -0.5, 0.62 -0.06`,
    rect(0.34, 0.15).chamfered(0.07).at(0, 0.2),
    both(
      k`0.42 0.04, 0.72 0.04, 0.74 0.34, 0.58 0.62, 0.42 0.34`,
      rect(0.04, 0.2).at(0.58, 0.7),
      disc(0.09, 8).at(0.58, 0.92),
    ),
  ]),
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
