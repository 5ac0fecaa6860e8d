/*
 * Maps each season key to a function that imports its module when called.
 */
import type { SectionLoaders } from '../loaders'

export const seasons: SectionLoaders<'seasons'> = {
  spring: () => import('./spring'),
  summer: () => import('./summer'),
  autumn: () => import('./autumn'),
  winter: () => import('./winter'),
}
