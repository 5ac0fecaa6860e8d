// Has the objects of a design sewn for the tools, which may choose where each starts and ends.
import type { SewEndpoints } from '../../shared/document/commands/document-payloads'
import type { DesignDocument } from '../../shared/document/design-document'
import { defaultOverlapSettings } from '../../shared/document/settings/overlap-settings'
import type { Shape } from '../../shared/document/shape'
import { flatPointAt } from '../../shared/geometry/flat-points'
import { coveringShapes } from '../../shared/overlap/covering'
import { remembered } from '../../shared/remembered'
import { type OtherWays, type PathObject, withoutToolPins } from '../../shared/sew-path/path-object'
import { needlePointCount } from '../../shared/stitches/object-stitches'
import { sewnRecord } from '../../shared/stitches/sewn-record'
import { callSidecar } from '../engine'
import { askedForEach } from '../stitches/asked-at-once'
import { withoutBareWays } from '../stitches/bare-ways'
import { stitchStore } from '../stitches/stitch-store'

export interface GatheredObjects {
  /** In sewing order; what can't be sewn is left out. */
  readonly objects: readonly PathObject[]
  /** The first and the last needle point of each body. */
  readonly endpoints: SewEndpoints
}

export async function gatherObjects(
  { shapes, overlapSettings = defaultOverlapSettings() }: DesignDocument,
  isFree: (shape: Shape) => boolean,
): Promise<GatheredObjects> {
  const places = shapes.flatMap(({ closed }, place) => (closed ? place : []))
  const sewn = withoutBareWays(shapes)
  const closed = places.map((place) => sewn[place])
  const gathered = await askedForEach(closed, async (shape, i): Promise<PathObject[]> => {
    const free = isFree(shape)
    const sewnAs = free ? unpinned(shape) : shape
    const stitches = await stitchStore.sew(sewnAs, coveringShapes(shapes, places[i], overlapSettings), {
      byEffect: true,
    })
    if ('error' in stitches || needlePointCount(stitches) === 0) return []
    return [{ shape, stitches, isFree: free, ...(free && { otherWays: await otherWays(sewnAs) }) }]
  })
  const objects = gathered.flat()
  return { objects, endpoints: Object.fromEntries(objects.flatMap(bodyEnds)) }
}

/** The same record every time, so that what is known of it stays known. */
const unpinned = remembered(withoutToolPins)

const otherWays = remembered(async (shape: Shape): Promise<OtherWays> => {
  const answer = await callSidecar('generateStitches', {
    shape: { ...sewnRecord(shape), sewOptions: true },
  }).catch(() => null)
  // The first is the object as it was sewn.
  return { ways: answer?.sew_options?.slice(1) ?? [], loop: answer?.sew_loop }
})

function bodyEnds({ shape, stitches: { stitches } }: PathObject): [string, SewEndpoints[string]][] {
  if (stitches.length === 0) return []
  return [
    [shape.id, { entry: flatPointAt(stitches, 0), exit: flatPointAt(stitches, stitches.length / 2 - 1) }],
  ]
}
