// Makes the nodes of an object out of the stroke that a hand drew.
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { polylineStations } from '../../../shared/geometry/polyline'
import { polylineSimplifiedNodes } from '../../../shared/geometry/polyline-simplified'
import { sketchCorners } from './sketch-corners'

/** How far a point that is left out may lie from the outline, in document units. */
const TOLERANCE = 4
/** A stroke that comes back so near to its start is meant to end there. */
const CLOSES_WITHIN = 15
/** The part of a stroke that may run over its beginning. */
const TAIL_SHARE = 0.2

export interface SketchOutline {
  readonly points: readonly Point[]
  readonly cornerNodes: readonly number[]
}

export function sketchOutline(stroke: readonly Point[], isRegion: boolean): SketchOutline {
  const end = isRegion ? closingPoint(stroke) : null
  const drawn = end === null ? stroke : stroke.slice(0, end)
  const nodes =
    end === null
      ? polylineSimplifiedNodes(stroke, TOLERANCE)
      : polylineSimplifiedNodes([...drawn, stroke[0]], TOLERANCE).slice(0, -1)
  return { points: nodes.map((node) => drawn[node]), cornerNodes: sketchCorners(drawn, nodes, isRegion) }
}

/** Where the end of a stroke comes nearest to its start; null when it stays away. */
function closingPoint(stroke: readonly Point[]): number | null {
  const stations = polylineStations(stroke)
  const tail = stations[stations.length - 1] * (1 - TAIL_SHARE)
  let closing: number | null = null
  let nearest = CLOSES_WITHIN
  for (let i = stroke.length - 1; i > 2 && stations[i] > tail; i--) {
    const distance = pointDistance(stroke[i], stroke[0])
    if (distance >= nearest) continue
    nearest = distance
    closing = i
  }
  return closing
}
