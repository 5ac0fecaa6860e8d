/*
 * Ties each section's name to a dynamic import, so a section's module is fetched only when its
 * loader is called.
 */
import type { SectionLoaders } from '../loaders'

export const symbolsCulture: SectionLoaders<'symbolsCulture'> = {
  tattoo: () => import('./tattoo'),
  celtic: () => import('./celtic'),
  western: () => import('./western'),
  mandalas: () => import('./mandalas'),
  zodiac: () => import('./zodiac'),
  peaceHands: () => import('./peace-hands'),
}
