/*
 * Maps each sports and outdoors section to a function that imports its module, so a section is
 * loaded only when its function is called.
 */
import type { SectionLoaders } from '../loaders'

export const sportsOutdoors: SectionLoaders<'sportsOutdoors'> = {
  sports: () => import('./sports'),
  ballSports: () => import('./ball-sports'),
  outdoors: () => import('./outdoors'),
  fitness: () => import('./fitness'),
  winterSports: () => import('./winter-sports'),
  waterSports: () => import('./water-sports'),
  motorsport: () => import('./motorsport'),
  martialArts: () => import('./martial-arts'),
}
