import { both, figure, k, rect, section, strip, together } from '../../../drawing'
import { leaf, tulip } from '../../../kits/plants'
import { canopy } from '../../../kits/weather'
import { LIFE } from './animals'
import { FLOWERS } from './flowers'
import { GROWTH } from './growth'
import { MARKS } from './marks'
import { WEATHER } from './weather'

const EMBLEMS = [
  figure('springTulip', 'Tulip', { soft: true }, () => [
    tulip(),
    strip(0.11, k`0 -0.1, 0 0.95`),
    both(leaf(0.78, 0.3, 0.5).at(0.02, 0.92, 38)),
  ]),
  figure('springUmbrella', 'Umbrella', () => [
    together(canopy(0.92, 0.76), 0, 0.1),
    strip(0.1, k`0 -0.1, 0 0.78, -0.1 0.9, -0.26 0.9, -0.36 0.78, -0.36 0.66`),
    rect(0.05, 0.1).at(0, -0.74),
  ]),
]

export const shapes = section(...EMBLEMS, ...FLOWERS, ...GROWTH, ...WEATHER, ...LIFE, ...MARKS)
