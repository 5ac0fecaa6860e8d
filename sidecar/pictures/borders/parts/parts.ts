// The connected parts of one thread each, without the specks that are too small to sew.
import { boxCentre } from '../../../../src/shared/geometry/box'
import type { Point } from '../../../../src/shared/geometry/point'
import { remembered } from '../../../../src/shared/remembered'
import {
  bordersNow,
  isThin,
  joinedBorders,
  LARGEST_SLIVER,
  ownerIn,
  partBorders,
  partBoxes,
} from './part-borders'
import { type PixelThreads, UNSEWN } from './pixel-threads'

/** Whatever is not sewn, the ground beside the picture included. */
export const GROUND = 0

export interface Parts {
  readonly width: number
  readonly height: number
  /** The part that each pixel belongs to, or `GROUND`. */
  readonly pixels: Int32Array
  /** The thread of each part, counted from 1. */
  readonly threads: Uint8Array
  /** Of two parts that touch only by their corners the one on this thread is joined there: it is the finer one. */
  readonly joinsBefore: (thread: number, other: number) => boolean
}

export interface SewnParts extends FoundParts {
  /** Where something was drawn that is too small to sew. */
  readonly leftOut: readonly Point[]
}

/** In pixels. */
export interface SmallestParts {
  readonly sewn: number
  readonly hole: number
}

export function sewnParts(found: FoundParts, least: SmallestParts): SewnParts {
  const owner = partOwners(found, least)
  const threads = found.threads.map((thread, part) => (owner[part] === part ? thread : UNSEWN))
  const shown = owner.map((part) => (threads[part] === UNSEWN ? GROUND : part))
  return {
    ...found,
    pixels: found.pixels.map((part) => shown[part]),
    threads,
    leftOut: leftOutParts(found, owner),
  }
}

/**
 * The middle of each drawn part that another thread sews over, or none, because it is too small. Thin ones
 * don't count: nobody may have drawn them.
 */
function leftOutParts(found: FoundParts, owner: Int32Array): readonly Point[] {
  const { threads, areas } = found
  const edges = partEdges(found)
  const isLost = (part: number) =>
    threads[part] !== UNSEWN && threads[owner[part]] !== threads[part] && !isThin(areas[part], edges[part])
  return partBoxes(found).flatMap((box, part) => (isLost(part) ? boxCentre(box) : []))
}

/** The second of the colours beside it has at least this share of its border: a drawn line that ends on an area has less. */
const SLIVER_SIDE = 0.3

/** What blur and compression leave between two colours: thin, short, and with one of them on either side. */
function isSliver(area: number, beside: PartEdges, threads: Uint8Array): boolean {
  const edges = beside.reduce((sum, [, count]) => sum + count, 0)
  const [[one], [other, shared] = [one, 0]] = beside
  return (
    area < LARGEST_SLIVER &&
    isThin(area, edges) &&
    shared > SLIVER_SIDE * edges &&
    threads[one] !== threads[other]
  )
}

type PartEdges = readonly (readonly [part: number, edges: number])[]

export interface FoundParts extends Parts {
  readonly areas: Float64Array
}

export function findParts({ width, height, pixels: map, threads }: PixelThreads): FoundParts {
  const totals = new Float64Array(threads.length + 1)
  for (let pixel = 0; pixel < map.length; pixel++) totals[map[pixel]]++
  const joinsBefore = (thread: number, other: number) =>
    other === UNSEWN || (thread !== UNSEWN && (totals[thread] - totals[other] || thread - other) < 0)

  // Rows are cut into runs of one thread; runs of neighbouring rows that touch are one part.
  const pixels = new Int32Array(map.length)
  const parents: number[] = [0]
  const starts: number[] = [0]
  const root = (run: number) => ownerIn(parents, run)
  const join = (a: number, b: number) => {
    const [p, q] = [root(a), root(b)]
    if (p !== q) parents[Math.max(p, q)] = Math.min(p, q)
  }
  /** Joins the run with one above it that only touches its end by a corner: `step` leads there. */
  const joinAcross = (pixel: number, step: number) => {
    const thread = map[pixel]
    const other = map[pixel - width]
    if (other === thread || map[pixel + step] !== other || map[pixel - width + step] !== thread) return
    if (joinsBefore(thread, other)) join(pixels[pixel - width + step], pixels[pixel])
  }
  for (let row = 0; row < map.length; row += width) {
    const end = row + width
    for (let first = row, next = row; first < end; first = next) {
      const thread = map[first]
      const run = parents.length
      parents.push(run)
      starts.push(first)
      for (; next < end && map[next] === thread; next++) {
        pixels[next] = run
        const above = next - width
        if (row > 0 && map[above] === thread && (next === first || map[above - 1] !== thread))
          join(pixels[above], run)
      }
      if (row === 0) continue
      if (first > row) joinAcross(first, -1)
      if (next < end) joinAcross(next - 1, 1)
    }
  }

  starts.push(map.length)

  // numbered from 1 in the order of their first pixels
  const numbers = new Int32Array(parents.length)
  let count = 0
  for (let run = 1; run < parents.length; run++) {
    if (parents[run] === run) numbers[run] = ++count
  }
  const areas = new Float64Array(count + 1)
  const partThreads = new Uint8Array(count + 1)
  for (let run = 1; run < parents.length; run++) {
    const part = numbers[root(run)]
    const first = starts[run]
    const end = starts[run + 1]
    pixels.fill(part, first, end)
    areas[part] += end - first
    partThreads[part] = map[first]
  }
  // the ground round the design is no hole, however little of it the picture shows
  const holdsGround = (pixel: number) => {
    if (map[pixel] === UNSEWN) areas[pixels[pixel]] = Infinity
  }
  eachEndPixel(width, map.length, holdsGround)
  return { width, height, pixels, threads: partThreads, areas, joinsBefore }
}

