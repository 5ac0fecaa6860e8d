/*
 * Merges the loaders of every section into one record for the whole library.
 */
import { animals } from './animals'
import { birdsBugs } from './birds-bugs'
import { bordersPatterns } from './borders-patterns'
import { fantasy } from './fantasy'
import { food } from './food'
import { framesBadges } from './frames-badges'
import { geometry } from './geometry'
import { holidays } from './holidays'
import type { SectionLoaders } from './loaders'
import { musicArts } from './music-arts'
import { nature } from './nature'
import { objects } from './objects'
import { ocean } from './ocean'
import { people } from './people'
import { seasons } from './seasons'
import { sportsOutdoors } from './sports-outdoors'
import { symbolsCulture } from './symbols-culture'

/**
 * Keys must differ between sections: if two spreads carry the same key, the later one silently
 * replaces the earlier. A new section needs its import and a spread here.
 */
export const SECTIONS: SectionLoaders = {
  ...geometry,
  ...framesBadges,
  ...bordersPatterns,
  ...animals,
  ...birdsBugs,
  ...ocean,
  ...nature,
  ...food,
  ...people,
  ...objects,
  ...sportsOutdoors,
  ...musicArts,
  ...fantasy,
  ...symbolsCulture,
  ...seasons,
  ...holidays,
}
