// Fruit and what it grows on.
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
  rhomb,
  single,
  strip,
  trapezoid,
} from '../../../drawing'
import { leaf, mapleLeaf } from '../../../kits/plants'

/** Its ribs show. */
const berry = () =>
  oval(0.36, 0.42, 16).holed(
    rect(0.035, 0.24),
    strip(0.06, k`-0.17 -0.18, -0.22 0, -0.17 0.18`),
    strip(0.06, k`0.17 -0.18, 0.22 0, 0.17 0.18`),
  )

export const FRUIT = [
  figure('gdnStrawberry', 'Strawberry', () => [
    k`-0.62 -0.24, -0.3 -0.34, 0 -0.26, 0.3 -0.34, 0.62 -0.24, 0.58 0.1, 0.3 0.62, 0 0.92, -0.3 0.62,
      -0.58 0.1`.holed(placed(rhomb(0.055, 0.08), k`-0.3 0, 0 0.02, 0.3 0, -0.16 0.3, 0.16 0.3, 0 0.58`)),
    k`-0.5 -0.44, -0.2 -0.56, -0.08 -0.9, 0.08 -0.9, 0.2 -0.56, 0.5 -0.44, 0.24 -0.42, 0 -0.34, -0.24 -0.42`,
  ]),
  figure('gdnRaspberry', 'Raspberry', () => [
    joined(...placed(disc(0.24, 12), k`-0.36 -0.1, 0 -0.16, 0.36 -0.1, -0.2 0.24, 0.2 0.24, 0 0.58`)).map(
      (berry) => berry.whole(),
    ),
    both(leaf(0.44, 0.2).at(0, -0.48, 74)),
    leaf(0.34, 0.2).at(0, -0.46),
    strip(0.09, k`0 -0.5, 0.06 -0.95`),
  ]),
  figure('gdnRhubarb', 'Rhubarb', () => [
    rect(0.09, 0.62).chamfered(0.04).at(-0.3, 0.3, -9),
    rect(0.09, 0.62).chamfered(0.04).at(0, 0.3),
    rect(0.09, 0.62).chamfered(0.04).at(0.3, 0.3, 9),
    leaf(0.86, 0.72, 0.6).at(-0.3, -0.26, -24),
    leaf(0.86, 0.72, 0.6).at(0, -0.26),
    leaf(0.86, 0.72, 0.6).at(0.3, -0.26, 24),
  ]),
  figure('gdnCurrants', 'Currants', () => [
    strip(0.09, k`-0.2 -0.95, 0 -0.4, 0 0.6`),
    placed(disc(0.2, 11), k`-0.3 -0.3, 0.3 -0.14, -0.3 0.16, 0.3 0.32, 0 0.72`),
    both(strip(0.07, k`0 -0.34, 0.26 -0.2`), strip(0.07, k`0 0.12, 0.26 0.26`)),
    leaf(0.5, 0.34).at(-0.14, -0.8, 74),
  ]),
  figure('gdnGooseberry', 'Gooseberries', () => [
    berry().at(-0.44, 0.3),
    berry().at(0.46, 0.36),
    strip(0.09, k`-0.9 -0.62, 0 -0.72, 0.9 -0.58`),
    strip(0.07, k`-0.44 0, -0.4 -0.66`),
    strip(0.07, k`0.46 0.04, 0.42 -0.64`),
    leaf(0.4, 0.26).at(0, -0.7, 180),
  ]),
  figure('gdnAppleTree', 'Apple tree', () => [
    trapezoid(0.12, 0.2, 0.24).at(0, 0.66),
    single(
      joined(...placed(disc(0.4, 12), k`-0.46 -0.12, 0.46 -0.12, 0 0.06`), disc(0.44, 12).at(0, -0.44)),
    ).holed(placed(disc(0.11, 8), k`-0.42 -0.1, 0.42 -0.06, 0 0.14, 0.02 -0.48`)),
    rect(0.66, 0.06).at(0, 0.9),
  ]),
  figure('gdnBerryBasket', 'Berry basket', () => [
    band(0.12, trapezoid(0.72, 0.5, 0.4).at(0, 0.5)),
    placed(rect(0.05, 0.3), k`-0.3 0.5, 0 0.5, 0.3 0.5`),
    joined(
      ...placed(disc(0.22, 12), k`-0.42 -0.04, 0 -0.16, 0.42 -0.04`),
      ...placed(disc(0.2, 12), k`-0.2 0.16, 0.2 0.16`),
    ),
    strip(0.09, k`-0.62 0.06, 0 -0.62, 0.62 0.06`),
  ]),
  figure('gdnGrapeVine', 'Grape vine', () => [
    strip(0.09, k`-0.95 -0.7, 0 -0.62, 0.95 -0.72`),
    strip(0.07, k`-0.5 -0.66, -0.5 -0.3`),
    placed(disc(0.155, 10), k`-0.82 -0.2, -0.46 -0.2, -0.1 -0.2, -0.64 0.12, -0.28 0.12, -0.46 0.44`),
    mapleLeaf(0.42).at(0.54, -0.08, 8),
    strip(0.07, k`0.52 0, 0.54 -0.66`),
  ]),
]
