import type { SectionLoaders } from '../loaders'

export const people: SectionLoaders = {
  faceparts: () => import('./face-parts'),
  monsters: () => import('./monsters'),
  spooky: () => import('./spooky'),
  spiritual: () => import('./spiritual'),
}
