import type { SectionLoaders } from '../loaders'

export const bordersPatterns: SectionLoaders = {
  lace: () => import('./lace'),
}
