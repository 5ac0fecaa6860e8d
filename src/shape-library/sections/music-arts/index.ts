/*
 * Maps each section of the music and arts group to a dynamic import, so its drawings load on call.
 */
import type { SectionLoaders } from '../loaders'

export const musicArts: SectionLoaders<'musicArts'> = {
  instruments: () => import('./instruments'),
  photography: () => import('./photography'),
  musicSymbols: () => import('./music-symbols'),
  sewing: () => import('./sewing'),
  artsCrafts: () => import('./arts-crafts'),
  theatre: () => import('./theatre'),
}
