import { figure, section, together } from '../../../drawing'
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
    together(snowflake({ reach: 0.94, arm: 0.075, twigs: [[0.6, 0.38]] }), 0, 0, 30),
  ),
  figure('winterMitten', 'Mitten', () => mitten()),
]

export const shapes = section(...EMBLEMS, ...SNOW, ...WEAR, ...SPORT, ...COSY, ...LAND, ...MARKS)
