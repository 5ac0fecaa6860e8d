// Of a photo only what shows is sewn: the parts that hardly do become pieces of what lies beside them.
import { hexToLab, type Lab } from '../../../../src/shared/threads/colour'
import { colourDistance } from '../../colours/pixels/colour-distance'
import { type FoundParts, findParts } from './parts'
import { type PixelThreads, UNSEWN } from './pixel-threads'

/** A part shows by its breadth in millimetres times how far its colour is from that beside it. A sliver or a close tone hardly does. */
const LEAST_SEEN = 8
/** What is smaller shows so little more than nothing that it goes first. */
const SMALLEST_MM2 = 1.2
const AS_NOTHING = 1 / 1000
/** With more parts a machine would cut thread for an hour. */
const MOST_PARTS = 150

export function withoutFaintParts(map: PixelThreads, perMm: number): PixelThreads {
  const found = findParts(map)
  const labs = map.threads.map(({ hex }) => hexToLab(hex))
  const parts = new SeenParts(found, labs, perMm)
  for (let part = parts.faintest(); part !== null; part = parts.faintest()) parts.hide(part)
  return { ...map, pixels: Uint8Array.from(found.pixels, (part) => parts.threadOf(part)) }
}

class SeenParts {
  readonly #threads: Uint8Array
  readonly #areas: Float64Array
  /** How many pixels long the border of each part with each other one is. */
  readonly #borders: readonly Map<number, number>[]
  /** The part that each one has become a piece of, or itself. */
  readonly #owners: Int32Array
  /** How much is seen of each part; infinite for those that stay or are gone. */
  readonly #seen: Float64Array
  #count: number

  constructor(
    found: FoundParts,
    private readonly labs: readonly Lab[],
    private readonly perMm: number,
  ) {
    this.#threads = found.threads.slice()
    this.#areas = found.areas.slice()
    this.#borders = partBorders(found)
    this.#owners = Int32Array.from(found.threads, (_, part) => part)
    this.#seen = Float64Array.from(found.threads, (thread, part) =>
      thread === UNSEWN ? Infinity : this.#hidingThread(part).seen,
    )
    this.#count = this.#seen.filter((seen) => seen < Infinity).length
  }

  threadOf(part: number): number {
    let owner = part
    while (this.#owners[owner] !== owner) owner = this.#owners[owner]
    return this.#threads[owner]
  }

  /** Null when all that are left are to be sewn. */
  faintest(): number | null {
    const seen = this.#seen
    let faintest = 0
    for (let part = 1; part < seen.length; part++) if (seen[part] < seen[faintest]) faintest = part
    const isSewn = seen[faintest] >= LEAST_SEEN && this.#count <= MOST_PARTS
    return isSewn || seen[faintest] === Infinity ? null : faintest
  }

  /** The part takes on the thread that hides it best, and is one with all that it touches of that. */
  hide(part: number): void {
    const { thread } = this.#hidingThread(part)
    this.#threads[part] = thread
    for (const other of [...this.#borders[part].keys()])
      if (this.#threads[other] === thread) this.#join(part, other)
    for (const changed of [part, ...this.#borders[part].keys()])
      if (this.#seen[changed] < Infinity) this.#seen[changed] = this.#hidingThread(changed).seen
  }

  /** Of the threads beside a part the one in which least would be missed of it. */
  #hidingThread(part: number): { readonly thread: number; readonly seen: number } {
    const lengths = new Map<number, number>()
    for (const [other, length] of this.#borders[part]) {
      const thread = this.#threads[other]
      if (thread !== UNSEWN) lengths.set(thread, (lengths.get(thread) ?? 0) + length)
    }
    const lab = this.labs[this.#threads[part] - 1]
    const area = this.#areas[part]
    let best = { thread: UNSEWN, seen: Infinity }
    for (const [thread, length] of lengths) {
      const seen = (area / length / this.perMm) * colourDistance(lab, this.labs[thread - 1])
      if (seen < best.seen) best = { thread, seen }
    }
    const isSmall = area < SMALLEST_MM2 * this.perMm ** 2
    return isSmall ? { ...best, seen: best.seen * AS_NOTHING } : best
  }

  #join(into: number, from: number): void {
    const borders = this.#borders
    this.#owners[from] = into
    this.#areas[into] += this.#areas[from]
    this.#seen[from] = Infinity
    this.#count--
    borders[into].delete(from)
    for (const [other, length] of borders[from]) {
      borders[other].delete(from)
      if (other === into) continue
      borders[into].set(other, (borders[into].get(other) ?? 0) + length)
      borders[other].set(into, (borders[other].get(into) ?? 0) + length)
    }
  }
}

function partBorders({ width, height, pixels, threads }: FoundParts): Map<number, number>[] {
  const borders = Array.from(threads, () => new Map<number, number>())
  const touch = (part: number, other: number) => {
    if (part === other) return
    borders[part].set(other, (borders[part].get(other) ?? 0) + 1)
    borders[other].set(part, (borders[other].get(part) ?? 0) + 1)
  }
  for (let y = 0, pixel = 0; y < height; y++) {
    for (let x = 0; x < width; x++, pixel++) {
      if (x + 1 < width) touch(pixels[pixel], pixels[pixel + 1])
      if (y + 1 < height) touch(pixels[pixel], pixels[pixel + width])
    }
  }
  return borders
}
