import { columnRails } from '../../../src/shared/document/satin-column'
import type { Shape } from '../../../src/shared/document/shape'
import { isBlockType } from '../../../src/shared/document/shape-types'
import { type Point, pointBetween, pointMiddle } from '../../../src/shared/geometry/point'
import { fewestNodes } from '../../../src/shared/geometry/polyline-simplified'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { vectorBetween, vectorCross, vectorUnit } from '../../../src/shared/geometry/vector'
import { applied, type RepairChange, refused } from '../../../src/shared/repairs/change'
import { isLiveLetter, median } from '../../../src/shared/repairs/shape-measures'
import type { Repair } from '../repair'
import { leftNote, say, told } from '../say'
import { strokeOf, strokeStations } from '../stroke'

/** Widths that differ less look even. */
const UNEVEN = 0.1
/** A column whose end is narrower, in widths, comes to a point. */
const POINTED = 0.3
/** What the width does besides getting less from end to end, as a share of that, in a column that tapers. */
const TAPERS = 0.35
const ON_RAIL = 0.3

type Verdict = 'even' | 'pointed' | 'tapered' | 'uneven'

/** Columns of uneven width get one width along the same middle line. */
export const satinLeveler: Repair = ({ targets }) => {
  const satins = targets.filter(
    ({ type, manualStitches, sewAttributes }) =>
      !manualStitches && (type === 'satinColumn' || (isBlockType(type) && sewAttributes.sewType === 'satin')),
  )
  if (!satins.length) return refused(say('selectSatinColumn'))
  const own = satins.filter((shape) => !isLiveLetter(shape))
  if (!own.length) return refused(say('faceContrast'))
  const verdicts: (Verdict | 'noColumn')[] = []
  const widths: string[] = []
  const changes = own.flatMap((shape): RepairChange[] => {
    const pairs = stationsOf(shape)
    if (!pairs) {
      verdicts.push('noColumn')
      return []
    }
    const all = widthsAcross(pairs)
    const verdict = verdictOf(all)
    verdicts.push(verdict)
    if (verdict !== 'uneven') return []
    const width = median(all)
    widths.push(
      `${told(Math.min(...all) / UNITS_PER_MM)}-${told(Math.max(...all) / UNITS_PER_MM)} -> ${told(width / UNITS_PER_MM)}mm`,
    )
    return [levelled(shape, pairs, width)]
  })
  if (!changes.length) {
    const first = verdicts.find((verdict) => verdict !== 'even')
    if (first === 'noColumn') return refused(say('notAColumn'))
    if (first === 'pointed') return refused(say('pointedColumn'))
    return refused(say(first === 'tapered' ? 'taperedColumn' : 'alreadyEven'))
  }
  const detail = widths.slice(0, 3).join(', ') + leftNote(satins.length - changes.length)
  return applied(changes, say('levelledColumns', { count: changes.length, detail }))
}

function stationsOf(shape: Shape): [Point, Point][] | null {
  const rails = shape.type === 'satinColumn' ? columnRails(shape) : null
  if (rails && rails.railA.length === rails.railB.length) return strokeStations(rails.railA, rails.railB)
  if (shape.holes?.length) return null
  const stroke = strokeOf(shape)
  return stroke && stroke.bare < 0.05 ? strokeStations(stroke.railA, stroke.railB) : null
}

function verdictOf(widths: readonly number[]): Verdict {
  const width = median(widths)
  if (Math.min(widths[0], widths[widths.length - 1]) < POINTED * width) return 'pointed'
  if (widths.every((one) => Math.abs(one - width) <= UNEVEN * width)) return 'even'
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
function levelled(shape: Shape, pairs: readonly [Point, Point][], width: number): RepairChange {
  const widths = widthsAcross(pairs)
  const even = pairs.map(([a, b], i): [Point, Point] => {
    const share = width / (widths[i] || 1) / 2
    return [pointBetween(a, b, 0.5 - share), pointBetween(a, b, 0.5 + share)]
  })
  const kept = fewestNodes(even.length, ON_RAIL, (from, to, i) =>
    Math.max(
      ...([0, 1] as const).map((side) => segmentDistance(even[from][side], even[to][side], even[i][side])),
    ),
  )
  const [railA, railB] = ([0, 1] as const).map((side) => kept.map((i) => even[i][side]))
  if (shape.type === 'satinColumn') return { kind: 'rails', shapeId: shape.id, railA, railB }
  const points = [...railA, ...railB.toReversed()]
  return { kind: 'geometry', shapeId: shape.id, type: 'straightBlock', points, cornerNodes: [] }
}
