/*
 * Gathers the badge lists of the four modules beside it into one section, seals first and ranks
 * last.
 */
import { section } from '../../../drawing'
import { ANGULAR_SEALS, STARS } from './angular'
import { RANKS } from './ranks'
import { PLAQUES, SEALS } from './seals'
import { GEARS, SHIELDS } from './shields'

export const shapes = section(
  ...SEALS,
  ...PLAQUES,
  ...ANGULAR_SEALS,
  ...STARS,
  ...SHIELDS,
  ...GEARS,
  ...RANKS,
)
