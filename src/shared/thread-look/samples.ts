// Where a picture of thread is looked at: in four places for every pixel.
import type { Viewport } from './relief'

export const SAMPLES = 4

/**
 * Pixels that are small beside a thread are looked at in their corners, which neighbours share: a quarter of the work, and
 * edges that are softer by a hair. That is so when a document unit is more than this many pixels large.
 */
const SHARED_FROM = 1.6

interface Samples {
  readonly samples: Viewport
  /** How many samples it is from one pixel to the next. */
  readonly step: 1 | 2
}

/** The samples of a picture and of so many pixels round it. */
export function sampled({ left, top, scale, width, height }: Viewport, margin: number): Samples {
  const step = scale > SHARED_FROM ? 1 : 2
  // Corners lie half a pixel before the first pixel, and there is one more of them than there are pixels.
  const corner = step === 1 ? 1 : 0
  return {
    samples: {
      left: left - (margin + corner / 2) / scale,
      top: top - (margin + corner / 2) / scale,
      scale: scale * step,
      width: (width + 2 * margin) * step + corner,
      height: (height + 2 * margin) * step + corner,
    },
    step,
  }
}
