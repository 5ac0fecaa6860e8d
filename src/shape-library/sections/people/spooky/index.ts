import { figure, half, rect, rhomb, section } from '../../../drawing'
import { longCross, roundArch } from '../../../kits/signs'
import { BONES } from './bones'
import { CREATURES } from './creatures'
import { GRAVEYARD } from './graveyard'
import { MARKS } from './marks'
import { OCCULT } from './occult'

const EMBLEMS = [
  figure('spookyTombstone', 'Tombstone', () => [
    roundArch(0.5, 0.7, 0.64).holed(longCross(0.18, 0.24, 0.2, 0.42).at(0, -0.14)),
    rect(0.82, 0.16).chamfered(0.07).at(0, 0.72),
  ]),
  figure('spookyDagger', 'Dagger', () => [
    half`0 -0.95, 0.12 -0.6, 0.13 0.1, 0 0.1`,
    rect(0.46, 0.09).chamfered(0.05).at(0, 0.14),
    rect(0.08, 0.28).at(0, 0.44),
    rhomb(0.17).at(0, 0.78),
  ]),
]

export const shapes = section(...EMBLEMS, ...BONES, ...GRAVEYARD, ...CREATURES, ...OCCULT, ...MARKS)
