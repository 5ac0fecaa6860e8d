/*
 * Maps the names of these sections to functions that import them on demand, so a section loads
 * only when asked for.
 */
import type { SectionLoaders } from '../loaders'

export const birdsBugs: SectionLoaders<'birdsBugs'> = {
  birds: () => import('./birds'),
  birdsOfPrey: () => import('./birds-of-prey'),
  waterBirds: () => import('./water-birds'),
  tropicalBirds: () => import('./tropical-birds'),
  insects: () => import('./insects'),
  butterflies: () => import('./butterflies'),
  bees: () => import('./bees'),
}
