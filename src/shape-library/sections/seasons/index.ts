import type { SectionLoaders } from '../loaders'

export const seasons: SectionLoaders = {
  spring: () => import('./spring'),
  summer: () => import('./summer'),
  autumn: () => import('./autumn'),
  winter: () => import('./winter'),
}
