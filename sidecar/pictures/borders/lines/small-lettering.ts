// Dots and accents are smaller than any area of thread, but without them a word is misspelt. So they are sewn as the smallest lines that
// thread can do. Compression leaves specks that are as small: a mark belongs to a word, and is as broad as its strokes.
import { boxCentre, boxHeight, boxWidth } from '../../../../src/shared/geometry/box'
import { type Point, pointBetween } from '../../../../src/shared/geometry/point'
import { ringLength } from '../../../../src/shared/geometry/ring'
import type { TracedRegion } from '../../../../src/shared/tracing/traced/traced-picture'
import { type Letter, marksAmong, wordsAmong } from '../../words'
import { partBoxes } from '../parts/part-groups'
import type { FoundParts } from '../parts/parts'
import { type Thread, UNSEWN } from '../parts/pixel-threads'
import { centreLine } from './centre-line'
import type { MeasuredEdges } from './fine-strokes'
import { letterLine, threeOrMore } from './traced-lines'

/** In millimetres. */
const LETTER_HEIGHT = { least: 0.8, most: 15 }
/** Without more of its letters a word can't be read. */
const MOST_MISSING = 0.2
/** In heights, how far letters stand from their common line, and how many do: a few reach below it. */
const LEVEL = 0.12
const MOST_STANDING = 0.6
/** A few small parts may stand side by side by chance. */
const SHORTEST_LINE_OF_TEXT = 5
/** In squares of the strokes of its word. */
const LEAST_MARK = 0.5
/** In millimetres. A shorter stitch holds no knot, and of several that are shorter than a leg the thread leaves some out. */
const SHORTEST_LINE = 0.88
const SHORTEST_LEG = 0.64
const MOST_ENLARGED = 2.2
/** Its box is nearly square, and full. */
const DOT = { length: 1.5, filled: 0.65 }
const TOLERANCE = 0.05

interface Piece extends Letter {
  readonly part: number
}

export interface SmallLettering {
  /** Letters and marks that are sewn as lines, by their parts. */
  readonly lines: ReadonlyMap<number, TracedRegion>
  /** The middles of what nobody could read, by its parts. */
  readonly unreadable: ReadonlyMap<number, Point>
}

/** What areas of at least so many pixels, and the `lines` that are known, leave out of words. */
export function smallLettering(
  found: FoundParts,
  { edges }: MeasuredEdges,
  perMm: number,
  least: number,
  lines: ReadonlyMap<number, TracedRegion>,
  threads: readonly Thread[],
): SmallLettering {
  const { areas } = found
  const pieces = partBoxes(found).flatMap((box, part): Piece[] =>
    found.threads[part] === UNSEWN || areas[part] === 0
      ? []
      : [{ part, box, stroke: (2 * areas[part]) / edges[part] }],
  )
  const isSized = ({ box }: Piece) =>
    boxHeight(box) >= LETTER_HEIGHT.least * perMm && boxHeight(box) <= LETTER_HEIGHT.most * perMm
  const areAlike = (one: Piece, other: Piece) => found.threads[one.part] === found.threads[other.part]
  const isMissing = ({ part }: Piece) => areas[part] < least && !lines.has(part)
  const marksBeside = marksAmong(pieces)
  const marksOf = (word: readonly Piece[]): ReadonlySet<Piece> => {
    const strokes = word.map(({ stroke }) => stroke).sort((a, b) => a - b)
    const smallest = LEAST_MARK * strokes[strokes.length >> 1] ** 2
    return marksBeside(
      word,
      (mark, letter) =>
        areas[mark.part] >= smallest && areAlike(mark, letter) && areOnOneGround(found, mark, letter),
    )
  }
  const drawn = new Map<number, TracedRegion>()
  const unreadable = new Map<number, Point>()
  const words = wordsAmong(pieces.filter(isSized), areAlike).map((word) => ({ word, marks: marksOf(word) }))
  /** Accents beside one another look like a word of their own. So does a smaller line of text beneath a word, but it's longer. */
  const isAccents = (word: readonly Piece[]) =>
    words.some((other) => other.word.length >= word.length && word.every((letter) => other.marks.has(letter)))
  for (const { word, marks } of words) {
    if (isAccents(word)) continue
    const isWord = isLevel(word)
    const isText = isWord && word.length >= SHORTEST_LINE_OF_TEXT
    const missing = isWord ? word.filter(isMissing) : []
    if (isText && missing.length > MOST_MISSING * word.length) {
      for (const { part, box } of [...word, ...marks]) unreadable.set(part, boxCentre(box))
      continue
    }
    const others = word.filter(({ part }) => !lines.has(part))
    // all letters of a line of text look alike
    const letters = isText && 2 * others.length < word.length ? others : missing
    const isLine = others.length < word.length
    const small = [...marks].filter((mark) => isMissing(mark) || (isLine && !lines.has(mark.part)))
    for (const { part } of isWord ? word : []) {
      const line = lines.get(part)
      if (line) drawn.set(part, { ...line, stands_free: true })
    }
    const draw = ({ part }: Piece, points: readonly Point[]) => {
      const { hex } = threads[found.threads[part] - 1]
      const line = { points: threeOrMore(points), role: 'outline', hex, area: areas[part] } as const
      drawn.set(part, { ...line, stands_free: true })
    }
    for (const letter of letters)
      draw(letter, letterLine(found, letter.part, letter.box, edges[letter.part], perMm))
    for (const mark of small) draw(mark, markLine(found, mark, perMm))
  }
  return { lines: drawn, unreadable }
}

