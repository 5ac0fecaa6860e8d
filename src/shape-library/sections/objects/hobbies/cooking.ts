// In the kitchen.
import {
  arc,
  both,
  box,
  design,
  figure,
  half,
  heart,
  k,
  oval,
  rect,
  slot,
  strip,
  stroke,
  teardrop,
  together,
  trapezoid,
} from '../../../drawing'
import { steam, teapot } from '../../../kits/cups'

/**
 * Figures are drawn between about -1 and 1, designs in tens of units. The rolling pin's parts are
 * each turned about the shared origin, so they stay in line; the mirrored handles are spread into
 * the list first so that they turn too. The whisk's wires meet their mirror images at x = 0. The
 * saucepan's body and lid are all set at -0.3 to leave room for the handle, and must move
 * together. The steam is shifted by -5 because the cup's middle lies there, halfway between -42
 * and 32. The teapot is mirrored only after its heart is placed, so the heart's position is given
 * for the unmirrored pot.
 */
export const COOKING = [
  design('hobChefHat', 'Chef hat', 'chef hat, toque, cook', () => [
    k`-32 22 c, -36 2, -56 -6, -54 -32, -32 -42, -18 -40, 0 -58, 18 -40, 32 -42, 54 -32, 56 -6, 36 2,
      32 22 c`.holed(slot(k`-14 -8, -12 15`, 4), slot(k`14 -8, 12 15`, 4), slot(k`0 -14, 0 15`, 4)),
    box(-33, 26, 33, 50, 4),
  ]),
  figure('hobRollingPin', 'Rolling pin', { soft: true }, () =>
    [rect(0.6, 0.2).chamfered(0.06), ...both(rect(0.18, 0.08).chamfered(0.04).at(0.78, 0))].map((piece) =>
      piece.turned(-32),
    ),
  ),
  figure('hobWhisk', 'Whisk', { soft: true }, () =>
    together(
      [
        rect(0.1, 0.36).chamfered(0.05).at(0, 0.6),
        trapezoid(0.08, 0.13, 0.08).at(0, 0.2),
        ...both(
          strip(0.075, k`0.03 0.16, 0.32 -0.14, 0.4 -0.44, 0.3 -0.76, 0 -0.92`),
          strip(0.075, k`0.02 0.16, 0.14 -0.16, 0.16 -0.44, 0.12 -0.74, 0 -0.92`),
        ),
      ],
      0,
      0,
      -32,
    ),
  ),
  figure('hobMixingBowl', 'Mixing bowl', { soft: true }, () => [
    rect(0.9, 0.1).chamfered(0.05).at(0, -0.2),
    arc(0.82, 180, 0, 16, 0, -0.16, 0.86),
    trapezoid(0.3, 0.38, 0.1).at(0, 0.74),
    strip(0.13, k`0.24 -0.24, 0.62 -0.86`),
  ]),
  figure('hobLayerCake', 'Layer cake', () => [
    rect(0.95, 0.08).chamfered(0.04).at(0, 0.86),
    rect(0.78, 0.2).at(0, 0.5),
    rect(0.78, 0.15).at(0, 0.08),
    rect(0.78, 0.24).notched(2, { width: 0.5, depth: 0.17, count: 5 }).at(0, -0.38),
    rect(0.06, 0.14).at(0, -0.72),
    teardrop().scaled(0.1, 0.15).at(0, -0.98),
  ]),
  figure('hobSaucepan', 'Saucepan', () => [
    rect(0.58, 0.4).chamfered(0.14, 2, 3).at(-0.3, 0.3),
    rect(0.64, 0.07).at(-0.3, -0.1),
    strip(0.14, k`0.24 0.06, 0.98 -0.02`),
    trapezoid(0.3, 0.54, 0.07).at(-0.3, -0.28),
    rect(0.09, 0.09).at(-0.3, -0.42),
  ]),
  figure('hobUtensils', 'Fork & spoon', { soft: true }, () => [
    oval(0.23, 0.33, 14).at(0.36, -0.58),
    trapezoid(0.06, 0.1, 0.62).at(0.36, 0.33),
    k`-0.58 -0.95, -0.5 -0.95, -0.47 -0.56, -0.42 -0.56, -0.41 -0.95, -0.31 -0.95, -0.3 -0.56, -0.25 -0.56,
      -0.22 -0.95, -0.14 -0.95,
      -0.12 -0.4, -0.28 -0.22, -0.44 -0.22, -0.6 -0.4`,
    trapezoid(0.06, 0.1, 0.6).at(-0.36, 0.35),
  ]),
  figure('hobApron', 'Apron', { soft: true }, () => [
    half`0 -0.5, 0.32 -0.5, 0.38 -0.2, 0.62 0, 0.66 0.92, 0 0.92`.holed(
      k`-0.3 0.26, 0.3 0.26, 0.3 0.5, 0.2 0.6, -0.2 0.6, -0.3 0.5`,
    ),
    strip(0.09, k`-0.26 -0.46, -0.22 -0.84, 0.22 -0.84, 0.26 -0.46`),
    both(strip(0.09, k`0.56 0.02, 0.95 0.16`)),
  ]),
  design('hobCoffeeCup', 'Coffee cup', 'coffee, cup, saucer, steam', () => [
    k`-42 -16 c, 32 -16 c, 32 10, 20 30, 4 34, -14 34, -30 30, -42 10`.holed(
      slot(k`-32 -4, -29 10, -22 19`, 4.4),
    ),
    stroke(7, k`30 -8, 46 -10, 50 4, 40 16, 25 18`),
    k`-54 40 c, 44 40 c, 36 50, 24 52, -34 52, -46 50`,
    ...steam(3, 32).map((wisp) => wisp.at(-5, -26)),
  ]),
  design('hobTeapot', 'Teapot', 'teapot, tea, kitchen', () =>
    teapot(heart().at(-2, 16, 0, 15)).map((piece) => piece.mirrored()),
  ),
]
