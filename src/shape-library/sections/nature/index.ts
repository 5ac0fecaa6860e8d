import type { SectionLoaders } from '../loaders'

export const nature: SectionLoaders = {
  cacti: () => import('./cacti'),
  floralCorners: () => import('./floral-corners'),
  garden: () => import('./garden'),
  trees: () => import('./trees'),
}
