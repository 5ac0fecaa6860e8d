// Thread on cloth, as a photograph would show it.
import type { Point } from '../geometry/point'
import { srgbChannelToLinear } from '../threads/colour'
import type { LaidThread } from './laid-thread'
import { photograph } from './photograph'
import type { Viewport } from './relief'
import { threadRgb } from './shade'
import { trueColours } from './true-colours'

export interface PicturePart {
  readonly thread: LaidThread
  readonly colour: string
  /** A piece of fabric under the thread: its outline and the holes cut out of it. */
  readonly fabric?: { readonly rings: readonly (readonly Point[])[]; readonly colour: string }
}

/** Pixels for each unit of length at which thread begins to be seen from afar, and is fully. */
const FAR = { from: 1, fully: 0.4 }

/**
 * Red, green, blue and opacity of every pixel of a viewport. `lastNeedle` ends the sewing of the last part early. Who paints
 * often may hand over a clear picture to paint on.
 */
export function paintThread(
  parts: readonly PicturePart[],
  viewport: Viewport,
  lastNeedle?: number,
  pixels?: Uint8ClampedArray<ArrayBuffer>,
): Uint8ClampedArray<ArrayBuffer> {
  const colours: number[] = []
  const far = Math.min(1, Math.max(0, (FAR.from - viewport.scale) / (FAR.from - FAR.fully)))
  const { nearBy, fromAfar } = trueColours
  const sentBack = (channel: number) => nearBy[channel] + (fromAfar[channel] - nearBy[channel]) * far
  const numberOf = (hex: string, light: (channel: number) => number) => {
    const { r, g, b } = threadRgb(hex)
    return colours.push(light(r), light(g), light(b)) / 3 - 1
  }
  const reliefParts = parts.map(({ thread, colour, fabric }) => ({
    thread,
    colour: numberOf(colour, sentBack),
    dye: colour,
    fabric: fabric && { rings: fabric.rings, colour: numberOf(fabric.colour, srgbChannelToLinear) },
  }))
  return photograph(reliefParts, colours, viewport, lastNeedle, pixels)
}
