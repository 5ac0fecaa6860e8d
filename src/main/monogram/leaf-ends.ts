// The leaves of a wreath are satin, and may start and end anywhere on their edge: where it suits their neighbours, so that the
// thread is cut as rarely as can be.
import { planConnectorsForBlocks } from '../../shared/connectors/plan-blocks'
import { withEnds } from '../../shared/document/edits/node-edits'
import type { ConnectorSettings } from '../../shared/document/settings/connector-settings'
import type { Shape } from '../../shared/document/shape'
import { endsAreFree } from '../../shared/sew-path/path-object'
import { sewnBlock } from '../../shared/stitches/sewn-together'
import type { StitchedObject } from '../../shared/stitches/stitched-object'
import { compute } from '../compute'
import { stitchObjects } from '../stitches/stitched-objects'

/** The shapes in their order, with other ends where that saves a cut. */
export async function withLeafEnds(
  shapes: readonly Shape[],
  settings: ConnectorSettings,
): Promise<readonly Shape[]> {
  const isLeaf = (shape: Shape) => endsAreFree(shape) && shape.sewAttributes.sewType === 'satin'
  if (shapes.filter(isLeaf).length < 2) return shapes
  const { objects } = await stitchObjects({ shapes })
  const path = objects.map((object) => ({ ...object, isFree: isLeaf(object.shape) }))
  const { ends } = await compute('endsAlong', path, settings)
  const led = shapes.map((shape) => {
    const pins = ends[shape.id]
    return pins
      ? withEnds(
          { ...shape, autoEnds: true },
          pins.entryPointIndex ?? undefined,
          pins.exitPointIndex ?? undefined,
        )
      : shape
  })
  const after = await stitchObjects({ shapes: led })
  return cutsOf(after.objects, settings) < cutsOf(objects, settings) ? led : shapes
}

const cutsOf = (objects: readonly StitchedObject[], settings: ConnectorSettings): number =>
  planConnectorsForBlocks(objects.map(sewnBlock), settings).plan.summary.trimCount
