// Dots and accents of small letters stand so near to one another and to their letter that thread would close the gap, and an
// ü would read as a u with a dash. They move apart until cloth shows between them.
import { type Box, boxesMeet, boxHeight, boxUnion, pointsBox } from '../../../src/shared/geometry/box'
import { LETTER_CLEARANCE_MM } from '../../../src/shared/lettering/letter-clearance'
import type { SewnColumn } from './sewn-column'

/** As a share of the whole letter: what stands above the dot of an exclamation mark is no accent. */
const HIGHEST_MARK = 0.35

export function marksApart(columns: readonly SewnColumn[]): SewnColumn[] {
  const boxes = columns.map(({ railA, railB }) => pointsBox([...railA, ...railB])!)
  const isAlone = boxes.map((box) => boxes.every((other) => other === box || !boxesMeet(box, other)))
  const moves = boxes.map((box, i) => ({ x: 0, y: isAlone[i] ? -liftAbove(box, boxes) : 0 }))
  boxes.forEach((left, i) => {
    const right = boxes.findIndex((box, k) => isAlone[k] && isBeside(left, box))
    if (right < 0 || !isAlone[i]) return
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

/** How far a mark must rise to be clear of the letter below it. */
function liftAbove(mark: Box, boxes: readonly Box[]): number {
  if (boxHeight(mark) > HIGHEST_MARK * boxHeight(boxUnion(boxes)!)) return 0
  const gaps = boxes
    .filter((box) => box.minY > mark.maxY && box.minX < mark.maxX && box.maxX > mark.minX)
    .map((box) => box.minY - mark.maxY)
  return Math.max(0, LETTER_CLEARANCE_MM - Math.min(LETTER_CLEARANCE_MM, ...gaps))
}
