// Fruit and corn.
import {
  band,
  both,
  box,
  design,
  disc,
  each,
  figure,
  fused,
  joined,
  k,
  layered,
  oval,
  placed,
  rect,
  slot,
  spot,
  strip,
  stroke,
  together,
  trapezoid,
} from '../../../drawing'
import { apple, cornCob, wheatEar } from '../../../kits/harvest'
import { bramble, leaf, mapleLeaf } from '../../../kits/plants'

const plum = () =>
  k`0 -0.5, 0.26 -0.42, 0.42 -0.1, 0.38 0.28, 0.18 0.54, 0 0.58, -0.18 0.54, -0.38 0.28, -0.42 -0.1,
    -0.26 -0.42`.holed(strip(0.075, k`0 -0.34, 0.14 -0.06, 0.12 0.26`))

export const HARVEST = [
  figure('autApple', 'Apple', () => apple()),
  figure('autAppleBranch', 'Apples on a branch', () => [
    strip(0.11, k`-0.95 -0.5, 0 -0.62, 0.95 -0.48`),
    together(apple(), -0.47, 0.04, 0, 0.56),
    together(apple(), 0.47, 0.06, 0, 0.56),
    leaf(0.4, 0.24).at(-0.02, -0.58, 10),
  ]),
  figure('autPear', 'Pear', () => [
    k`0 -0.62, 0.2 -0.52, 0.28 -0.22, 0.54 0.16, 0.6 0.5, 0.44 0.8, 0.2 0.92, -0.2 0.92, -0.44 0.8, -0.6 0.5,
      -0.54 0.16, -0.28 -0.22, -0.2 -0.52`,
    strip(0.1, k`0 -0.54, 0.08 -0.95`),
    leaf(0.48, 0.26).at(0.04, -0.74, 74),
  ]),
  figure('autPlums', 'Plums', () => [
    plum().at(-0.46, 0.3, 12),
    plum().at(0.48, 0.36, -12),
    strip(0.09, k`-0.38 -0.2, 0 -0.8, 0.42 -0.14`),
    leaf(0.62, 0.32).at(0, -0.76, -70),
    leaf(0.5, 0.28).at(0, -0.76, 74),
  ]),
  design('autBlackberry', 'Blackberry', 'blackberry, bramble, berry', () => bramble([4, 5, 4, 5, 4, 3])),
  figure('autGrapes', 'Grapes', () => [
    joined(...placed(disc(0.21, 12), k`-0.34 -0.18, 0.02 -0.24, 0.38 -0.18, -0.18 0.16, 0.2 0.16, 0 0.5`)),
    strip(0.075, k`0 -0.4, 0.16 -0.78`),
    leaf(0.6, 0.32, 0.56).at(0.12, -0.7, -70),
  ]),
  figure('autWheatSheaf', 'Wheat sheaf', () => [
    wheatEar(1.7).at(0, 0.92),
    both(wheatEar(1.55).at(0.06, 0.9, 24)),
    rect(0.3, 0.09).chamfered(0.04).at(0, 0.46),
  ]),
  figure('autCorn', 'Corn cob', () => cornCob()),
  figure('autSquash', 'Squash', () => [
    placed(oval(0.34, 0.56, 16), k`-0.34 0.24, 0 0.24, 0.34 0.24`),
    strip(0.09, k`0 -0.3, 0.06 -0.7, 0.3 -0.86`),
  ]),
  design('autHayBale', 'Hay bale', 'hay bale, straw, round bale', () => [
    ...layered([
      disc(38, 28)
        .at(-20, 0)
        .holed(
          slot(
            Array.from({ length: 30 }, (_, i) => spot(6 + 0.78 * i, 32 * i, -20, 0)),
            4,
          ),
        ),
      k`-20 -38 c, 30 -38 c, 48 -26, 56 0, 48 26, 30 38 c, -20 38 c`.holed(
        slot(k`24 -24, 36 -22`, 4),
        slot(k`26 -8, 46 -7`, 4),
        slot(k`26 8, 46 9`, 4),
        slot(k`24 24, 38 23`, 4),
      ),
    ]),
    stroke(4.5, k`-66 43, 66 43`),
    each([-54, -44, 50, 60], (x) => stroke(4, k`${x} 43, ${x + (x < 0 ? -5 : 5)} 28`)),
  ]),
  figure('autHarvestBasket', 'Harvest basket', () => [
    band(0.12, trapezoid(0.86, 0.62, 0.44).at(0, 0.44)),
    placed(rect(0.05, 0.34), k`-0.4 0.44, 0 0.44, 0.4 0.44`),
    placed(disc(0.26, 12), k`-0.42 -0.16, 0 -0.3, 0.44 -0.14`),
    mapleLeaf(0.26).at(0.74, -0.42),
  ]),
  design('autCiderMug', 'Cider mug', 'cider, mug, apple, drink', () => [
    ...layered(
      [
        fused(placed(disc(13, 16), k`-34 -34, -16 -40, 4 -38, 20 -33`)),
        box(-42, -34, 26, 54, 8).holed(
          fused(
            k`-8 0, 4 -4, 15 4, 14 20, 4 36, -8 33, -20 36, -30 20, -31 4, -20 -4`,
            stroke(4, k`-8 2, -6 -10`),
          ),
        ),
      ],
      { gap: 3 },
    ),
    stroke(9, k`22 -8, 44 -8, 50 12, 44 34, 22 36`),
  ]),
]
