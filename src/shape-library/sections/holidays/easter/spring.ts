// Flowers, butterflies and crosses.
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
  joined,
  k,
  layered,
  rect,
  slot,
  spot,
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
  design('easLily', 'Lily', 'lily, easter lily, white lily', () => {
    const petal = k`3 -3 c, 16 -13, 34 -13, 50 0 c, 34 13, 16 13, 3 3 c`
    const at = (first: number) => around(3, petal, { first }).map((each) => each.at(0, -20))
    return [
      ...layered(
        [
          at(-90).map((each, i) =>
            each.holed(slot([spot(16, -90 + 120 * i, 0, -20), spot(38, -90 + 120 * i, 0, -20)], 3.6)),
          ),
          at(-30),
        ],
        { gap: 3.2 },
      ),
      stroke(6, k`0 24, 1 46, 0 72`),
      leafFrom(0, 66, -28, 46, 14),
      leafFrom(0, 70, -152, 46, 14),
    ]
  }),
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
  design('easCrocus', 'Crocus', 'crocus, spring flower', () => [
    ...layered(
      [half`0 -52 c, 14 -32, 13 -6, 0 12`, both(k`2 14 c, 26 4, 40 -18, 36 -44 c, 20 -36, 10 -20`)],
      { gap: 3.2 },
    ),
    fused(stroke(7, k`0 16, 0 58`), both(k`1 60 c, 10 36, 34 16 c, 32 40, 14 60 c`)),
  ]),
  figure('easBlossom', 'Blossom sprig', () => [
    strip(0.1, k`-0.9 0.8, -0.1 0.36, 0.76 -0.2`),
    flower(-0.5, 0.34, 0.32, 5),
    flower(0.14, -0.06, 0.36, 5),
    flower(0.68, -0.5, 0.3, 5),
  ]),
  figure('easButterfly', 'Butterfly', () => butterfly()),
  figure('easBonnet', 'Easter bonnet', { soft: true }, () => [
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
