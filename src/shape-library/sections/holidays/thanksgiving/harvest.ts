// Fruits of the fields.
import {
  band,
  both,
  design,
  disc,
  dot,
  figure,
  fused,
  half,
  k,
  layered,
  placed,
  rect,
  slot,
  strip,
  stroke,
  together,
} from '../../../drawing'
import { apple, carrotRoot, carrotTop, cornCob, wheatEar } from '../../../kits/harvest'
import { leaf } from '../../../kits/plants'
import { ribbedPumpkin } from '../../../kits/pumpkins'
import { sunflower } from './pilgrims'

/**
 * The upright carrot comes first and so lies in front of the mirrored pair that leans out on
 * either side.
 */
const carrots = () => [
  layered([carrotRoot(78), both(carrotRoot(68).at(20, 0, -24))], { gap: 3 }),
  carrotTop([0, 42], [-36, 40], [36, 40]).at(0, -7),
]

/**
 * Two scales are mixed here: figure entries use coordinates of about -1 to 1, design entries use
 * tens, so numbers cannot be moved from one kind to the other unchanged. Some entries depend on
 * the order of pieces in a kit drawing. The husked corn drops the last two pieces of the cob and
 * draws its own husk, and the apple turns its first piece into an outline and keeps the rest as
 * they are. A change of order in those kits would alter these shapes.
 */
export const HARVEST = [
  figure('tgPumpkin', 'Pumpkin', () => [ribbedPumpkin(), leaf(0.5, 0.3).at(0.1, -0.7, 70)]),
  figure('tgPumpkinPair', 'Pumpkin pair', () => [
    together(ribbedPumpkin(0.1), -0.4, 0.14, 0, 0.6),
    together(ribbedPumpkin(0.15), 0.58, 0.26, 0, 0.42),
  ]),
  design('tgGourd', 'Gourd', 'gourd, calabash, squash', () => [
    half`0 -30, 13 -26, 17 -12, 13 0, 28 14, 34 34, 24 54, 0 60`
      .holed(
        slot(k`-22 22, -24 36, -14 48`, 4.4),
        slot(k`-8 -18, -9 -8`, 4.4),
        dot(8, 26, 3),
        dot(16, 38, 3),
        dot(4, 42, 3),
      )
      .at(0, 0, 10),
    stroke(6.5, k`4 -26, 8 -44, 22 -52`),
  ]),
  figure('tgCorn', 'Corn cob', () => cornCob()),
  figure('tgCornHusk', 'Corn & husk', () => [
    together(cornCob().slice(0, -2), 0, -0.14, 0, 0.84),
    both(k`0.05 0.95, 0.05 0.4, 0.3 0.1, 0.5 -0.3, 0.84 -0.5, 0.7 0.1, 0.46 0.6`),
  ]),
  figure('tgWheat', 'Wheat sheaf', () => [
    wheatEar(1.7).at(0, 0.92),
    both(wheatEar(1.55).at(0.06, 0.9, 24)),
    rect(0.3, 0.09).chamfered(0.04).at(0, 0.46),
  ]),
  figure('tgWheatStalk', 'Wheat stalk', () => wheatEar(1.85, 4).at(0, 0.9, 12)),
  figure('tgApple', 'Apple', { regular: true }, () => [band(0.13, apple()[0]), apple().slice(1)]),
  design('tgPear', 'Pear', 'pear, fruit, harvest', () => [
    band(7, fused(half`0 -38, 11 -32, 15 -14, 30 6, 36 28, 26 50, 0 56`)),
    fused(stroke(6, k`0 -34, 1 -48, 7 -60`), k`0 -42 c, 14 -60, 30 -62, 44 -54 c, 34 -40, 18 -36`),
  ]),
  figure('tgGrapes', 'Grapes', { soft: true }, () => [
    placed(disc(0.19, 10), k`-0.42 -0.3, 0 -0.3, 0.42 -0.3, -0.21 0.04, 0.21 0.04, 0 0.38`),
    strip(0.09, k`0 -0.4, 0.06 -0.86`),
    leaf(0.5, 0.34).at(0.04, -0.6, 70),
  ]),
  design('tgSunflower', 'Sunflower', 'sunflower, flower, harvest', sunflower),
  design('tgCarrots', 'Carrots', 'carrots, bunch, vegetables, harvest', carrots),
]
