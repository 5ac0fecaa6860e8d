import type { SectionLoaders } from '../loaders'

export const objects: SectionLoaders = {
  transport: () => import('./transport'),
  symbols: () => import('./symbols'),
  arrows: () => import('./arrows'),
}
