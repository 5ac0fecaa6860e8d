// Fruit and corn.
import {
  band,
  both,
  disc,
  figure,
  joined,
  k,
  oval,
  placed,
  rect,
  S,
  strip,
  together,
  trapezoid,
  within,
} from '../../../drawing'
import { apple, cornCob, wheatEar } from '../../../kits/harvest'
import { leaf, mapleLeaf, oakLeaf } from '../../../kits/plants'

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
  figure('autBlackberry', 'Blackberry', () => [
    joined(...placed(disc(0.22, 12), k`-0.34 -0.16, 0 -0.24, 0.34 -0.16, -0.2 0.16, 0.2 0.16, 0 0.48`)).map(
      (berry) => berry.whole(),
    ),
    both(leaf(0.5, 0.22).at(0, -0.46, 70)),
    strip(0.09, k`0 -0.4, 0.14 -0.95`),
  ]),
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
  figure('autHayBale', 'Hay bale', { regular: true }, () => [
    band(0.12, disc(S, 22)),
    within(disc(0.7), rect(1.2, 0.11).at(0, -0.4), rect(1.2, 0.11), rect(1.2, 0.11).at(0, 0.4)),
    both(rect(0.06, 0.7).chamfered(0.02).at(0.46, 0)),
  ]),
  figure('autHarvestBasket', 'Harvest basket', () => [
    band(0.12, trapezoid(0.86, 0.62, 0.44).at(0, 0.44)),
    placed(rect(0.05, 0.34), k`-0.4 0.44, 0 0.44, 0.4 0.44`),
    placed(disc(0.26, 12), k`-0.42 -0.16, 0 -0.3, 0.44 -0.14`),
    mapleLeaf(0.26).at(0.74, -0.42),
  ]),
  figure('autCiderMug', 'Cider mug', () => [
    band(0.12, rect(0.5).chamfered(0.08).at(-0.12, 0.24)),
    band(0.11, disc(0.3, 12).at(0.56, 0.28)),
    rect(0.58, 0.09).chamfered(0.04).at(-0.12, -0.34),
    oakLeaf(0.18, 0.26).at(-0.12, -0.7),
  ]),
]
