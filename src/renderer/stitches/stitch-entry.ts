import type { GeneratedStitches } from '../../bridge/stitches'
import type { Shape } from '../../shared/document/shape'
import { stitchGeomKey } from './stitch-key'

/** The stitches of one object as the window keeps them, with what they were made for. */
export interface StitchEntry extends GeneratedStitches {
  readonly cacheKey: string
  readonly geomKey: string
}

export const needlePointCount = ({ stitches, borderStitches }: GeneratedStitches): number =>
  (stitches.length + borderStitches.length) / 2

/**
 * Whether stitches may be drawn for an object. After a change of its settings the old ones stay until the new ones
 * come; after a move they would lie in the wrong place.
 */
export const entryDrawable = (entry: StitchEntry | undefined, shape: Shape): entry is StitchEntry =>
  shape.closed && entry?.geomKey === stitchGeomKey(shape)
