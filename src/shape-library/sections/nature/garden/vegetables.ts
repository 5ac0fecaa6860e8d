// Vegetables.
import {
  both,
  disc,
  each,
  figure,
  inset,
  k,
  oval,
  placed,
  rect,
  rhomb,
  star,
  strip,
  trapezoid,
  without,
} from '../../../drawing'
import { leaf } from '../../../kits/plants'

/** The green star on a tomato or a strawberry. */
const calyx = () => star(5, 0.44, 0.13, { first: 90 }).scaled(1, 0.6)

const potato = () =>
  k`-0.42 0.04, -0.34 -0.22, -0.06 -0.3, 0.22 -0.26, 0.42 -0.06, 0.4 0.18, 0.16 0.3, -0.2 0.28`.holed(
    rhomb(0.05, 0.035).at(-0.16, -0.06),
    rhomb(0.05, 0.035).at(0.14, 0.06),
  )

export const VEG = [
  figure('gdnCarrot', 'Carrot', () => [
    without(
      k`-0.32 -0.24, -0.2 -0.34, 0.2 -0.34, 0.32 -0.24, 0.06 0.95, -0.06 0.95`,
      k`-0.4 -0.06, -0.04 -0.06, -0.04 0.02, -0.4 0.02`,
      k`0.4 0.2, 0 0.2, 0 0.28, 0.4 0.28`,
      k`-0.4 0.44, -0.04 0.44, -0.04 0.52, -0.4 0.52`,
    ),
    each([-40, -14, 14, 40], (lean) => leaf(0.66, 0.2).at(0, -0.28, lean)),
  ]),
  figure('gdnCarrotBunch', 'Bunch of carrots', () =>
    each([-1, 0, 1], (side) => [
      k`-0.17 0, 0 -0.08, 0.17 0, 0.03 0.95, -0.03 0.95`.at(0.42 * side, -0.1, -6 * side),
      leaf(0.6, 0.17).at(0.42 * side, -0.12, 16 * side - 14),
      leaf(0.6, 0.17).at(0.42 * side, -0.12, 16 * side + 14),
    ]),
  ),
  figure('gdnBeetroot', 'Beetroot', () => [
    k`-0.2 -0.2, 0.2 -0.2, 0.5 0, 0.52 0.28, 0.3 0.56, 0.08 0.68, 0 0.98, -0.08 0.68, -0.3 0.56, -0.52 0.28,
      -0.5 0`.holed(strip(0.07, k`-0.24 0.06, -0.3 0.24, -0.16 0.42`)),
    each([-32, 0, 32], (lean) => leaf(0.78, 0.34, 0.66).at(0, -0.14, lean)),
  ]),
  figure('gdnRadish', 'Radish', () => [
    oval(0.42, 0.44, 15).at(0, 0.2),
    strip(0.06, k`0 0.56, -0.14 0.95`),
    leaf(0.7, 0.3, 0.58).at(0, -0.14, -42),
    leaf(0.7, 0.3, 0.58).at(0, -0.14),
    leaf(0.7, 0.3, 0.58).at(0, -0.14, 42),
  ]),
  figure('gdnOnion', 'Onion', () => [
    without(
      oval(0.62, 0.56, 18).at(0, 0.24),
      rect(0.05, 0.4).at(-0.24, 0.24, 8),
      rect(0.05, 0.4).at(0.24, 0.24, -8),
    ),
    leaf(0.6, 0.14, 0.34).at(0, -0.28, -24),
    leaf(0.6, 0.14, 0.34).at(0, -0.28),
    leaf(0.6, 0.14, 0.34).at(0, -0.28, 24),
    strip(0.07, k`0 0.72, 0 0.9`),
  ]),
  figure('gdnLeek', 'Leek', () => [
    trapezoid(0.19, 0.26, 0.46).at(0, 0.46),
    rect(0.24, 0.06).chamfered(0.02).at(0, 0.9),
    each([-30, -10, 10, 30], (d) => leaf(1, 0.24, 0.4).at(0, 0.06, d)),
  ]),
  figure('gdnLettuce', 'Lettuce', () => [
    leaf(1.2, 0.6, 0.62).at(0, 0.62),
    both(leaf(1.05, 0.56, 0.62).at(0.08, 0.66, 36), leaf(0.92, 0.5, 0.62).at(0.12, 0.7, 72)),
    rect(0.3, 0.14).chamfered(0.06).at(0, 0.72),
  ]),
  figure('gdnCabbage', 'Cabbage', () => [
    disc(0.5, 16)
      .at(0, -0.06)
      .holed(strip(0.07, k`0 0.3, 0 -0.3`), ...both(strip(0.06, k`0.08 0.1, 0.26 -0.1`))),
    both(k`0.1 0.6, 0.44 0.44, 0.6 0.1, 0.58 -0.3, 0.86 -0.34, 0.95 0.1, 0.8 0.56, 0.44 0.84, 0.06 0.84`),
  ]),
  figure('gdnTomato', 'Tomato', () => [
    without(oval(0.76, 0.64, 20).at(0, 0.2), inset(calyx().at(0, -0.36), -0.07)),
    calyx().at(0, -0.36),
    strip(0.1, k`0 -0.36, 0.06 -0.76`),
  ]),
  figure('gdnTomatoVine', 'Tomatoes on the vine', () => [
    strip(0.1, k`-0.9 -0.6, 0 -0.46, 0.9 -0.64`),
    placed(disc(0.28, 14), k`-0.62 0.1, 0 0.34, 0.62 0.1`),
    strip(0.08, k`-0.62 -0.1, -0.58 -0.56`),
    strip(0.08, k`0 0.14, 0 -0.46`),
    strip(0.08, k`0.62 -0.1, 0.58 -0.6`),
  ]),
  figure('gdnPepper', 'Pepper', () => [
    without(
      k`-0.4 -0.34, 0 -0.26, 0.4 -0.34, 0.6 -0.14, 0.58 0.36, 0.4 0.84, 0.16 0.78, 0 0.9, -0.16 0.78,
        -0.4 0.84, -0.58 0.36, -0.6 -0.14`,
      strip(0.07, k`-0.2 -0.1, -0.24 0.24, -0.16 0.56`),
      strip(0.07, k`0.2 -0.1, 0.24 0.24, 0.16 0.56`),
    ),
    k`-0.26 -0.38, 0 -0.46, 0.26 -0.38, 0 -0.3`,
    strip(0.12, k`0 -0.36, 0.1 -0.84`),
  ]),
  figure('gdnPeaPod', 'Pea pod', () =>
    [
      k`0 -0.9, 0.3 -0.5, 0.34 0.3, 0 0.9, -0.34 0.3, -0.3 -0.5`.holed(
        disc(0.14, 9).at(0, -0.42),
        disc(0.17, 9).at(0, -0.04),
        disc(0.16, 9).at(0, 0.36),
      ),
      strip(0.09, k`0 -0.8, 0.1 -1.1`),
    ].map((piece) => piece.turned(32)),
  ),
  figure('gdnCourgette', 'Courgette', () =>
    [
      without(
        oval(0.24, 0.74, 18).at(0, 0.14),
        rect(0.03, 0.4).at(-0.08, 0.16),
        rect(0.03, 0.4).at(0.08, 0.16),
      ),
      k`-0.16 -0.56, -0.1 -0.86, 0.1 -0.86, 0.16 -0.56`,
    ]
      .flat()
      .map((piece) => piece.turned(32)),
  ),
  figure('gdnPotatoes', 'Potatoes', () => [
    potato().at(-0.46, 0.3, 12),
    potato().at(0.48, 0.32, -10),
    potato().at(0, -0.34, 6),
  ]),
]
