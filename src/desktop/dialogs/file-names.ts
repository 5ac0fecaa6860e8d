// What a file may be called, and which extension it gets.
import path from 'node:path'
import { plainFileName } from '../../shared/plain-file-name'

const RESERVED_ON_WINDOWS = /^(con|prn|aux|nul|com\d|lpt\d)(\..*)?$/i

export type NameFault = { characters: string } | 'reserved' | 'hidden'

/** Why the name can't be taken, or null when it is a good one. */
export function fileNameFault(name: string, platform: string = process.platform): NameFault | null {
  if (name.includes('\0') || name.includes('/')) return { characters: '/' }
  if (name === '.' || name === '..') return 'reserved'
  // The next dialog wouldn't show it either.
  if (name.startsWith('.')) return 'hidden'
  if (platform !== 'win32') return null
  if (/[<>:"\\|?*]/.test(name)) return { characters: '< > : " / \\ | ? *' }
  return RESERVED_ON_WINDOWS.test(name) ? 'reserved' : null
}

/** Windows leaves out a full stop at the end. Node doesn't, and no other program there could open the folder or delete it. */
export const folderName = (typed: string, platform: string = process.platform): string =>
  platform === 'win32' ? typed.replace(/[. ]+$/, '').trim() : typed.trim()

interface Filter {
  extensions: string[]
}

const hasExtension = (name: string, { extensions }: Filter) =>
  extensions.some((extension) => name.toLowerCase().endsWith(`.${extension.toLowerCase()}`))

/**
 * Adds the chosen kind's extension, unless the name already has one that the dialog offers. Who types a whole name over the
 * suggested stem has the extension twice.
 */
export function withExtension(typed: string, filters: Filter[], chosen: number): string {
  const extension = filters[chosen]?.extensions[0]
  const twice = `.${extension}.${extension}`.toLowerCase()
  const name = typed.toLowerCase().endsWith(twice) ? typed.slice(0, -twice.length / 2) : typed
  if (!extension || extension === '*' || filters.some((filter) => hasExtension(name, filter))) return name
  return `${name.replace(/\.$/, '')}.${extension}`
}

/** "rose.qndl", or "rose (2).qndl" where that is taken. */
export function freeFileName(fileName: string, taken: readonly string[]): string {
  const others = new Set(taken.map(plainFileName))
  const isTaken = (name: string) => others.has(plainFileName(name))
  const { name, ext } = path.parse(fileName)
  let free = fileName
  for (let number = 2; isTaken(free); number++) free = `${name} (${number})${ext}`
  return free
}
