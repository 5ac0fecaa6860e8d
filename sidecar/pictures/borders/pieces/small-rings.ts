import { type Point, pointDistance } from '../../../../src/shared/geometry/point'
import { polylineResampled } from '../../../../src/shared/geometry/polyline'
import { ringArea, ringLength } from '../../../../src/shared/geometry/ring'
import { vectorBetween, vectorCross, vectorUnit } from '../../../../src/shared/geometry/vector'
import { lineCorners } from './corners'
import { type DrawnPiece, drawnPiece } from './drawn-piece'

/** In pixels. A longer ring tells its corners and curves by itself. */
const SHORT_RING = 150
/** The same for a stroke, a mouth or a brow. What fills less than this share of a circle with its edge isn't round. */
const SHORT_STROKE = 80
const LEAST_ROUND = 0.6

/** Corners and curves are judged on a ring with so many points, however few pixels it has. What follows is counted in them. */
const RING_POINTS = 150
const RULES = {
  nearest: 8,
  turn: 0.8,
  straight: false,
  cornerTurn: 70,
  cornerLength: 7,
  isRagged: true,
}
const TOLERANCE = 1.2
/** Of a stroke's width: a mouth and a brow keep theirs. */
const WIDTH_SHARE = 0.15

/** A hexagon is nearly as round as an eye, but has straight sides: they bend by less than this share of their length. A circle's would by 0.13. */
const POLYGON = { mostSides: 6, turn: 45, cornerLength: 8, shortest: 10, bend: 0.04 }

export function isSmallRing(line: readonly Point[]): boolean {
  if (line.length <= 3 || line.length >= SHORT_RING) return false
  if (isPolygon(line)) return false
  return line.length < SHORT_STROKE || (4 * Math.PI * ringArea(line)) / ringLength(line) ** 2 >= LEAST_ROUND
}

function isPolygon(line: readonly Point[]): boolean {
  const corners = lineCorners(line, true, POLYGON.turn, POLYGON.cornerLength)
  if (corners.length < 3 || corners.length > POLYGON.mostSides) return false
  return corners.every((from, i) => {
    const to = corners[(i + 1) % corners.length]
    const count = (to.index - from.index + line.length) % line.length
    const length = pointDistance(from.place, to.place)
    if (length < POLYGON.shortest) return false
    const way = vectorUnit(vectorBetween(from.place, to.place))
    // near the corners a side is rounded
    for (let step = Math.ceil(count / 4); step <= (3 * count) / 4; step++) {
      const off = vectorCross(way, vectorBetween(from.place, line[(from.index + step) % line.length]))
      if (Math.abs(off) > POLYGON.bend * length) return false
    }
    return true
  })
}

/**
 * A closed line of few pixels, such as that round an eye or a mouth: its pixels look as if it were all corners, and where a stroke
 * ends round they would make a spike of it.
 */
export function drawnSmallRing(line: readonly Point[]): DrawnPiece {
  const scale = RING_POINTS / ringLength(line)
  const fine = polylineResampled([...line, line[0]], RING_POINTS + 1)
    .slice(0, -1)
    .map(({ x, y }) => ({ x: x * scale, y: y * scale }))
  const width = (2 * ringArea(line)) / ringLength(line)
  const tolerance = Math.min(TOLERANCE, WIDTH_SHARE * width * scale)
  const { nodes, corners } = drawnPiece(fine, true, { ...RULES, tolerance })
  return { nodes: nodes.map(({ x, y }) => ({ x: x / scale, y: y / scale })), corners }
}
