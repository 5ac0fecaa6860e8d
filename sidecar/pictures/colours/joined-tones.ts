// Which colours of a picture are one thread: light and shade, and the steps of a gradient.
import type { FoundColours } from './colour-map'
import { NO_COLOUR } from './pixels/growing'
import type { Palette } from './pixels/palette'
import type { SeenPicture } from './pixels/seen-picture'
import { blendingPairs, gradientBands, smoothBands, wholeGradients } from './tones/gradient-bands'
import { threadColours } from './tones/one-thread'
import { joinSoftPatches } from './tones/soft-patches'

export interface JoinedTones {
  /** Soft patches may have colours of their own. */
  readonly palette: Palette
  /** For each colour the one that has its pixels. */
  readonly owners: readonly number[]
  /** Whether two are bands of a gradient that was parted, and no light and shade of one thread. */
  readonly areBands: (p: number, q: number) => boolean
}

/** Gives the pixels in `labels` to the colours that stand for theirs. */
export function joinTones(seen: SeenPicture, found: FoundColours): JoinedTones {
  const { raster, picture, isExact, isRestored } = seen
  const { labels, shapes, pairs, firstCovered } = found
  const { colours } = found.palette
  const areDrawnApart = (p: number, q: number) =>
    Math.max(p, q) >= firstCovered || found.palette.areTwoPeaks(p, q)
  // A restored drawing is in its own colours, with no texture or uneven light left in them.
  const threads =
    isExact || isRestored ? colours.map((_, i) => i) : threadColours(colours, shapes, pairs, areDrawnApart)
  const counts = shapes.map(({ pixels }) => pixels)
  const banded = gradientBands(colours, counts, threads, pairs)
  const gradients = wholeGradients([...banded.keys()], blendingPairs(counts, pairs))
  const palette = found.palette.with(joinSoftPatches(raster, labels, colours, gradients, picture.isJpeg))
  const owners = palette.colours.map((_, i) => banded[i] ?? i)
  for (let pixel = 0; pixel < labels.length; pixel++)
    if (labels[pixel] !== NO_COLOUR) labels[pixel] = owners[labels[pixel]]
  smoothBands(raster, labels, threads, owners)
  const areBands = (p: number, q: number) =>
    owners[p] !== owners[q] && [p, q].some((colour) => owners[colour] !== threads[colour])
  return { palette, owners, areBands }
}
