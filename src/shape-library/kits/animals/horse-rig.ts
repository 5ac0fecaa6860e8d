// Horses are put together from legs that bend at their joints and heads that are drawn once. They face right and stand
// on the line y = 0. An outline takes a run of the nodes of each leg: k`…, ${leg(FORE, 21, -36).slice(0, 18)}, …`.
import { angleVector } from '../../../shared/geometry/angle'
import type { Point } from '../../../shared/geometry/point'
import { dot, k, type Node, type Piece } from '../../drawing'

export interface Leg {
  /** Where it bends: at the hip, the knee and the fetlock. */
  readonly joints: Piece
  /**
   * Its edge, down the front, along the sole and up the back: thigh, knee, shank, fetlock, hoof, and back to the thigh.
   * Half of a joint's bend turns the runs at the knee and at the fetlock.
   */
  readonly edge: readonly Piece[]
}

export const FORE: Leg = {
  joints: k`0 0, 0.2 18.3, 0 30.2`,
  edge: [
    k`4.8 -3, 4 5, 3.1 14.5`,
    k`2.8 18`,
    k`2.55 22, 2.4 27`,
    k`2.4 29.6`,
    k`3 32, 3.6 33.2, 5.3 36 c, -0.5 36 c, -0.9 34.4, -1.3 32.6`,
    k`-2.6 30.6 c`,
    k`-2.15 27, -2.1 22`,
    k`-2.25 18.5`,
    k`-2.4 14.5, -3.2 5, -4.6 -2`,
  ],
}

export const HIND: Leg = {
  joints: k`0 0, -6.4 16.5, -6.3 31.5`,
  edge: [
    k`6.5 -2, 3 5, -1 12`,
    k`-3.6 16 c`,
    k`-4.2 21.5, -4.3 28`,
    k`-4.1 31.2 c`,
    k`-3.3 34, -2.6 35.4, -1 38 c, -7 38 c, -7.3 36.4, -7.7 34.4`,
    k`-9 31.8 c`,
    k`-8.6 28, -8.6 20.5`,
    k`-10 13.5 c`,
    k`-9.3 8.5, -10.2 3, -11.8 -4`,
  ],
}

const turned = (degrees: number, { x, y }: Point): Point => {
  const along = angleVector(degrees)
  return { x: x * along.x - y * along.y, y: x * along.y + y * along.x }
}

/** The 20 nodes of a leg whose hip is there, bent at its joints; positive angles swing it back. */
export function leg(
  { joints, edge }: Leg,
  x: number,
  y: number,
  bends: readonly [hip: number, knee: number, foot: number] = [0, 0, 0],
): Node[] {
  const turns = [bends[0], bends[0] + bends[1], bends[0] + bends[1] + bends[2]]
  const places: Point[] = [{ x, y }]
  for (const i of [1, 2]) {
    const bone = turned(turns[i - 1], {
      x: joints.nodes[i].x - joints.nodes[i - 1].x,
      y: joints.nodes[i].y - joints.nodes[i - 1].y,
    })
    places.push({ x: places[i - 1].x + bone.x, y: places[i - 1].y + bone.y })
  }
  return edge.flatMap((run, i) => {
    const step = Math.min(i, edge.length - 1 - i) / 2
    const joint = Math.ceil(step)
    const turn = turns[joint] - (joint - step) * bends[joint]
    return run.nodes.map((node): Node => {
      const from = joints.nodes[joint]
      const way = turned(turn, { x: node.x - from.x, y: node.y - from.y })
      return { ...node, x: places[joint].x + way.x, y: places[joint].y + way.y }
    })
  })
}

/** The same leg, wider or shorter. */
export const legScaled = ({ joints, edge }: Leg, across: number, down = 1): Leg => ({
  joints: joints.scaled(across, down),
  edge: edge.map((run) => run.scaled(across, down)),
})

export interface Head {
  /** From the poll over the ears to the muzzle. */
  readonly top: Piece
  /** From the muzzle along the jaw to the throat. */
  readonly under: Piece
  readonly eye: Piece
  readonly nostril: Piece
}

/** The poll is at the origin, the muzzle to the right. */
export const HEAD: Head = {
  top: k`0 -1.2, 0 -3.6, -1.6 -6.6, -1.4 -10.4 c, 2 -8.4, 3.8 -5 c, 5.2 -8.4, 8.2 -9.8 c, 8.8 -6.8, 7.8 -5, 12.5 -4.6,
    18 -3.9, 22 -3.2, 24 -1.6`,
  under: k`24.6 0.4, 23.6 2.2, 22 2.6 c, 22.8 3.6, 21.2 5.2, 14.5 7.1, 6.8 8.8`,
  eye: dot(8.8, -1.4, 1.8, 1.4),
  nostril: dot(20.8, -0.9, 1.15, 0.62, -28),
}

/** Fine, with a dished nose and both ears. */
export const ARAB_HEAD: Head = {
  top: k`0 -1, 0.4 -3.4, -1 -7, -1.2 -10.4 c, 2 -7.6, 3.4 -5.4 c, 3.6 -8.6, 5 -11.4 c, 7 -7.8, 6.8 -4.8,
    9.4 -5.2, 12.4 -3.4, 15.6 -2.2, 18.4 -2.8, 20.8 -2.2, 22 -0.2`,
  under: k`22 1.8, 20.8 3, 20.6 4.4, 18.4 5.2, 13.4 6.2, 9.6 9.2, 4.6 9.6`,
  eye: dot(9.8, -1.2, 1.5),
  nostril: dot(18.8, 0, 1.25, 0.68, -32),
}

/** Short, with a round forehead and a small muzzle. */
export const FOAL_HEAD: Head = {
  top: k`0 -1, -1 -4.4, -3 -8, -2.8 -12.4 c, 1.4 -10.4, 3.6 -6.2 c, 5.6 -10, 9 -12.2 c, 9.8 -8, 8.6 -5.8, 12 -4.4,
    15.4 -1.6,
    18.6 -0.2, 21.4 0.8`,
  under: k`23.4 3, 22.8 6.2, 20.6 7.6 c, 20.4 9, 17.6 9.4, 12 9.4, 5 11`,
  eye: dot(10.4, -0.2, 1.9, 1.7),
  nostril: dot(20.4, 3.4, 0.9, 0.72, -25),
}

/** A head by its poll. */
export const headAt = (head: Head, x: number, y: number, degrees: number, scale = 1.34): Head => ({
  top: head.top.at(x, y, degrees, scale),
  under: head.under.at(x, y, degrees, scale),
  eye: head.eye.at(x, y, degrees, scale),
  nostril: head.nostril.at(x, y, degrees, scale),
})

/** The back from the croup to the withers. */
export const TOPLINE = k`-29.5 -62.6, -13 -61.8, 1 -60.2, 10 -61.4, 15.5 -64.5`
