import type { SectionLoaders } from '../loaders'

export const bordersPatterns: SectionLoaders = {
  cornerFlourishes: () => import('./corner-flourishes'),
  dividers: () => import('./dividers'),
  lace: () => import('./lace'),
  repeatMotifs: () => import('./repeat-motifs'),
}
