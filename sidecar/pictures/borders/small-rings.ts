import type { Point } from '../../../src/shared/geometry/point'
import { polylineResampled } from '../../../src/shared/geometry/polyline'
import { ringArea, ringLength } from '../../../src/shared/geometry/ring'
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

export function isSmallRing(line: readonly Point[]): boolean {
  if (line.length <= 3 || line.length >= SHORT_RING) return false
  return line.length < SHORT_STROKE || (4 * Math.PI * ringArea(line)) / ringLength(line) ** 2 >= LEAST_ROUND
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
