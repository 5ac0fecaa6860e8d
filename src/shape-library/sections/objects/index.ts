/*
 * Maps each name of an object section to a function that imports its module when called, so a
 * section's drawings can load when they are asked for.
 */
import type { SectionLoaders } from '../loaders'

export const objects: SectionLoaders<'objects'> = {
  tools: () => import('./tools'),
  machinery: () => import('./machinery'),
  transport: () => import('./transport'),
  buildings: () => import('./buildings'),
  home: () => import('./home'),
  symbols: () => import('./symbols'),
  trades: () => import('./trades'),
  travel: () => import('./travel'),
  business: () => import('./business'),
  technology: () => import('./technology'),
  hobbies: () => import('./hobbies'),
  arrows: () => import('./arrows'),
}
