import type { Shape } from '../../src/shared/document/shape'
import { isBlockType } from '../../src/shared/document/shape-types'
import { type Point, pointBetween, pointDistance } from '../../src/shared/geometry/point'
import { regionsGrown } from '../../src/shared/geometry/regions/offset'
import { regionArea } from '../../src/shared/geometry/regions/region'
import { regionsDifference, regionsUnion } from '../../src/shared/geometry/regions/region-operations'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { shapeArea } from '../../src/shared/overlap/thread-areas'
import type { RepairChange } from '../../src/shared/repairs/change'
import { stationRails } from '../../src/shared/sewing/column-stations'
import { MIN_SATIN_WIDTH_MM } from '../../src/shared/sewing/sewing-widths'
import { areaChange } from './areas'
import type { Repair } from './repair'
import { applied, refused, say } from './say'

const LEAST = MIN_SATIN_WIDTH_MM * UNITS_PER_MM

/** Widens satins where they are too narrow to hold their thread. Areas grow by as much as the caller tries. */
export const resolveNarrowSatin: Repair = ({ targets, growMm }) => {
  const changes = targets.flatMap((shape): RepairChange[] => {
    if (shape.manualStitches) return []
    if (shape.type === 'satinColumn') return widenedColumn(shape)
    const by = growMm[shape.id]
    return by > 0 && isBlockType(shape.type) ? widenedArea(shape, by * UNITS_PER_MM) : []
  })
  return changes.length
    ? applied(
        changes,
        say('levelledColumns', {
          count: changes.length,
          detail: say('clauses.wideAtLeast', { mm: MIN_SATIN_WIDTH_MM }),
        }),
      )
    : refused(say('alreadyEven'))
}

function widenedColumn(shape: Shape): RepairChange[] {
  const rails = stationRails(shape)
  if (!rails) return []
  const pairs = rails.railA.map((a, i): readonly [Point, Point] => [a, rails.railB[i]])
  const wide = pairs.map(([a, b], i): readonly [Point, Point] => {
    const width = pointDistance(a, b)
    if (width >= LEAST) return [a, b]
    if (width < 0.1) return openedAcross(pairs, i)
    const share = LEAST / width / 2
    return [pointBetween(a, b, 0.5 - share), pointBetween(a, b, 0.5 + share)]
  })
  if (wide.every((pair, i) => pair[0] === pairs[i][0] && pair[1] === pairs[i][1])) return []
  return [{ kind: 'rails', shapeId: shape.id, railA: wide.map(([a]) => a), railB: wide.map(([, b]) => b) }]
}

/** Where both rails meet in a point, they open across the column's course. */
function openedAcross(pairs: readonly (readonly [Point, Point])[], i: number): readonly [Point, Point] {
  const [tip] = pairs[i]
  const [a, b] = pairs.find(([a, b], k) => Math.abs(k - i) === 1 && pointDistance(a, b) >= 0.1) ?? pairs[i]
  const width = pointDistance(a, b) || 1
  const half = { x: ((b.x - a.x) / width) * (LEAST / 2), y: ((b.y - a.y) / width) * (LEAST / 2) }
  return [
    { x: tip.x - half.x, y: tip.y - half.y },
    { x: tip.x + half.x, y: tip.y + half.y },
  ]
}

/** Only the thin parts grow: those that a pen as wide as the narrowest satin can't reach. */
function widenedArea(shape: Shape, by: number): RepairChange[] {
  const area = shapeArea(shape)
  const reached = regionsGrown(regionsGrown(area, -LEAST / 2), LEAST / 2)
  const thin = regionsDifference(area, reached).filter((part) => regionArea(part) > 1)
  if (!thin.length) return []
  const [grown] = regionsUnion([...area, ...regionsGrown(thin, by, 'pointed')]).sort(
    (a, b) => regionArea(b) - regionArea(a),
  )
  return [areaChange(shape, grown)]
}
