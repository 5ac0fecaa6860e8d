import { band, figure, k, kite, placed, rhomb, section, strip } from '../../../drawing'
import { CHARACTERS } from './characters'
import { GARDEN_TOYS } from './garden-toys'
import { MARKS } from './marks'
import { OUTDOORS } from './outdoors'
import { PARTY } from './party'
import { SCHOOL } from './school'
import { TOYS } from './toys'

const EMBLEMS = [
  figure('childBlock', 'Building block', { regular: true }, () => [
    band(0.15, k`0 -0.9, 0.82 -0.45, 0.82 0.45, 0 0.9, -0.82 0.45, -0.82 -0.45`),
    strip(0.13, k`0 0.02, 0 0.84`),
    strip(0.13, k`0.04 0, -0.76 -0.44`),
    strip(0.13, k`-0.04 0, 0.76 -0.44`),
  ]),
  figure('childKite', 'Kite', () => [
    kite(0.44, 0.6, 0.52).at(0, -0.34),
    strip(0.07, k`0 0.08, 0.16 0.34, -0.08 0.56, 0.14 0.76, -0.04 0.95`),
    placed(rhomb(0.17, 0.1), k`0.16 0.34, -0.08 0.56, 0.14 0.76`),
  ]),
]

export const shapes = section(
  ...EMBLEMS,
  ...TOYS,
  ...OUTDOORS,
  ...SCHOOL,
  ...CHARACTERS,
  ...PARTY,
  ...MARKS,
  ...GARDEN_TOYS,
)
