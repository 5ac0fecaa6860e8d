import type { Shape } from '../../../src/shared/document/shape'
import { isBlockType } from '../../../src/shared/document/shape-types'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { fewestNodes } from '../../../src/shared/geometry/polyline-simplified'
import { ringArea } from '../../../src/shared/geometry/ring'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { vectorBetween, vectorCross, vectorUnit } from '../../../src/shared/geometry/vector'
import type { QuotedText } from '../../../src/shared/localisation'
import { median } from '../../../src/shared/median'
import { MAX_UNSUPPORTED_SATIN_MM } from '../../../src/shared/preflight/limits'
import type { RepairChange } from '../../../src/shared/repairs/change'
import { isLiveLetter } from '../../../src/shared/repairs/shape-measures'
import { stationRails } from '../../../src/shared/sewing/column-stations'
import { MIN_SATIN_WIDTH_MM } from '../../../src/shared/sewing/sewing-widths'
import type { Repair, RepairTask } from '../repair'
import { applied, leftNote, refused, say, told } from '../say'
import { areaStroke, strokeStations } from '../stroke'
import { fontWeightMatcher } from '../text/font-weight-matcher'

/** Widths that differ less look even, as a share and in document units. */
const UNEVEN = 0.1
const UNEVEN_BY = 1.5
/** An area that covers fewer squares as wide as its widest place is no column, but a wheel, a heart or a bell. */
const SQUARES = 2
/** In corners and bends an even column seems wider. Where more than this share of the unevenness outlasts levelling, there is none. */
const WORTH_IT = 0.3
const WIDEST = MAX_UNSUPPORTED_SATIN_MM * UNITS_PER_MM
const NARROWEST = MIN_SATIN_WIDTH_MM * UNITS_PER_MM
/** A column whose end is narrower, in widths, comes to a point. */
const POINTED = 0.3
/** So near to either end, in widths, a column may get narrower: it is round there, or cut at a slant. */
const END = 0.75
/** What the width does besides getting less from end to end, as a share of that, in a column that tapers. */
const TAPERS = 0.35
/** Widths that are so many times apart were drawn so. */
const DRAWN = 3
const ON_RAIL = 0.3

type Verdict = 'even' | 'pointed' | 'tapered' | 'uneven'

/** Columns of uneven width get one width along the same middle line. */
export const satinLeveler: Repair = (task) => {
  const { targets } = task
  const satins = targets.filter(
    ({ type, manualStitches, sewAttributes }) =>
      !manualStitches && (type === 'satinColumn' || (isBlockType(type) && sewAttributes.sewType === 'satin')),
  )
  if (!satins.length) return refused(say('selectSatinColumn'))
  const own = satins.filter((shape) => !isLiveLetter(shape))
  if (!own.length) return letterVerdict(task)
  const verdicts: (Verdict | 'noColumn')[] = []
  const widths: QuotedText[] = []
  const changes = own.flatMap((shape): RepairChange[] => {
    const pairs = stationsOf(shape)
    const all = pairs ? widthsAcross(pairs) : []
    if (!pairs || median(all) > WIDEST || Math.max(...all) > DRAWN * median(all)) {
      verdicts.push('noColumn')
      return []
    }
    const width = Math.max(NARROWEST, median(all))
    const [railA, railB] = levelledRails(pairs, width)
    const isWorthIt = spreadOf(widthsAcross(strokeStations(railA, railB))) < WORTH_IT * spreadOf(all)
    const isShort = isBlockType(shape.type) && ringArea(shape.points) < SQUARES * Math.max(...all) ** 2
    const verdict = verdictOf(pairs, all)
    verdicts.push(verdict !== 'uneven' ? verdict : isShort ? 'noColumn' : isWorthIt ? 'uneven' : 'even')
    if (verdicts.at(-1) !== 'uneven') return []
    widths.push(
      say('clauses.levelledWidth', {
        least: told(Math.min(...all) / UNITS_PER_MM),
        most: told(Math.max(...all) / UNITS_PER_MM),
        mm: told(width / UNITS_PER_MM),
      }),
    )
    return [levelled(shape, railA, railB)]
  })
  if (!changes.length) {
    const first = verdicts.find((verdict) => verdict !== 'even')
    if (first === 'noColumn') return refused(say('notAColumn'))
    if (first === 'pointed') return refused(say('pointedColumn'))
    return refused(say(first === 'tapered' ? 'taperedColumn' : 'alreadyEven'))
  }
  const left = leftNote(satins.length - changes.length)
  return applied(changes, say('levelledColumns', { count: changes.length, detail: widths.slice(0, 3) }), left)
}

