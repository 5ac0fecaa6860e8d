// Spring flowers.
import {
  around,
  band,
  both,
  design,
  disc,
  each,
  figure,
  fused,
  half,
  k,
  layered,
  rect,
  S,
  strip,
  stroke,
  taper,
  trapezoid,
} from '../../../drawing'
import { cherryBlossom, flower, leaf, tulip } from '../../../kits/plants'

export const FLOWERS = [
  figure('sprBlossom', 'Cherry blossom', { regular: true }, () => flower(0, 0, S, 5)),
  figure('sprBlossomSprig', 'Blossom sprig', () => [
    strip(0.1, k`-0.34 0.95, -0.06 0.2, 0.2 -0.5`),
    strip(0.08, k`-0.14 0.4, -0.54 -0.1`),
    strip(0.08, k`-0.1 0.32, 0.5 0.28`),
    flower(0.22, -0.56, 0.38, 5),
    flower(-0.56, -0.14, 0.34, 5),
    flower(0.56, 0.28, 0.32, 5),
  ]),
  figure('sprBlossomBranch', 'Blossom branch', () => [
    strip(0.1, k`-0.95 0.62, -0.1 0.2, 0.95 0.06`),
    flower(-0.56, 0.06, 0.32, 5),
    flower(0.08, -0.24, 0.34, 5),
    flower(0.66, -0.4, 0.3, 5),
  ]),
  figure('sprDaffodil', 'Daffodil', () => [
    flower(0, -0.36, 0.56, 6),
    band(0.09, disc(0.26, 11).at(0, -0.36)),
    strip(0.085, k`0.02 0.92, 0 0.06`),
    leaf(0.72, 0.2, 0.42).at(-0.02, 0.9, -14),
  ]),
  figure('sprCrocus', 'Crocus', () => [
    each([-34, 0, 34], (lean) => leaf(0.78, 0.34, 0.62).at(0, 0.3, lean)),
    strip(0.08, k`0 0.95, 0 0.26`),
    both(leaf(0.66, 0.13).at(0.06, 0.92, 16)),
  ]),
  design('sprBluebell', 'Bluebells', 'bluebells, bluebell, spring', () => [
    stroke(5.5, k`-14 62, -12 20, -2 -24, 22 -50, 42 -48`),
    each(
      [
        [42, -46],
        [20, -36],
        [2, -10],
        [-6, 16],
      ],
      ([x, y]) => [
        stroke(4, k`${x - 6} ${y - 6}, ${x + 3} ${y - 4}, ${x + 6} ${y + 4}`),
        half`0 0, 7 3, 9 14, 15 24 c, 7 22 c, 0 27 c`.at(x + 6, y, -8),
      ],
    ),
    k`-16 62 c, -30 40, -50 10 c, -28 20, -12 46 c`,
  ]),
  figure('sprSnowdrop', 'Snowdrop', () => [
    strip(0.09, k`0.1 0.95, 0.14 -0.3, 0 -0.74, -0.22 -0.8, -0.38 -0.6`),
    disc(0.12, 9).at(-0.38, -0.5),
    each([146, 180, 214], (lean) => leaf(0.62, 0.26, 0.62).at(-0.38, -0.48, lean)),
    leaf(1.1, 0.18).at(0.14, 0.95, 20),
    leaf(0.8, 0.16).at(0.06, 0.95, -24),
  ]),
  figure('sprPrimrose', 'Primrose', () => [
    flower(0, -0.3, 0.6, 5),
    both(leaf(0.8, 0.34, 0.56).at(0.1, 0.9, 32)),
  ]),
  figure('sprTulipTrio', 'Tulip trio', () => [
    strip(0.09, k`0 -0.3, 0 0.95`),
    strip(0.09, k`-0.56 0, -0.3 0.95`),
    strip(0.09, k`0.56 0, 0.3 0.95`),
    tulip().at(0, -0.26, 0, 0.66),
    tulip().at(-0.62, 0, -14, 0.62),
    tulip().at(0.62, 0, 14, 0.62),
  ]),
  figure('sprDaisy', 'Daisy', () => [
    flower(0, -0.28, 0.64, 10),
    strip(0.08, k`0.02 0.95, 0 0.28`),
    both(leaf(0.46, 0.2).at(0.04, 0.72, 62)),
  ]),
  figure('sprDaisyChain', 'Daisy chain', () => [
    strip(0.075, k`-0.95 -0.1, -0.4 0.34, 0.4 0.34, 0.95 -0.1`),
    flower(-0.66, 0.06, 0.28, 6),
    flower(0, 0.38, 0.3, 6),
    flower(0.66, 0.06, 0.28, 6),
  ]),
  design('sprMagnolia', 'Magnolia', 'magnolia, blossom, spring', () => [
    ...layered(
      [
        half`0 -58 c, 14 -40, 17 -14, 8 8, 0 12`,
        both(k`4 12 c, 22 8, 36 -16, 30 -50 c, 14 -40, 8 -20`),
        both(k`8 14 c, 34 16, 60 -4, 66 -30 c, 44 -30, 26 -14`),
      ],
      { gap: 3.4 },
    ),
    fused(
      k`-12 18 c, 12 18 c, 5 30, 0 34 c, -6 30`,
      stroke(taper(7, 10), k`0 28, 2 42, -10 66`),
      stroke(6, k`0 50, 14 44, 26 34`),
      half`0 -16 c, 7 -6, 6 4, 0 8`.at(31, 28, 40, 1.2),
    ),
  ]),
  figure('sprBlossomRing', 'Blossom ring', { regular: true }, () =>
    around(6, cherryBlossom().scaled(0.4), { radius: 43 }),
  ),
  figure('sprPosy', 'Posy', () => [
    flower(-0.42, -0.42, 0.36, 5),
    flower(0.34, -0.5, 0.32, 5),
    flower(0.06, -0.06, 0.34, 5),
    trapezoid(0.34, 0.2, 0.34).at(0, 0.6),
    rect(0.44, 0.09).chamfered(0.04).at(0, 0.24),
  ]),
]
