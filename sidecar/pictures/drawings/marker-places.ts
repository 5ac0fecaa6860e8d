// Where the markers of a path stand, and where they look: arrows at its ends, or stars at its nodes.
import type { Path2D } from '@napi-rs/canvas'
import { lineAngleDifference, vectorAngle } from '../../../src/shared/geometry/angle'
import type { Point } from '../../../src/shared/geometry/point'
import { type Vector, vectorBetween, vectorSum, vectorUnit } from '../../../src/shared/geometry/vector'
import { pathSegments } from './flat-lines'

export const MARKERS = ['marker-start', 'marker-mid', 'marker-end'] as const

export interface MarkerPlace {
  readonly marker: (typeof MARKERS)[number]
  readonly at: Point
  /** In degrees: along the path, and halfway between both ways at a node. */
  readonly direction: number
}

interface Node {
  readonly at: Point
  readonly into?: Vector
  out?: Vector
  /** An arc comes as many curves: nodes between them are none of the drawing's. */
  readonly endsPiece: boolean
}

/** In degrees. */
const SMOOTH = 1

export function markerPlaces(path: Path2D): MarkerPlace[] {
  const nodes: Node[] = []
  let start: Point = { x: 0, y: 0 }
  for (const { command, points } of pathSegments(path)) {
    const last = nodes[nodes.length - 1]
    if (command === 'M') {
      start = points[0]
      nodes.push({ at: start, endsPiece: false })
      continue
    }
    // A closed path already comes back to its start.
    if (command === 'Z' && last?.into) continue
    const way = [last?.at ?? start, ...(command === 'Z' ? [start] : points)]
    const end = way.length - 1
    if (last) last.out = vectorBetween(way[0], way[1])
    nodes.push({ at: way[end], into: vectorBetween(way[end - 1], way[end]), endsPiece: command === 'Q' })
  }
  const drawn = nodes.filter(({ endsPiece, into, out }) => {
    const isWithinArc = endsPiece && into && out
    return !isWithinArc || lineAngleDifference(vectorAngle(into), vectorAngle(out)) > SMOOTH
  })
  return drawn.map(({ at, into, out }, i) => {
    const ways = [into, out].flatMap((way) => (way ? vectorUnit(way) : []))
    const marker = i === 0 ? 'marker-start' : i === drawn.length - 1 ? 'marker-end' : 'marker-mid'
    return { marker, at, direction: vectorAngle(ways.reduce(vectorSum, { x: 0, y: 0 })) }
  })
}
