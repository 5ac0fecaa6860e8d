import type { SectionLoaders } from '../loaders'

export const ocean: SectionLoaders = {
  shells: () => import('./shells'),
  nautical: () => import('./nautical'),
  mermaids: () => import('./mermaids'),
}
