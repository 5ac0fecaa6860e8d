import type { Point } from './point'

/** A coordinate on the grid of the machine, whole document units; an exact half goes to the even neighbour. */
export function machineGrid(value: number): number {
  const below = Math.floor(value)
  const rest = value - below
  const up = rest > 0.5 || (rest === 0.5 && below % 2 !== 0)
  return up ? below + 1 : below + 0
}

export const sameMachineHole = (p: Point, q: Point): boolean =>
  machineGrid(p.x) === machineGrid(q.x) && machineGrid(p.y) === machineGrid(q.y)
