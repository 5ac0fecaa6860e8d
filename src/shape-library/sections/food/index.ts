/*
 * Maps each food section to a function that imports its module, so a section loads only when its
 * loader is called.
 */
import type { SectionLoaders } from '../loaders'

export const food: SectionLoaders<'food'> = {
  fruit: () => import('./fruit'),
  vegetables: () => import('./vegetables'),
  baking: () => import('./baking'),
  coffeeTea: () => import('./coffee-tea'),
  fastFood: () => import('./fast-food'),
  drinks: () => import('./drinks'),
  kitchen: () => import('./kitchen'),
}
