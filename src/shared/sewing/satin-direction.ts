import { DEFAULT_MAX_STITCH_MM } from '../document/settings/stitch-lengths'
import { angleWithin, lineAngleDifference } from '../geometry/angle'
import { boxIsUpright, pointsBox } from '../geometry/box'
import { convexHull, smallestRectangle } from '../geometry/hull'
import type { Point } from '../geometry/point'
import { ringArea } from '../geometry/ring'
import { pointsAlongAcross, rowCrossings } from '../geometry/row-crossings'

/** How long the smallest enclosing rectangle must be, in widths, for a satin to follow its own axis. */
const SATIN_AXIS_MIN_ASPECT = 1.3
/** An axis this close to the box direction, in degrees, takes the box direction. */
const SATIN_AXIS_SNAP_DEG = 5
/** The share of its hull that an outline must fill to follow its own axis. */
const SATIN_AXIS_MIN_SOLIDITY = 0.9
/** The spacing of the chords that count stitch splits, in millimetres. */
const SATIN_CHORD_STEP_MM = 0.5

/**
 * The direction of the stitches of a satin region that sets none, from 0 up to 180. Stitches run across the shorter
 * side of the box, or across a slanted bar's own axis when that saves splits.
 */
export function autoSatinDirectionDeg(points: readonly Point[]): number {
  const box = pointsBox(points)
  const boxDirection = box && boxIsUpright(box) ? 0 : 90

  const hull = convexHull(points)
  const rectangle = smallestRectangle(hull)
  if (!rectangle || rectangle.shortSide <= 1e-9) return boxDirection
  if (rectangle.longSide < SATIN_AXIS_MIN_ASPECT * rectangle.shortSide) return boxDirection

  const axisDirection = angleWithin(rectangle.angle + 90, 180)
  if (lineAngleDifference(axisDirection, boxDirection) <= SATIN_AXIS_SNAP_DEG) return boxDirection

  const hullArea = ringArea(hull)
  if (hullArea > 1e-9 && ringArea(points) / hullArea < SATIN_AXIS_MIN_SOLIDITY) return boxDirection

  const saved = satinChordSplits(points, boxDirection) - satinChordSplits(points, axisDirection)
  return saved > 0 ? axisDirection : boxDirection
}

/** How many extra needle points stitches in this direction need when every stitch over 8 mm is split. */
function satinChordSplits(points: readonly Point[], directionDeg: number): number {
  const ring = pointsAlongAcross(points, directionDeg)
  const lowest = ring.across.reduce((least, across) => Math.min(least, across), Infinity)
  const highest = ring.across.reduce((most, across) => Math.max(most, across), -Infinity)
  if (!(highest > lowest)) return 0
  const chords = rowCrossings([ring], {
    first: lowest + SATIN_CHORD_STEP_MM / 2,
    step: SATIN_CHORD_STEP_MM,
    count: Math.floor((highest - lowest) / SATIN_CHORD_STEP_MM) + 1,
  })
  let splits = 0
  for (const chord of chords) {
    for (let i = 1; i < chord.length; i += 2) {
      splits += Math.max(0, Math.ceil((chord[i] - chord[i - 1]) / DEFAULT_MAX_STITCH_MM - 1e-9) - 1)
    }
  }
  return splits
}
