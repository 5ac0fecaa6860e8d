// Where the canvas gets the stitches of the open design from.
import type { StitchesOf } from '../../stage/thread/sewn-objects'
import { getStitches, stitchVersion, useStitches } from '../../stitches/stitch-cache'
import { entryDrawable } from '../../stitches/stitch-entry'

/** Stitches that were made for another outline would lie in the wrong place: they are left out. */
export const drawnStitches: StitchesOf = (shape) => {
  const stitches = getStitches(shape.id)
  return entryDrawable(stitches, shape) ? stitches : undefined
}

/** Another number whenever stitches came or went. */
export const useStitchVersion = (): number => useStitches(stitchVersion)