/** The pixels where the picture ends; those in its corners twice. */
function eachEndPixel(width: number, count: number, tell: (pixel: number) => void): void {
  for (let x = 0; x < width; x++) {
    tell(x)
    tell(count - 1 - x)
  }
  for (let row = 0; row < count; row += width) {
    tell(row)
    tell(row + width - 1)
  }
}

/** The first pixel of each part. */
export function firstPixels({ pixels, threads }: Parts): Int32Array {
  const firsts = new Int32Array(threads.length)
  for (let pixel = pixels.length - 1; pixel >= 0; pixel--) firsts[pixels[pixel]] = pixel
  return firsts
}

/** With some parts as pieces of others. */
export function partsGiven(found: FoundParts, into: ReadonlyMap<number, number>): FoundParts {
  if (!into.size) return found
  const areas = found.areas.slice()
  for (const [part, other] of into) {
    areas[other] += areas[part]
    areas[part] = 0
  }
  const shown = Int32Array.from(areas, (_, part) => into.get(part) ?? part)
  return { ...found, areas, pixels: found.pixels.map((part) => shown[part]) }
}

/** How many pixel edges the border of each part has. */
export const partEdges = remembered(({ width, pixels, threads }: Parts): Float64Array => {
  const edges = new Float64Array(threads.length)
  const look = (part: number, other: number) => {
    if (part === other) return
    edges[part]++
    edges[other]++
  }
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    if ((pixel + 1) % width > 0) look(pixels[pixel], pixels[pixel + 1])
    if (pixel + width < pixels.length) look(pixels[pixel], pixels[pixel + width])
  }
  eachEndPixel(width, pixels.length, (pixel) => edges[pixels[pixel]]++)
  return edges
})

/** For each part the one that it becomes a piece of: itself, or for a speck the neighbour with which it shares most border. */
function partOwners(parts: FoundParts, { sewn, hole }: SmallestParts): Int32Array {
  const { pixels, threads, areas: found } = parts
  const owner = Int32Array.from(found, (_, part) => part)
  const areas = found.slice()
  const least = (part: number) => (threads[part] === UNSEWN ? hole : sewn)
  const specks: number[] = []
  for (let part = 1; part < areas.length; part++) {
    if (areas[part] < Math.max(least(part), LARGEST_SLIVER)) specks.push(part)
  }
  if (specks.length === 0) return owner

  const borders = partBorders(parts)
  // a soft edge that the picture cuts has only one of its colours beside it
  eachEndPixel(parts.width, pixels.length, (pixel) => {
    const own = borders[pixels[pixel]]
    own.set(GROUND, (own.get(GROUND) ?? 0) + 1)
  })

  const top = (part: number) => ownerIn(owner, part)
  const take = (into: number, from: number) => {
    owner[from] = into
    areas[into] += areas[from]
    borders[into] = joinedBorders(borders[into], borders[from])
  }
  specks.sort((a, b) => areas[a] - areas[b] || a - b)
  for (const speck of specks) {
    if (owner[speck] !== speck) continue
    const beside = [...bordersNow(borders[speck], speck, top)].sort((a, b) => b[1] - a[1] || a[0] - b[0])
    const inPicture = beside.filter(([part]) => part !== GROUND)
    const [nearest = beside[0]] = inPicture
    if (!nearest || (areas[speck] >= least(speck) && !isSliver(areas[speck], beside, threads))) continue
    take(nearest[0], speck)
    // the speck may have kept two parts of one thread asunder
    for (const [other] of inPicture) {
      const [into, from] = [top(nearest[0]), top(other)]
      if (into !== from && threads[into] === threads[from]) take(Math.min(into, from), Math.max(into, from))
    }
  }
  return owner.map((_, part) => top(part))
}
