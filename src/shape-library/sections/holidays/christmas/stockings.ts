// Stockings and toys.
import { arc, both, each, figure, k, placed, rect, S, star, strip, together } from '../../../drawing'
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
  figure('xmasChimney', 'Chimney', () => [
    rect(0.56, 0.11).at(0, -0.44),
    each(
      [
        [-0.25, -0.14],
        [0.25, -0.14],
        [0, 0.12],
        [-0.25, 0.38],
        [0.25, 0.38],
      ],
      ([x, y]) => rect(x ? 0.21 : 0.3, 0.09).at(x, y),
    ),
    k`${-S} 0.9, ${-S} 0.7, -0.5 0.56, 0.5 0.56, ${S} 0.7, ${S} 0.9`,
    k`-0.4 -0.62, -0.2 -0.8, 0.2 -0.8, 0.4 -0.62`,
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
