import type { SectionLoaders } from '../loaders'

export const bordersPatterns: SectionLoaders = {
  cornerFlourishes: () => import('./corner-flourishes'),
  lace: () => import('./lace'),
  repeatMotifs: () => import('./repeat-motifs'),
}
