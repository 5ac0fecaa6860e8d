import { columnRails } from '../../../src/shared/document/satin-column'
import { boxExpanded, boxesMeet, pointsBox } from '../../../src/shared/geometry/box'
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionContains } from '../../../src/shared/geometry/regions/region'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { vectorBetween, vectorScaled, vectorSum, vectorUnit } from '../../../src/shared/geometry/vector'
import { coveredArea } from '../../../src/shared/overlap/thread-areas'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import { isLiveLetter } from '../../../src/shared/repairs/shape-measures'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say, told } from '../say'

const MEETS_MM = 0.5
const INTO_MM = 0.6
/** In something thinner the end would come out on the far side. */
const LEAST_DEPTH_MM = 1.2
/** Steps along the column's course, in document units. */
const STEP = 0.5

/** A column's end that meets another object runs into it, so that the join can't open when the thread pulls. */
export const satinJoinExtender: Repair = ({ targets, shapes }) => {
  const columns = targets.filter(({ type, manualStitches }) => type === 'satinColumn' && !manualStitches)
  if (!columns.length) return refused(say('selectColumnToJoin'))
  const found = { joined: 0, thin: 0, open: 0 }
  let moved = 0
  let count = 0
  const changes = columns.flatMap((column): ChangeOf<'rails'>[] => {
    // The strokes of a letter meet as its font wants them to.
    if (isLiveLetter(column)) {
      found.joined++
      return []
    }
    const rails = columnRails(column)
    if (!rails || rails.railA.length < 2 || rails.railB.length < 2) return []
    const near = boxExpanded(pointsBox(column.points)!, 2 * UNITS_PER_MM)
    const others = shapes
      .filter(
        ({ id, points }) => id !== column.id && points.length > 2 && boxesMeet(near, pointsBox(points)!),
      )
      .map(coveredArea)
      .filter(({ length }) => length > 0)
    const fresh = { railA: [...rails.railA], railB: [...rails.railB] }
    let isChanged = false
    for (const isStart of [true, false]) {
      const end = (rail: readonly Point[]) => (isStart ? 0 : rail.length - 1)
      const [a, b] = [rails.railA[end(rails.railA)], rails.railB[end(rails.railB)]]
      const inner = innerMiddle(rails.railA, rails.railB, isStart)
      const course = vectorUnit(vectorBetween(inner, pointMiddle(a, b)))
      const run = others.map((area) => runInto(area, pointMiddle(a, b), course))
      if (run.includes('joined')) found.joined++
      else if (run.some((one) => typeof one === 'number')) {
        const by = Math.min(...run.filter((one) => typeof one === 'number'))
        fresh.railA[end(rails.railA)] = vectorSum(a, vectorScaled(course, by))
        fresh.railB[end(rails.railB)] = vectorSum(b, vectorScaled(course, by))
        moved = Math.max(moved, by / UNITS_PER_MM)
        count++
        isChanged = true
      } else if (run.includes('thin')) found.thin++
      else found.open++
    }
    return isChanged ? [{ kind: 'rails', shapeId: column.id, ...fresh }] : []
  })
  if (!changes.length) {
    const { joined, thin } = found
    if (joined && thin) return refused(say('endsJoinedOrThin'))
    if (joined) return refused(say('endsAlreadyJoined', { mm: told(INTO_MM) }))
    if (thin) return refused(say('metTooThin'))
    return refused(say(columns.length === 1 ? 'bothEndsMeetOpenCloth' : 'endsMeetOpenCloth'))
  }
  const left = leftNote(targets.length - changes.length)
  return applied(changes, say('ranColumnEnds', { count, mm: told(INTO_MM), moved: told(moved) }), left)
}

/** The middle of the column a little way in from its end. */
function innerMiddle(railA: readonly Point[], railB: readonly Point[], isStart: boolean): Point {
  const at = (rail: readonly Point[], i: number) => rail[isStart ? i : rail.length - 1 - i]
  const end = pointMiddle(at(railA, 0), at(railB, 0))
  const count = Math.min(railA.length, railB.length)
  for (let i = 1; i < count; i++) {
    const middle = pointMiddle(at(railA, i), at(railB, i))
    if (pointDistance(middle, end) > UNITS_PER_MM || i === count - 1) return middle
  }
  return end
}

/** How far an end has to go straight on to reach into an area; null when it doesn't meet it. */
function runInto(area: readonly Region[], end: Point, course: Point): number | 'joined' | 'thin' | null {
  const isIn = (way: number) => {
    const point = vectorSum(end, vectorScaled(course, way))
    return area.some((region) => regionContains(region, point))
  }
  const into = INTO_MM * UNITS_PER_MM
  const depth = LEAST_DEPTH_MM * UNITS_PER_MM
  let entry = 0
  if (isIn(0)) {
    while (entry > -into && isIn(entry - STEP)) entry -= STEP
    if (entry <= -into) return 'joined'
  } else {
    while (entry <= MEETS_MM * UNITS_PER_MM && !isIn(entry)) entry += STEP
    if (!isIn(entry)) return null
  }
  for (let way = entry; way < entry + depth; way += STEP) if (!isIn(way)) return 'thin'
  // A step of the search is no distance that thread could tell.
  const by = entry + into
  return by <= STEP ? 'joined' : by
}
