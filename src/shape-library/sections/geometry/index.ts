import type { SectionLoaders } from '../loaders'

export const geometry: SectionLoaders<'geometry'> = {
  basics: () => import('./basics'),
  stars: () => import('./stars'),
  angular: () => import('./angular'),
  ornaments: () => import('./ornaments'),
}
