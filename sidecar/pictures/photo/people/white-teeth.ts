// Teeth in the shade, or a little yellow, would get the threads of skin, and people see gaps there. So they are whiter than they are.
// A closed mouth shows none: what lies where it should open is a lip.
import { pointDistance } from '../../../../src/shared/geometry/point'
import { median } from '../../../../src/shared/median'
import type { Lab } from '../../../../src/shared/threads/colour'
import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import type { FaceParts } from '../faces/face-parts'
import type { KnownFace } from '../faces/known-faces'
import { labsWhere } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { recoloured } from '../light/recoloured'

/** Teeth are lighter than lips and tongue, as a share of the cheeks' lightness, and less red, as a share of the cheeks' red. */
const LIGHT = [0.6, 0.85]
const RED = [0.9, 0.5]
/** How high an open mouth is at least, as a share of its width. */
const OPEN = 0.07
/** How light white teeth are, and how much of what is missing others get; as much of their tint goes. */
const WHITE = 90
const WHITER = 0.6

export const whiteTeeth = (photo: PhotoRows, faces: readonly KnownFace[]): PhotoRows =>
  faces.reduce(whiter, photo)

function whiter(photo: PhotoRows, face: KnownFace): PhotoRows {
  if (!face.parts || isClosed(face.parts)) return photo
  const [mouth, cheeks] = (['mouth', 'cheeks'] as const).map((part) => partCells(photo, [face], part))
  const skin = labsWhere(photo, (cell) => cheeks[cell] === 1)
  if (!skin.length) return photo
  const usual = median(skin.map(({ L }) => L))
  const usualRed = median(skin.map(redness))
  return recoloured(photo, mouth, (lab, share) => {
    const { L, a, b } = lab
    const tooth =
      share *
      between(L / usual, LIGHT[0], LIGHT[1]) *
      between(redness(lab), RED[0] * usualRed, RED[1] * usualRed)
    const wanted = L + WHITER * tooth * Math.max(0, WHITE - L)
    const tint = ((wanted + 16) / (L + 16)) * (1 - WHITER * tooth)
    return tooth > 0 ? { L: wanted, a: tint * a, b: tint * b } : null
  })
}

const isClosed = ({ mouth }: FaceParts) =>
  pointDistance(mouth[2], mouth[6]) < OPEN * pointDistance(mouth[0], mouth[4])

/** The same in light and shade. */
const redness = ({ L, a }: Lab) => a / (L + 16)
