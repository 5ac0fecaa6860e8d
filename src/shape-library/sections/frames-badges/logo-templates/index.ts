// Frames for a logo. Where its words go, they stay empty.
import { section } from '../../../drawing'
import { ARCHES } from './arches'
import { BANNERS } from './banners'
import { MARKS } from './marks'
import { PLATES } from './plates'
import { ROUNDELS, SPLIT_ROUNDEL } from './roundels'
import { SHIELD_AND_BANNER, SHIELDS } from './shields'

export const shapes = section(
  SPLIT_ROUNDEL,
  SHIELD_AND_BANNER,
  ...ROUNDELS,
  ...SHIELDS,
  ...PLATES,
  ...BANNERS,
  ...ARCHES,
  ...MARKS,
)
