import type { SectionLoaders } from '../loaders'

export const animals: SectionLoaders = {
  farm: () => import('./farm'),
  horses: () => import('./horses'),
  pawPrints: () => import('./paw-prints'),
}
