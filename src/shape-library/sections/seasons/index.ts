import type { SectionLoaders } from '../loaders'

export const seasons: SectionLoaders = {
  summer: () => import('./summer'),
  winter: () => import('./winter'),
}
