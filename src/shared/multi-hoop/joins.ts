// Where neighbouring hoopings meet, and which of them sews a place of the design.
import type { Hooping, MultiHoopLayout } from '../document/multi-hoop-layout'
import { type FlatPoints, flatPointsBox } from '../geometry/flat-points'
import type { Point } from '../geometry/point'
import { type Axis, cellIndex, hoopingRect, rectSpan, usableRect } from './layout'
import type { Band } from './split'

/** One entry for each boundary between neighbouring columns (x) and between neighbouring rows (y). */
interface Boundaries<T> {
  readonly x: readonly T[]
  readonly y: readonly T[]
}

/** NaN where the layout neither wishes a join nor has room for one: no place lies past it. */
type Joins = Boundaries<number>
type JoinBands = Boundaries<Band | null>

/** How far a join that has nothing to sew on one side keeps from the design. */
const ROUTING_CLEARANCE = 15

const boundaries = <T>(lines: number, make: (line: number) => T): T[] =>
  Array.from({ length: lines - 1 }, (_, line) => make(line))

/** Where each join may run straight, so that the hoopings on both sides can sew up to it. */
export const joinBands = (layout: MultiHoopLayout): JoinBands => ({
  x: boundaries(layout.cols, (col) => bandAfter(layout, 'x', col)),
  y: boundaries(layout.rows, (row) => bandAfter(layout, 'y', row)),
})

function bandAfter(layout: MultiHoopLayout, axis: Axis, line: number): Band | null {
  const usableSpan = (col: number, row: number) => {
    const hooping = layout.hoopings[cellIndex(layout, row, col)]
    return hooping && rectSpan(usableRect(layout, hooping), axis)
  }
  let low = -Infinity
  let high = Infinity
  for (let lane = 0; lane < (axis === 'x' ? layout.rows : layout.cols); lane++) {
    const before = axis === 'x' ? usableSpan(line, lane) : usableSpan(lane, line)
    const after = axis === 'x' ? usableSpan(line + 1, lane) : usableSpan(lane, line + 1)
    if (!before || !after) continue
    low = Math.max(low, after[0])
    high = Math.min(high, before[1])
  }
  return Number.isFinite(low) && high > low ? [low, high] : null
}

/** The joins as they count: the wished ones within their bands, and none before the one ahead of it. */
export function effectiveJoins(layout: MultiHoopLayout): Joins {
  const bands = joinBands(layout)
  return { x: fittedJoins(layout.joinX, bands.x), y: fittedJoins(layout.joinY, bands.y) }
}

function fittedJoins(wishes: readonly number[], bands: readonly (Band | null)[]): number[] {
  const joins: number[] = []
  bands.forEach((band, index) => {
    const wished = Number.isFinite(wishes[index])
    let join = wished ? wishes[index] : band ? (band[0] + band[1]) / 2 : Number.NaN
    if (band) join = Math.min(band[1], Math.max(band[0], join))
    if (joins[index - 1] > join) join = joins[index - 1]
    joins.push(join)
  })
  return joins
}

/** How many joins lie before a place. A place on a join is before it. */
function joinsPassed(joins: readonly number[], place: number): number {
  let passed = 0
  while (place > joins[passed]) passed++
  return passed
}

export const cellOf = (joins: Joins, { x, y }: Point): Pick<Hooping, 'row' | 'col'> => ({
  row: joinsPassed(joins.y, y),
  col: joinsPassed(joins.x, x),
})

/** The hoopings that sew at least one of the points, by their places in the layout's list. */
export function occupiedHoopings(layout: MultiHoopLayout, points: FlatPoints): number[] {
  const joins = effectiveJoins(layout)
  const isSewn = new Uint8Array(layout.rows * layout.cols)
  for (let i = 0; i < points.length; i += 2) {
    isSewn[joinsPassed(joins.y, points[i + 1]) * layout.cols + joinsPassed(joins.x, points[i])] = 1
  }
  return layout.hoopings.flatMap(({ row, col }, index) => (isSewn[row * layout.cols + col] ? [index] : []))
}

/** The bands within which joins may be routed: a join with nothing to sew on one side stays clear of the design. */
export function routingBands(
  layout: MultiHoopLayout,
  points: FlatPoints,
  clearance = ROUTING_CLEARANCE,
): JoinBands {
  const bands = joinBands(layout)
  const box = flatPointsBox([points])
  if (!box) return bands
  const sewn = new Set(occupiedHoopings(layout, points))
  const clearOf = (line: 'row' | 'col', from: number, to: number) => (band: Band | null, index: number) => {
    const isIdle = (isOnSide: (place: number) => boolean) => {
      const side = layout.hoopings.flatMap((hooping, at) => (isOnSide(hooping[line]) ? [at] : []))
      return side.length > 0 && !side.some((at) => sewn.has(at))
    }
    if (!band) return null
    const high = isIdle((place) => place <= index) ? Math.min(band[1], from - clearance) : band[1]
    const low = isIdle((place) => place > index) ? Math.max(band[0], to + clearance) : band[0]
    return high > low ? ([low, high] as const) : null
  }
  return {
    x: bands.x.map(clearOf('col', box.minX, box.maxX)),
    y: bands.y.map(clearOf('row', box.minY, box.maxY)),
  }
}

/** The middle of what a hooping sews within its field: its number is shown there. */
export function territoryCentre(layout: MultiHoopLayout, hooping: Hooping): Point {
  const joins = effectiveJoins(layout)
  const field = hoopingRect(layout, hooping)
  const middle = (axis: Axis, line: number) => {
    const [start, end] = rectSpan(field, axis)
    const joinAt = (index: number, without: number) =>
      Number.isFinite(joins[axis][index]) ? joins[axis][index] : without
    return (Math.max(start, joinAt(line - 1, start)) + Math.min(end, joinAt(line, end))) / 2
  }
  return { x: middle('x', hooping.col), y: middle('y', hooping.row) }
}
