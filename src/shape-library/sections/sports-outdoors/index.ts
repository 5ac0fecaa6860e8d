import type { SectionLoaders } from '../loaders'

export const sportsOutdoors: SectionLoaders = {
  sports: () => import('./sports'),
  ballSports: () => import('./ball-sports'),
}
