import type { Shape } from '../../../src/shared/document/shape'
import { isBlockType, isRegionShape } from '../../../src/shared/document/shape-types'
import type { CurvePoint } from '../../../src/shared/geometry/curve-nodes'
import { pointDistance } from '../../../src/shared/geometry/point'
import { type Region, regionArea } from '../../../src/shared/geometry/regions/region'
import { ringCrossesItself } from '../../../src/shared/geometry/ring-repair'
import { segmentCrossing } from '../../../src/shared/geometry/segment'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { sewnOutline } from '../../../src/shared/outlines/shape-outline'
import { steeringOfPiece } from '../../../src/shared/outlines/slicing/steering-lines'
import { shapeArea } from '../../../src/shared/overlap/thread-areas'
import type { ChangeOf, RepairChange } from '../../../src/shared/repairs/change'
import { isEditableLine } from '../../../src/shared/sewing/body-kind'
import { areaChange } from '../areas'
import { changedBy } from '../changed-shape'
import type { Repair } from '../repair'
import { applied, refused, say, told } from '../say'
import { outlineChange, sewnLine } from '../sewn-line'

/** A smaller loop of an outline is a slip, in square millimetres. */
const LOOP_MM2 = 1
/** So is a shorter loop of a line. */
const LOOP_MM = 3

const isMendable = (shape: Shape) =>
  (isBlockType(shape.type) || isEditableLine(shape)) && !shape.manualStitches && shape.points.length > 2

/** Outlines that cross themselves fall into their parts, and lines lose their small loops. */
export const untangleCrossings: Repair = ({ targets }) => {
  const mendable = targets.filter(isMendable)
  if (!mendable.length) return refused(say('selectToUntangle'))
  const blocks = mendable.filter((shape) => isBlockType(shape.type) && ringCrossesItself(sewnOutline(shape)))
  const own = blocks.filter(({ textGroupId }) => !textGroupId)
  let pieces = 0
  const outlines = own.flatMap((shape): RepairChange[] => {
    const parts = shapeArea(shape).sort((a, b) => regionArea(b) - regionArea(a))
    const real = parts.filter((part, i) => i === 0 || regionArea(part) >= LOOP_MM2 * UNITS_PER_MM ** 2)
    if (!real.length) return []
    if (real.length > 1) pieces += real.length
    return [real.length === 1 ? untangled(shape, real[0]) : splitInto(shape, real)]
  })
  const lines = mendable.filter(({ type }) => !isRegionShape(type))
  const looped = lines.map((shape) => ({ shape, ...withoutLoops(sewnLine(shape)) }))
  const mended = looped.filter(({ removed }) => removed > 0)
  const changes = [...outlines, ...mended.map(({ shape, line }) => outlineChange(shape, line))]
  if (!changes.length) {
    if (blocks.length) return refused(say('liveTextCrossed'))
    if (looped.some(({ large }) => large)) return refused(say('loopDrawnOnPurpose', { mm: told(LOOP_MM) }))
    return refused(say('nothingCrossed'))
  }
  const loops = mended.reduce((sum, { removed }) => sum + removed, 0)
  const detail = [
    ...(outlines.length ? [say('clauses.outlinesUntangled', { count: outlines.length })] : []),
    ...(pieces ? [say('clauses.nowInPieces', { count: pieces })] : []),
    ...(loops
      ? [say('clauses.loopsCut', { count: loops, lines: say('clauses.lines', { count: mended.length }) })]
      : []),
  ]
  const left = blocks.length - own.length
  const remark = left ? say('clauses.leftLiveText', { count: left }) : null
  return applied(changes, say('untangledCrossings', { detail }), remark)
}

/** A curve through fewer nodes may cross itself anew. Then the part keeps every bend as a corner. */
function untangled(shape: Shape, part: Region): ChangeOf<'geometry'> {
  const curved = areaChange(shape, part)
  if (!ringCrossesItself(sewnOutline(changedBy(shape, curved)))) return curved
  const { points, holes } = areaChange({ ...shape, type: 'straightBlock' }, part)
  return {
    ...curved,
    points,
    cornerNodes: points.map((_, i) => i),
    ...(holes && { holes, holeCornerNodes: holes.map((hole) => hole.map((_, i) => i)) }),
  }
}

const splitInto = (shape: Shape, parts: readonly Region[]): RepairChange => ({
  kind: 'split',
  shapeId: shape.id,
  pieces: parts.map((part) => {
    const { points, holes, cornerNodes, cornersExplicit, holeCornerNodes } = untangled(shape, part)
    const corners = cornersExplicit && { cornersExplicit, cornerNodes, holeCornerNodes }
    const steering = steeringOfPiece(shape, part.points, [...part.points, part.points[0]])
    return { points, holes, ...corners, ...steering }
  }),
})

interface Unlooped {
  readonly line: readonly CurvePoint[]
  readonly removed: number
  /** Loops that are too long to be a slip. */
  readonly large: boolean
}

/** Goes along the line; where it comes back to cross itself soon, the loop between is left out. */
function withoutLoops(line: readonly CurvePoint[]): Unlooped {
  const kept: CurvePoint[] = [...line.slice(0, 1)]
  let removed = 0
  let large = false
  for (const next of line.slice(1)) {
    const from = kept[kept.length - 1].point
    let loop = pointDistance(from, next.point)
    for (let i = kept.length - 2; i > 0; i--) {
      const [a, b] = [kept[i - 1].point, kept[i].point]
      loop += pointDistance(b, kept[i + 1].point)
      const crossing = segmentCrossing(a, b, from, next.point)
      if (!crossing) continue
      const behind = pointDistance(crossing.point, next.point)
      const length = loop + pointDistance(crossing.point, b) - behind
      if (length > LOOP_MM * UNITS_PER_MM) {
        large = true
        continue
      }
      kept.length = i
      kept.push({ point: crossing.point, kind: 'corner' })
      removed++
      break
    }
    kept.push(next)
  }
  return { line: kept, removed, large }
}
