// What can be told of a layout from one axis alone. Placements that differ in nothing that counts are told once: that leaves
// few to combine with those of the other axis, however much larger than the design the hoops are.
import { axisPlacements } from './axis-placements'
import { type BoxMarks, boxMarks } from './box-marks'
import { TIE_REACH_UNITS } from './layout'
import type { Band } from './split'

export interface AxisInput {
  /** From where to where the design reaches. */
  readonly extent: Band
  /** What one hooping can sew along the axis. */
  readonly span: number
  readonly overlap: number
  /** Where the objects lie that must stay whole. */
  readonly boxes: readonly Band[]
  /** The nearest line of the stitch map's grid, which has lines from 0 to the last. */
  readonly gridLine: (place: number) => number
  readonly lastLine: number
}

export interface AxisChoice {
  readonly starts: readonly number[]
  readonly joins: readonly number[]
  /** The joins on the stitch map, between its first line and its last. */
  readonly lines: readonly number[]
  /** Boxes that fit into no hooping. */
  readonly refused: BoxMarks
  /** Boxes that a join runs through. */
  readonly cut: BoxMarks
  readonly overlap: number
  /** The place among all placements: earlier ones are preferred. */
  readonly order: number
}

export function axisChoices(input: AxisInput, count: number): AxisChoice[] {
  const { extent, span, boxes, gridLine, lastLine } = input
  const choices = new Map<string, AxisChoice>()
  axisPlacements(extent[0], extent[1], span, input.overlap, count).forEach((starts, order) => {
    const joins = starts.slice(1).map((start, index) => (start + starts[index] + span) / 2)
    const lines = [...new Set([0, ...joins.map(gridLine), lastLine])]
    const overlap = count > 1 ? span - (starts[1] - starts[0]) : 1e9
    // Windows and joins follow each other at one distance: the one nearest to a box tells of it.
    // The last window that begins before a box, and the first join that lies beyond its start, tell for all of them.
    const refused = boxMarks(boxes, (box) => {
      const window = countUpTo(starts, box[0] - TIE_REACH_UNITS) - 1
      return window < 0 || box[1] + TIE_REACH_UNITS > starts[window] + span
    })
    const cut = boxMarks(boxes, (box) => {
      const next = countUpTo(joins, box[0])
      return next < joins.length && joins[next] < box[1]
    })
    const key = [lines, refused.bits, cut.bits, overlap].join('|')
    if (!choices.has(key)) choices.set(key, { starts, joins, lines, refused, cut, overlap, order })
  })
  return [...choices.values()]
}

/** How many of the rising values are at most the limit. */
function countUpTo(values: readonly number[], limit: number): number {
  let count = 0
  while (count < values.length && values[count] <= limit) count++
  return count
}
