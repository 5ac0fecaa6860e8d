/*
 * Sews chosen objects of a design and packs the result as context for the repair engine. The
 * stitches come back as flat coordinate arrays keyed by object, and are turned into point lists
 * only when they go to the engine. A caller gets just the surroundings, the full stitches or mere
 * counts, and the sewing is skipped when no measure is asked for.
 */
import type { RepairMeasure, ShapeStitchRuns } from '../../bridge/repairs'
import type { DesignDocument } from '../../shared/document/design-document'
import { pointList } from '../../shared/geometry/flat-points'
import type { MeasuredStitches, RepairContext } from '../../shared/repairs/request'
import { stitchObjects } from '../stitches/stitched-objects'

/** By object; one that can't be sewn is absent. */
export async function measuredRuns(
  design: DesignDocument,
  shapeIds: readonly string[],
): Promise<Record<string, ShapeStitchRuns>> {
  const only = new Set(shapeIds)
  const { objects, failed } = await stitchObjects(design, { only })
  const unsewn = new Set(failed.map(({ shapeId }) => shapeId))
  // For closed objects that were asked for and did not fail but got no stitches: they count as
  // zero, not as unsewable. All of them share this one value, so it must not be written to.
  const nothing: ShapeStitchRuns = { body: new Float64Array(), border: new Float64Array(), underlayCount: 0 }
  const runs: Record<string, ShapeStitchRuns> = {}
  for (const { id, closed } of design.shapes)
    if (closed && only.has(id) && !unsewn.has(id)) runs[id] = nothing
  // Has to follow the loop above, as it replaces the empty entries with the real stitches.
  for (const { shape, stitches } of objects) {
    const { stitches: body, borderStitches: border, borderBreaks, underlayCount } = stitches
    runs[shape.id] = { body, border, ...(borderBreaks && { borderBreaks }), underlayCount }
  }
  return runs
}

export const runsForEngine = (runs: Readonly<Record<string, ShapeStitchRuns>>) =>
  Object.fromEntries(
    Object.entries(runs).map(
      ([id, { body, border, borderBreaks, underlayCount }]): [string, MeasuredStitches] => [
        id,
        { body: pointList(body), border: pointList(border), borderBreaks, underlayCount },
      ],
    ),
  )

/** What the engine is told of the design around the objects to mend. */
export async function repairContext(
  design: DesignDocument,
  shapeIds: readonly string[],
  measure?: RepairMeasure,
): Promise<RepairContext> {
  const { shapes, hoopSize, multiHoop } = design
  const around = { shapes, ...(!multiHoop && { hoop: hoopSize }) }
  if (!measure) return around
  const runs = await measuredRuns(design, shapeIds)
  if (measure === 'stitches') return { ...around, stitchRuns: runsForEngine(runs) }
  // Each stitch takes two numbers: 8 for the body and 4 for the border make 6 stitches.
  const counts = Object.entries(runs).map(([id, { body, border }]) => [id, (body.length + border.length) / 2])
  return { ...around, stitchCounts: Object.fromEntries(counts) }
}
