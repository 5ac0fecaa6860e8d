import { type CurveLimits, fitCurve } from '../../../../src/shared/geometry/curve-fit'
import type { Point } from '../../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../../src/shared/geometry/polyline'
import { polylineSimplified, ringSimplified } from '../../../../src/shared/geometry/polyline-simplified'
import { lineCorners } from './corners'

/** A piece of border as it is drawn: nodes with a smooth curve between the corners. */
export interface DrawnPiece {
  readonly nodes: readonly Point[]
  readonly corners: readonly boolean[]
}

export interface DrawingRules extends CurveLimits {
  /** Every node is a corner, with straight lines between them. */
  readonly straight: boolean
  /** In degrees: a turn this sharp is a corner. */
  readonly cornerTurn: number
  /** How far along the line a corner is judged, in pixels. */
  readonly cornerLength: number
  /** The stairs of pixels were smoothed away: only what is larger is a corner. */
  readonly isRagged: boolean
}

/** A border was smoothed, and so many of its points beside a corner run round it: they are left out, but no more than this share of a short side. */
const CUT_BY_CORNER = 6
const CUT_SHARE = 0.25

/** An open piece keeps its ends, which are corners. */
export function drawnPiece(line: readonly Point[], closed: boolean, rules: DrawingRules): DrawnPiece {
  if (line.length === 1) return { nodes: line, corners: [true] }
  if (rules.straight) {
    const nodes = closed ? ringSimplified(line, rules.tolerance) : polylineSimplified(line, rules.tolerance)
    return { nodes, corners: nodes.map(() => true) }
  }
  const found = lineCorners(line, closed, rules.cornerTurn, rules.cornerLength, rules.isRagged)
  if (closed && found.length === 0) {
    const nodes = fitCurve(line, true, rules)
    return { nodes, corners: nodes.map(() => false) }
  }

  const count = line.length
  const ends = closed
    ? [...found, { index: found[0].index + count, place: found[0].place }]
    : [{ index: 0, place: line[0] }, ...found, { index: count - 1, place: line[count - 1] }]
  const nodes: Point[] = []
  const corners: boolean[] = []
  for (let i = 1; i < ends.length; i++) {
    const [from, to] = [ends[i - 1], ends[i]]
    const between: Point[] = []
    const cut = Math.max(1, Math.min(CUT_BY_CORNER, Math.floor((to.index - from.index) * CUT_SHARE)))
    for (let index = from.index + cut; index <= to.index - cut; index++) between.push(line[index % count])
    const stretch = evenly([from.place, ...between, to.place])
    const fitted = fitCurve(stretch, false, rules).slice(0, -1)
    nodes.push(...fitted)
    corners.push(...fitted.map((_, k) => k === 0))
  }
  if (!closed) {
    nodes.push(line[count - 1])
    corners.push(true)
  }
  return { nodes, corners }
}

/** The line with its points a pixel apart. */
const evenly = (line: readonly Point[]): Point[] =>
  polylineResampled(line, Math.max(2, Math.round(polylineLength(line)) + 1))
