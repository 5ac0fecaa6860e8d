// Eyes, brows, nostrils and the line between the lips are drawn a little stronger than they are: thread blurs them, and between rows
// of skin they would be lost. They are known by being small. The rest of a face stays as it is: stronger folds add years, a darker edge
// would swallow the eye beside it, and darker lips look like a beard or a hole.

import { partCells } from '../faces/face-areas'
import type { KnownFace } from '../faces/known-faces'
import { filled, levelled, reachOf } from '../light/extremes'
import { lightnessOf } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'

/** Half as high as an eye with its lids: in heights of a face, and where no face was found. */
const FEATURE = 0.0385
const FEATURE_MM = 1.75
/** Half as wide as the line between lips, in heights of a face. */
const MOUTH_LINE = 0.015
/** How much more a place differs in lightness from what lies round it. */
const DARKER = 0.65
const LIGHTER = 0.5
/** Steps of lightness that are shades of skin. */
const FAINT = 4
/** In steps of lightness: hair is strong enough. */
const MOST_DARKER = 20
const MOST_LIGHTER = 6
const DARKEST = 2
const LIGHTEST = 98

/** `focus` tells how much each cell belongs to them, or may be a face where none was found. */
export function clearFeatures(photo: PhotoRows, focus: Float32Array, found: readonly KnownFace[]): PhotoRows {
  const { rows, columns, inside } = photo
  const lightness = lightnessOf(photo.light).map((own, cell) => own * inside[cell])
  const faceMm = Math.max(0, ...found.map(({ height }) => height))
  const featureMm = found.length > 0 ? FEATURE * faceMm : FEATURE_MM
  const reach = (mm: number) => reachOf(photo, mm)
  const withoutDark = filled(lightness, columns, rows, reach(featureMm))
  const withoutLine = filled(lightness, columns, rows, reach(MOUTH_LINE * faceMm))
  const withoutLight = levelled(lightness, columns, rows, reach(featureMm))
  const lips = partCells(photo, found, 'lips')

  const light = Float32Array.from(photo.light)
  for (let cell = 0, at = 0; cell < inside.length; cell++, at += 3) {
    if (!inside[cell] || focus[cell] === 0) continue
    const own = lightness[cell]
    const around = withoutDark[cell] + lips[cell] * (withoutLine[cell] - withoutDark[cell])
    const darker = Math.min(MOST_DARKER, DARKER * Math.max(0, around - own - FAINT))
    const lighter = Math.min(MOST_LIGHTER, LIGHTER * Math.max(0, own - withoutLight[cell] - FAINT))
    const wanted = Math.max(
      DARKEST,
      Math.min(Math.max(LIGHTEST, own), own + focus[cell] * (lighter - darker)),
    )
    const gain = ((wanted + 16) / (Math.max(DARKEST, own) + 16)) ** 3
    for (let i = at; i < at + 3; i++) light[i] = Math.min(1, light[i] * gain)
  }
  return { ...photo, light }
}
