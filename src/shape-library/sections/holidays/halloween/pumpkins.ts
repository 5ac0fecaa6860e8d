// Pumpkins, most of them with a face.
import { band, design, figure, k, ngon, type Piece, rect, S, slot, strip, together } from '../../../drawing'
import { leaf } from '../../../kits/plants'
import { jackOLantern, ribbedPumpkin, stalk } from '../../../kits/pumpkins'

/** A pumpkin of curves about the origin. */
const smallPumpkin = (hasFace: boolean): Piece[] => [
  k`0 -22, 14 -26, 30 -22, 42 -8, 42 8, 30 22, 14 25, 0 22, -14 25, -30 22, -42 8, -42 -8, -30 -22, -14 -26`.holed(
    hasFace
      ? [
          k`-22 -2 c, -14 -14 c, -7 -2 c`,
          k`22 -2 c, 14 -14 c, 7 -2 c`,
          k`-24 5 c, -9 9 c, 0 5 c, 9 9 c, 24 5 c, 12 17, 0 18, -12 17`,
        ]
      : [
          slot(k`-10 -15, -14 0, -10 15`, 3.4),
          slot(k`10 -15, 14 0, 10 15`, 3.4),
          slot(k`-25 -13, -31 0, -25 13`, 3.4),
          slot(k`25 -13, 31 0, 25 13`, 3.4),
        ],
  ),
]

export const PUMPKINS = [
  figure('hwJackGrin', "Jack-o'-lantern", { soft: true }, () => [jackOLantern('grin'), stalk()]),
  figure('hwJackFangs', 'Jack (fanged)', () => [jackOLantern('fangs'), stalk()]),
  figure('hwJackOh', 'Jack (surprised)', { soft: true }, () => [jackOLantern('oh'), stalk()]),
  figure('hwJackZig', 'Jack (jagged)', { soft: true }, () => [jackOLantern('jagged'), stalk()]),
  figure('hwPumpkinRibbed', 'Pumpkin (ribbed)', () => [ribbedPumpkin(), leaf(0.5, 0.3).at(0.1, -0.7, 70)]),
  figure('hwPumpkinOutline', 'Pumpkin frame', () => [
    band(
      0.12,
      k`-0.3 -0.56, 0 -0.48, 0.3 -0.56, 0.66 -0.44, 0.9 -0.04, 0.86 0.4, 0.6 0.74, 0.26 0.84, 0 0.78,
        -0.26 0.84, -0.6 0.74, -0.86 0.4, -0.9 -0.04, -0.66 -0.44`,
    ),
    stalk(),
  ]),
  figure('hwPumpkinPair', 'Pumpkin pair', () => [
    together([jackOLantern('oh'), stalk()], -0.42, 0.16, 0, 0.6),
    together(ribbedPumpkin(0.15), 0.58, 0.24, 0, 0.44),
  ]),
  design('hwPumpkinStack', 'Pumpkin stack', 'pumpkins, stack, jack-o-lantern', () => [
    together(smallPumpkin(true), 0, 38, 0, 1.16),
    together(smallPumpkin(false), 0, -19, 0, 0.98),
    k`-5 -45 c, -6 -58, -14 -62 c, -5 -70 c, 5 -60, 6 -45 c`,
  ]),
  figure('hwPumpkinLeaf', 'Pumpkin & vine', () => [
    together(ribbedPumpkin(), -0.14, 0.24, 0, 0.8),
    leaf(0.5, 0.34).at(0, -0.3, 60),
    strip(0.08, k`-0.1 -0.36, -0.4 -0.6, -0.62 -0.44, -0.74 -0.66, -0.58 -0.8`),
  ]),
  figure('hwPumpkinPatch', 'Pumpkin patch', () => [
    together(ribbedPumpkin(0.13), -0.52, 0.34, 0, 0.48),
    together([jackOLantern('grin'), stalk()], 0.46, 0.26, 0, 0.56),
    rect(S, 0.06).at(0, 0.86),
  ]),
  figure('hwLantern', 'Pumpkin lantern', { soft: true }, () => [
    jackOLantern('grin').at(0, 0.26, 0, 0.8),
    strip(0.09, k`-0.56 0, -0.4 -0.6, 0 -0.86, 0.4 -0.6, 0.56 0`),
  ]),
  figure('hwJackBadge', 'Jack badge', { regular: true }, () => [
    band(0.11, ngon(16)),
    together([jackOLantern('grin'), stalk()], 0, 0.04, 0, 0.66),
  ]),
]
