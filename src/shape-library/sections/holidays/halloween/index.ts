import { design, dot, figure, half, section } from '../../../drawing'
import { jackOLantern, stalk } from '../../../kits/pumpkins'
import { BONES } from './bones'
import { CREATURES } from './creatures'
import { GHOSTS } from './ghosts'
import { MARKS } from './marks'
import { SCENE } from './night'
import { PUMPKINS } from './pumpkins'
import { TREATS } from './treats'
import { WITCH } from './witchcraft'

const EMBLEMS = [
  figure('hwPumpkin', 'Pumpkin', { soft: true, regular: true }, () => [jackOLantern('grin'), stalk()]),
  design('hwBat', 'Bat', 'bat, vampire bat', () =>
    half`0 -18, 4 -18 c, 11 -34 c, 14 -12 c, 22 -10 c, 34 -30 c, 56 -22, 72 10 c, 58 4, 46 14 c, 36 6, 24 20 c,
      14 14, 7 24 c, 0 34 c`.holed(dot(-5.5, -8, 2.6), dot(5.5, -8, 2.6)),
  ),
]

export const shapes = section(
  ...EMBLEMS,
  ...PUMPKINS,
  ...GHOSTS,
  ...CREATURES,
  ...WITCH,
  ...BONES,
  ...SCENE,
  ...TREATS,
  ...MARKS,
)
