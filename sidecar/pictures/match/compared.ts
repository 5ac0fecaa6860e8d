import { labDistance, rgbToLab } from '../../../src/shared/threads/colour'
import type { ArtworkMatch, MatchRequest } from '../../../src/shared/tracing/artwork-match'
import type { ClickPlacement } from '../../../src/shared/tracing/clicked-area'
import { NO_COLOUR } from '../colours/growing'
import type { Ink } from './picture-ink'
import { flatPicture, SIDE, type SquareFrame } from './sewn-picture'

/** Colours this far apart have nothing in common. */
const OTHER_COLOUR_DISTANCE = 60

/** Stitches and ink, pixel by pixel. */
export function compared(
  ink: Ink,
  { ox, oy, sx, sy }: ClickPlacement,
  blocks: MatchRequest['generated_stitch_blocks'],
  { left, top, scale }: SquareFrame,
): ArtworkMatch['vsArtwork'] {
  const sewn = flatPicture(blocks, { left, top, scale })
  const column = (x: number) => Math.floor((((x + 0.5) / scale + left - ox) / sx) * ink.scaleX)
  const row = (y: number) => Math.floor((((y + 0.5) / scale + top - oy) / sy) * ink.scaleY)
  let either = 0
  let both = 0
  let alike = 0
  for (let y = 0, at = 0; y < SIDE; y++) {
    const inkY = row(y)
    for (let x = 0; x < SIDE; x++, at += 4) {
      const inkX = column(x)
      const isInside = inkX >= 0 && inkX < ink.width && inkY >= 0 && inkY < ink.height
      const label = isInside ? ink.labels[inkY * ink.width + inkX] : NO_COLOUR
      const isSewn = sewn[at + 3] >= 128
      if (label === NO_COLOUR && !isSewn) continue
      either++
      if (label === NO_COLOUR || !isSewn) continue
      both++
      const thread = rgbToLab({ r: sewn[at], g: sewn[at + 1], b: sewn[at + 2] })
      alike += 1 - Math.min(1, labDistance(thread, ink.colours[label]) / OTHER_COLOUR_DISTANCE)
    }
  }
  return { inkIoU: either && both / either, likeness: either && alike / either }
}
