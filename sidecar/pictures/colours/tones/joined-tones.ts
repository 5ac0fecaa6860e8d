// Which colours of a picture are one thread: light and shade, and the steps of a gradient.
import { shapesIn } from '../pixels/colour-borders'
import { NO_COLOUR } from '../pixels/growing'
import type { SeenPicture } from '../seen-picture'
import { gradientBands, smoothBands } from './gradient-bands'
import { threadColours } from './one-thread'

export function joinedTones(seen: SeenPicture): SeenPicture {
  const { isExact, isRestored, palette } = seen
  const { colours, areApart } = palette
  const { shapes, pairs } = shapesIn(seen)
  // A restored drawing is in its own colours, with no texture or uneven light left in them.
  const threads =
    isExact || isRestored ? colours.map((_, i) => i) : threadColours(colours, shapes, pairs, areApart)
  const owners = gradientBands(
    colours,
    shapes.map(({ pixels }) => pixels),
    threads,
    pairs,
  )
  /** Bands of a gradient that was parted are no light and shade of one thread. */
  const areBands = (p: number, q: number) =>
    owners[p] !== owners[q] && [p, q].some((colour) => owners[colour] !== threads[colour])
  const labels = seen.labels.map((label) => (label === NO_COLOUR ? label : owners[label]))
  smoothBands(seen.raster, labels, threads, owners)
  return {
    ...seen,
    labels,
    pairs: pairs.map(({ p, q, change, ...border }) => ({
      ...border,
      p: owners[p],
      q: owners[q],
      change: areBands(p, q) ? border.compared : change,
    })),
    blends: seen.blends + owners.filter((owner, i) => owner !== i).length,
  }
}
