import type { PhotoStitchBlock, PhotoStitchResult } from '../../../shared/photo-stitch/photo-stitch'
import { remembered } from '../../../shared/remembered'
import type { SewnObject } from '../../stage/thread/sewn-object'

const NOTHING = new Float64Array(0)

/** The blocks of a sewn photo in the form in which they are painted. */
export const sewnPhoto = remembered(({ blocks }: PhotoStitchResult): readonly SewnObject[] =>
  blocks.map(({ color, points, breaks }: PhotoStitchBlock) => ({
    color,
    stitches: {
      stitches: Float64Array.from(points),
      underlayCount: 0,
      borderStitches: NOTHING,
      runBreaks: breaks.map(({ index }) => index),
    },
  })),
)
