// Dots and accents of small letters stand so near to one another and to their letter that thread would close the gap, and an
// ü would read as a u with a dash. They move apart until cloth shows between them.
import {
  type Box,
  boxDiagonal,
  boxesMeet,
  boxHeight,
  boxUnion,
  pointsBox,
} from '../../../src/shared/geometry/box'
import { LETTER_CLEARANCE_MM } from '../../../src/shared/lettering/letter-clearance'
import type { SewnColumn } from './sewn-column'

/** From corner to corner, as a share of the em. */
const LARGEST_MARK = 0.42

/** With `dottedBelow`, marks below a letter move too, and the letter itself stays, however small it is. */
export function marksApart(columns: readonly SewnColumn[], emMm: number, dottedBelow = false): SewnColumn[] {
  const boxes = columns.map(({ railA, railB }) => pointsBox([...railA, ...railB])!)
  const isSmall = (box: Box) => boxDiagonal(box) <= LARGEST_MARK * emMm
  const large = boxes.filter((box) => !isSmall(box))
  const body = boxUnion(large.length > 0 || !dottedBelow ? large : largest(boxes))
  const isAbove = (box: Box) => !body || box.maxY < body.minY
  const isBelow = (box: Box) => dottedBelow && body !== null && box.minY > body.maxY
  const isMark = boxes.map(
    (box, i) =>
      isSmall(box) &&
      !columns[i].butt.includes(true) &&
      (isAbove(box) || isBelow(box)) &&
      boxes.every((other) => other === box || !boxesMeet(box, other)),
  )
  const moves = boxes.map((box, i) => {
    if (!isMark[i]) return { x: 0, y: 0 }
    return { x: 0, y: isBelow(box) ? dropBelow(box, boxes) : -liftAbove(box, boxes) }
  })
  boxes.forEach((left, i) => {
    const right = boxes.findIndex((box, k) => isMark[k] && isBeside(left, box))
    if (right < 0 || !isMark[i]) return
    const missing = LETTER_CLEARANCE_MM - (boxes[right].minX - left.maxX)
    moves[i].x -= missing / 2
    moves[right].x += missing / 2
  })
  return columns.map((column, i) => {
    const { x, y } = moves[i]
    if (x === 0 && y === 0) return column
    const [railA, railB] = [column.railA, column.railB].map((rail) =>
      rail.map((point) => ({ x: point.x + x, y: point.y + y })),
    )
    return { ...column, railA, railB }
  })
}

/** Side by side, of the same height, and too near to each other. */
const isBeside = (left: Box, right: Box): boolean =>
  right.minX > left.maxX &&
  right.minX - left.maxX < LETTER_CLEARANCE_MM &&
  Math.abs(right.minY - left.minY) + Math.abs(right.maxY - left.maxY) < boxHeight(left) / 3

const largest = (boxes: readonly Box[]): Box[] =>
  boxes.toSorted((a, b) => boxDiagonal(b) - boxDiagonal(a)).slice(0, 1)

/** How far a mark must rise to be clear of the letter below it. */
const liftAbove = (mark: Box, boxes: readonly Box[]): number =>
  missingRoom(mark, boxes, (box) => box.minY - mark.maxY)

/** How far a mark must sink to be clear of the letter above it. */
const dropBelow = (mark: Box, boxes: readonly Box[]): number =>
  missingRoom(mark, boxes, (box) => mark.minY - box.maxY)

function missingRoom(mark: Box, boxes: readonly Box[], gapTo: (box: Box) => number): number {
  const gaps = boxes.filter((box) => box.minX < mark.maxX && box.maxX > mark.minX).map(gapTo)
  return LETTER_CLEARANCE_MM - Math.min(LETTER_CLEARANCE_MM, ...gaps.filter((gap) => gap > 0))
}
