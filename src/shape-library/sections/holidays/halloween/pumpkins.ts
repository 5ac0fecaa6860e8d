// Pumpkins, most of them with a face.
import {
  arc,
  band,
  design,
  figure,
  fused,
  k,
  ngon,
  type Piece,
  rect,
  S,
  slot,
  stacked,
  strip,
  stroke,
  together,
} from '../../../drawing'
import { leaf, leafFrom } from '../../../kits/plants'
import { jackOLantern, pumpkinOutline, ribbedPumpkin, roundPumpkin, stalk } from '../../../kits/pumpkins'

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

/**
 * Faces are chosen by name in `jackOLantern`, and the stalk is a separate call; where both are
 * shrunk or moved, `together` keeps them aligned, as in the pair, the patch and the badge. The
 * lantern leaves the stalk out and has a curved handle instead. In the stack, the lower pumpkin at
 * scale 1.16 peaks near y 7.8 and the upper one at 0.98 ends near 5.5, so about 2.3 stays open
 * between them; changing a scale or position changes that gap. The vine's pumpkin is centred on x
 * 14, and its rib slots are written around that same 14.
 */
export const PUMPKINS = [
  figure('hwJackGrin', "Jack-o'-lantern", { soft: true }, () => [jackOLantern('jaws'), stalk()]),
  figure('hwJackFangs', 'Jack (fanged)', () => [jackOLantern('fangs'), stalk()]),
  figure('hwJackOh', 'Jack (surprised)', { soft: true }, () => [jackOLantern('oh'), stalk()]),
  figure('hwJackZig', 'Jack (jagged)', { soft: true }, () => [jackOLantern('jagged'), stalk()]),
  figure('hwPumpkinRibbed', 'Pumpkin (ribbed)', () => [ribbedPumpkin(), leaf(0.5, 0.3).at(0.1, -0.7, 70)]),
  figure('hwPumpkinOutline', 'Pumpkin frame', () => [band(0.12, pumpkinOutline()), stalk()]),
  figure('hwPumpkinPair', 'Pumpkin pair', () => [
    together([jackOLantern('oh'), stalk()], -0.42, 0.16, 0, 0.6),
    together(ribbedPumpkin(0.15), 0.58, 0.24, 0, 0.44),
  ]),
  design('hwPumpkinStack', 'Pumpkin stack', 'pumpkins, stack, jack-o-lantern', () => [
    together(smallPumpkin(true), 0, 38, 0, 1.16),
    together(smallPumpkin(false), 0, -19, 0, 0.98),
    k`-5 -45 c, -6 -58, -14 -62 c, -5 -70 c, 5 -60, 6 -45 c`,
  ]),
  design('hwPumpkinLeaf', 'Pumpkin & vine', 'pumpkin, vine, leaves, tendril', () =>
    stacked(
      [
        fused(
          stroke(4.6, k`14 -18, 13 -38, 4 -54, -20 -58, -40 -44, -56 -48, -66 -38`),
          stroke(4, k`-40 -45, -52 -30, -48 -16, -38 -20, -44 -28`),
          leafFrom(-20, -57, -120, 34, 22),
          leafFrom(-8, -56, -40, 32, 20),
        ),
        roundPumpkin(14, 10, 46, 40).holed(
          slot(k`14 -16, 14 36`, 3.6),
          slot(k`-2 -18, -8 10, -2 38`, 3.6),
          slot(k`30 -18, 36 10, 30 38`, 3.6),
        ),
      ],
      { gap: 3.2 },
    ),
  ),
  figure('hwPumpkinPatch', 'Pumpkin patch', () => [
    together(ribbedPumpkin(0.13), -0.52, 0.34, 0, 0.48),
    together([jackOLantern('grin'), stalk()], 0.46, 0.26, 0, 0.56),
    rect(S, 0.06).at(0, 0.86),
  ]),
  figure('hwLantern', 'Pumpkin lantern', () => [
    jackOLantern('grin').at(0, 0.26, 0, 0.8),
    strip(0.09, arc(0.56, 180, 360, 14, 0, 0.04, 0.9)),
  ]),
  figure('hwJackBadge', 'Jack badge', { regular: true }, () => [
    band(0.11, ngon(16)),
    together([jackOLantern('grin'), stalk()], 0, 0.04, 0, 0.66),
  ]),
]
