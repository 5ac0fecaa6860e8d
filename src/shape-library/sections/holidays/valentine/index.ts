import { figure, k, section, solo } from '../../../drawing'
import { gemHeart, pierced } from '../../../kits/holidays'
import { ARROWS } from './arrows'
import { GIFTS } from './gifts'
import { HEARTS } from './hearts'
import { MARKS } from './marks'
import { NATURE } from './nature'

const EMBLEMS = [
  solo('valHeartFacet', 'Faceted heart', () => gemHeart(0.92, 0.85, 16)),
  figure('valArrowHeart', 'Arrow & heart', () =>
    pierced(gemHeart(0.66, 0.62, 18).at(0, 0.02), k`-0.95 0.6, 0.95 -0.6`),
  ),
]

export const shapes = section(...EMBLEMS, ...HEARTS, ...ARROWS, ...GIFTS, ...NATURE, ...MARKS)
