// The line on which two neighbouring columns or rows of hoopings meet. It never runs back, so that every place of the
// cloth lies clearly before it or after it. Past its ends it goes straight on.
import type { Pair, Point } from '../../../src/shared/geometry/point'

/** Of the joins between columns the way is down the design, of those between rows from left to right. */
export type JoinAxis = 'x' | 'y'

export interface Join {
  /** How far along its way each point lies, never less than the one before. */
  along: readonly number[]
  across: readonly number[]
}

export interface Joins {
  /** Between columns, from left to right. */
  x: readonly Join[]
  /** Between rows, from top to bottom. */
  y: readonly Join[]
}

export const joinPoint = (axis: JoinAxis, along: number, across: number): Point =>
  axis === 'x' ? { x: across, y: along } : { x: along, y: across }

/** How far across its way the join lies there. */
export function joinAcross({ along, across }: Join, place: number): number {
  let low = 0
  let high = along.length
  while (low < high) {
    const middle = (low + high) >> 1
    if (along[middle] > place) high = middle
    else low = middle + 1
  }
  if (low === 0) return across[0]
  if (low === along.length) return across[low - 1]
  const share = (place - along[low - 1]) / (along[low] - along[low - 1])
  return across[low - 1] + (across[low] - across[low - 1]) * share
}

/** The join from edge to edge of the layout, as it is drawn. The middle one of its points is the handle to drag it by. */
export function joinLine(join: Join, axis: JoinAxis, start: number, end: number): Pair[] {
  const line = [start, end].map((along): [number, number] => [along, joinAcross(join, along)])
  const inner = join.along.flatMap((along, i): [number, number][] =>
    along > start && along < end ? [[along, join.across[i]]] : [],
  )
  const middle = (start + end) / 2
  line.splice(1, 0, ...(inner.length ? inner : [[middle, joinAcross(join, middle)] as [number, number]]))
  return line.map(([along, across]) => {
    const { x, y } = joinPoint(axis, along, across)
    return [x, y]
  })
}
