import type { SectionLoaders } from '../loaders'

export const nature: SectionLoaders = {
  garden: () => import('./garden'),
}
