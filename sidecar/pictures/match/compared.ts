import { labDistance, rgbToLab } from '../../../src/shared/threads/colour'
import type { ArtworkMatch, MatchRequest } from '../../../src/shared/tracing/traced/artwork-match'
import type { ClickPlacement } from '../../../src/shared/tracing/traced/clicked-area'
import { NO_COLOUR } from '../colours/pixels/growing'
import type { Ink } from './picture-ink'
import { flatPicture, SIDE, type SquareViewport } from './sewn-picture'

/** Colours this far apart have nothing in common. */
const OTHER_COLOUR_DISTANCE = 60

/** In document units. Thread is wider than the lines of a pen, and can't follow an edge more closely. */
const EDGE_FORGIVEN = 4

/** Stitches and ink, pixel by pixel. */
export function compared(
  ink: Ink,
  placement: ClickPlacement,
  blocks: MatchRequest['generated_stitch_blocks'],
  viewport: SquareViewport,
): ArtworkMatch['vsArtwork'] {
  const sewn = flatPicture(blocks, viewport)
  const labels = inkInView(ink, placement, viewport)
  const reach = Math.max(1, Math.round(EDGE_FORGIVEN * viewport.scale))
  const nearInk = near((pixel) => labels[pixel] !== NO_COLOUR, reach)
  const nearThread = near((pixel) => isSewn(sewn, pixel), reach)
  let wrong = 0
  let both = 0
  let alike = 0
  for (let pixel = 0; pixel < labels.length; pixel++) {
    const label = labels[pixel]
    if (label !== NO_COLOUR && isSewn(sewn, pixel)) {
      both++
      const [r, g, b] = sewn.subarray(4 * pixel)
      const distance = labDistance(rgbToLab({ r, g, b }), ink.colours[label])
      alike += 1 - Math.min(1, distance / OTHER_COLOUR_DISTANCE)
    } else if (label === NO_COLOUR ? isSewn(sewn, pixel) && !nearInk[pixel] : !nearThread[pixel]) wrong++
  }
  const all = both + wrong
  return { inkIoU: all && both / all, likeness: all && alike / all }
}

const isSewn = (rgba: Uint8ClampedArray, pixel: number): boolean => rgba[4 * pixel + 3] >= 128

function inkInView(
  { width, height, labels, scaleX, scaleY, left, top }: Ink,
  { ox, oy, sx, sy }: ClickPlacement,
  viewport: SquareViewport,
): Uint8Array {
  const found = new Uint8Array(SIDE * SIDE).fill(NO_COLOUR)
  for (let pixel = 0; pixel < found.length; pixel++) {
    const column = (pixel % SIDE) + 0.5
    const row = Math.floor(pixel / SIDE) + 0.5
    const x = Math.floor(((column / viewport.scale + viewport.left - ox) / sx - left) * scaleX)
    const y = Math.floor(((row / viewport.scale + viewport.top - oy) / sy - top) * scaleY)
    if (x >= 0 && x < width && y >= 0 && y < height) found[pixel] = labels[y * width + x]
  }
  return found
}

/** 1 for every pixel that has one of those meant within reach. */
function near(isMeant: (pixel: number) => boolean, reach: number): Uint8Array {
  const marks = new Uint8Array(SIDE * SIDE)
  for (let y = 0; y < SIDE; y++) {
    for (let x = 0; x < SIDE; x++) {
      if (!isMeant(y * SIDE + x)) continue
      const [from, to] = [Math.max(0, x - reach), Math.min(SIDE, x + reach + 1)]
      const last = Math.min(SIDE - 1, y + reach)
      for (let row = Math.max(0, y - reach); row <= last; row++)
        marks.fill(1, row * SIDE + from, row * SIDE + to)
    }
  }
  return marks
}
