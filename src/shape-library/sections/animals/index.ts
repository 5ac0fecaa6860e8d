/*
 * Maps each name in the animals group to a function that imports its module when called, so this
 * map by itself loads none of the drawings.
 */
import type { SectionLoaders } from '../loaders'

export const animals: SectionLoaders<'animals'> = {
  australia: () => import('./australia'),
  cats: () => import('./cats'),
  dinosaurs: () => import('./dinosaurs'),
  dogs: () => import('./dogs'),
  farm: () => import('./farm'),
  horses: () => import('./horses'),
  pets: () => import('./pets'),
  pawPrints: () => import('./paw-prints'),
  polar: () => import('./polar'),
  reptiles: () => import('./reptiles'),
  woodland: () => import('./woodland'),
  zoo: () => import('./zoo'),
}
