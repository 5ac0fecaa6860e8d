// The texts that tell whether an object's stitches still hold. Recolouring or renaming an object changes neither.
import type { Shape } from '../../shared/document/shape'
import { occluderCornerSignature } from '../../shared/geometry/corners/cover-corners'
import { remembered } from '../../shared/remembered'
import { geomDigest } from './geometry-digest'

/** Everything that the stitches of an object depend on, the later objects that cover it included. */
export function shapeCacheKey(shape: Shape, covering: readonly Shape[]): string {
  let key = ownKey(shape)
  for (const cover of covering) key += coverKey(cover)
  return key
}

/** Where the stitches lie: stale ones may be drawn for as long as this stays the same. */
export const stitchGeomKey = (shape: Shape): string => `${geomDigest(shape)}|${shape.railSplit ?? ''}`

/** Absent fields leave no trace in the text. */
const ownKey = remembered((shape: Shape) =>
  JSON.stringify({
    geometry: geomDigest(shape),
    type: shape.type,
    body: shape.sewAttributes,
    border: shape.borderAttributes,
    applique: shape.appliqueAttributes,
    puff: shape.puffAttributes,
    guides: shape.angleGuides,
    directions: shape.directionLines,
    curved: shape.curved,
    cornerNodes: shape.cornerNodes,
    cornersExplicit: shape.cornersExplicit,
    holeCornerNodes: shape.cornersExplicit && shape.holeCornerNodes,
    corners: shape.corners,
    cornersAt: shape.cornersAt,
    railSplit: shape.railSplit,
    railsPaired: shape.railsPaired,
    buttEnds: shape.buttEnds,
    entry: shape.entryPointIndex,
    exit: shape.exitPointIndex,
    autoEnds: shape.autoEnds,
    knockdown: shape.knockdown,
    needlePoints: shape.needlePoints,
    manualStitches: shape.manualStitches,
  }),
)

/** Of an object that covers others, only where it lies and how its corners run. */
const coverKey = remembered((shape: Shape): string => {
  const { id, type, cornerNodes, cornersExplicit, holeCornerNodes } = shape
  const nodes =
    type === 'curvedBlock' && JSON.stringify([cornerNodes, cornersExplicit && (holeCornerNodes ?? 0)])
  return `\n${id}~${geomDigest(shape)}${occluderCornerSignature(shape)}${nodes || ''}`
})
