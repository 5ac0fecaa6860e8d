// Eyes in the shade are lifted towards the light of the cheeks, or thread turns them into dark patches. As in more light, whites gain
// most and lashes stay dark.
import { median } from '../../../../src/shared/median'
import { faceAreas, partCells } from '../faces/face-areas'
import type { KnownFace } from '../faces/known-faces'
import { blurred } from '../light/blurred'
import { reachOf } from '../light/extremes'
import { lightnessOf } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'

/** How far shade is told from the light beside it, in sizes of a face. */
const SHADE = 0.125
/** How light an eye is at large, as a share of the cheeks' light, how much of what it lacks it gets, and by what share at most. */
const USUAL = 0.85
const LIFTED = 0.8
const MOST_LIFTED = 3
/** Nothing gets lighter than this share of the cheeks' light. */
const LIGHTEST = 0.9

export const clearEyes = (photo: PhotoRows, faces: readonly KnownFace[]): PhotoRows =>
  faces.reduce(clearPair, photo)

function clearPair(photo: PhotoRows, face: KnownFace): PhotoRows {
  if (!face.parts) return photo
  const lightness = lightnessOf(photo.light)
  const reach = reachOf(photo, SHADE * faceAreas(face.parts).size)
  const shade = blurred(lightness, photo.columns, photo.rows, ...reach)
  const [within, eyes, cheek] = (['face', 'eyes', 'cheeks'] as const).map((part) =>
    partCells(photo, [face], part),
  )
  const onCheeks = lightness.filter((_, cell) => cheek[cell] === 1)
  if (!onCheeks.length) return photo
  const cheeks = median(Array.from(onCheeks))

  const light = Float32Array.from(photo.light)
  for (const [cell, own] of lightness.entries()) {
    const share = within[cell] * eyes[cell]
    const near = Math.max(1, shade[cell])
    if (share === 0 || near >= USUAL * cheeks) continue
    const lift = Math.min(MOST_LIFTED, LIFTED * ((USUAL * cheeks) / near - 1))
    const lifted = own * (1 + share * lift * Math.min(1, own / near) ** 2)
    const wanted = Math.max(own, Math.min(LIGHTEST * cheeks, lifted))
    const gain = ((wanted + 16) / (own + 16)) ** 3
    for (let at = cell * 3; at < cell * 3 + 3; at++) light[at] = Math.min(1, light[at] * gain)
  }
  return { ...photo, light }
}
