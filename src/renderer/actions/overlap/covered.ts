// Which objects are covered, and what cutting the covered parts out of them would leave.
import type { Command } from '../../../shared/document/commands'
import type { DesignDocument } from '../../../shared/document/design-document'
import { defaultOverlapSettings } from '../../../shared/document/settings/overlap-settings'
import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { coveringShapes } from '../../../shared/overlap/covering'
import { isHidden } from '../../../shared/overlap/hidden'
import { occluderRecord } from '../../../shared/overlap/occluder-record'
import { appBridge } from '../../bridge'

export interface CoveredShape {
  readonly shape: Shape
  /** The later objects that may lie over it. */
  readonly covering: readonly Shape[]
}

/** Those of the objects that others lie over, in sewing order; none while the design doesn't remove overlaps. */
export function coveredShapes(
  { shapes, overlapSettings }: Pick<DesignDocument, 'shapes' | 'overlapSettings'>,
  ids: readonly string[],
): CoveredShape[] {
  const settings = overlapSettings ?? defaultOverlapSettings()
  const chosen = new Set(ids)
  return shapes.flatMap((shape, place) => {
    const covering = chosen.has(shape.id) ? coveringShapes(shapes, place, settings) : []
    return covering.length ? { shape, covering } : []
  })
}

/** All the holes that the object would have; null when nothing that matters is covered. */
export const holesOnceCut = async ({ shape, covering }: CoveredShape): Promise<Point[][] | null> =>
  (await appBridge.occlusionHoles({ ...shape, occluders: covering.map(occluderRecord) })).holes

export interface OverlapRemoval {
  readonly steps: readonly Command[]
  readonly cut: readonly string[]
  /** Objects that nothing shows of. */
  readonly deleted: readonly string[]
}

/** What takes the covered parts of objects away for good; no steps when there are none worth it. */
export async function overlapRemoval(all: readonly CoveredShape[]): Promise<OverlapRemoval> {
  const deleted = all.filter(({ shape, covering }) => isHidden(shape, covering)).map(({ shape }) => shape.id)
  const clips = await Promise.all(
    all.map(async (covered) => {
      const shapeId = covered.shape.id
      const holes = deleted.includes(shapeId) ? null : await holesOnceCut(covered)
      return holes ? [{ shapeId, holes }] : []
    }),
  ).then((found) => found.flat())
  const steps: Command[] = [
    ...(clips.length ? [{ type: 'BakeOverlapClip' as const, payload: { clips } }] : []),
    ...deleted.map((shapeId) => ({ type: 'DeleteShape' as const, payload: { shapeId } })),
  ]
  return { steps, cut: clips.map(({ shapeId }) => shapeId), deleted }
}
