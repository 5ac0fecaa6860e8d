/*
 * Maps each fantasy section to a function that imports its module, so a section loads only when
 * its function is called.
 */
import type { SectionLoaders } from '../loaders'

export const fantasy: SectionLoaders<'fantasy'> = {
  dragons: () => import('./dragons'),
  unicorns: () => import('./unicorns'),
  medieval: () => import('./medieval'),
  pirates: () => import('./pirates'),
  space: () => import('./space'),
  wizards: () => import('./wizards'),
}
