import type { SectionLoaders } from '../loaders'

export const food: SectionLoaders = {
  fruit: () => import('./fruit'),
  baking: () => import('./baking'),
}
