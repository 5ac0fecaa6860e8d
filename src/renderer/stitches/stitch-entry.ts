import type { DrawnStitches } from '../../bridge/stitches'
import type { Shape } from '../../shared/document/shape'
import { stitchGeomKey } from '../../shared/stitches/stitch-key'

/** The stitches of one object as the window holds them. */
export type StitchEntry = DrawnStitches

/**
 * Whether stitches may be drawn for an object. After a change of its settings the old ones stay until the new ones
 * come; after a move they would lie in the wrong place.
 */
export const entryDrawable = (entry: StitchEntry | undefined, shape: Shape): entry is StitchEntry =>
  shape.closed && entry?.geomKey === stitchGeomKey(shape)
