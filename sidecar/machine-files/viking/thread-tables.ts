// The thread tables of HUS and SHV files, in the order of their numbers.
import type { ThreadRow } from '../../../src/shared/threads/chart'
import { type ThreadTable, threadTable } from '../thread-table'

/** Machines agree on these; they are the ones to write. */
export const HUS_PALETTE: readonly ThreadRow[] = [
  ['026', 'Black', '#000000'],
  ['005', 'Blue', '#0000e7'],
  ['002', 'Green', '#00c600'],
  ['014', 'Red', '#ff0000'],
  ['008', 'Purple', '#840084'],
  ['020', 'Yellow', '#ffff00'],
  ['024', 'Grey', '#848484'],
  ['006', 'Light Blue', '#8484e7'],
  ['003', 'Light Green', '#00ff84'],
  ['017', 'Orange', '#ff7b31'],
  ['011', 'Pink', '#ff8ca5'],
  ['028', 'Brown', '#845200'],
  ['022', 'White', '#ffffff'],
  ['004', 'Dark Blue', '#000084'],
  ['001', 'Dark Green', '#008400'],
  ['013', 'Dark Red', '#7b0000'],
]

/**
 * The place in this list is the number in the file: HUS_PALETTE has 0 to 15, and the rows below go
 * on from 16 to 28. A row put in between would shift the numbers behind it. Writing uses
 * HUS_PALETTE alone, so 16 and above are only read.
 */
export const husThreads: ThreadTable = threadTable([
  ...HUS_PALETTE,
  ['015', 'Light Red', '#ff6384'],
  ['007', 'Dark Purple', '#522952'],
  ['009', 'Light Purple', '#ff00ff'],
  ['019', 'Dark Yellow', '#ffde00'],
  ['021', 'Light Yellow', '#ffff9c'],
  ['023', 'Dark Grey', '#525252'],
  ['025', 'Light Grey', '#d6d6d6'],
  ['016', 'Dark Orange', '#ff5208'],
  ['018', 'Light Orange', '#ff9c5a'],
  ['010', 'Dark Pink', '#ff52b5'],
  ['012', 'Light Pink', '#ffc6de'],
  ['027', 'Dark Brown', '#523100'],
  ['029', 'Light Brown', '#b5a584'],
])

/**
 * Written as numbers 0 to 12 by place, so the order must stay. The same code can have another
 * colour than in HUS_PALETTE: 008 is #ff00ff here and #840084 there.
 */
export const SHV_PALETTE: readonly ThreadRow[] = [
  ['026', 'Black', '#000000'],
  ['005', 'Blue', '#0000ff'],
  ['002', 'Green', '#33cc66'],
  ['014', 'Red', '#ff0000'],
  ['008', 'Purple', '#ff00ff'],
  ['020', 'Yellow', '#ffff00'],
  ['024', 'Grey', '#7f7f7f'],
  ['006', 'Light Blue', '#339aff'],
  ['003', 'Light Green', '#00ff00'],
  ['017', 'Orange', '#ff7f00'],
  ['011', 'Pink', '#ffa0b4'],
  ['028', 'Brown', '#994b00'],
  ['022', 'White', '#ffffff'],
]

/** The light shades begin at number 15, the dark ones at 30, each at the place of its colour; some are not used. */
const lightShvThreads: [number, ThreadRow][] = [
  [18, ['015', 'Light Red', '#ff7f7f']],
  [19, ['009', 'Light Purple', '#ff7fff']],
  [20, ['021', 'Light Yellow', '#ffff99']],
  [21, ['025', 'Light Grey', '#c0c0c0']],
  [24, ['018', 'Light Orange', '#ffa541']],
  [25, ['012', 'Light Pink', '#ffcccc']],
  [26, ['029', 'Light Brown', '#af5a0a']],
]
/**
 * Red has place 3 in SHV_PALETTE, so Dark Red is 30 + 3 = 33 and Light Red is 15 + 3 = 18.
 */
const darkShvThreads: [number, ThreadRow][] = [
  [31, ['004', 'Dark Blue', '#00007f']],
  [32, ['001', 'Dark Green', '#007f00']],
  [33, ['013', 'Dark Red', '#7f0000']],
  [34, ['007', 'Dark Purple', '#7f007f']],
  [35, ['019', 'Dark Yellow', '#c8c800']],
  [36, ['023', 'Dark Grey', '#3c3c3c']],
  [39, ['016', 'Dark Orange', '#e83f00']],
  [40, ['010', 'Dark Pink', '#ff667a']],
  [41, ['027', 'Dark Brown', '#732800']],
]

/**
 * A map, because the numbers have gaps: 13 to 17 have no thread, for example, and get gives
 * undefined for them. Each shade goes through threadTable alone, since its number comes from its
 * pair and not from its place. The pairs need as const to be typed as key and value.
 */
export const shvThreads = new Map([
  ...threadTable(SHV_PALETTE).entries(),
  ...[...lightShvThreads, ...darkShvThreads].map(([number, row]) => [number, threadTable([row])[0]] as const),
])
