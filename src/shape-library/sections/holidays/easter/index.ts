import { figure, k, placed, rect, S, section, strip, without, zigzag } from '../../../drawing'
import { paintedEgg, wickerBasket } from '../../../kits/holidays'
import { BASKETS } from './baskets'
import { EGGS } from './eggs'
import { BUNNY } from './rabbits'
import { SPRING } from './spring'
import { SWEETS } from './sweets'
import { CHICKS } from './young-animals'

const EMBLEMS = [
  figure('easterEggFacet', 'Decorated egg', () =>
    without(
      paintedEgg(0.7, S, 20),
      ...placed(rect(1, 0.045), k`0 -0.34, 0 0.4`),
      strip(0.09, zigzag(0.9, 0.1, 8).at(0, 0.03)),
    ),
  ),
  figure('easterBasket', 'Basket', () => [
    wickerBasket(),
    strip(0.11, k`-0.66 0.12, -0.56 -0.5, -0.3 -0.82, 0.3 -0.82, 0.56 -0.5, 0.66 0.12`),
  ]),
]

export const shapes = section(...EMBLEMS, ...EGGS, ...BASKETS, ...BUNNY, ...CHICKS, ...SPRING, ...SWEETS)
