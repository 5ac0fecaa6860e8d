// Gathers the threads of a chart that comes from a file: texts cleaned, and each code once.
import type { ThreadEntry } from '../../shared/threads/chart'
import type { Rgb } from '../../shared/threads/colour'

export const MAX_CHART_NAME = 60
const MAX_CODE = 24
const MAX_NAME = 60

/** One line of visible text, at most so many characters long; "" when nothing is left. */
export const cleanText = (text: string, limit: number): string =>
  [...text.replace(/[\p{Cc}\p{Cf}\s]+/gu, ' ').trim()].slice(0, limit).join('').trimEnd()

export class ThreadCollector {
  readonly entries: ThreadEntry[] = []
  /** Threads that were left out because an earlier one has their code. */
  duplicates = 0
  private readonly codes = new Set<string>()

  add(code: string, name: string, { r, g, b }: Rgb): void {
    // A code of invisible characters is none, and a thread without one can't be read again.
    const cleanCode = cleanText(code, MAX_CODE) || String(this.entries.length + 1)
    if (this.codes.has(cleanCode)) {
      this.duplicates++
      return
    }
    this.codes.add(cleanCode)
    this.entries.push({ code: cleanCode, name: cleanText(name, MAX_NAME), r, g, b })
  }
}
