// Leaves, acorns and cones.
import { band, both, design, figure, fused, hoop, k, S, solo, spot, strip, together } from '../../../drawing'
import { acorn } from '../../../kits/harvest'
import { leafFrom, mapleLeaf, oakLeaf } from '../../../kits/plants'

/**
 * The wreath sets 16 leaves at steps of 22.5 degrees, a full circle. They start at radius 44,
 * inside the hoop between 42 and 47, so each one fuses with it. Odd leaves turn 40 degrees from
 * the outward direction and even ones 150, so they point alternately out and in.
 */
export const LEAVES = [
  figure('tgMaple', 'Maple leaf', () => [mapleLeaf(S).at(0, -0.12), strip(0.1, k`0 0.4, 0.06 0.95`)]),
  figure('tgMapleFrame', 'Maple leaf (outline)', () => [
    band(0.09, mapleLeaf(S).at(0, -0.12)),
    strip(0.1, k`0 0.5, 0.06 0.95`),
  ]),
  solo('tgOakLeaf', 'Oak leaf', () => oakLeaf(0.62, S)),
  figure('tgLeafTrio', 'Three leaves', () => [
    oakLeaf(0.3, 0.6).at(-0.56, 0.1).turned(-28, -0.56, 0.7),
    oakLeaf(0.34, 0.7).at(0, -0.1),
    oakLeaf(0.3, 0.6).at(0.56, 0.1).turned(28, 0.56, 0.7),
  ]),
  figure('tgAcornPair', 'Acorns', () => [
    both(together(acorn(), 0.46, 0.1, -8, 0.74)),
    strip(0.1, k`-0.42 -0.5, 0 -0.84, 0.42 -0.5`),
  ]),
  design('tgLeafWreath', 'Leaf wreath', 'wreath, leaves, autumn', () =>
    fused(
      hoop(47, 42),
      Array.from({ length: 16 }, (_, i) =>
        leafFrom(spot(44, 22.5 * i).x, spot(44, 22.5 * i).y, 22.5 * i + (i % 2 ? 40 : 150), 27, 14),
      ),
    ),
  ),
]
