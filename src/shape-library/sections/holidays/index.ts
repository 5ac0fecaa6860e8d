/*
 * Gives each holiday a function that imports its drawings when called, so that opening one does
 * not load the others.
 */
import type { SectionLoaders } from '../loaders'

/**
 * The paths are written out as literals so that a bundler can find them and split them into
 * chunks.
 */
export const holidays: SectionLoaders<'holidays'> = {
  newYear: () => import('./new-year'),
  lunarNewYear: () => import('./lunar-new-year'),
  valentine: () => import('./valentine'),
  stPatricks: () => import('./st-patricks'),
  easter: () => import('./easter'),
  parentsDay: () => import('./parents-day'),
  eid: () => import('./eid'),
  patriotic: () => import('./patriotic'),
  graduation: () => import('./graduation'),
  halloween: () => import('./halloween'),
  dayOfTheDead: () => import('./day-of-the-dead'),
  diwali: () => import('./diwali'),
  hanukkah: () => import('./hanukkah'),
  thanksgiving: () => import('./thanksgiving'),
  christmas: () => import('./christmas'),
  birthday: () => import('./birthday'),
  wedding: () => import('./wedding'),
}
