// Soft shades beside a nose and in the folds of a smile lie between two threads, which makes hard patches of them: people see scars
// and dirt there. So on skin they are fainter than they are. Brows and nostrils keep their strength, and so do lines, or glasses
// would be lost. But only what is deep is a nostril: a soft shade that gets fainter on one side alone leaves a ring on the nose.

import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import type { KnownFace } from '../faces/known-faces'
import { blurred } from '../light/blurred'
import { filled, reachOf } from '../light/extremes'
import type { PhotoRows } from '../light/photo-rows'

/** Half as wide as such a shade is at most, and a line, in heights of a face. */
const SHADE = 0.05
const LINE = 0.01
/** How much of the light that they lack shades get. */
const FAINTER = 0.4
/** How much light a nostril lacks, as a share of its own. */
const NOSTRIL = [0.5, 1.5]
/** A channel with less light is black. */
const BLACK = 0.001

/** `skin` tells how much of each cell is skin. */
export function softShades(photo: PhotoRows, skin: Float32Array, found: readonly KnownFace[]): PhotoRows {
  // In profiles a mouth would pass for such a shade.
  if (!found.some(({ parts }) => parts)) return photo
  const { rows, columns } = photo
  const height = Math.max(...found.map((face) => face.height))
  const [shade, line] = [SHADE, LINE].map((size) => reachOf(photo, size * height))
  const edge = reachOf(photo, (SHADE / 2) * height)
  const [brows, nostrils] = (['brows', 'nostrils'] as const).map((part) => partCells(photo, found, part))
  const light = Float32Array.from(photo.light)
  for (let channel = 0; channel < 3; channel++) {
    const own = skin.map((_, cell) => photo.light[cell * 3 + channel])
    const withoutLines = filled(own, columns, rows, line)
    const withoutShades = blurred(filled(own, columns, rows, shade), columns, rows, ...edge)
    for (const [cell, share] of skin.entries()) {
      const missing = Math.max(0, withoutShades[cell] / Math.max(BLACK, withoutLines[cell]) - 1)
      const dark = Math.max(brows[cell], nostrils[cell] * between(missing, NOSTRIL[0], NOSTRIL[1]))
      if (share > 0) light[cell * 3 + channel] *= 1 + FAINTER * share * (1 - dark) * missing
    }
  }
  return { ...photo, light }
}
