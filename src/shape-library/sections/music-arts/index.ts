import type { SectionLoaders } from '../loaders'

export const musicArts: SectionLoaders = {
  photography: () => import('./photography'),
  musicSymbols: () => import('./music-symbols'),
}
