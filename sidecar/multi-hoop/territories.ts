// What lies between the joins: one territory for each cell of the grid. The outer ones reach outward without end. Islands are
// territories of their own, behind those of the cells.
import { type Box, boxContains } from '../../src/shared/geometry/box'
import type { Point } from '../../src/shared/geometry/point'
import { type Join, type JoinAxis, type Joins, joinAcross, joinPoint } from './joins/join'

/** Ground round a letter, which goes to the hooping that sews the letter. */
export interface Island {
  box: Box
  hooping: number
}

export interface HoopingBorders extends Joins {
  /** Where two of them meet, the first has the ground. */
  islands: readonly Island[]
}

/** A place on a join belongs to the territory before it. */
export function territoryAt({ x: joinsX, y: joinsY, islands }: HoopingBorders, x: number, y: number): number {
  const island = islands.findIndex(({ box }) => boxContains(box, { x, y }))
  if (island >= 0) return (joinsX.length + 1) * (joinsY.length + 1) + island
  let column = 0
  while (column < joinsX.length && x > joinAcross(joinsX[column], y)) column++
  let row = 0
  while (row < joinsY.length && y > joinAcross(joinsY[row], x)) row++
  return row * (joinsX.length + 1) + column
}

/** The rings of all that lies before each join, within a box that is larger than the design. */
export const ringsBefore = (joins: Joins, around: Box): { x: Point[][]; y: Point[][] } => ({
  x: joins.x.map((join) => ringBefore(join, 'x', around.minY, around.maxY, around.minX)),
  y: joins.y.map((join) => ringBefore(join, 'y', around.minX, around.maxX, around.minY)),
})

function ringBefore({ along, across }: Join, axis: JoinAxis, start: number, end: number, far: number) {
  const last = across.length - 1
  return [
    joinPoint(axis, start, far),
    joinPoint(axis, start, across[0]),
    ...along.map((place, i) => joinPoint(axis, place, across[i])),
    joinPoint(axis, end, across[last]),
    joinPoint(axis, end, far),
  ]
}
