import { figure, S, section } from '../../../drawing'
import { mitten } from '../../../kits/clothes'
import { snowflake } from '../../../kits/weather'
import { WEAR } from './clothes'
import { COSY } from './indoors'
import { LAND } from './landscape'
import { MARKS } from './marks'
import { SNOW } from './snow'
import { SPORT } from './sport'

const EMBLEMS = [
  figure('winterSnowflake', 'Snowflake', { regular: true }, () =>
    snowflake({ reach: S, arm: 0.075, twigs: [[0.6, 0.38]] }),
  ),
  figure('winterMitten', 'Mitten', () => mitten()),
]

export const shapes = section(...EMBLEMS, ...SNOW, ...WEAR, ...SPORT, ...COSY, ...LAND, ...MARKS)