/** A word is told the same by both tools: its strokes are matched to each other, as their font draws them. */
function letterVerdict(task: RepairTask) {
  const matched = fontWeightMatcher(task)
  return matched.ok ? refused(say('lettersAreMatched')) : matched
}

function stationsOf(shape: Shape): [Point, Point][] | null {
  const rails = shape.type === 'satinColumn' ? stationRails(shape) : null
  if (rails) return strokeStations(rails.railA, rails.railB)
  if (shape.holes?.length) return null
  const stroke = areaStroke(shape)
  return stroke && stroke.bare < 0.05 ? strokeStations(stroke.railA, stroke.railB) : null
}

const spreadOf = (widths: readonly number[]) => Math.max(...widths) - Math.min(...widths)

function verdictOf(pairs: readonly [Point, Point][], all: readonly number[]): Verdict {
  const width = median(all)
  const middle = pairs.map(([a, b]) => pointMiddle(a, b))
  const toEnd = (at: Point) => Math.min(pointDistance(at, middle[0]), pointDistance(at, middle.at(-1)!))
  const widths = all.filter((one, i) => one > width || toEnd(middle[i]) > END * width)
  const most = Math.max(UNEVEN_BY, UNEVEN * width)
  if (widths.every((one) => Math.abs(one - width) <= most)) return 'even'
  if (Math.min(all[0], all[all.length - 1]) < POINTED * width) return 'pointed'
  const last = widths.length - 1
  const lost = widths[last] - widths[0]
  const off = widths.map((one, i) => Math.abs(one - widths[0] - (lost * i) / last))
  return Math.abs(lost) > UNEVEN * width && Math.max(...off) < TAPERS * Math.abs(lost) ? 'tapered' : 'uneven'
}

/** Across the column's course: where its end is cut at a slant, the stations are longer than it is wide. */
function widthsAcross(pairs: readonly [Point, Point][]): number[] {
  const middle = pairs.map(([a, b]) => pointMiddle(a, b))
  return pairs.map(([a, b], i) => {
    const [before, after] = [middle[Math.max(0, i - 2)], middle[Math.min(middle.length - 1, i + 2)]]
    return Math.abs(vectorCross(vectorUnit(vectorBetween(before, after)), vectorBetween(a, b)))
  })
}

/** Every station keeps its middle and its slant. */
function levelledRails(pairs: readonly [Point, Point][], width: number): [Point[], Point[]] {
  const widths = widthsAcross(pairs)
  const even = pairs.map(([a, b], i): [Point, Point] => {
    // Where it runs along the column, as in the corners of an end, a longer one would stick out.
    const length = pointDistance(a, b) || 1
    const share = Math.min(width / (widths[i] || 1), Math.max(length, width) / length) / 2
    return [pointBetween(a, b, 0.5 - share), pointBetween(a, b, 0.5 + share)]
  })
  const kept = fewestNodes(even.length, ON_RAIL, (from, to, i) =>
    Math.max(
      ...([0, 1] as const).map((side) => segmentDistance(even[from][side], even[to][side], even[i][side])),
    ),
  )
  return [kept.map((i) => even[i][0]), kept.map((i) => even[i][1])]
}

function levelled(shape: Shape, railA: readonly Point[], railB: readonly Point[]): RepairChange {
  if (shape.type === 'satinColumn') return { kind: 'rails', shapeId: shape.id, railA, railB }
  const points = [...railA, ...railB.toReversed()]
  return { kind: 'geometry', shapeId: shape.id, type: 'straightBlock', points, cornerNodes: [] }
}
