import { disc, figure, rect, section, star, ziggurat } from '../../../drawing'
import { baubleCap } from '../../../kits/holidays'
import { DECOR } from './decorations'
import { GIFTS } from './gifts'
import { MARKS } from './marks'
import { NATIVITY } from './nativity'
import { ORNAMENTS } from './ornaments'
import { SANTA } from './santa'
import { SNOW } from './snow'
import { STOCKINGS } from './stockings'
import { SWEETS } from './sweets'
import { TREES } from './trees'

const EMBLEMS = [
  figure('xmasTreeStep', 'Step tree', () => [
    ziggurat(0.82, 0.68, 4, 0.18).at(0, -0.06),
    rect(0.11, 0.16).at(0, 0.76),
    star(5, 0.22).at(0, -0.84),
  ]),
  figure('xmasBauble', 'Bauble', { soft: true, regular: true }, () => [
    disc(0.76, 18)
      .at(0, 0.14)
      .holed(star(6, 0.36, 0.17).at(0, 0.14)),
    baubleCap(),
  ]),
]

export const shapes = section(
  ...EMBLEMS,
  ...TREES,
  ...ORNAMENTS,
  ...SANTA,
  ...SNOW,
  ...GIFTS,
  ...SWEETS,
  ...DECOR,
  ...NATIVITY,
  ...STOCKINGS,
  ...MARKS,
)
