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
  /** Threads that were left out because an earlier one has their code. */
  duplicates = 0
  private readonly threads: { place: number; entry: ThreadEntry }[] = []
  private readonly codes = new Set<string>()
  private lastPlace = 0

  /** The code may be empty. */
  add(code: string, name: string, { r, g, b }: Rgb): void {
    const place = ++this.lastPlace
    const cleanCode = cleanText(code, MAX_CODE)
    if (this.codes.has(cleanCode)) {
      this.duplicates++
      return
    }
    if (cleanCode) this.codes.add(cleanCode)
    this.threads.push({ place, entry: { code: cleanCode, name: cleanText(name, MAX_NAME), r, g, b } })
  }

  /** A thread without a code gets the number of its place, or the next one that no other thread has. */
  get entries(): ThreadEntry[] {
    const taken = new Set(this.codes)
    return this.threads.map(({ place, entry }) => {
      if (entry.code) return entry
      let number = place
      while (taken.has(String(number))) number++
      taken.add(String(number))
      return { ...entry, code: String(number) }
    })
  }
}
