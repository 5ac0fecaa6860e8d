/*
 * Straightens the wobbly stretches of open lines and leaves their real bends alone. Each line is
 * split at its sharp corners, and a stretch between two corners loses its inner points when it is
 * long enough and strays visibly, but not far, from the straight way. The strays that come back
 * with the new line decide whether the shape changes at all, and feed the message.
 */
import { turnAngle } from '../../../src/shared/geometry/angle'
import type { CurvePoint } from '../../../src/shared/geometry/curve-nodes'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineSimplifiedNodes } from '../../../src/shared/geometry/polyline-simplified'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import { isEditableLine } from '../../../src/shared/sewing/body-kind'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say, told } from '../say'
import { outlineChange, sewnLine } from '../sewn-line'

/** A line that strays farther is meant to bend. */
const STRAY_MM = 0.5
const SHORTEST_COURSE_MM = 5
/** What strays less is straight to the eye. */
const SEEN_MM = 0.05
/** A straight course ends at a corner; a bend that goes on after it is a curve. */
const CORNER_DEG = 25

/** Wobbly lines that should be straight become straight. */
export const ironOutLines: Repair = ({ targets }) => {
  const lines = targets.filter((shape) => isEditableLine(shape) && shape.points.length > 2)
  // Asked of all targets, so a line of two points is reported as already smooth, not as a wrong
  // selection.
  if (!targets.some(isEditableLine)) return refused(say('selectLineToIron'))
  let stretches = 0
  let strayed = 0
  const changes = lines.flatMap((shape): ChangeOf<'geometry'>[] => {
    const line = sewnLine(shape)
    const ironed = ironedLine(line)
    if (!ironed.strays.length) return []
    stretches += ironed.strays.length
    strayed = Math.max(strayed, ...ironed.strays)
    return [outlineChange(shape, ironed.line)]
  })
  if (!changes.length) return refused(say('linesAlreadySmooth'))
  const ironed = say('clauses.stretches', { count: stretches, mm: told(strayed / UNITS_PER_MM) })
  const left = leftNote(targets.length - changes.length)
  return applied(changes, say('ironedLines', { count: changes.length, detail: ironed }), left)
}

function ironedLine(line: readonly CurvePoint[]): { line: CurvePoint[]; strays: number[] } {
  const points = line.map(({ point }) => point)
  const corners = courseEnds(points)
  const kept: CurvePoint[] = []
  const strays: number[] = []
  // Each stretch adds its first point but not its last, which the next one adds; the very last
  // point is added on return.
  for (let i = 1; i < corners.length; i++) {
    const [from, to] = [corners[i - 1], corners[i]]
    const [a, b] = [points[from], points[to]]
    // The 0 stands in when no points lie between the two corners.
    const stray = Math.max(0, ...points.slice(from + 1, to).map((point) => segmentDistance(a, b, point)))
    const isCourse = pointDistance(a, b) >= SHORTEST_COURSE_MM * UNITS_PER_MM
    // A stray of 0.3 mm is ironed out. One of 0.03 mm is left as it is, and so is one of 0.8 mm,
    // which is a curve.
    const isWobbly = stray > SEEN_MM * UNITS_PER_MM && stray <= STRAY_MM * UNITS_PER_MM
    if (isCourse && isWobbly) {
      strays.push(stray)
      kept.push({ point: a, kind: 'corner' })
    } else kept.push(...line.slice(from, to))
  }
  return { line: [...kept, { point: points[points.length - 1], kind: 'corner' }], strays }
}

/** The ends of the line, and the corners between its courses. */
function courseEnds(points: readonly Point[]): number[] {
  // These are indices into points. Dropping the gentle ones joins their courses, so a long soft
  // bend becomes one stretch that strays too far to be straightened.
  const rough = polylineSimplifiedNodes(points, STRAY_MM * UNITS_PER_MM)
  return rough.filter((node, i) => {
    if (i === 0 || i === rough.length - 1) return true
    return Math.abs(turnAngle(points[rough[i - 1]], points[node], points[rough[i + 1]])) >= CORNER_DEG
  })
}
