import type { Point } from '../../../src/shared/geometry/point'
import { polylineResampled } from '../../../src/shared/geometry/polyline'
import { ringArea, ringLength } from '../../../src/shared/geometry/ring'
import { type DrawnPiece, drawnPiece } from './drawn-piece'

/** In pixels. A longer ring tells its corners and curves by itself. */
const SHORT_RING = 150
/** The share of a circle's area that a round feature fills with its edge: an eye does, a pen stroke and a frame's inside don't. */
const LEAST_ROUND = 0.6

/** Corners and curves are judged on a ring with so many points, however few pixels it has. What follows is counted in them. */
const RING_POINTS = 150
const RULES = {
  nearest: 8,
  tolerance: 1.2,
  turn: 0.8,
  straight: false,
  cornerTurn: 70,
  cornerLength: 7,
  isRagged: true,
}

export function isSmallAndRound(line: readonly Point[]): boolean {
  if (line.length <= 3 || line.length >= SHORT_RING) return false
  return (4 * Math.PI * ringArea(line)) / ringLength(line) ** 2 >= LEAST_ROUND
}

/** A closed line of few pixels, such as that round an eye: pixels judge it as if it were all corners. */
export function drawnSmallRing(line: readonly Point[]): DrawnPiece {
  const scale = RING_POINTS / ringLength(line)
  const fine = polylineResampled([...line, line[0]], RING_POINTS + 1)
    .slice(0, -1)
    .map(({ x, y }) => ({ x: x * scale, y: y * scale }))
  const { nodes, corners } = drawnPiece(fine, true, RULES)
  return { nodes: nodes.map(({ x, y }) => ({ x: x / scale, y: y / scale })), corners }
}
