/*
 * Gives each ocean section a function that imports its module only when called, so unopened
 * sections cost nothing.
 */
import type { SectionLoaders } from '../loaders'

export const ocean: SectionLoaders<'ocean'> = {
  fish: () => import('./fish'),
  sealife: () => import('./sealife'),
  whales: () => import('./whales'),
  shells: () => import('./shells'),
  nautical: () => import('./nautical'),
  mermaids: () => import('./mermaids'),
}
