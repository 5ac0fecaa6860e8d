import type { SectionLoaders } from '../loaders'

export const objects: SectionLoaders = {
  symbols: () => import('./symbols'),
  arrows: () => import('./arrows'),
}
