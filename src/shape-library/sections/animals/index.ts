import type { SectionLoaders } from '../loaders'

export const animals: SectionLoaders = {
  cats: () => import('./cats'),
  farm: () => import('./farm'),
  horses: () => import('./horses'),
  pawPrints: () => import('./paw-prints'),
}
