// Words whose letters are partly too small to be sewn: the others would be left as lone letters that nobody can read.
import { type Box, boxDiagonal, boxExpanded, boxHeight, boxWidth, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { convexHull } from '../../geometry/hull'
import type { Point } from '../../geometry/point'
import { ringArea } from '../../geometry/ring'
import { pointsTransformed, transformRotation } from '../../geometry/transform'
import { looksAlike } from './fine-detail'

/** A piece of a drawing, with its holes behind its outline. */
export interface WordPiece {
  readonly hex: string
  readonly rings: readonly (readonly Point[])[]
}

/** In document units: larger letters can be sewn, whatever becomes of a dot or an accent. */
const LARGEST_LETTER = 30
/** The box round one that stands aslant is so many times as large. */
const ASLANT = 1.35
/** Letters of one word are no farther apart, in sizes of the larger one, and no more different in size. */
const NEAR = 0.6
const LIKE_SIZE = 1.8
const SHORTEST_WORD = 3
/** Letters fill so much of the hulls round them: leaves and pearls fill more, and thin lines less. */
const FILLED = { least: 0.4, most: 0.73 }
/** So do bold letters, but in a longer word so many of them have holes. */
const BOLD = { most: 0.85, holed: 0.2, shortest: 6 }
/** Without more of its letters a word can't be read. */
const MOST_MISSING = 0.2

interface Letter<Piece> {
  readonly piece: Piece
  readonly box: Box
  readonly size: number
}

/** What lies side by side in one colour and about one size, up to `largest`. */
export function wordsAmong<Piece extends WordPiece>(
  pieces: readonly Piece[],
  largest: number,
  near = NEAR,
): readonly (readonly Letter<Piece>[])[] {
  const letters = pieces.flatMap((piece): Letter<Piece>[] => {
    const box = pointsBox(piece.rings[0])
    const size = box ? boxDiagonal(box) : 0
    return box && size > 0 && size <= largest ? [{ piece, box, size }] : []
  })
  const grid = BoxGrid.of(letters.map(({ box }) => box))
  const left = new Set(letters.keys())
  const words: Letter<Piece>[][] = []
  for (const first of left) {
    left.delete(first)
    const word = [first]
    for (const at of word) {
      const { piece, box, size } = letters[at]
      for (const next of grid.meeting(boxExpanded(box, near * size))) {
        const other = letters[next]
        const isLikeSize = Math.max(size, other.size) <= LIKE_SIZE * Math.min(size, other.size)
        if (isLikeSize && looksAlike(other.piece.hex, piece.hex) && left.delete(next)) word.push(next)
      }
    }
    if (word.length >= SHORTEST_WORD) words.push(word.map((at) => letters[at]))
  }
  return words
}

/** Lower letters can't be read in lines of thread either. A few reach less high than the others. */
const LOWEST_READ = 17
const LOW_LETTERS = 0.25
/** Dots and accents are no larger, in sizes of their letter, and no farther from it. */
const MARK = 0.45
const MARK_NEAR = 0.4
/** The next word of a line of text is no farther away, in sizes of a letter. */
const NEXT_WORD = 1.1

/** The letters of words that can be read once they are sewn in lines, however fine they are, and the dots and accents beside them. */
export function readableWords<Piece extends WordPiece>(
  pieces: readonly Piece[],
  isMissing: (piece: Piece) => boolean,
): { readonly letters: ReadonlySet<Piece>; readonly marks: ReadonlySet<Piece> } {
  const letters = new Set<Piece>()
  const marks = new Set<Piece>()
  const missing = pieces.filter(isMissing)
  if (!missing.length) return { letters, marks }
  const specks = missing.map((piece) => ({ piece, box: pointsBox(piece.rings[0]) }))
  const grid = BoxGrid.of(specks.map(({ box }) => box))
  const read = (word: readonly Letter<Piece>[]) => {
    for (const { piece, box, size } of word) {
      letters.add(piece)
      for (const at of grid.meeting(boxExpanded(box, MARK_NEAR * size))) {
        const mark = specks[at]
        if (mark.box && boxDiagonal(mark.box) < MARK * size && looksAlike(mark.piece.hex, piece.hex))
          marks.add(mark.piece)
      }
    }
  }
  for (const word of wordsAmong(pieces, ASLANT * LARGEST_LETTER))
    if (!isLow(word) && areFilledLikeLetters(word.map(({ piece }) => piece))) read(word)
  // A short word, such as "DE", is one by those that it stands between.
  for (const text of wordsAmong(pieces, ASLANT * LARGEST_LETTER, NEXT_WORD))
    if (2 * text.filter(({ piece }) => letters.has(piece)).length > text.length) read(text)
  return { letters, marks }
}

/** In heights of its letters, how far they stand from their common line, and how many do: a few reach below it. */
const LEVEL = 0.12
const MOST_STANDING = 0.6
const SHORTEST_TEXT = 5

/** The pieces of words that nobody could read. */
export function tinyWords<Piece extends WordPiece>(
  pieces: readonly Piece[],
  isMissing: (piece: Piece) => boolean,
): ReadonlySet<Piece> {
  const found = new Set<Piece>()
  for (const word of wordsAmong(pieces, ASLANT * LARGEST_LETTER)) {
    const small = word.filter(({ size }) => size <= LARGEST_LETTER)
    const members = small.map(({ piece }) => piece)
    const missing = members.filter(isMissing).length
    if (members.length < SHORTEST_WORD || missing <= MOST_MISSING * members.length) continue
    if (!areFilledLikeLetters(members)) continue
    const largest = Math.max(...small.map(({ size }) => size))
    for (const { piece, size } of word) if (size <= ASLANT * largest) found.add(piece)
  }
  for (const text of wordsAmong(pieces, ASLANT * LARGEST_LETTER, NEXT_WORD)) {
    const members = text.map(({ piece }) => piece)
    if (text.length < SHORTEST_TEXT || !isLevel(text) || !areFilledLikeLetters(members)) continue
    const isPartlyFound = 2 * members.filter((piece) => found.has(piece)).length > members.length
    if (isPartlyFound || isLow(text)) for (const piece of members) found.add(piece)
  }
  return found
}

function isLow(letters: readonly Letter<WordPiece>[]): boolean {
  const heights = letters.map(({ piece }) => letterHeight(piece)).sort((a, b) => a - b)
  return heights[Math.floor(LOW_LETTERS * heights.length)] < LOWEST_READ
}

const TURNS_DEG = Array.from({ length: 18 }, (_, i) => 5 * i)

/** Round an emblem letters stand in all directions: the closest box round one stands as it does. */
function letterHeight({ rings: [outline] }: WordPiece): number {
  const sides = TURNS_DEG.map((turn) => {
    const box = pointsBox(pointsTransformed(outline, transformRotation(turn)))!
    return [boxWidth(box), boxHeight(box)]
  })
  return Math.max(...sides.reduce((best, own) => (own[0] + own[1] < best[0] + best[1] ? own : best)))
}

function isLevel(letters: readonly Letter<unknown>[]): boolean {
  const feet = letters.map(({ box }) => box.maxY).sort((a, b) => a - b)
  const height = Math.max(...letters.map(({ box }) => boxHeight(box)))
  const foot = feet[feet.length >> 1]
  return feet.filter((y) => Math.abs(y - foot) <= LEVEL * height).length >= MOST_STANDING * feet.length
}

export function areFilledLikeLetters(pieces: readonly WordPiece[]): boolean {
  const filled = filledShare(pieces)
  const holed = pieces.filter(({ rings }) => rings.length > 1).length
  const mayBeBold = pieces.length >= BOLD.shortest && holed >= BOLD.holed * pieces.length
  return filled >= FILLED.least && filled <= (mayBeBold ? BOLD : FILLED).most
}

/** How much of the hulls round the pieces the pieces cover. */
function filledShare(pieces: readonly WordPiece[]): number {
  const area = pieces.reduce(
    (sum, { rings: [outline, ...holes] }) =>
      sum + holes.reduce((rest, hole) => rest - ringArea(hole), ringArea(outline)),
    0,
  )
  return area / pieces.reduce((sum, { rings }) => sum + ringArea(convexHull(rings[0])), 0)
}
