// Garden tools.
import {
  band,
  both,
  disc,
  figure,
  k,
  placed,
  rect,
  row,
  strip,
  together,
  trapezoid,
  without,
} from '../../../drawing'
import { mitten } from '../../../kits/clothes'
import { handFork, wateringCan } from '../../../kits/garden-tools'
import { drop } from '../../../kits/weather'

/** The D-shaped end of a long handle. */
const grip = () => band(0.1, trapezoid(0.2, 0.24, 0.19)).at(0, -0.74)

export const TOOLS = [
  figure('gdnSpade', 'Spade', () => [
    k`-0.34 0.24, 0.34 0.24, 0.3 0.66, 0.12 0.92, -0.12 0.92, -0.3 0.66`,
    rect(0.08, 0.42).at(0, -0.16),
    grip(),
  ]),
  figure('gdnFork', 'Garden fork', () => [
    rect(0.32, 0.08).at(0, 0.36),
    row(4, 0.18, rect(0.05, 0.28).at(-0.27, 0.66)),
    rect(0.08, 0.46).at(0, -0.12),
    grip(),
  ]),
  figure('gdnRake', 'Rake', () => [
    rect(0.62, 0.08).at(0, 0.56),
    row(6, 0.228, rect(0.05, 0.16).at(-0.57, 0.76)),
    rect(0.07, 0.74).at(0, -0.2),
  ]),
  figure('gdnHoe', 'Hoe', () => [
    k`-0.6 0.5, 0 0.34, 0.06 0.56, -0.5 0.86`,
    strip(0.1, k`-0.1 0.5, 0.14 0.2, 0.5 -0.95`),
  ]),
  figure('gdnShears', 'Shears', () => [
    both(
      k`0.06 0.06, 0.2 0.06, 0.34 -0.9, 0.18 -0.9`,
      strip(0.1, k`0.1 0.1, 0.3 0.62`),
      band(0.075, rect(0.19, 0.16).chamfered(0.06).at(0.4, 0.78)),
    ),
    disc(0.14, 9).at(0, 0.06),
  ]),
  figure('gdnSecateurs', 'Secateurs', () => [
    k`-0.16 0.16, 0.02 -0.16, 0.06 -0.6, 0.22 -0.95, 0.4 -0.8, 0.42 -0.4, 0.24 0.02, 0.5 0.5, 0.5 0.95,
      0.32 0.95, 0.3 0.56, 0.06 0.24`,
    k`-0.24 -0.7, -0.08 -0.44, -0.1 -0.16, -0.3 0.1, -0.36 -0.3`,
    k`-0.24 0.26, -0.06 0.36, -0.28 0.62, -0.3 0.95, -0.48 0.95, -0.48 0.56`,
  ]),
  figure('gdnWateringCan', 'Watering can', () => wateringCan()),
  figure('gdnHandFork', 'Hand fork', () => handFork()),
  figure('gdnWheelbarrow', 'Wheelbarrow', () => [
    k`-0.7 -0.46, 0.5 -0.46, 0.3 0.14, -0.36 0.14`,
    strip(0.1, k`0.95 -0.42, 0.62 -0.3, 0.2 0.3, -0.5 0.56`),
    disc(0.3, 15).at(-0.56, 0.56).holed(disc(0.12, 9).at(-0.56, 0.56)),
    strip(0.1, k`0.24 0.24, 0.4 0.84, 0.56 0.84`),
  ]),
  figure('gdnMower', 'Lawnmower', () => [
    k`-0.86 0.44, -0.8 0.14, -0.5 0, 0.2 0, 0.44 0.2, 0.44 0.44`,
    k`-0.56 -0.08, -0.5 -0.34, -0.1 -0.34, -0.04 -0.08`,
    placed(disc(0.21, 12).holed(disc(0.07, 8)), k`-0.6 0.7, 0.24 0.7`),
    strip(0.09, k`0.3 0.2, 0.86 -0.66, 0.95 -0.66`),
  ]),
  figure('gdnSprinkler', 'Sprinkler', () => [
    trapezoid(0.14, 0.42, 0.2).at(0, 0.7),
    rect(0.07, 0.16).at(0, 0.36),
    rect(0.46, 0.09).chamfered(0.04).at(0, 0.14),
    both(
      drop(0.17, 0.1).at(0.24, -0.2, 20),
      drop(0.17, 0.1).at(0.62, -0.16, 44),
      drop(0.17, 0.1).at(0.42, -0.62, 28),
      drop(0.17, 0.1).at(0.84, -0.52, 50),
    ),
    drop(0.17, 0.1).at(0, -0.5),
  ]),
  figure('gdnHoseReel', 'Hose reel', () => [
    band(0.13, disc(0.72).at(0, -0.1)),
    band(0.12, disc(0.46, 16).at(0, -0.1)),
    disc(0.18, 9).at(0, -0.1),
    strip(0.1, k`0.5 0.4, 0.8 0.66, 0.5 0.86, -0.1 0.8`),
    rect(0.2, 0.08).at(-0.28, 0.8),
  ]),
  figure('gdnGloves', 'Garden gloves', () =>
    both(
      together(mitten().slice(1), 0.5, -0.04, 0, 0.7),
      k`-0.2 0.36, -0.24 0.1, -0.46 -0.1, -0.44 -0.26, -0.3 -0.26, -0.2 -0.14, -0.2 -0.5, -0.1 -0.56,
        -0.04 -0.26, -0.02 -0.62, 0.08 -0.66, 0.12 -0.28, 0.16 -0.58, 0.26 -0.6, 0.28 -0.22, 0.34 -0.42,
        0.42 -0.38, 0.4 0, 0.34 0.36`.at(0.5, 0),
    ),
  ),
  figure('gdnDibber', 'Dibber & twine', () => [
    k`-0.78 -0.86, -0.3 -0.86, -0.3 -0.68, -0.44 -0.62, -0.4 0.3, -0.54 0.9, -0.68 0.3, -0.64 -0.62,
      -0.78 -0.68`,
    without(
      disc(0.48, 18).at(0.4, 0.3),
      strip(0.07, k`-0.2 0.3, 0.4 -0.06, 0.9 0.02`),
      strip(0.07, k`-0.2 0.6, 0.4 0.24, 0.95 0.3`),
      strip(0.07, k`0 0.86, 0.4 0.54, 0.95 0.58`),
    ),
    strip(0.08, k`0.7 0.64, 0.8 0.9, 0.2 0.92`),
  ]),
]
