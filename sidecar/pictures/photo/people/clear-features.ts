// Eyes, brows, nostrils and lips are drawn a little stronger than they are: thread blurs them, and between rows of skin they would
// be lost. They are known by being small. The rest of a face stays as it is: stronger folds add years, and a darker edge
// would swallow the eye beside it.

import type { Face } from '../faces/faces'
import { filled, levelled, reachOf } from '../light/extremes'
import { labOfLight } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'

/** Half as high as an eye with its lids: in heights of a face, and where no face was found. */
const FEATURE = 0.0385
const FEATURE_MM = 1.75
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
export function clearFeatures(photo: PhotoRows, focus: Float32Array, found: readonly Face[]): PhotoRows {
  const { rows, columns, inside } = photo
  const lightness = new Float32Array(inside.length)
  for (let cell = 0, at = 0; cell < inside.length; cell++, at += 3) {
    if (!inside[cell]) continue
    lightness[cell] = labOfLight(photo.light[at], photo.light[at + 1], photo.light[at + 2]).L
  }
  const featureMm = found.length > 0 ? FEATURE * Math.max(...found.map(({ height }) => height)) : FEATURE_MM
  const reach = (mm: number) => reachOf(photo, mm)
  const withoutDark = filled(lightness, columns, rows, reach(featureMm))
  const withoutLight = levelled(lightness, columns, rows, reach(featureMm))

  const light = Float32Array.from(photo.light)
  for (let cell = 0, at = 0; cell < inside.length; cell++, at += 3) {
    if (!inside[cell] || focus[cell] === 0) continue
    const own = lightness[cell]
    const darker = Math.min(MOST_DARKER, DARKER * Math.max(0, withoutDark[cell] - own - FAINT))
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
