// Fruit and what it grows on.
import {
  both,
  box,
  design,
  disc,
  each,
  figure,
  fringe,
  half,
  joined,
  k,
  layered,
  oval,
  type Piece,
  placed,
  rect,
  single,
  slot,
  strip,
  stroke,
  together,
  trapezoid,
} from '../../../drawing'
import { bramble, leaf, leafFrom, mapleLeaf } from '../../../kits/plants'

/** A stick with its crinkled leaf. */
const rhubarbStick = (): Piece[] => [
  k`-6 -10 c, 6 -10 c, 8 58 c, -8 58 c`.holed(slot(k`0 6, 0 50`, 3.4)),
  k`0 -4 c, ${fringe(k`0 -4, -22 -8, -24 -30, -10 -52, 0 -60, 10 -52, 24 -30, 22 -8, 0 -4`, 11, 4, { style: 'soft' })}`.holed(
    slot(k`0 -12, 0 -46`, 3),
    slot(k`4 -16, 13 -28`, 3),
    slot(k`-4 -16, -13 -28`, 3),
  ),
]

const gooseberry = (): Piece[] => [
  oval(23, 27, 24).holed(
    slot(k`0 -18, 0 18`, 3),
    slot(k`-7 -17, -13 0, -7 17`, 3),
    slot(k`7 -17, 13 0, 7 17`, 3),
  ),
  k`-4 24 c, 4 24 c, 7 38 c, 0 33 c, -7 38 c`,
  stroke(4.5, k`0 -24, 0 -44`),
]

export const FRUIT = [
  design('gdnStrawberry', 'Strawberry', 'strawberry, berry', () => [
    half`0 -24, 24 -32, 44 -18, 38 16, 16 48, 0 58`.holed(
      placed(oval(2.8, 4.4, 12), k`-24 -2, -8 4, 8 4, 24 -2, -16 20, 0 22, 16 20, -7 38, 7 38`),
    ),
    each([-170, -130, -50, -10], (degrees) => leafFrom(0, -32, degrees, 34, 15)),
    stroke(6, k`0 -30, 2 -46, 10 -58`),
  ]),
  design('gdnRaspberry', 'Raspberry', 'raspberry, berry', () => bramble([4, 5, 4, 3, 2])),
  design('gdnRhubarb', 'Rhubarb', 'rhubarb, sticks of rhubarb', () =>
    layered(
      [rhubarbStick(), together(rhubarbStick(), -28, 6, -22, 0.9), together(rhubarbStick(), 28, 6, 22, 0.9)],
      { gap: 3.2 },
    ),
  ),
  figure('gdnCurrants', 'Currants', () => [
    strip(0.09, k`-0.2 -0.95, 0 -0.4, 0 0.6`),
    placed(disc(0.2, 11), k`-0.3 -0.3, 0.3 -0.14, -0.3 0.16, 0.3 0.32, 0 0.72`),
    both(strip(0.07, k`0 -0.34, 0.26 -0.2`), strip(0.07, k`0 0.12, 0.26 0.26`)),
    leaf(0.5, 0.34).at(-0.14, -0.8, 74),
  ]),
  design('gdnGooseberry', 'Gooseberries', 'gooseberries, berries', () => [
    together(gooseberry(), -28, 4),
    together(gooseberry(), 28, 18),
    stroke(5, k`-62 -46, -28 -40, 28 -26, 58 -30`),
    each([-160, -125, -90, -55, -20], (degrees) => leafFrom(4, -34, degrees, 30, 15)),
  ]),
  figure('gdnAppleTree', 'Apple tree', { soft: true }, () => [
    trapezoid(0.12, 0.2, 0.24).at(0, 0.66),
    single(
      joined(...placed(disc(0.4, 12), k`-0.46 -0.12, 0.46 -0.12, 0 0.06`), disc(0.44, 12).at(0, -0.44)),
    ).holed(placed(disc(0.11, 8), k`-0.42 -0.1, 0.42 -0.06, 0 0.14, 0.02 -0.48`)),
    rect(0.66, 0.06).at(0, 0.9),
  ]),
  design('gdnBerryBasket', 'Berry basket', 'strawberries, berries, punnet, basket', () => {
    const berry = half`0 -16, 15 -20, 24 -8, 18 14, 0 30`.holed(
      placed(oval(2.6, 3.6, 10), k`-11 -4, 0 0, 11 -4, -6 10, 6 10`),
    )
    const crown = half`0 -12, 6 -12 c, 17 -17 c, 8 -24, 3 -24 c, 4 -32 c, 0 -32`
    const basket = k`-58 12 c, 58 12 c, 44 60 c, -44 60 c`.holed(
      placed(box(-9, -5, 9, 5), k`-36 27, -12 27, 12 27, 36 27, -24 45, 0 45, 24 45`),
    )
    const fruit = (x: number, y: number, lean: number) => [crown.at(x, y, lean), berry.at(x, y, lean)]
    return layered([basket, fruit(0, -14, 4), fruit(-34, -4, -14), fruit(34, -4, 16)].flat(), { gap: 3 })
  }),
  figure('gdnGrapeVine', 'Grape vine', { soft: true }, () => [
    strip(0.09, k`-0.95 -0.7, 0 -0.62, 0.95 -0.72`),
    strip(0.07, k`-0.5 -0.66, -0.5 -0.3`),
    placed(disc(0.155, 10), k`-0.82 -0.2, -0.46 -0.2, -0.1 -0.2, -0.64 0.12, -0.28 0.12, -0.46 0.44`),
    mapleLeaf(0.42).at(0.54, -0.08, 8),
    strip(0.07, k`0.52 0, 0.54 -0.66`),
  ]),
]
