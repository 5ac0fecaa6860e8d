// The leaves of a wreath are satin, and may start and end anywhere on their edge: where it suits their neighbours, so that the
// thread is cut as rarely as can be.
import { planConnectorsForBlocks } from '../../shared/connectors/plan-blocks'
import { withEnds } from '../../shared/document/edits/node-edits'
import type { ConnectorSettings } from '../../shared/document/settings/connector-settings'
import type { Shape } from '../../shared/document/shape'
import { vectorBetween } from '../../shared/geometry/vector'
import { type EndPins, endsAreFree } from '../../shared/sew-path/path-object'
import { sewnBlock } from '../../shared/stitches/sewn-together'
import type { StitchedObject } from '../../shared/stitches/stitched-object'
import { compute } from '../compute'
import { stitchObjects } from '../stitches/stitched-objects'

/** For each leaf; undefined for one that stays as it is. */
type LeafEnds = readonly (EndPins | undefined)[]

/**
 * The search takes longer than all else in a monogram, and its leaves stay the same while somebody types other initials or tries
 * colours. What was found last comes last.
 */
const found = new Map<string, LeafEnds>()
const MOST_FOUND = 20

/** The shapes in their order, with other ends where that saves a cut. */
export async function withLeafEnds(
  shapes: readonly Shape[],
  settings: ConnectorSettings,
): Promise<readonly Shape[]> {
  const first = shapes.findIndex(isLeaf)
  const end = shapes.findLastIndex(isLeaf) + 1
  if (end - first < 2) return shapes
  const leaves = shapes.slice(first, end)
  const key = keyOf(leaves, settings)
  const ends = found.get(key) ?? (await findEnds(leaves, settings))
  found.delete(key)
  found.set(key, ends)
  if (found.size > MOST_FOUND) found.delete(found.keys().next().value!)
  return [...shapes.slice(0, first), ...withPins(leaves, ends), ...shapes.slice(end)]
}

const isLeaf = (shape: Shape) => endsAreFree(shape) && shape.sewAttributes.sewType === 'satin'

/** The same wherever the leaves lie, and in whatever thread. */
function keyOf(leaves: readonly Shape[], settings: ConnectorSettings): string {
  const [origin] = leaves[0].points
  const colors = [...new Set(leaves.map(({ color }) => color))]
  const looks = leaves.map(({ points, color, sewAttributes }) => [
    colors.indexOf(color),
    sewAttributes,
    points.map((point) => {
      const { x, y } = vectorBetween(origin, point)
      return [Math.round(x), Math.round(y)]
    }),
  ])
  return JSON.stringify([settings, looks])
}

async function findEnds(leaves: readonly Shape[], settings: ConnectorSettings): Promise<LeafEnds> {
  const { objects } = await stitchObjects({ shapes: leaves })
  const path = objects.map((object) => ({ ...object, isFree: isLeaf(object.shape) }))
  const found = await compute('endsAlong', path, settings)
  const ends = leaves.map(({ id }): EndPins | undefined => found.ends[id])
  const after = await stitchObjects({ shapes: withPins(leaves, ends) })
  return cutsOf(after.objects, settings) < cutsOf(objects, settings) ? ends : []
}

const withPins = (leaves: readonly Shape[], ends: LeafEnds): Shape[] =>
  leaves.map((shape, i) => {
    const pins = ends[i]
    if (!pins) return shape
    const { entryPointIndex, exitPointIndex } = pins
    return withEnds({ ...shape, autoEnds: true }, entryPointIndex ?? undefined, exitPointIndex ?? undefined)
  })

const cutsOf = (objects: readonly StitchedObject[], settings: ConnectorSettings): number =>
  planConnectorsForBlocks(objects.map(sewnBlock), settings).plan.summary.trimCount
