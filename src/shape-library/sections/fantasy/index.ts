import type { SectionLoaders } from '../loaders'

export const fantasy: SectionLoaders = {
  dragons: () => import('./dragons'),
  unicorns: () => import('./unicorns'),
  space: () => import('./space'),
  wizards: () => import('./wizards'),
  medieval: () => import('./medieval'),
  pirates: () => import('./pirates'),
}
