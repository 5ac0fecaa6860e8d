import { columnRails } from '../../../src/shared/document/satin-column'
import type { Shape } from '../../../src/shared/document/shape'
import { isRegionShape } from '../../../src/shared/document/shape-types'
import type { CurvePoint } from '../../../src/shared/geometry/curve-nodes'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { polylineAt, polylineLength, polylineStations } from '../../../src/shared/geometry/polyline'
import { ringContains } from '../../../src/shared/geometry/ring'
import { ringCrossesItself } from '../../../src/shared/geometry/ring-repair'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import {
  vectorBetween,
  vectorRight,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import { sewnOutline } from '../../../src/shared/outlines/shape-outline'
import type { RepairChange } from '../../../src/shared/repairs/change'
import type { Repair } from '../repair'
import { applied, leftNote, listed, refused, say, told } from '../say'
import { outlineChange, sewnLine } from '../sewn-line'

const SHARP_DEG = 30
const FLAT_MM = 0.6
const FLAT = FLAT_MM * UNITS_PER_MM
/** A tip is cut back no farther, in document units. */
const FARTHEST = 30

/** Points that are sharper than a needle can sew get a tiny flat. */
export const autoBluntTips: Repair = ({ targets }) => {
  const regions = targets.filter(({ type, manualStitches }) => isRegionShape(type) && !manualStitches)
  if (!regions.length) return refused(say('selectPointToBlunt'))
  let corners = 0
  let ends = 0
  let crossed = 0
  const changes = regions.flatMap((shape): RepairChange[] => {
    if (shape.type === 'satinColumn') {
      const blunt = bluntEnds(shape)
      ends += blunt.count
      return blunt.count ? [{ kind: 'rails', shapeId: shape.id, railA: blunt.railA, railB: blunt.railB }] : []
    }
    if (ringCrossesItself(sewnOutline(shape))) {
      crossed++
      return []
    }
    const blunt = bluntRing(sewnLine(shape))
    corners += blunt.count
    return blunt.count ? [outlineChange(shape, blunt.line)] : []
  })
  if (!changes.length) {
    if (crossed === regions.length) return refused(say('crossedNoPoint'))
    return refused(say('noSharpPoint', { deg: SHARP_DEG, mm: told(FLAT_MM) }))
  }
  const points = [
    ...(corners ? [say('clauses.sharpPoints', { count: corners })] : []),
    ...(ends ? [say('clauses.columnEnds', { count: ends })] : []),
  ]
  const flat = say('clauses.toFlat', { points: listed(points), mm: told(FLAT_MM) })
  return applied(changes, say('bluntedPoints', { detail: flat }), leftNote(regions.length - changes.length))
}

function bluntRing(line: readonly CurvePoint[]): { line: CurvePoint[]; count: number } {
  let ring = [...line]
  let count = 0
  for (const tip of tipsOf(line.map(({ point }) => point))) {
    const cut = tipCut(ring, tip)
    if (!cut) continue
    ring = cut
    count++
  }
  return { line: ring, count }
}

/** A tip's sides are no farther apart than this a little way down, however many nodes stand at its end. */
const SHARP = 2 * FLAT * Math.sin((SHARP_DEG * Math.PI) / 360)

/** The ends of all needle-sharp points, the sharpest first. A notch between two parts is none. */
function tipsOf(ring: readonly Point[]): Point[] {
  const round = [...ring, ring[0]]
  const stations = polylineStations(round)
  const length = stations[ring.length]
  if (length < 6 * FLAT) return []
  const at = (station: number) => polylineAt(round, (station + length) % length)
  const sharp = ring
    .map((point, i) => {
      const [before, after] = [at(stations[i] - FLAT), at(stations[i] + FLAT)]
      return {
        point,
        station: stations[i],
        opening: pointDistance(before, after),
        between: pointMiddle(before, after),
      }
    })
    .filter(({ opening, between }) => opening < SHARP && ringContains(ring, between))
    .sort((a, b) => a.opening - b.opening)
  return sharp
    .filter(({ station }, i) =>
      sharp.slice(0, i).every((other) => {
        const apart = Math.abs(other.station - station)
        return Math.min(apart, length - apart) > 2 * FLAT
      }),
    )
    .map(({ point }) => point)
}

/**
 * Walks down both sides of a tip until they are as far apart as the flat is wide. A tip like a needle isn't cut shorter and
 * shorter: it is opened.
 */
function tipCut(ring: readonly CurvePoint[], tip: Point): CurvePoint[] | null {
  const at = ring.findIndex(({ point }) => point === tip)
  if (at < 0) return null
  const turned = [...ring.slice(at), ...ring.slice(0, at)]
  const there = turned.map(({ point }) => point)
  const back = [there[0], ...there.slice(1).reverse()]
  const reach = Math.min(FARTHEST, polylineLength(there) / 4)
  let way = FLAT / 2
  while (way < reach && pointDistance(polylineAt(there, way), polylineAt(back, way)) < FLAT) way += 0.25
  const [a, b] = opened(polylineAt(there, way), polylineAt(back, way))
  const [walked, returned] = [polylineStations(there), polylineStations(back)]
  const kept = turned.filter((_, i) => i > 0 && walked[i] > way && returned[turned.length - i] > way)
  if (kept.length < 1) return null
  return [{ point: a, kind: 'corner' }, ...kept, { point: b, kind: 'corner' }]
}

function opened(a: Point, b: Point): [Point, Point] {
  const width = pointDistance(a, b)
  if (width >= FLAT || width < 0.01) return [a, b]
  const share = FLAT / width / 2
  return [pointBetween(a, b, 0.5 - share), pointBetween(a, b, 0.5 + share)]
}

/** The ends of a column are opened, across its course where both rails meet in one point. */
function bluntEnds(shape: Shape) {
  const rails = columnRails(shape)
  if (!rails || rails.railA.length < 2 || rails.railB.length < 2) return { railA: [], railB: [], count: 0 }
  const [railA, railB] = [[...rails.railA], [...rails.railB]]
  let count = 0
  for (const isStart of [true, false]) {
    const [i, j] = isStart ? [0, 0] : [railA.length - 1, railB.length - 1]
    const [a, b] = [railA[i], railB[j]]
    const width = pointDistance(a, b)
    if (width >= FLAT - 0.05) continue
    const step = isStart ? 1 : -1
    const [innerA, innerB] = [railA[i + step], railB[j + step]]
    const across =
      width > 0.5
        ? vectorUnit(vectorBetween(a, b))
        : acrossCourse(pointBetween(a, b, 0.5), pointBetween(innerA, innerB, 0.5), innerA, innerB)
    const middle = pointBetween(a, b, 0.5)
    railA[i] = vectorSum(middle, vectorScaled(across, -FLAT / 2))
    railB[j] = vectorSum(middle, vectorScaled(across, FLAT / 2))
    count++
  }
  return { railA, railB, count }
}

function acrossCourse(end: Point, inner: Point, innerA: Point, innerB: Point): Point {
  const right = vectorRight(vectorUnit(vectorBetween(inner, end)))
  const toB = vectorBetween(innerA, innerB)
  return right.x * toB.x + right.y * toB.y < 0 ? vectorScaled(right, -1) : right
}
