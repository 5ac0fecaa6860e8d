// Fruit and corn.
import {
  band,
  both,
  box,
  design,
  disc,
  figure,
  fused,
  half,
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

/**
 * Figures are drawn in a space of about -1 to 1, designs in one of tens of units, so coordinates
 * can't be copied from one kind to the other. The hay bale's spiral has 27 points: its radius
 * grows from 6 to 6 + 0.86 * 26 = 28.36, inside the bale's 38, over 884 degrees. One turn adds
 * about 9.1, so a slot 4 wide leaves about 5 of straw between windings. The squash and its stalk
 * are separate pieces and need the same turn of 14 to stay joined.
 */
export const HARVEST = [
  figure('autApple', 'Apple', () => apple()),
  figure('autAppleBranch', 'Apples on a branch', () => [
    strip(0.11, k`-0.95 -0.5, 0 -0.62, 0.95 -0.48`),
    together(apple(), -0.47, 0.04, 0, 0.56),
    together(apple(), 0.47, 0.06, 0, 0.56),
    leaf(0.4, 0.24).at(-0.02, -0.58, 10),
  ]),
  design('autPear', 'Pear', 'pear, fruit', () => [
    half`0 -38, 11 -32, 15 -14, 30 6, 36 28, 26 50, 0 56`.holed(slot(k`-22 22, -20 36, -10 44`, 4.4)),
    fused(stroke(6, k`0 -34, 1 -48, 7 -60`), k`0 -42 c, 14 -60, 30 -62, 44 -54 c, 34 -40, 18 -36`),
  ]),
  design('autPlums', 'Plums', 'plums, fruit', () => [
    layered(
      [
        disc(25, 30)
          .scaled(1, 1.1)
          .at(24, 26)
          .holed(oval(17, 20, 24).at(24, 26)),
        k`-20 -28 c, -2 -34, 20 -18, 20 12, 4 40, -20 46, -46 36, -54 8, -44 -22`.holed(
          slot(k`-22 -22, -34 -2, -34 18, -28 34`, 4),
        ),
      ],
      { gap: 3.4 },
    ),
    half`0 -12 c, 8 -4, 8 6, 0 13 c`.at(24, 26, 10),
    fused(
      stroke(5.5, k`-20 -26, -20 -44, -32 -60`),
      k`-17 -42 c, 0 -60, 24 -62, 44 -46 c, 26 -34, 2 -32`,
    ).holed(slot(k`0 -45, 28 -47`, 3)),
  ]),
  design('autBlackberry', 'Blackberry', 'blackberry, bramble, berry', () => bramble([4, 5, 4, 5, 4, 3])),
  figure('autGrapes', 'Grapes', { soft: true }, () => [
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
  design('autSquash', 'Squash', 'squash, butternut, vegetable', () => [
    k`-12 -40 c, 0 -44, 12 -40 c, 17 -26, 16 -10, 26 6, 34 26, 26 48, 0 58, -26 48, -34 26, -26 6, -16 -10,
      -17 -26`
      .holed(
        slot(k`0 -26, 0 44`, 4),
        slot(k`9 -24, 10 0, 19 22, 15 42`, 4),
        slot(k`-9 -24, -10 0, -19 22, -15 42`, 4),
      )
      .at(0, 0, 14),
    k`-6 -36 c, -8 -56, -14 -60 c, 0 -66 c, 5 -56, 6 -36 c`.at(0, 0, 14),
  ]),
  design('autHayBale', 'Hay bale', 'hay bale, straw, round bale', () => [
    ...layered(
      [
        disc(38, 28)
          .at(-20, 0)
          .holed(
            slot(
              Array.from({ length: 27 }, (_, i) => spot(6 + 0.86 * i, 34 * i, -20, 0)),
              4,
            ),
          ),
        k`-20 -38 c, 30 -38 c, 48 -26, 56 0, 48 26, 30 38 c, -20 38 c`.holed(
          slot(k`26 -24, 37 -22`, 4),
          slot(k`29 -8, 47 -7`, 4),
          slot(k`29 8, 47 9`, 4),
          slot(k`26 24, 38 23`, 4),
        ),
      ],
      { gap: 3.6 },
    ),
    stroke(4.5, k`-66 45, 66 45`),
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
