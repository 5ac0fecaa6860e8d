// Buds, shoots and young leaves.
import {
  both,
  box,
  design,
  disc,
  each,
  figure,
  fused,
  half,
  joined,
  k,
  layered,
  placed,
  rect,
  S,
  slot,
  strip,
  stroke,
  taper,
  trapezoid,
  twig,
} from '../../../drawing'
import { fullHeart } from '../../../kits/holidays'
import { leaf, leafFrom } from '../../../kits/plants'
import { sea } from '../../../kits/weather'

/**
 * The shift happens here so that a later turn swings the leaf about the clover's centre and not
 * about the heart's own. The clover turns it by -72, 0 and 72 degrees.
 */
const heartLeaf = () => fullHeart(0.36).at(0, -0.44)

/**
 * Sprout, shoot, clover and sapling are drawn in fractions of about one, the other entries in
 * tens. On the leafy branch the leaves climb 22 for every 50 across because the branch itself
 * rises 84 over 190, which is about 22 per 50. Change its slope and both rows of leaves drift off
 * it; the leaf spray steps its pairs by 22 and 24 for the same reason.
 */
export const GROWTH = [
  design('sprSeedling', 'Seedling', () => [
    fused(stroke(9, k`0 34, 0 -44`), both(leaf(62, 34, 0.56).at(0, -2, 60))),
    trapezoid(62, 42, 30).at(0, 62),
  ]),
  figure('sprSprout', 'Sprout', () => [
    strip(0.085, k`0 0.5, 0.02 -0.5`),
    leaf(0.66, 0.32, 0.58).at(0.02, -0.1, -56),
    leaf(0.56, 0.28, 0.58).at(0.02, 0.16, 56),
    sea(S, 0.22, 3, 0.16).at(0, 0.74),
  ]),
  design('sprBud', 'Bud', 'flower bud, bud, spring', () => [
    ...layered(
      [
        both(k`0 14 c, 8 4, 22 -4, 28 -26 c, 34 -6, 23 14, 0 21 c`),
        half`0 -56 c, 12 -40, 22 -18, 18 4, 0 14`.holed(slot(k`2 -40, -6 -22, -3 -2`, 3.4)),
      ],
      { gap: 3.2 },
    ),
    stroke(5.5, k`0 16, 2 36, -2 62`),
    leafFrom(0, 46, -35, 42, 18),
    leafFrom(0, 54, -145, 42, 18),
  ]),
  figure('sprShoot', 'Shoot', () => [
    strip(0.1, k`-0.1 0.95, 0.06 0.2, -0.06 -0.6`),
    leaf(0.72, 0.34, 0.56).at(-0.04, -0.5, 46),
    leaf(0.64, 0.3, 0.56).at(0.05, 0.06, -52),
    leaf(0.56, 0.26, 0.56).at(-0.02, 0.46, 58),
  ]),
  design('sprFern', 'Fern frond', 'fern, frond, leaf', () => {
    // Grows upwards from the origin, with its middle pushed 2 sideways for a slight curve.
    const leaflet = (length: number) => stroke(taper(10, 5), k`0 0, 2 ${-length / 2}, 0 ${-length}`)
    // Seven places with two sides each give fourteen leaflets, shortening by 5.5 per step from 48
    // to 48 - 33 = 15. The last pair sits at 0.62 of the stem, which leaves the curled tip bare.
    // The sides are marked const so that they keep the types 1 and -1 instead of widening to
    // number.
    return twig(
      k`-20 66, -18 36, -10 4, 6 -30, 26 -52, 42 -46, 42 -32, 31 -31`,
      taper(7, 5),
      [0.14, 0.22, 0.3, 0.38, 0.46, 0.54, 0.62].flatMap((at, i) =>
        ([1, -1] as const).map((side) => ({ at, side, leaf: leaflet(48 - 5.5 * i), lean: 66 })),
      ),
    )
  }),
  design('sprLeafPair', 'Leaf pair', 'leaves, pair of leaves, young leaves', () => [
    stroke(7, k`0 62, 1 40, 0 24`),
    both(k`1 26 c, 6 -8, 26 -42, 60 -52 c, 62 -16, 44 18, 6 30 c`.holed(slot(k`14 16, 28 -8, 46 -32`, 4))),
  ]),
  design('sprGrassTuft', 'Grass tuft', 'grass, tuft, blades', () =>
    fused(
      half`0 -58 c, 5 -20, 8 44 c, 0 44 c`,
      both(
        k`3 44 c, 8 10, 24 -40 c, 24 0, 20 44 c`,
        k`14 44 c, 22 16, 48 -18 c, 42 12, 32 44 c`,
        k`26 44 c, 40 24, 64 10 c, 56 28, 44 44 c`,
      ),
      box(-46, 40, 46, 52, 4),
    ),
  ),
  figure('sprClover', 'Clover', () => [
    each([-72, 0, 72], (lean) => heartLeaf().at(0, -0.1, lean)),
    strip(0.1, k`0 -0.14, 0.04 0.4, 0.2 0.95`),
  ]),
  figure('sprSapling', 'Sapling', () => [
    trapezoid(0.09, 0.18, 0.3).at(0, 0.66),
    strip(0.13, k`0 0.4, 0 -0.16`),
    joined(
      ...placed(disc(0.34, 12), k`-0.34 -0.3, 0.34 -0.3`),
      ...placed(disc(0.36, 12), k`0 -0.56`),
      ...placed(disc(0.32, 12), k`0 -0.1`),
    ),
    rect(0.56, 0.05).chamfered(0.02).at(0, 0.92),
  ]),
  design('sprBranchLeaf', 'Leafy branch', () =>
    fused(
      stroke(10, k`-95 50, 95 -34`),
      [0, 1, 2, 3].map((i) => leaf(46, 24, 0.54).at(50 * i - 72, 42 - 22 * i, -56)),
      [0, 1, 2].map((i) => leaf(46, 24, 0.54).at(50 * i - 44, 30 - 22 * i, 72)),
    ),
  ),
  design('sprCatkin', 'Catkins', 'catkins, hazel, willow, spring', () => {
    // The number of notches follows from the length: 58 gives floor(44 / 9) = 4, 62 gives 5 and 74
    // gives 6. The lowest notch point is then at least 8 above the tip, for example y 42 in a
    // catkin of 58. Lengths below 23 get no notches, and the length should stay above 26, since
    // the points at length - 10 must lie below those at 16.
    const catkin = (x: number, y: number, length: number) =>
      k`0 0 c, 8 6, 10 16, 9 ${length - 10}, 0 ${length}, -9 ${length - 10}, -10 16, -8 6`
        .holed(
          Array.from({ length: Math.floor((length - 14) / 9) }, (_, i) =>
            slot(k`-4 ${12 + 9 * i}, 0 ${15 + 9 * i}, 4 ${12 + 9 * i}`, 3),
          ),
        )
        .at(x, y, 3)
    // Each short stalk runs from its point on the twig to 1 right and 14 down, and its catkin is
    // placed 2 above that end: the stalk from -40 -40 ends at -39 -26, the catkin starts at -39
    // -28. The positions are written out twice, so a moved stalk needs its catkin moved by hand.
    // The catkins are not part of the fuse.
    return [
      fused(
        stroke(taper(8, 5), k`-62 -34, -20 -46, 20 -50, 58 -62`),
        [
          [-40, -40],
          [-8, -48],
          [26, -51],
        ].map(([x, y]) => stroke(4.5, k`${x} ${y}, ${x + 1} ${y + 14}`)),
      ),
      catkin(-39, -28, 58),
      catkin(-7, -36, 74),
      catkin(27, -39, 62),
      leafFrom(50, -58, 40, 30, 17),
    ]
  }),
  design('sprLeafSpray', 'Leaf spray', 'leaf spray, twig, spring leaves', () => [
    stroke(taper(6, 4.5), k`46 56, 24 14, -6 -20, -42 -46`),
    leafFrom(-36, -42, -142, 32, 18),
    each([0, 1, 2], (i) => [
      leafFrom(31 - 22 * i, 28 - 24 * i, -76, 38, 18),
      leafFrom(25 - 22 * i, 20 - 24 * i, 174, 38, 18),
    ]),
  ]),
]
