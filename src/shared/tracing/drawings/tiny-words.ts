// Words whose letters are partly too small to be sewn: the others would be left as lone letters that nobody can read.
import { boxDiagonal, boxExpanded, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { convexHull } from '../../geometry/hull'
import type { Point } from '../../geometry/point'
import { ringArea } from '../../geometry/ring'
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

/** The pieces of such words. */
export function tinyWords<Piece extends WordPiece>(
  pieces: readonly Piece[],
  isMissing: (piece: Piece) => boolean,
): ReadonlySet<Piece> {
  const letters = pieces.flatMap((piece) => {
    const box = pointsBox(piece.rings[0])
    const size = box ? boxDiagonal(box) : 0
    return box && size > 0 && size <= ASLANT * LARGEST_LETTER ? { piece, box, size } : []
  })
  const found = new Set<Piece>()
  if (!letters.some(({ piece }) => isMissing(piece))) return found
  const grid = BoxGrid.of(letters.map(({ box }) => box))
  const left = new Set(letters.keys())
  for (const first of left) {
    left.delete(first)
    const word = [first]
    for (const at of word) {
      const { piece, box, size } = letters[at]
      for (const next of grid.meeting(boxExpanded(box, NEAR * size))) {
        const other = letters[next]
        const isLikeSize = Math.max(size, other.size) <= LIKE_SIZE * Math.min(size, other.size)
        if (isLikeSize && looksAlike(other.piece.hex, piece.hex) && left.delete(next)) word.push(next)
      }
    }
    const small = word.filter((at) => letters[at].size <= LARGEST_LETTER)
    const members = small.map((at) => letters[at].piece)
    const missing = members.filter(isMissing).length
    if (members.length < SHORTEST_WORD || missing <= MOST_MISSING * members.length) continue
    if (!areFilledLikeLetters(members)) continue
    const largest = Math.max(...small.map((at) => letters[at].size))
    for (const at of word) if (letters[at].size <= ASLANT * largest) found.add(letters[at].piece)
  }
  return found
}

function areFilledLikeLetters(pieces: readonly WordPiece[]): boolean {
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