/** Whether the letters stand on one line, as nothing else does so exactly. */
function isLevel(word: readonly Piece[]): boolean {
  const heights = word.map(({ box }) => boxHeight(box)).sort((a, b) => a - b)
  const feet = word.map(({ box }) => box.maxY).sort((a, b) => a - b)
  const [height, foot] = [heights[heights.length >> 1], feet[feet.length >> 1]]
  const standing = feet.filter((y) => Math.abs(y - foot) <= LEVEL * height)
  return standing.length >= MOST_STANDING * word.length
}

/** A mark has nothing else beside it than the ground of its letter, but for the dirt of its edge. */
function areOnOneGround(found: FoundParts, mark: Piece, letter: Piece): boolean {
  const beside = touching(found, mark).filter((part) => found.areas[part] >= found.areas[mark.part])
  return beside.length === 1 && touching(found, letter).includes(beside[0])
}

/** The parts beside one, each once. */
function touching({ width, pixels }: FoundParts, { part, box }: Piece): readonly number[] {
  const beside = new Set<number>()
  for (let y = box.minY; y < box.maxY; y++) {
    for (let x = box.minX; x < box.maxX; x++) {
      const pixel = y * width + x
      if (pixels[pixel] !== part) continue
      for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width])
        if (pixels[next] !== undefined && pixels[next] !== part) beside.add(pixels[next])
    }
  }
  return [...beside]
}

/** Dots are upright stitches, so that the two of an umlaut stay apart. Accents are made as large as their thread needs. */
function markLine(found: FoundParts, { part, box, stroke }: Piece, perMm: number): readonly Point[] {
  const middle = boxCentre(box)
  const half = (SHORTEST_LINE * perMm) / 2
  const dot = [
    { x: middle.x, y: middle.y - half },
    { x: middle.x, y: middle.y + half },
  ]
  const [shorter, longer] = [boxWidth(box), boxHeight(box)].sort((a, b) => a - b)
  if (longer < DOT.length * shorter && found.areas[part] > DOT.filled * shorter * longer) return dot
  const walk = centreLine(found, part, box, stroke, TOLERANCE * perMm)
  const larger = (SHORTEST_LEG * perMm * walk.length) / ringLength(walk)
  if (walk.length < 2 || larger > MOST_ENLARGED) return dot
  return larger > 1 ? walk.map((point) => pointBetween(middle, point, larger)) : walk
}
