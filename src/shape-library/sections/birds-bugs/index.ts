import type { SectionLoaders } from '../loaders'

export const birdsBugs: SectionLoaders = {
  butterflies: () => import('./butterflies'),
  bees: () => import('./bees'),
}
