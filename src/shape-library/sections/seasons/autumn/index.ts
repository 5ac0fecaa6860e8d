import { figure, half, rect, section } from '../../../drawing'
import { acorn } from '../../../kits/harvest'
import { HARVEST } from './harvest'
import { LEAVES } from './leaves'
import { MARKS } from './marks'
import { NUTS } from './nuts'
import { WOOD } from './woods'

const EMBLEMS = [
  figure('autumnLeaf', 'Leaf', () => [
    half`0 -0.95, 0.22 -0.62, 0.5 -0.26, 0.62 0.1, 0.5 0.42, 0.16 0.62, 0 0.5`.holed(
      rect(0.035, 0.34).at(0, -0.06),
    ),
    rect(0.055, 0.26).at(0, 0.7),
  ]),
  figure('autumnAcorn', 'Acorn', () => acorn()),
]

export const shapes = section(...EMBLEMS, ...LEAVES, ...NUTS, ...HARVEST, ...WOOD, ...MARKS)
