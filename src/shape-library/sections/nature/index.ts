import type { SectionLoaders } from '../loaders'

export const nature: SectionLoaders = {
  cacti: () => import('./cacti'),
  garden: () => import('./garden'),
  trees: () => import('./trees'),
}
