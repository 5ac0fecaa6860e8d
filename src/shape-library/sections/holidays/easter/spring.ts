// Flowers, butterflies and crosses.
import {
  around,
  band,
  both,
  design,
  disc,
  each,
  figure,
  joined,
  k,
  rect,
  strip,
  stroke,
  taper,
  together,
  without,
} from '../../../drawing'
import { flower, leaf, leafFrom } from '../../../kits/plants'
import { butterfly } from '../../../kits/small-animals'

export const SPRING = [
  figure('easCross', 'Easter cross', () =>
    joined(rect(0.17, 0.85).at(0, 0.1), rect(0.62, 0.17).at(0, -0.24)),
  ),
  figure('easCrossFlower', 'Cross with lilies', () => [
    joined(rect(0.15, 0.85).at(0, -0.1), rect(0.56, 0.15).at(0, -0.4)),
    both(flower(0.42, 0.6, 0.32, 5), leaf(0.4, 0.22).at(0.3, 0.9, 100)),
  ]),
  figure('easLily', 'Lily', () => [
    together(around(6, leaf(0.52, 0.24).at(0, 0, 90)), 0, -0.42),
    strip(0.1, k`0 -0.3, 0 0.95`),
    leaf(0.66, 0.24).at(0, 0.86, 36),
    leaf(0.6, 0.24).at(0, 0.72, -36),
  ]),
  figure('easDaffodil', 'Daffodil', () => [
    together(
      around(6, leaf(0.6, 0.34).at(0.1, 0, 90)).flatMap((petal) => without(petal, disc(0.28, 12))),
      0,
      -0.3,
    ),
    band(0.1, disc(0.22, 12).at(0, -0.3)),
    strip(0.1, k`0 0.3, 0 0.95`),
    leaf(0.66, 0.2).at(0.02, 0.95, 30),
  ]),
  figure('easCrocus', 'Crocus', () => [
    leaf(0.95, 0.4, 0.6).at(0, 0.06),
    both(leaf(0.84, 0.34, 0.6).at(0.04, 0.08, 30)),
    strip(0.1, k`0 0, 0 0.95`),
    both(leaf(0.76, 0.16).at(0.02, 0.95, 24)),
  ]),
  figure('easBlossom', 'Blossom sprig', () => [
    strip(0.1, k`-0.9 0.8, -0.1 0.36, 0.76 -0.2`),
    flower(-0.5, 0.34, 0.32, 5),
    flower(0.14, -0.06, 0.36, 5),
    flower(0.68, -0.5, 0.3, 5),
  ]),
  figure('easButterfly', 'Butterfly', () => butterfly()),
  figure('easBonnet', 'Easter bonnet', () => [
    k`-0.6 0.1, -0.56 -0.2, -0.34 -0.5, 0 -0.62, 0.34 -0.5, 0.56 -0.2, 0.6 0.1`,
    k`-0.95 0.46, -0.6 0.22, 0.6 0.22, 0.95 0.46, 0.6 0.6, -0.6 0.6`,
    flower(0.46, 0.12, 0.28, 5),
  ]),
  design('easPalm', 'Palm leaf', 'palm leaf, palm sunday, frond', () => [
    stroke(taper(7, 4.5), k`-40 60, -18 20, 6 -18, 40 -48`),
    each([0, 1, 2, 3, 4], (i) => [
      leafFrom(-24 + 13 * i, 32 - 17 * i, -128 + 8 * i, 48 - 5 * i, 12),
      leafFrom(-22 + 13 * i, 30 - 17 * i, 24 - 8 * i, 52 - 6 * i, 12),
    ]),
    leafFrom(36, -44, -42, 26, 11),
  ]),
]
