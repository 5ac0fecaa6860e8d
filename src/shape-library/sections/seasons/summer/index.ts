import { figure, ngon, rect, section, shape, star } from '../../../drawing'
import { BEACH } from './beach'
import { MARKS } from './marks'
import { SUN } from './sun'
import { TRAVEL } from './travel'
import { TREATS } from './treats'
import { WATER } from './water'

const EMBLEMS = [
  shape('summerSun', 'Sun', { regular: true }, () =>
    star(12, 0.92, 0.56, { flat: 0.16 }).holed(ngon(12, 0.36, -75)),
  ),
  figure('summerPopsicle', 'Ice lolly', () => [
    rect(0.34, 0.58).chamfered(0.2, 0, 1).at(0, -0.3),
    rect(0.1, 0.36).at(0, 0.58),
  ]),
]

export const shapes = section(...EMBLEMS, ...SUN, ...BEACH, ...WATER, ...TREATS, ...TRAVEL, ...MARKS)
