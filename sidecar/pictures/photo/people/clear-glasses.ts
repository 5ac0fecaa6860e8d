// Thin rims of glasses would get the thread of the skin beside them, and half of the glasses would be lost. So they are lighter or darker
// than they are.
import { atLightness, labOfLight, lightOfLab } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'

/** How much more a rim differs from what lies beside it, and the most, in steps of lightness. */
const CLEARER = 0.8
const MOST = 20
const [DARKEST, LIGHTEST] = [2, 98]

/** `rims` tells by how many steps of lightness each cell differs from what lies beside a rim. */
export function clearGlasses(photo: PhotoRows, rims: Float32Array): PhotoRows {
  const light = Float32Array.from(photo.light)
  for (const [cell, steps] of rims.entries()) {
    if (steps === 0) continue
    const at = cell * 3
    const lab = labOfLight(light[at], light[at + 1], light[at + 2])
    const more = Math.max(-MOST, Math.min(MOST, CLEARER * steps))
    light.set(lightOfLab(atLightness(lab, Math.max(DARKEST, Math.min(LIGHTEST, lab.L + more)))), at)
  }
  return { ...photo, light }
}
