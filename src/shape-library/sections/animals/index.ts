import type { SectionLoaders } from '../loaders'

export const animals: SectionLoaders = {
  farm: () => import('./farm'),
  pawPrints: () => import('./paw-prints'),
}
