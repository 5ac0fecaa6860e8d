// Signs, badges and plates.
import {
  around,
  band,
  beneath,
  both,
  box,
  design,
  disc,
  each,
  figure,
  fused,
  half,
  k,
  ngon,
  oval,
  placed,
  rect,
  S,
  slot,
  together,
  twin,
} from '../../../drawing'
import { welly } from '../../../kits/clothes'
import { handFork, trowel, wateringCan } from '../../../kits/garden-tools'
import { flower, leaf, leafFrom } from '../../../kits/plants'
import { bannerFrame } from '../../../kits/plates'

/**
 * Ring, plate and label frames come from band, which turns an outline into a border of the given
 * width. The plaque instead cuts one octagon out of another, turned alike so that the border stays
 * even.
 */
export const MARKS = [
  figure('gdnSeedPacket', 'Seed packet', () => [
    band(0.11, rect(0.62, 0.86).at(0, 0.06)),
    flower(0, -0.34, 0.34, 6),
    placed(rect(0.34, 0.04), k`0 0.3, 0 0.5, 0 0.7`),
    rect(0.5, 0.08).chamfered(0.03).at(0, -0.86),
  ]),
  figure('gdnPlantLabel', 'Plant label', () => [
    band(0.11, k`-0.5 -0.86, 0.5 -0.86, 0.5 -0.1, 0 0.26, -0.5 -0.1`),
    placed(rect(0.26, 0.045), k`0 -0.56, 0 -0.36`),
    rect(0.09, 0.4).at(0, 0.62),
  ]),
  figure('gdnSignBoard', 'Garden sign', () => [
    band(0.1, rect(0.9, 0.44).chamfered(0.14).at(0, -0.24)),
    band(0.06, rect(0.9, 0.44).chamfered(0.14).at(0, -0.24), 0.17),
    k`-0.09 0.16, 0.09 0.16, 0.09 0.8, 0 0.95, -0.09 0.8`,
  ]),
  design('gdnAllotmentPlaque', 'Allotment plaque', 'allotment, plaque, carrot, vegetables', () => [
    ngon(8, 62, -67.5).holed(ngon(8, 54, -67.5)),
    half`0 -12, 13 -13, 14 -2, 6 26, 0 40`.holed(slot(k`-7 0, 1 0`, 3), slot(k`0 11, 6 11`, 3)),
    each([-125, -90, -55], (degrees) => leafFrom(0, -10, degrees, 32, 12)),
  ]),
  figure('gdnCanBadge', 'Watering-can badge', { regular: true }, () => [
    band(0.11, disc(S, 22)),
    together(wateringCan(), 0, 0, 0, 0.6),
  ]),
  figure('gdnToolsCrossed', 'Crossed tools', { regular: true }, () => {
    const [spade, fork] = [
      together(trowel(), 0.04, -0.1, -36, 0.72),
      together(handFork(), -0.04, -0.1, 36, 0.72),
    ]
    // Every piece of the fork is cut by all pieces of the spade, so the spade lies on top at the
    // crossing. The flatMap keeps the result a single list of pieces.
    return [band(0.11, disc(S, 22)), spade, fork.flatMap((piece) => beneath(piece, ...spade))]
  }),
  figure('gdnBanner', 'Garden banner', () => [bannerFrame(), flower(0, 0, 0.25, 6)]),
  figure('gdnWellies', 'Garden wellies', () => both(together(welly(), 0.42, 0, 0, 0.66))),
  design('gdnBeehive', 'Beehive', () => {
    // Reach and height count from the middle, and the rounding follows the height: 11.9 for the
    // usual 14.
    const coil = (reach: number, y: number, high = 14) => box(-reach, y - high, reach, y + high, 0.85 * high)
    // The stripes are mirrored about the bee's own middle, so they are cut before the bee is
    // moved.
    const bee = oval(13, 9, 20).holed(both(slot(k`4 -5, 4 5`, 3.6)))
    // The top two coils overlap by 1, from -64 to -63, and fuse; the others stay 6 apart, as with
    // -2 and 4. The entrance is cut in final coordinates, from y 9 to 27 within a coil that runs
    // from 4 to 32.
    return [
      fused(coil(34, -76, 13), coil(44, -50)),
      coil(55, -16),
      coil(66, 18).holed(half`0 9, 8 11, 11 18, 11 27 c, 0 27 c`),
      fused(coil(77, 52), box(-86, 61, 86, 83, 5)),
      both(bee.at(62, -66)),
    ]
  }),
  figure('gdnGardenRoundel', 'Garden roundel', { regular: true }, () => [
    twin(disc(S, 22)),
    around(6, leaf(0.44, 0.22).at(0.16, 0, 90)),
    disc(0.18, 10),
  ]),
]
