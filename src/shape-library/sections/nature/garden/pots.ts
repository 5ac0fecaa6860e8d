// Pots, boxes and baskets with plants.
import {
  band,
  both,
  box,
  design,
  each,
  figure,
  fused,
  half,
  hoop,
  k,
  layered,
  placed,
  rect,
  S,
  slot,
  strip,
  stroke,
  trapezoid,
} from '../../../drawing'
import { cherryBlossom, flower, leaf, leafFrom, pot } from '../../../kits/plants'

/**
 * Holes cut after a piece has been moved are given in the picture's coordinates: the window box
 * sits at y 0.62, and so does its slot. The plain pot is three separate pieces, each 4 from the
 * next: rim to -26, body from -22 to 38, saucer from 42. Leaf angles count from the right with -90
 * pointing up, so the potted flower's -35 and -145 lean 55 to either side. In the hanging basket
 * the blossoms form one front layer, and the wires with their ring, fused into one piece, pass
 * behind them.
 */
export const POTS = [
  design('gdnPot', 'Plant pot', 'plant pot, flowerpot, terracotta', () => [
    k`-44 -48 c, 44 -48 c, 41 -26 c, -41 -26 c`,
    k`-36 -22 c, 36 -22 c, 26 38 c, -26 38 c`.holed(slot(k`-24 -12, -18 26`, 4.4)),
    k`-40 42 c, 40 42 c, 33 54 c, -33 54 c`,
  ]),
  design('gdnPotPlant', 'Potted plant', 'pot plant, house plant, leaves', () => [
    half`0 16 c, 30 16 c, 22 58 c, 0 58 c`,
    box(-36, 1, 36, 12, 2),
    layered(
      [
        half`0 -66 c, 11 -44, 11 -20, 5 -3 c, 0 -3 c`.holed(slot(k`0 -48, 0 -16`, 3)),
        both(k`0 -3 c, 10 -3 c, 16 -20, 30 -38, 46 -48 c, 28 -52, 8 -34`),
        both(k`4 -3 c, 22 -3 c, 34 -12, 48 -16, 62 -12 c, 50 -28, 26 -26`),
      ],
      { gap: 3, opening: 1.8 },
    ),
  ]),
  design('gdnPotFlower', 'Potted flower', 'flower, pot, potted plant', () => [
    flower(0, -40, 25, 6),
    fused(stroke(6, k`0 -18, 0 22`), leafFrom(0, 10, -35, 34, 16), leafFrom(0, 10, -145, 34, 16)),
    k`-28 36 c, 28 36 c, 21 66 c, -21 66 c`,
    box(-33, 18, 33, 32, 4),
  ]),
  figure('gdnWindowBox', 'Window box', () => [
    trapezoid(S, 0.84, 0.26).at(0, 0.62).holed(rect(0.6, 0.05).at(0, 0.62)),
    each([-0.62, 0, 0.62], (x) => [flower(x, -0.2, 0.28, 5), rect(0.05, 0.18).at(x, 0.22)]),
    leaf(0.4, 0.2).at(-0.31, 0.4),
    leaf(0.4, 0.2).at(0.31, 0.4),
  ]),
  design('gdnHangingBasket', 'Hanging basket', 'hanging basket, flowers, planter', () => [
    half`0 14 c, 44 14 c, 40 36, 22 52, 0 54`.holed(
      slot(k`-32 24, 0 28, 32 24`, 3.4),
      slot(k`-22 37, 0 41, 22 37`, 3.4),
    ),
    layered(
      [
        [cherryBlossom().at(0, -10, 0, 0.36), ...both(cherryBlossom().at(25, 0, 0, 0.2))],
        fused(stroke(5, k`-43 8 c, 0 -62 c, 43 8 c`), hoop(7, 3, 24).at(0, -67)),
      ],
      { gap: 3 },
    ),
  ]),
  figure('gdnSeedTray', 'Seed tray', () => [
    trapezoid(S, 0.84, 0.2)
      .at(0, 0.5)
      .holed(placed(rect(0.14, 0.05), k`-0.5 0.5, 0 0.5, 0.5 0.5`)),
    each([-0.66, -0.22, 0.22, 0.66], (x) => [
      strip(0.06, k`${x} 0.34, ${x} -0.02`),
      leaf(0.34, 0.16).at(x, 0, -44),
      leaf(0.34, 0.16).at(x, 0, 44),
    ]),
  ]),
  design('gdnUrn', 'Garden urn', 'urn, planter, stone urn', () => [
    half`0 -2, 46 -2 c, 46 8 c, 38 10 c, 32 26, 10 38 c, 12 46 c, 28 48 c, 28 60 c, 0 60`.holed(
      slot(k`0 15, 0 30`, 3.4),
      slot(k`14 15, 11 28`, 3.4),
      slot(k`-14 15, -11 28`, 3.4),
    ),
    each([-150, -118, -62, -30], (degrees) => leafFrom(0, 2, degrees, 46, 16)),
    stroke(5, k`0 0, 0 -36`),
    flower(0, -46, 21, 5),
  ]),
  figure('gdnPotTrio', 'Three pots', () => [
    pot(-0.66, 0.42, 0.26, 0.17, 0.36),
    pot(0, 0.3, 0.32, 0.21, 0.48),
    pot(0.66, 0.46, 0.25, 0.16, 0.32),
    rect(S, 0.08).at(0, 0.86),
  ]),
  figure('gdnGrowBag', 'Grow bag', () => [
    band(0.12, rect(0.95, 0.34).chamfered(0.14).at(0, 0.44)),
    placed(rect(0.16, 0.11).chamfered(0.04), k`-0.44 0.44, 0 0.44, 0.44 0.44`),
    placed(rect(0.06, 0.24), k`-0.44 0.14, 0 0.14, 0.44 0.14`),
    leaf(0.44, 0.2).at(-0.44, 0.02, -34),
    leaf(0.44, 0.2).at(0, 0.02, -34),
    leaf(0.44, 0.2).at(0.44, 0.02, -34),
    leaf(0.4, 0.18).at(-0.44, -0.06, 34),
    leaf(0.4, 0.18).at(0, -0.06, 34),
    leaf(0.4, 0.18).at(0.44, -0.06, 34),
  ]),
  figure('gdnPotStack', 'Stacked pots', () => [
    pot(0, 0.56, 0.56, 0.36, 0.38),
    placed(rect(0.54, 0.1).chamfered(0.04), k`0 0.02, 0 -0.24, 0 -0.5`),
  ]),
]
