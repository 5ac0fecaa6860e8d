import { figure, S, section, shape } from '../../../drawing'
import { bat } from '../../../kits/holidays'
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
  figure('hwPumpkin', 'Pumpkin', { regular: true }, () => [jackOLantern('grin'), stalk()]),
  shape('hwBat', 'Bat', { wide: true }, () => bat(S)),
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
