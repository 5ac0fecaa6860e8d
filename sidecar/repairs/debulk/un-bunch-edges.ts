import { columnRails } from '../../../src/shared/document/satin-column'
import type { Shape } from '../../../src/shared/document/shape'
import { isBlockType } from '../../../src/shared/document/shape-types'
import { type FlatPoints, flatPointAt, flatPoints } from '../../../src/shared/geometry/flat-points'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { vectorBetween, vectorDot } from '../../../src/shared/geometry/vector'
import { median } from '../../../src/shared/median'
import type { RepairChange } from '../../../src/shared/repairs/change'
import { isLiveLetter } from '../../../src/shared/repairs/shape-measures'
import { changedBy } from '../changed-shape'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say } from '../say'
import { sewnOnTrial } from '../sew-trial'
import { evenRails, smoothedLine } from '../smoothing'

/** Needle points of one side that are nearer to each other, as a share of their usual distance, pile up. */
const PILED = 0.5
/** A repair that leaves more of them than this share is none. */
const WORTH_IT = 0.6
/** For fewer needle points no bend is eased. */
const WORTH_A_BEND = 4
/** How far round a bend is eased, in document units, tried one after another. */
const EASED = [10, 20, 35]

/** Spaces out the stitches that crowd on the inside of a bend. */
export const unBunchEdges: Repair = ({ targets, stitchRuns }) => {
  const satins = targets.filter(
    ({ type, manualStitches, sewAttributes }) =>
      !manualStitches && (type === 'satinColumn' || (isBlockType(type) && sewAttributes.sewType === 'satin')),
  )
  if (!satins.length) return refused(say('selectSatinToUnbunch'))
  const measured = satins.filter(({ id }) => stitchRuns[id])
  if (!measured.length) return refused(say('satinStitchesNotMeasured'))
  let [before, after, switched, eased, most] = [0, 0, 0, 0, 0]
  const changes = measured.flatMap((shape): RepairChange[] => {
    const { body, underlayCount = 0 } = stitchRuns[shape.id]
    const piled = piledPoints(flatPoints(body.slice(underlayCount)))
    most = Math.max(most, piled)
    if (!piled) return []
    // The gentlest way that helps: a setting before the shape of the bend.
    const best = ways(shape, piled).reduce<{ change: RepairChange; piled: number } | null>(
      (found, change) => {
        if (found) return found
        const sewn = sewnOnTrial(changedBy(shape, change))
        const left = sewn ? piledPoints(sewn.body.subarray(sewn.underSewn * 2)) : piled
        return left <= WORTH_IT * piled ? { change, piled: left } : null
      },
      null,
    )
    if (!best) return []
    before += piled
    after += best.piled
    if (best.change.kind === 'sew') switched++
    else eased++
    return [best.change]
  })
  if (!changes.length) {
    return refused(
      most >= WORTH_A_BEND ? say('satinBendsTooTightly') : say('nothingPilesUp', { ratio: PILED }),
    )
  }
  const detail = [
    ...(switched ? [say('clauses.shortStitches', { count: switched })] : []),
    ...(eased ? [say('clauses.bendsEased', { count: eased })] : []),
  ]
  const left = leftNote(targets.length - changes.length)
  return applied(changes, say('spacedOutSatins', { count: changes.length, before, after, detail }), left)
}

function ways(shape: Shape, piled: number): RepairChange[] {
  const { id, sewAttributes } = shape
  const rails = shape.type === 'satinColumn' ? columnRails(shape) : null
  if (!rails) return []
  const short = { ...sewAttributes, shortStitches: true }
  const even = evenRails(rails.railA, rails.railB)
  return [
    ...(sewAttributes.shortStitches ? [] : [{ kind: 'sew' as const, shapeId: id, sewAttributes: short }]),
    ...(even && piled >= WORTH_A_BEND && !isLiveLetter(shape)
      ? EASED.map((reach) => ({
          kind: 'rails' as const,
          shapeId: id,
          railA: smoothedLine(even[0], false, reach),
          railB: smoothedLine(even[1], false, reach),
        }))
      : []),
  ]
}

/** Satin goes from side to side: every other needle point where it turns back is on the same one. */
export function piledPoints(needles: FlatPoints): number {
  const all = Array.from({ length: needles.length / 2 }, (_, i) => flatPointAt(needles, i))
  const points = all.filter((point, i) => {
    const [before, after] = [all[i - 1], all[i + 1]]
    return !before || !after || vectorDot(vectorBetween(before, point), vectorBetween(point, after)) < 0
  })
  return [0, 1].reduce((sum, side) => {
    const own = points.filter((_, i) => i % 2 === side)
    const gaps = own.slice(1).map((point: Point, i) => pointDistance(own[i], point))
    const usual = gaps.length ? median(gaps) : 0
    return sum + gaps.filter((gap) => gap < PILED * usual).length
  }, 0)
}
