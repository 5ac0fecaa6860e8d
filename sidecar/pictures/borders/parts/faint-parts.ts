// Of a photo only what shows is sewn: the parts that hardly do become pieces of what lies beside them.
import { hexToLab, type Lab } from '../../../../src/shared/threads/colour'
import { REGION_FLOOR_MM2_DEFAULT } from '../../../../src/shared/tracing/traced/trace-fields'
import { colourDistance } from '../../colours/pixels/colour-distance'
import { calmThreads, isPhotographedDrawing, isTooFine } from './calm-photo'
import { type Borders, bordersNow, joinedBorders, ownerIn, partBorders } from './part-borders'
import { type FoundParts, findParts } from './parts'
import { type PixelThreads, UNSEWN } from './pixel-threads'

/** A part shows by its breadth in millimetres times how far its colour is from that beside it. A sliver or a close tone hardly does. */
const LEAST_SEEN = 8
/**
 * What is smaller shows so little more than nothing that it goes first, but for a dot in a single colour, as an eye is in a face. One that is
 * too small for thread is judged as if it weren't, and left to a later step, which tells the user. It takes no other part's place.
 */
const SMALLEST_MM2 = 1.2
const AS_NOTHING = 1 / 1000
/** With more parts a machine would cut thread for an hour. */
const MOST_PARTS = 150

/** So far round a pixel is looked at first, in millimetres: a third of a thread. Where the photo stays restless, it is doubled. */
const REACH = 0.12

/** A photo in calm areas: the finer all of it is, the farther each pixel looks round. */
export function calmedPhoto(map: PixelThreads, perMm: number): PixelThreads {
  for (let reach = REACH * perMm; ; reach *= 2) {
    const calm = withoutFaintParts(calmThreads(map, Math.max(1, Math.round(reach))), perMm)
    if (!isTooFine(calm, isPhotographedDrawing(calm) ? 'drawing' : 'photo')) return calm
  }
}

function withoutFaintParts(map: PixelThreads, perMm: number): PixelThreads {
  const found = findParts(map)
  const labs = map.threads.map(({ hex }) => hexToLab(hex))
  const parts = new SeenParts(found, labs, perMm)
  for (let part = parts.faintest(); part !== null; part = parts.faintest()) parts.hide(part)
  return { ...map, pixels: Uint8Array.from(found.pixels, (part) => parts.threadOf(part)) }
}

class SeenParts {
  readonly #threads: Uint8Array
  readonly #areas: Float64Array
  /** How many pixels long the border of each part with each other one is, or with a piece of that. */
  readonly #borders: Borders[]
  /** How long it is with each thread. */
  readonly #lengths: readonly Int32Array[]
  /** The part that each one has become a piece of, or itself. */
  readonly #owners: Int32Array
  /**
   * From `#first` on how much is seen of each part; infinite for those that stay or are gone. Each place before tells the less of
   * two further on, `2 * place` and the next, so that the faintest of all is found at once.
   */
  readonly #seen: Float64Array
  readonly #first: number
  #count: number

  constructor(
    found: FoundParts,
    private readonly labs: readonly Lab[],
    private readonly perMm: number,
  ) {
    this.#threads = found.threads.slice()
    this.#areas = found.areas.slice()
    this.#borders = partBorders(found)
    this.#lengths = this.#borders.map((borders) => {
      const lengths = new Int32Array(labs.length + 1)
      for (const [other, length] of borders) lengths[found.threads[other]] += length
      return lengths
    })
    this.#owners = Int32Array.from(found.threads, (_, part) => part)
    this.#first = 2 ** Math.ceil(Math.log2(found.threads.length))
    this.#seen = new Float64Array(2 * this.#first).fill(Infinity)
    found.threads.forEach((thread, part) => {
      if (thread !== UNSEWN) this.#see(part)
    })
    this.#count = this.#seen.subarray(this.#first).filter((seen) => seen < Infinity).length
  }

  threadOf = (part: number): number => this.#threads[ownerIn(this.#owners, part)]

  /** Null when all that are left are to be sewn. */
  faintest(): number | null {
    const seen = this.#seen
    if (seen[1] === Infinity || (seen[1] >= LEAST_SEEN && this.#count <= MOST_PARTS)) return null
    let at = 1
    while (at < this.#first) at = 2 * at + (seen[2 * at] > seen[at] ? 1 : 0)
    return at - this.#first
  }

  /** The part takes on the thread that hides it best, and is one with all that it touches of that. */
  hide(part: number): void {
    const before = this.#threads[part]
    const { thread } = this.#hidingThread(part)
    this.#threads[part] = thread
    const beside = bordersNow(this.#borders[part], part, (piece) => ownerIn(this.#owners, piece))
    for (const [other, length] of beside) {
      this.#lengths[other][before] -= length
      this.#lengths[other][thread] += length
      if (this.#threads[other] === thread) this.#join(part, other)
    }
    // what it has joined lies on both sides of the border that was between them
    this.#lengths[part][thread] = 0
    for (const changed of [part, ...beside.keys()])
      if (this.#seen[this.#first + changed] < Infinity) this.#see(changed)
  }

  #see(part: number, much = this.#hidingThread(part).seen): void {
    const seen = this.#seen
    let at = this.#first + part
    for (seen[at] = much; at > 1; seen[at] = Math.min(seen[2 * at], seen[2 * at + 1])) at >>= 1
  }

  /** Of the threads beside a part the one in which least would be missed of it. */
  #hidingThread(part: number): { readonly thread: number; readonly seen: number } {
    const lab = this.labs[this.#threads[part] - 1]
    const area = this.#areas[part]
    let best = { thread: UNSEWN, seen: Infinity }
    this.#lengths[part].forEach((length, thread) => {
      if (thread === UNSEWN || length === 0) return
      const seen = (area / length / this.perMm) * colourDistance(lab, this.labs[thread - 1])
      if (seen < best.seen) best = { thread, seen }
    })
    const mm2 = area / this.perMm ** 2
    if (mm2 >= SMALLEST_MM2 || best.thread === UNSEWN) return best
    const isDot = this.#lengths[part].filter(Boolean).length === 1
    if (!isDot) return { ...best, seen: best.seen * AS_NOTHING }
    const growth = Math.sqrt(REGION_FLOOR_MM2_DEFAULT / mm2)
    return growth > 1 ? { ...best, seen: Math.min(LEAST_SEEN, best.seen * growth) } : best
  }

  #join(into: number, from: number): void {
    this.#owners[from] = into
    this.#areas[into] += this.#areas[from]
    this.#see(from, Infinity)
    this.#count--
    this.#lengths[from].forEach((length, thread) => {
      this.#lengths[into][thread] += length
    })
    this.#borders[into] = joinedBorders(this.#borders[into], this.#borders[from])
  }
}
