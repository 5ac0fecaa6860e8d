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

/**
 * Entries made with figure work in units of about one, those made with design in tens of units. In
 * the daffodil the middle is cut from the petals while they still surround the origin, and then
 * they are moved up by 0.3 to meet the ring. The cut has a radius of 0.28 and the ring 0.22, which
 * leaves 0.06 of space between them.
 */
export const SPRING = [
  figure('easCross', 'Easter cross', () =>
    joined(rect(0.17, 0.85).at(0, 0.1), rect(0.62, 0.17).at(0, -0.24)),
  ),
  figure('easCrossFlower', 'Cross with lilies', () => [
    joined(rect(0.15, 0.85).at(0, -0.1), rect(0.56, 0.15).at(0, -0.4)),
    both(flower(0.42, 0.6, 0.32, 5), leaf(0.4, 0.22).at(0.3, 0.9, 100)),
  ]),
  design('easLily', 'Lily', 'lily, easter lily, white lily', () => {
    // The petal points to the right, from a blunt root at x 3 to its tip at x 50, ready to be
    // turned about the origin.
    const petal = k`3 -3 c, 16 -13, 34 -13, 50 0 c, 34 13, 16 13, 3 3 c`
    // Three petals 120 degrees apart, the first pointing along the given angle, all moved up by
    // 20. The name each is the petal here and hides the helper imported under that name.
    const at = (first: number) => around(3, petal, { first }).map((each) => each.at(0, -20))
    // The two sets start at -90 and -30, so together they make six petals, one every 60 degrees,
    // with the first set in front. The vein of petal i uses the angle -90 + 120 × i about 0 -20,
    // which must match how the petals were placed. The stem starts at 24, within the petal that
    // points down to 30, so no space shows between them.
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
  design('easCrocus', 'Crocus', 'crocus, spring flower', () =>
    layered(
      [
        half`0 -66 c, 11 -56, 17 -40, 16 -24, 9 -8, 0 2`.holed(slot(k`0 -46, 0 -18`, 3)),
        both(k`5 4 c, 17 -6, 26 -24, 30 -44, 30 -62 c, 20 -64, 8 -58, 2 -44, -2 -20`),
        fused(
          stroke(taper(10, 7), k`0 -6, 0 62`, 'butt'),
          both(k`0 62 c, 6 30, 16 4, 34 -16 c, 37 -13 c, 26 10, 18 36, 14 62 c`),
          both(k`8 62 c, 18 42, 34 30, 52 26 c, 53 30 c, 40 38, 31 48, 26 62 c`),
        ),
      ],
      { gap: 3.2 },
    ),
  ),
  figure('easBlossom', 'Blossom sprig', () => [
    strip(0.1, k`-0.9 0.8, -0.1 0.36, 0.76 -0.2`),
    flower(-0.5, 0.34, 0.32, 5),
    flower(0.14, -0.06, 0.36, 5),
    flower(0.68, -0.5, 0.3, 5),
  ]),
  figure('easButterfly', 'Butterfly', () => butterfly()),
  design('easBonnet', 'Easter bonnet', 'easter bonnet, hat, ribbon, flowers', () => {
    // The five petals reach 7.6 + 6.4 = 14 from the centre. The disc of 6 fills the middle, so the
    // hole of 3 is left with an even ring round it.
    const blossom = fused(around(5, disc(6.4, 12), { radius: 7.6 }), disc(6, 12)).holed(disc(3, 12))
    // Listed from the front: flowers, brim, hatband, crown and the ribbon's tail. The band reaches
    // down to 10, below the brim's upper edge at 7 in the middle, so it is trimmed to the brim's
    // curve.
    return layered(
      [
        [blossom.at(30, 8), blossom.at(46, 16, 20, 0.8), blossom.at(15, 14, 30, 0.8)],
        k`-72 20 c, -40 10, 0 7, 40 10, 72 20 c, 66 34, 30 40, 0 40, -30 40, -66 34`,
        k`-44 -8 c, -20 -12, 20 -12, 44 -8 c, 46 10 c, -46 10 c`,
        k`-42 -12 c, -40 -36, -22 -52, 0 -54, 22 -52, 40 -36, 42 -12 c, 20 -16, -20 -16`,
        [k`-40 30 c, -28 32 c, -26 62 c, -34 56 c, -42 66 c`],
      ],
      { gap: 3.4 },
    )
  }),
  design('easPalm', 'Palm leaf', 'palm leaf, palm sunday, frond', () => [
    stroke(taper(7, 4.5), k`-40 60, -18 20, 6 -18, 40 -48`),
    each([0, 1, 2, 3, 4], (i) => [
      leafFrom(-24 + 13 * i, 32 - 17 * i, -128 + 8 * i, 48 - 5 * i, 12),
      leafFrom(-22 + 13 * i, 30 - 17 * i, 24 - 8 * i, 52 - 6 * i, 12),
    ]),
    leafFrom(36, -44, -42, 26, 11),
  ]),
]
