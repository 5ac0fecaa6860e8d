import { radians } from '../../../../shared/geometry/angle'
import { figure, k, section, solo } from '../../../drawing'
import { trowel } from '../../../kits/garden-tools'
import { FRUIT } from './fruit'
import { BUILD } from './grounds'
import { MARKS } from './marks'
import { POTS } from './pots'
import { TOOLS } from './tools'
import { VEG } from './vegetables'

/** A tendril that swings up and down once. */
const vine = () =>
  Array.from({ length: 41 }, (_, i) => ({ x: 0.046 * (i - 20), y: 0.46 * Math.sin(radians(9.9 * i)) - 0.1 }))

const EMBLEMS = [
  figure('gardenTrowel', 'Trowel', () => trowel()),
  solo('gardenVine', 'Vine', { open: true, wide: true }, () => k`${vine()}`.curved()),
]

export const shapes = section(...EMBLEMS, ...TOOLS, ...POTS, ...VEG, ...FRUIT, ...BUILD, ...MARKS)
