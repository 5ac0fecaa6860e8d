import { execFileSync } from 'node:child_process'
import os from 'node:os'

/**
 * The memory that programs may still have. A Mac fills all that nobody uses with files that it has read, gives it up when it is
 * wanted, and calls only the small rest free.
 */
export function freeMemory(platform = process.platform): number {
  if (platform !== 'darwin') return os.freemem()
  try {
    return freeOnMac(execFileSync('/usr/bin/vm_stat', { encoding: 'utf8', timeout: 1000 }))
  } catch {
    return os.freemem()
  }
}

/** Reads what "vm_stat" prints: the size of a page, and a line for each use that pages have. */
export function freeOnMac(printed: string): number {
  const pageBytes = Number(/page size of (\d+) bytes/.exec(printed)?.[1])
  const pages = [...printed.matchAll(/^Pages (?:free|speculative|inactive): +(\d+)/gm)]
  if (!pageBytes || !pages.length) throw new Error('No figures of the memory.')
  return pageBytes * pages.reduce((sum, [, count]) => sum + Number(count), 0)
}
