import type { SectionLoaders } from '../loaders'

export const holidays: SectionLoaders = {
  newYear: () => import('./new-year'),
}
