import type { SectionLoaders } from '../loaders'

export const birdsBugs: SectionLoaders = {
  bees: () => import('./bees'),
}
