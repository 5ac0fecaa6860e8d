/*
 * Maps each key of the people section to a function that imports its shapes when called, so
 * loading this map loads none of them.
 */
import type { SectionLoaders } from '../loaders'

export const people: SectionLoaders<'people'> = {
  faceparts: () => import('./face-parts'),
  monsters: () => import('./monsters'),
  peopleFamilies: () => import('./people-families'),
  children: () => import('./children'),
  baby: () => import('./baby'),
  spooky: () => import('./spooky'),
  spiritual: () => import('./spiritual'),
}
