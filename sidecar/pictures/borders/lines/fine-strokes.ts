// Letters and figures so small that satin would close them up, and hairlines, which it would make thick: they are sewn as lines along
// the middle of their strokes.
import type { FoundParts } from '../parts/parts'
import { UNSEWN } from '../parts/pixel-threads'

/** A stroke that is wider holds a satin of its own. */
const WIDEST_STROKE_MM = 0.9
/** A thread covers what is no wider. What is shorter for its width is mostly what blur has left between two colours. */
const HAIRLINE_MM = 0.3
/** In an emblem so small, satin round each part would leave little of them: there a broader outline is a line, too. */
const SMALL_EMBLEM_MM = 20
const EMBLEM_OUTLINE_MM = 0.6
export const isSmallEmblem = (finishedMm = Infinity): boolean => finishedMm <= SMALL_EMBLEM_MM
const HAIRLINE_LENGTH = 33
/** From one stroke to the next, where thread of the least width leaves no cloth between them. */
const LEAST_PITCH_MM = 1.65
/** Letters and words beside each other are no farther apart, in pitches. */
const WORD_SPACE = 1.4
/** By this share of its border a word has its next stroke so near. */
const CROWDED_SHARE = 0.25
/** A fork is wider than its strokes. */
const FORK = 1.5
/** A dot is no stroke. */
const STROKE_LENGTH = 4

export interface MeasuredEdges {
  readonly edges: Float64Array
  /** Those from which another stroke of the same thread is near. */
  readonly crowded: Float64Array
  /** For each part those to its left and right. */
  readonly beside: ReadonlyMap<number, ReadonlySet<number>>
}

/** The parts that are sewn as lines, `least` pixels and larger. The letters of a word are all sewn alike. */
export function fineStrokes(
  found: FoundParts,
  { edges }: MeasuredEdges,
  perMm: number,
  least: number,
  isEmblemOutline: (part: number) => boolean,
): ReadonlySet<number> {
  const { areas, threads } = found
  const hairline = (part: number) => (isEmblemOutline(part) ? EMBLEM_OUTLINE_MM : HAIRLINE_MM) * perMm
  const thin: number[] = []
  for (let part = 1; part < areas.length; part++) {
    const width = (2 * areas[part]) / edges[part]
    const isStroke = width < WIDEST_STROKE_MM * perMm && areas[part] > STROKE_LENGTH * width ** 2
    if (threads[part] !== UNSEWN && areas[part] >= least && isStroke) thin.push(part)
  }
  if (!thin.length) return new Set()
  const broad = broadParts(found, FORK * WIDEST_STROKE_MM * perMm)
  const letters = new Set(thin.filter((part) => !broad.has(part)))
  // A brow beside hair is no letter.
  const { crowded, beside } = measuredEdges(found, perMm, new Set(letters))
  const hairlines = thin.filter((part) => 2 * areas[part] < hairline(part) * edges[part])
  const pieces = nearPieces(found, new Set(hairlines), Math.round(HAIRLINE_MM * perMm))
  const fine = new Set<number>()
  for (const first of letters) {
    const word = [first]
    letters.delete(first)
    for (const letter of word) {
      for (const next of [...(beside.get(letter) ?? []), ...(pieces.get(letter) ?? [])])
        if (letters.delete(next)) word.push(next)
    }
    const sum = (list: Float64Array) => word.reduce((all, letter) => all + list[letter], 0)
    const length = sum(edges) / 2
    const width = sum(areas) / length
    const isHairline = width < hairline(first) && length > HAIRLINE_LENGTH * width
    if (isHairline || sum(crowded) > CROWDED_SHARE * sum(edges)) for (const letter of word) fine.add(letter)
  }
  return fine
}

/** A slanting line as fine as a pixel is often found in pieces: for each of the parts those of its thread that are so near. */
function nearPieces(
  { width, height, pixels, threads }: FoundParts,
  parts: ReadonlySet<number>,
  reach: number,
): ReadonlyMap<number, ReadonlySet<number>> {
  const near = new Map([...parts].map((part) => [part, new Set<number>()]))
  for (let pixel = 0; parts.size > 1 && pixel < pixels.length; pixel++) {
    const part = pixels[pixel]
    const own = near.get(part)
    if (!own) continue
    const x = pixel % width
    const y = (pixel - x) / width
    for (let row = y; row <= Math.min(height - 1, y + reach); row++)
      for (let column = Math.max(0, x - reach); column <= Math.min(width - 1, x + reach); column++) {
        const other = pixels[row * width + column]
        if (other === part || threads[other] !== threads[part] || !parts.has(other)) continue
        own.add(other)
        near.get(other)!.add(part)
      }
  }
  return near
}

/** Of all strokes, or as if there were only some. */
export function measuredEdges(
  { width, height, pixels, threads }: FoundParts,
  perMm: number,
  some?: ReadonlySet<number>,
): MeasuredEdges {
  const pitch = LEAST_PITCH_MM * perMm
  const edges = new Float64Array(threads.length)
  const crowded = new Float64Array(threads.length)
  const beside = new Map<number, Set<number>>()
  const link = (part: number, other: number) => {
    const known = beside.get(part)
    if (known) known.add(other)
    else beside.set(part, new Set([other]))
  }
  /** For each thread where its last run began and ended, on the way along one row or column. */
  const began = new Int32Array(256)
  const ended = new Int32Array(256)
  const follow = (first: number, step: number, count: number) => {
    ended.fill(-1)
    for (let from = 0; from < count; ) {
      const part = pixels[first + from * step]
      let to = from + 1
      while (to < count && pixels[first + to * step] === part) to++
      const thread = some && !some.has(part) ? UNSEWN : threads[part]
      edges[part] += 2
      if (thread !== UNSEWN && ended[thread] >= 0) {
        const before = pixels[first + (ended[thread] - 1) * step]
        if (from - began[thread] < pitch) crowded[before]++
        if (to - ended[thread] < pitch) crowded[part]++
        if (before !== part && step === 1 && from - ended[thread] < WORD_SPACE * pitch) {
          link(before, part)
          link(part, before)
        }
      }
      began[thread] = from
      ended[thread] = to
      from = to
    }
  }
  for (let y = 0; y < height; y++) follow(y * width, 1, width)
  for (let x = 0; x < width; x++) follow(x, width, height)
  return { edges, crowded, beside }
}

/** The parts that hold a square of this side. */
function broadParts({ width, pixels }: FoundParts, side: number): ReadonlySet<number> {
  const broad = new Set<number>()
  /** The side of the largest square whose last corner is each pixel of the row. */
  const squares = new Uint16Array(width)
  for (let pixel = 0, corner = 0; pixel < pixels.length; pixel++) {
    const x = pixel % width
    const part = pixels[pixel]
    const above = squares[x]
    const isInside =
      x > 0 &&
      pixel >= width &&
      pixels[pixel - 1] === part &&
      pixels[pixel - width] === part &&
      pixels[pixel - width - 1] === part
    squares[x] = isInside ? 1 + Math.min(above, squares[x - 1], corner) : 1
    corner = above
    if (squares[x] >= side) broad.add(part)
  }
  return broad
}
