// Arrows and the like, which lie on the path that bears them: at its ends, or at its nodes.
import type { Path2D } from '@napi-rs/canvas'
import { lineAngleDifference, vectorAngle } from '../../../src/shared/geometry/angle'
import type { Point } from '../../../src/shared/geometry/point'
import {
  pointTransformed,
  transformMove,
  transformRotation,
  transformScale,
  transformSequence,
} from '../../../src/shared/geometry/transform'
import { type Vector, vectorBetween, vectorSum, vectorUnit } from '../../../src/shared/geometry/vector'
import type { Figure } from './figure'
import { pathSegments } from './flat-lines'
import { lengthOf } from './lengths'
import { type Place, placeInPort } from './place'
import type { Reading } from './reading'
import { portTransform } from './transforms'
import type { Element } from './xml-tree'

const BEARS_MARKERS = new Set(['path', 'line', 'polyline', 'polygon'])
const MARKERS = ['marker-start', 'marker-mid', 'marker-end'] as const

interface MarkerPlace {
  readonly marker: (typeof MARKERS)[number]
  readonly at: Point
  /** In degrees: along the path, and halfway between both ways at a node. */
  readonly direction: number
}

/**
 * Each place looks up its own property first and falls back to the shorthand `marker`. The path is
 * walked only when at least one of the three names leads to a marker.
 */
export function markersOn(shape: Element, path: Path2D, place: Place, reading: Reading): Figure[] {
  const { style } = place
  const markerOf = (name: MarkerPlace['marker']) => reading.helper(style[name] || style.marker, 'marker')
  if (!BEARS_MARKERS.has(shape.name) || !MARKERS.some(markerOf)) return []
  return markerPlaces(path).flatMap((spot) => {
    const marker = markerOf(spot.marker)
    return marker ? markerFigures(marker, spot, place, reading) : []
  })
}

function markerFigures(marker: Element, spot: MarkerPlace, place: Place, reading: Reading): Figure[] {
  const { attributes } = marker
  const length = (key: string, usual: number) => lengthOf(attributes.get(key), usual) ?? usual
  // Percentages are shares of the usual size: a markerWidth of 50% gives 1.5.
  const port = { x: 0, y: 0, width: length('markerWidth', 3), height: length('markerHeight', 3) }
  if (!(port.width > 0 && port.height > 0)) return []
  const anchor = { x: length('refX', 0), y: length('refY', 0) }
  // The reference point is written in the marker's own units, so it has to go through the port's
  // transform before it can be moved to the node.
  const { x, y } = pointTransformed(anchor, portTransform(port, attributes))
  const orient = attributes.get('orient') ?? '0'
  const isTurnedBack = orient === 'auto-start-reverse' && spot.marker === 'marker-start'
  // An arrow at the start with a path direction of 30 is turned to 210 under auto-start-reverse,
  // but stays at 30 under plain auto. Text that is no number becomes no turn below.
  const angle = orient.startsWith('auto')
    ? spot.direction + (isTurnedBack ? 180 : 0)
    : Number.parseFloat(orient)
  const isScaled = attributes.get('markerUnits') !== 'userSpaceOnUse'
  // Under a stroke of width 2, a marker of the usual width 3 covers 6 units.
  const size = isScaled ? (lengthOf(place.style['stroke-width'], place.within.width) ?? 1) : 1
  // The order matters: with the reference point at the origin first, scaling and turning leave it
  // there, and it lands exactly on the node.
  const transform = transformSequence(
    transformMove(-x, -y),
    transformScale(size, size),
    transformRotation(angle || 0),
    transformMove(spot.at.x, spot.at.y),
    place.transform,
  )
  const laid = { ...place, transform, style: reading.drawing.ownStyle(marker), borne: place.style }
  return reading.inside(marker, placeInPort(laid, port, marker), (inside) =>
    reading.figuresOf(marker.children, inside, reading),
  )
}

interface Node {
  readonly at: Point
  readonly into?: Vector
  /**
   * Filled in only when the next segment is read; it stays unset where a subpath ends.
   */
  out?: Vector
  /** An arc comes as many curves: nodes between them are none of the drawing's. */
  readonly endsPiece: boolean
}

/** In degrees. */
const SMOOTH = 1

function markerPlaces(path: Path2D): MarkerPlace[] {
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
    // With the current point in front, the first and last pairs give the directions at both ends,
    // for curves too: from 0,0 by 10,0 to 10,10 leaves along x and arrives along y.
    const way = [last?.at ?? start, ...(command === 'Z' ? [start] : points)]
    const end = way.length - 1
    if (last) last.out = vectorBetween(way[0], way[1])
    nodes.push({ at: way[end], into: vectorBetween(way[end - 1], way[end]), endsPiece: command === 'Q' })
  }
  // Nodes with only one way are kept, so the ends of open subpaths stay.
  const drawn = nodes.filter(({ endsPiece, into, out }) => {
    const isWithinArc = endsPiece && into && out
    return !isWithinArc || lineAngleDifference(vectorAngle(into), vectorAngle(out)) > SMOOTH
  })
  return drawn.map(({ at, into, out }, i) => {
    // Unit vectors let a long and a short segment count alike: 10,0 and then 0,1 give 45 degrees.
    const ways = [into, out].flatMap((way) => (way ? vectorUnit(way) : []))
    // Counted over all subpaths together: where one ends and another begins, both nodes are mid. A
    // lone node is a start.
    const marker = i === 0 ? 'marker-start' : i === drawn.length - 1 ? 'marker-end' : 'marker-mid'
    return { marker, at, direction: vectorAngle(ways.reduce(vectorSum, { x: 0, y: 0 })) }
  })
}
