// Eyes, brows and lips in a face are drawn a little stronger than they are: thread blurs them, and between rows of skin they would
// be lost.
import { blurred } from './blurred'
import type { Face } from './faces'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/** As large as an eye: in heights of a face, and where no face was found. */
const FEATURE = 0.055
const FEATURE_MM = 2.5
/** How much more a place differs in lightness from what lies round it. */
const DARKER = 0.6
const LIGHTER = 0.3
/** In steps of lightness: hair and the edge of a face are strong enough. */
const MOST_DARKER = 12
const MOST_LIGHTER = 6
const DARKEST = 2
const LIGHTEST = 98

/** `focus` tells how much each cell belongs to a face, or may do so where none was found. */
export function clearFeatures(photo: PhotoRows, focus: Float32Array, found: readonly Face[]): PhotoRows {
  const { rows, columns, rowMm, cellMm, inside } = photo
  const lightness = new Float32Array(inside.length)
  for (let cell = 0, at = 0; cell < inside.length; cell++, at += 3) {
    if (inside[cell])
      lightness[cell] = labOfLight(photo.light[at], photo.light[at + 1], photo.light[at + 2]).L
  }
  const featureMm = found.length > 0 ? FEATURE * Math.max(...found.map(({ height }) => height)) : FEATURE_MM
  const soft = (values: Float32Array) =>
    blurred(values, columns, rows, Math.round(featureMm / cellMm), Math.round(featureMm / rowMm))
  const [around, share] = [soft(lightness), soft(Float32Array.from(inside))]
  const light = Float32Array.from(photo.light)
  for (let cell = 0; cell < inside.length; cell++) {
    if (!inside[cell] || focus[cell] === 0) continue
    const own = lightness[cell]
    const off = own - around[cell] / share[cell]
    const change = off < 0 ? Math.max(-MOST_DARKER, DARKER * off) : Math.min(MOST_LIGHTER, LIGHTER * off)
    const wanted = Math.max(DARKEST, Math.min(LIGHTEST, own + focus[cell] * change))
    const gain = ((wanted + 16) / (Math.max(DARKEST, own) + 16)) ** 3
    for (let at = cell * 3; at < cell * 3 + 3; at++) light[at] = Math.min(1, light[at] * gain)
  }
  return { ...photo, light }
}
