import { columnRails } from '../../../src/shared/document/satin-column'
import type { Shape } from '../../../src/shared/document/shape'
import { isRegionShape } from '../../../src/shared/document/shape-types'
import { turnAngle } from '../../../src/shared/geometry/angle'
import type { CurvePoint } from '../../../src/shared/geometry/curve-nodes'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { fewestNodes } from '../../../src/shared/geometry/polyline-simplified'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import { isLiveLetter } from '../../../src/shared/repairs/shape-measures'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say, told } from '../say'
import { isCurved, outlineChange, sewnLine } from '../sewn-line'
import { evenLine, evenRails, smoothedLine, totalTurn } from '../smoothing'

/** So far a curve may move. */
const MOST_MOVED = 0.5 * UNITS_PER_MM
/** Tried one after another, in document units: how far around each point the curve is evened out. */
const REACHES = [10, 16, 25, 40, 60]
/** A curve that would turn this much less, in degrees, is lumpy. */
const LUMPY_DEG = 25
/** Large lumps go little by little. */
const MOST_PASSES = 8

interface Evened {
  readonly line: Point[]
  readonly moved: number
}

/** Lumpy curves become one sweep; corners stay. */
export const curveHarmoniser: Repair = ({ targets }) => {
  const curves = targets.filter(
    (shape) =>
      !shape.manualStitches && !shape.needlePoints && (isCurved(shape) || shape.type === 'satinColumn'),
  )
  if (!curves.length) return refused(say('selectCurveToEven'))
  let moved = 0
  const changes = curves.flatMap((shape): (ChangeOf<'geometry'> | ChangeOf<'rails'>)[] => {
    if (isLiveLetter(shape)) return []
    const evened = shape.type === 'satinColumn' ? evenedColumn(shape) : evenedOutline(shape)
    if (!evened) return []
    moved = Math.max(moved, evened.moved)
    return [evened.change]
  })
  if (!changes.length)
    return refused(say(curves.some(isFolded) ? 'satinBendsTooTightly' : 'curvesFlowEvenly'))
  const way = say('clauses.movedUpTo', { mm: told(moved / UNITS_PER_MM) })
  const left = leftNote(targets.length - changes.length)
  return applied(changes, say('evenedCurves', { count: changes.length, detail: way }), left)
}

/** Where a column is wider than its bend, the inner rail folds back on itself: no evening out helps. */
function isFolded(shape: Shape): boolean {
  const rails = shape.type === 'satinColumn' ? columnRails(shape) : null
  const even = rails && !isLiveLetter(shape) && evenRails(rails.railA, rails.railB)
  return !!even && even.some((rail) => rail.some((_, i) => i > 1 && turnsBack(rail.slice(i - 2, i + 1))))
}

const turnsBack = ([a, b, c]: readonly Point[]): boolean => Math.abs(turnAngle(a, b, c)) > 120

function evenedOutline(shape: Shape) {
  const closed = isRegionShape(shape.type)
  const line = sewnLine(shape)
  const corners = line.flatMap(({ kind }, i) => (kind === 'corner' ? i : []))
  if (closed && corners.length === 0) {
    const evened = evenedLine(
      evenLine(
        line.map(({ point }) => point),
        true,
      ),
      true,
    )
    if (!evened) return null
    const ring = evened.line.map((point): CurvePoint => ({ point, kind: 'between' }))
    return { change: outlineChange(shape, ring), moved: evened.moved }
  }
  // Every stretch from one corner to the next is a curve of its own.
  const start = corners[0] ?? 0
  const turned = closed ? [...line.slice(start), ...line.slice(0, start), line[start]] : [...line]
  const ends = turned.flatMap(({ kind }, i) =>
    kind === 'corner' || i === 0 || i === turned.length - 1 ? i : [],
  )
  const fresh: CurvePoint[] = []
  let moved = 0
  for (let i = 1; i < ends.length; i++) {
    const stretch = turned.slice(ends[i - 1], ends[i] + 1)
    const evened =
      stretch.length > 3
        ? evenedLine(
            evenLine(
              stretch.map(({ point }) => point),
              false,
            ),
            false,
          )
        : null
    moved = Math.max(moved, evened?.moved ?? 0)
    const between = evened
      ? evened.line.slice(1, -1).map((point): CurvePoint => ({ point, kind: 'between' }))
      : stretch.slice(1, -1)
    fresh.push({ point: stretch[0].point, kind: 'corner' }, ...between)
  }
  if (!moved) return null
  if (!closed) fresh.push({ point: turned[turned.length - 1].point, kind: 'corner' })
  return { change: outlineChange(shape, fresh), moved }
}

/** A line of even steps, evened out as little as takes its lumps away; null when it has none. */
function evenedLine(even: readonly Point[], closed: boolean): Evened | null {
  let evened: Evened | null = null
  for (let pass = 0; pass < MOST_PASSES; pass++) {
    const smoother = smootherLine(evened?.line ?? even, even, closed)
    if (!smoother) break
    evened = smoother
  }
  return evened
}

/** Null when the line would hardly turn less, or would leave the way of the first one. */
function smootherLine(line: readonly Point[], first: readonly Point[], closed: boolean): Evened | null {
  const before = totalTurn(line, closed)
  const tried = REACHES.map((reach) => {
    const smooth = smoothedLine(line, closed, reach)
    return {
      line: smooth,
      turn: totalTurn(smooth, closed),
      moved: Math.max(...smooth.map((point, i) => pointDistance(point, first[i]))),
    }
  }).filter(({ moved }) => moved <= MOST_MOVED)
  const least = Math.min(...tried.map(({ turn }) => turn))
  if (!tried.length || before - least < LUMPY_DEG) return null
  return tried.find(({ turn }) => turn <= least + (before - least) * 0.1)!
}

const ON_RAIL = 0.3

/** Both rails are evened out station by station, so that they stay across from each other. */
function evenedColumn(shape: Shape) {
  const rails = columnRails(shape)
  const even = rails && evenRails(rails.railA, rails.railB)
  if (!even) return null
  const [a, b] = even.map((rail) => evenedLine(rail, false))
  if (!a && !b) return null
  const [railA, railB] = [a?.line ?? even[0], b?.line ?? even[1]]
  const kept = fewestNodes(railA.length, ON_RAIL, (from, to, i) =>
    Math.max(
      segmentDistance(railA[from], railA[to], railA[i]),
      segmentDistance(railB[from], railB[to], railB[i]),
    ),
  )
  const change: ChangeOf<'rails'> = {
    kind: 'rails',
    shapeId: shape.id,
    railA: kept.map((i) => railA[i]),
    railB: kept.map((i) => railB[i]),
  }
  return { change, moved: Math.max(a?.moved ?? 0, b?.moved ?? 0) }
}
