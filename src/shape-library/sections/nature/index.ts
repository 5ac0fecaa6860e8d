import type { SectionLoaders } from '../loaders'

export const nature: SectionLoaders = {
  cacti: () => import('./cacti'),
  floralCorners: () => import('./floral-corners'),
  flowers: () => import('./flowers'),
  garden: () => import('./garden'),
  mushrooms: () => import('./mushrooms'),
  trees: () => import('./trees'),
}
