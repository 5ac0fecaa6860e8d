/*
 * Limits top stitches and pull compensation to what a garment can bear. Each region among the
 * targets that is neither hand-stitched nor appliqué is checked twice: its longest measured stitch
 * against the wearable length, and its pull against the most allowed. One pass builds the changes
 * and also fills the lists and counters that the messages read afterwards, so the texts have to be
 * built after it. Shapes without measured runs and shapes that are too dense are only told of in
 * notes.
 */
import type { ShapeStitchRuns } from '../../../bridge/repairs'
import { takesPull } from '../../../shared/document/settings/sew-types'
import { WEARABLE_MAX_STITCH_MM } from '../../../shared/document/settings/stitch-lengths'
import { isAppliqueShape } from '../../../shared/document/shape'
import { isRegionShape } from '../../../shared/document/shape-types'
import type { FlatPoints } from '../../../shared/geometry/flat-points'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { withDecimals } from '../../../shared/localisation'
import { applied, type RepairChange, refused } from '../../../shared/repairs/change'
import { settableBody } from '../../../shared/sewing/body-kind'
import type { OwnRepair } from '../own-repair'
import { rangeText, sentences, text, untouchedNote } from '../words'
import { isOverDense } from './fabric'

/** Stronger pull compensation is too much for a garment. */
const MOST_PULL_MM = 0.4
/**
 * A measured stitch counts as too long only when it is over the limit by more than this.
 */
const SLACK_MM = 0.005

/** Eases stitches that are too long or too tight to be worn. */
export const relaxStitchTension: OwnRepair = ({ targets, runs }) => {
  const bodies = targets.filter(
    (shape) => isRegionShape(shape.type) && !shape.manualStitches && !isAppliqueShape(shape),
  )
  if (!bodies.length) return refused(text('relax.select'))
  const longest: number[] = []
  const pulls: number[] = []
  let unmeasured = 0
  let dense = 0
  const changes = bodies.flatMap((shape): RepairChange[] => {
    // A missing cap is read as 0, which below means that there is none.
    const { maxStitchLengthMm: cap = 0, pullCompensation, density } = shape.sewAttributes
    const kind = settableBody(shape)
    // Density is only counted for the note; no change here touches it.
    if (kind && kind !== 'fill' && isOverDense(density, kind)) dense++
    // A cap within the limit settles the length without measuring, so such a shape has a reach of
    // 0 and is never counted as unmeasured.
    const isCapped = cap > 0 && cap <= WEARABLE_MAX_STITCH_MM + 1e-9
    const run = runs[shape.id]
    if (!isCapped && !run) unmeasured++
    const reach = !isCapped && run ? longestTopStitchMm(run) : 0
    const isLong = reach > WEARABLE_MAX_STITCH_MM + SLACK_MM
    const isPulled = shape.type === 'satinColumn' || takesPull(shape.sewAttributes.sewType)
    // The small margin keeps rounding from flagging a value at the limit: 0.4 stays, 0.45 is set
    // to 0.4.
    const isTight = isPulled && pullCompensation > MOST_PULL_MM + 1e-9
    if (isLong) longest.push(reach)
    if (isTight) pulls.push(pullCompensation)
    if (!isLong && !isTight) return []
    // The change carries the full set of attributes, so the old ones are copied first and only the
    // failing values are replaced.
    const sewAttributes = {
      ...shape.sewAttributes,
      ...(isLong && { maxStitchLengthMm: WEARABLE_MAX_STITCH_MM }),
      ...(isTight && { pullCompensation: MOST_PULL_MM }),
    }
    return [{ kind: 'sew', shapeId: shape.id, sewAttributes }]
  })

  const limits = { max: WEARABLE_MAX_STITCH_MM, pull: MOST_PULL_MM }
  const notes = [
    ...(unmeasured ? [text('relax.unmeasured', { count: unmeasured })] : []),
    ...(dense ? [text('relax.dense', { count: dense })] : []),
  ].join('; ')
  const more = notes && text('relax.butNotes', { notes })
  if (!changes.length) {
    if (unmeasured === bodies.length) {
      return refused(text('relax.unmeasuredAll', { count: unmeasured, ...limits }))
    }
    return refused(sentences(text('relax.nothing', limits), more))
  }
  const detail = [
    ...(longest.length
      ? [
          text('relax.capped', {
            mm: WEARABLE_MAX_STITCH_MM,
            count: longest.length,
            longest: withDecimals(Math.max(...longest), 1),
          }),
        ]
      : []),
    ...(pulls.length
      ? [text('relax.pulls', { count: pulls.length, from: rangeText(pulls), to: MOST_PULL_MM })]
      : []),
  ].join(', ')
  return applied(
    changes,
    sentences(
      text('relax.done', { count: changes.length, detail }),
      untouchedNote(targets.filter((shape) => !bodies.includes(shape))),
      more,
    ),
  )
}

/** The way from the under-sew to the cover is no top stitch. */
const longestTopStitchMm = ({ body, border, underlayCount }: ShapeStitchRuns): number =>
  Math.max(longestStep(body, Math.max(0, underlayCount)), longestStep(border, 0)) / UNITS_PER_MM

/**
 * Starts at the step from point `from` to the next, so with `from` 2 the first pair compared is
 * points 2 and 3, and the step from 1 to 2 is skipped. Fewer than two points from there on give 0.
 */
function longestStep(points: FlatPoints, from: number): number {
  let longest = 0
  for (let i = (from + 1) * 2; i < points.length; i += 2) {
    longest = Math.max(longest, Math.hypot(points[i] - points[i - 2], points[i + 1] - points[i - 1]))
  }
  return longest
}
