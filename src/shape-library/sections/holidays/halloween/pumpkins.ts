// Pumpkins, most of them with a face.
import { band, figure, k, ngon, oval, rect, S, strip, together } from '../../../drawing'
import { leaf } from '../../../kits/plants'
import { jackOLantern, ribbedPumpkin, stalk } from '../../../kits/pumpkins'

export const PUMPKINS = [
  figure('hwJackGrin', "Jack-o'-lantern", () => [jackOLantern('grin'), stalk()]),
  figure('hwJackFangs', 'Jack (fanged)', () => [jackOLantern('fangs'), stalk()]),
  figure('hwJackOh', 'Jack (surprised)', () => [jackOLantern('oh'), stalk()]),
  figure('hwJackZig', 'Jack (jagged)', () => [jackOLantern('jagged'), stalk()]),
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
  figure('hwPumpkinStack', 'Pumpkin stack', () => [
    oval(0.78, 0.34, 20).at(0, 0.6),
    oval(0.58, 0.28, 18).at(0, -0.1),
    oval(0.38, 0.2, 16).at(0, -0.64),
    strip(0.1, k`0 -0.76, 0.06 -1`),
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
  figure('hwLantern', 'Pumpkin lantern', () => [
    jackOLantern('grin').at(0, 0.26, 0, 0.8),
    strip(0.09, k`-0.56 0, -0.4 -0.6, 0 -0.86, 0.4 -0.6, 0.56 0`),
  ]),
  figure('hwJackBadge', 'Jack badge', { regular: true }, () => [
    band(0.11, ngon(16)),
    together([jackOLantern('grin'), stalk()], 0, 0.04, 0, 0.66),
  ]),
]
