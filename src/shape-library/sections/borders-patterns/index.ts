/*
 * Maps each part of the borders and patterns section to a dynamic import, started only when its
 * loader is called.
 */
import type { SectionLoaders } from '../loaders'

export const bordersPatterns: SectionLoaders<'bordersPatterns'> = {
  cornerFlourishes: () => import('./corner-flourishes'),
  borderStrips: () => import('./border-strips'),
  dividers: () => import('./dividers'),
  lace: () => import('./lace'),
  repeatMotifs: () => import('./repeat-motifs'),
}
