// Thin rims of glasses would get the thread of the skin beside them, and half of the glasses would be lost. So they are lighter or darker
// than they are.
import { atLightness } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { recoloured } from '../light/recoloured'

/** How much more a rim differs from what lies beside it, and the most, in steps of lightness. */
const CLEARER = 0.8
const MOST = 20
const [DARKEST, LIGHTEST] = [2, 98]

/** `rims` tells by how many steps of lightness each cell differs from what lies beside a rim. */
export const clearGlasses = (photo: PhotoRows, rims: Float32Array): PhotoRows =>
  recoloured(photo, rims, (lab, steps) => {
    const more = Math.max(-MOST, Math.min(MOST, CLEARER * steps))
    return atLightness(lab, Math.max(DARKEST, Math.min(LIGHTEST, lab.L + more)))
  })
