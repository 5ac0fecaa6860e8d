import { box, design, k, ngon, type Piece, section, shape, slot, star } from '../../../drawing'
import { BEACH } from './beach'
import { MARKS } from './marks'
import { SUN } from './sun'
import { TRAVEL } from './travel'
import { TREATS } from './treats'
import { WATER } from './water'

/** On its stick. */
const lolly = (): Piece[] => [
  k`-24 30 c, -24 -34, -18 -54, 0 -62, 18 -54, 24 -34, 24 30 c`.holed(
    slot(k`-10 -36, -10 14`, 6),
    slot(k`10 -36, 10 14`, 6),
  ),
  box(-6, 26, 6, 62, 5),
]

const EMBLEMS = [
  shape('summerSun', 'Sun', { regular: true }, () =>
    star(12, 0.92, 0.56, { flat: 0.16 }).holed(ngon(12, 0.36, -75)),
  ),
  design('summerPopsicle', 'Ice lolly', 'ice lolly, popsicle, lolly', () => lolly()),
]

export const shapes = section(...EMBLEMS, ...SUN, ...BEACH, ...WATER, ...TREATS, ...TRAVEL, ...MARKS)
