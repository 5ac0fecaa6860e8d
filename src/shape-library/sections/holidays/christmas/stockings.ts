// Stockings and toys.
import {
  arc,
  both,
  box,
  design,
  each,
  figure,
  k,
  placed,
  rect,
  S,
  slot,
  star,
  strip,
  together,
} from '../../../drawing'
import { santaHat, stocking } from '../../../kits/clothes'
import { fire } from '../../../kits/fire'

export const STOCKINGS = [
  figure('xmasStocking', 'Stocking', () => stocking()),
  figure('xmasStockingPair', 'Two stockings', () => [
    together(stocking(), -0.44, 0.1, 0, 0.74),
    together(stocking(), 0.54, 0.1, 0, 0.74),
    rect(S, 0.07).at(0.04, -0.76),
  ]),
  figure('xmasStockingFill', 'Filled stocking', () => [
    together(stocking(), 0, 0.2, 0, 0.86),
    star(5, 0.2).at(-0.36, -0.78),
    strip(0.1, k`0.04 -0.6, 0.04 -0.92, 0.14 -1.02, 0.26 -0.96, 0.28 -0.84`),
  ]),
  figure('xmasFireplace', 'Fireplace', () => [
    rect(S, 0.11).at(0, -0.7),
    k`-0.82 -0.52, 0.82 -0.52, 0.82 0.9, 0.5 0.9, 0.5 -0.1, -0.5 -0.1, -0.5 0.9, -0.82 0.9`,
    fire().at(0, 0.46, 0, 0.54),
    rect(0.36, 0.05).at(0, 0.86),
  ]),
  figure('xmasHearth', 'Hearth & stockings', () => [
    rect(S, 0.1).at(0, -0.76),
    each([-0.6, 0, 0.6], (x) => together(stocking(), x, -0.3, 0, 0.42)),
    k`-0.82 0.95, -0.82 0.24, 0.82 0.24, 0.82 0.95, 0.6 0.95, 0.6 0.42, -0.6 0.42, -0.6 0.95`,
    fire().at(0, 0.76, 0, 0.32),
  ]),
  design('xmasChimney', 'Chimney', 'chimney, santa, roof, boots', () => [
    box(-40, -2, 40, 11, 3),
    box(-32, 14, 32, 60).holed(
      each([24, 48], (y) => [slot(k`-25 ${y}, -3 ${y}`, 4), slot(k`5 ${y}, 25 ${y}`, 4)]).flat(),
      slot(k`-14 36, 14 36`, 4),
    ),
    both(
      k`5 0 c, 5 -20 c, 21 -20 c, 21 0 c`,
      box(2, -32, 25, -23, 4),
      k`5 -35 c, 4 -64 c, 14 -68, 34 -64, 42 -54, 40 -50 c, 22 -50 c, 21 -35 c`,
    ),
  ]),
  figure('xmasEarmuffs', 'Earmuffs', () => [
    both(star(12, 0.34, 0.28).at(0.62, 0.34)),
    strip(0.12, k`${arc(0.66, 190, 350, 12, 0, 0.16)}`),
  ]),
  figure('xmasHatPair', 'Hat & scarf', () => [
    together(santaHat(), 0, -0.44, 0, 0.62),
    strip(0.2, k`-0.9 0.36, -0.4 0.52, 0.4 0.52, 0.9 0.36`),
    rect(0.12, 0.16).at(0.3, 0.74, -8),
    placed(rect(0.035, 0.1), k`0.24 0.95, 0.34 0.96, 0.44 0.94`),
  ]),
]
