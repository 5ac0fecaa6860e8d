import type { SectionLoaders } from '../loaders'

export const framesBadges: SectionLoaders = {
  frames: () => import('./frames'),
  badges: () => import('./badges'),
}
