// Doors and windows, as holes of a wall.
import { arc, box, k, type Piece } from '../drawing'

/** An arched door with its sill; the wall goes on below it. */
export const archedDoor = (x: number, width: number, top: number, sill = -5): Piece =>
  k`${x - width} ${sill} c, ${x - width} ${top + width} c, ${arc(width, 180, 360, 8, x, top + width)}, ${x + width} ${sill} c`

/** A window in four panes. */
export const panes = (x: number, y: number, width: number, height: number, bar = 3): Piece[] => {
  const [across, down] = [(width - bar) / 2, (height - bar) / 2]
  return [
    [x, y],
    [x + across + bar, y],
    [x, y + down + bar],
    [x + across + bar, y + down + bar],
  ].map(([left, top]) => box(left, top, left + across, top + down))
}
