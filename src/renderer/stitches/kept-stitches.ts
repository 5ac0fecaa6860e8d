import { needlePointCount, type StitchEntry } from './stitch-entry'

const KEPT_STITCH_POINTS = 1_000_000

/**
 * Stitches that are out of use but may come back: by undo, by a deleted object's return, by a tab's. The oldest go
 * when there are too many.
 */
export class KeptStitches {
  /** In the order in which they came. */
  private readonly entries = new Map<string, StitchEntry>()
  private points = 0

  constructor(private readonly budget = KEPT_STITCH_POINTS) {}

  keep(tabId: string, shapeId: string, entry: StitchEntry): void {
    const id = idOf(tabId, shapeId, entry.cacheKey)
    this.remove(id)
    this.entries.set(id, entry)
    this.points += weightOf(entry)
    for (const oldest of this.entries.keys()) {
      if (this.points <= this.budget) break
      this.remove(oldest)
    }
  }

  /** Hands the entry over: it is kept here or in use, never both. */
  take(tabId: string, shapeId: string, cacheKey: string): StitchEntry | undefined {
    return this.remove(idOf(tabId, shapeId, cacheKey))
  }

  dropDesign(tabId: string): void {
    for (const id of [...this.entries.keys()]) if (id.startsWith(`${tabId}\0`)) this.remove(id)
  }

  private remove(id: string): StitchEntry | undefined {
    const entry = this.entries.get(id)
    if (!entry) return undefined
    this.entries.delete(id)
    this.points -= weightOf(entry)
    return entry
  }
}

const idOf = (tabId: string, shapeId: string, cacheKey: string) => `${tabId}\0${shapeId}\0${cacheKey}`
const weightOf = (entry: StitchEntry) => needlePointCount(entry) + 1
