import type { FileFilter } from '../../desktop/desktop'

/** Design files; the product's name isn't translated. */
export const DESIGN_FILTER: FileFilter = { name: 'Quendle Studio Design', extensions: ['qndl'] }
