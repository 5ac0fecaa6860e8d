/*
 * Maps each group of nature shapes to a function that imports its module, so a group loads only
 * when asked for.
 */
import type { SectionLoaders } from '../loaders'

export const nature: SectionLoaders<'nature'> = {
  bouquets: () => import('./bouquets'),
  cacti: () => import('./cacti'),
  floralCorners: () => import('./floral-corners'),
  flowers: () => import('./flowers'),
  foliage: () => import('./foliage'),
  garden: () => import('./garden'),
  mushrooms: () => import('./mushrooms'),
  trees: () => import('./trees'),
}
