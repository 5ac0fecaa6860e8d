import { design, figure, half, section } from '../../../drawing'
import { acorn } from '../../../kits/harvest'
import { HARVEST } from './harvest'
import { LEAVES, veinedLeaf } from './leaves'
import { MARKS } from './marks'
import { NUTS } from './nuts'
import { WOOD } from './woods'

const EMBLEMS = [
  design('autumnLeaf', 'Leaf', 'leaf, autumn leaf', () =>
    veinedLeaf(half`0 -56 c, 12 -36, 32 -16, 38 8, 28 28, 6 34, 4 30 c, 4 60 c, 0 60`, [-14, 4, 20]).turned(
      20,
    ),
  ),
  figure('autumnAcorn', 'Acorn', () => acorn()),
]

export const shapes = section(...EMBLEMS, ...LEAVES, ...NUTS, ...HARVEST, ...WOOD, ...MARKS)
