import type { SectionLoaders } from '../loaders'

export const animals: SectionLoaders = {
  pawPrints: () => import('./paw-prints'),
}
