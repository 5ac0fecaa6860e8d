import type { SectionLoaders } from '../loaders'

export const birdsBugs: SectionLoaders = {
  insects: () => import('./insects'),
  butterflies: () => import('./butterflies'),
  bees: () => import('./bees'),
}
