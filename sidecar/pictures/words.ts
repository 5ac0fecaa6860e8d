// Which small parts of a picture are the letters of a word, by their size and place alone.
import { type Box, boxCentre, boxExpanded, boxHeight, boxWidth } from '../../src/shared/geometry/box'
import { BoxGrid } from '../../src/shared/geometry/box-grid'

export interface Letter {
  readonly box: Box
  /** How wide its strokes are. */
  readonly stroke: number
}

/** Of its height: leaves, discs and squares are broader. */
const BROADEST_STROKE = 0.33
/** The next letter is no farther away, in heights, and no more different in height. */
const LETTER_SPACE = 1
const LIKE_HEIGHT = 2.2
const SHORTEST_WORD = 3
/** In heights of its letter. */
const MARK = { height: 0.5, width: 2, above: 0.6, beside: 0.8 }

/** `areAlike` tells whether two letters may belong to one word. */
export function wordsAmong<Piece extends Letter>(
  pieces: readonly Piece[],
  areAlike: (one: Piece, other: Piece) => boolean,
): readonly (readonly Piece[])[] {
  const letters = pieces.filter(({ box, stroke }) => stroke < BROADEST_STROKE * boxHeight(box))
  const grid = BoxGrid.of(letters.map(({ box }) => box))
  const left = new Set(letters.keys())
  const words: Piece[][] = []
  for (const first of left) {
    left.delete(first)
    const word = [first]
    for (const at of word) {
      const { box } = letters[at]
      for (const next of grid.meeting(boxExpanded(box, LETTER_SPACE * boxHeight(box)))) {
        const other = letters[next]
        const [low, high] = [boxHeight(box), boxHeight(other.box)].sort((a, b) => a - b)
        const shared = Math.min(box.maxY, other.box.maxY) - Math.max(box.minY, other.box.minY)
        const isNext = high < LIKE_HEIGHT * low && 2 * shared > low
        if (isNext && areAlike(letters[at], other) && left.delete(next)) word.push(next)
      }
    }
    if (word.length >= SHORTEST_WORD) words.push(word.map((at) => letters[at]))
  }
  return words
}

/** Finds the pieces that lie where the dots, accents and full stops of a word's letters do. */
export function marksAmong<Piece extends Letter>(pieces: readonly Piece[]) {
  const grid = BoxGrid.of(pieces.map(({ box }) => box))
  return (
    word: readonly Piece[],
    mayBelong: (mark: Piece, letter: Piece) => boolean = () => true,
  ): ReadonlySet<Piece> => {
    const letters = new Set(word)
    const marks = new Set<Piece>()
    for (const letter of word) {
      for (const at of grid.meeting(boxExpanded(letter.box, boxHeight(letter.box)))) {
        const piece = pieces[at]
        if (marks.has(piece) || letters.has(piece) || !isMarkOf(piece.box, letter.box)) continue
        if (mayBelong(piece, letter)) marks.add(piece)
      }
    }
    return marks
  }
}

function isMarkOf(mark: Box, letter: Box): boolean {
  const height = boxHeight(letter)
  const { x, y } = boxCentre(mark)
  return (
    boxHeight(mark) <= MARK.height * height &&
    boxWidth(mark) <= MARK.width * height &&
    x > letter.minX - MARK.beside * height &&
    x < letter.maxX + MARK.beside * height &&
    y > letter.minY - MARK.above * height &&
    y < letter.maxY + MARK.above * height
  )
}
