import { design, figure, k, lowPoly, places, section } from '../../../drawing'
import { gemHeart, pierced } from '../../../kits/holidays'
import { ARROWS } from './arrows'
import { GIFTS } from './gifts'
import { HEARTS } from './hearts'
import { MARKS } from './marks'
import { NATURE } from './nature'

const EMBLEMS = [
  design('valHeartFacet', 'Faceted heart', 'heart, faceted, low poly', () =>
    lowPoly(
      places`dip 0 -34, left -32 -56, right 32 -56, west -62 -28, east 62 -28, sw -40 18, se 40 18, tip 0 58,
        ll -28 -22, rr 28 -22, mid 0 10`,
      'dip right east se tip sw west left',
      'dip right rr, right east rr, east se rr, rr se mid, se tip mid, dip rr mid, dip ll mid, dip left ll, left west ll, west sw ll, ll sw mid, sw tip mid',
      { rim: 4.5, wall: 2.4, sharpest: 20 },
    ),
  ),
  figure('valArrowHeart', 'Arrow & heart', () =>
    pierced(gemHeart(0.66, 0.62, 18).at(0, 0.02), k`-0.95 0.6, 0.95 -0.6`),
  ),
]

export const shapes = section(...EMBLEMS, ...HEARTS, ...ARROWS, ...GIFTS, ...NATURE, ...MARKS)
