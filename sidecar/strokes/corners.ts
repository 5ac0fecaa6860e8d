// Corners that run into a letter: there strokes meet, or a stroke bends sharply.
import type { Point } from '../../src/shared/geometry/point'
import { vectorBetween, vectorCross, vectorUnit } from '../../src/shared/geometry/vector'
import { type Bend, pointAlong, ringBends, sharpestNodes } from './bends'
import type { Node } from './nodes'

export type Rings = readonly (readonly Node[])[]

/** A node of a letter, by its ring and its place in it. */
export interface NodePlace {
  ring: number
  node: number
}

export interface Corner extends NodePlace {
  point: Point
  bend: Bend
  /** How much the edge before it and the one after it curve, 0 for straight ones. */
  curves: { into: number; out: number }
}

/** Corners bend by at least this much, measured so far to either side, in stroke widths. */
const LEAST_BEND = (40 * Math.PI) / 180
const BEND_REACH = 0.18
/** The inside of a tight curve bends less the nearer one looks; a corner doesn't, unless it is rounded and sharp. */
const NEAR_REACH = 0.06
const NEAR_SHARE = 0.75
const SHARP_BEND = (80 * Math.PI) / 180
const CORNERS_APART = 0.25
/** So far away an edge is looked at to see whether it curves. */
const EDGE_REACH = 0.8

export const innerCorners = (rings: Rings, width: number): Corner[] =>
  rings.flatMap((points, ring) => {
    const bends = ringBends(points, BEND_REACH * width)
    const near = ringBends(points, NEAR_REACH * width)
    const sharp = sharpestNodes(
      points,
      bends.map(({ turn }, i) => (-turn > SHARP_BEND || near[i].turn <= NEAR_SHARE * turn ? -turn : 0)),
      LEAST_BEND,
      CORNERS_APART * width,
    )
    return sharp.map((node): Corner => {
      const point = points[node]
      const { into, out } = bends[node]
      const before = vectorUnit(vectorBetween(pointAlong(points, node, -EDGE_REACH * width), point))
      const after = vectorUnit(vectorBetween(point, pointAlong(points, node, EDGE_REACH * width)))
      const curves = { into: Math.abs(vectorCross(before, into)), out: Math.abs(vectorCross(out, after)) }
      return { ring, node, point, bend: bends[node], curves }
    })
  })
