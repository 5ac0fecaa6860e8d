// In dark photos of people, cheek, beard and neck would all get the darkest thread, though there is light in them. So these people get
// more light, as if the photo had been exposed for them: the more, the darker their face is, and most of it in the shade.
import { median } from '../../../../src/shared/median'
import { between } from '../faces/face-colours'
import { atLightness, labsWhere } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { recoloured } from '../light/recoloured'

/** How light a face is in the middle that gets no more light, and one that gets all of it. */
const DARK = [40, 33]
/** The most that a place gets, and how light that place is, in steps of lightness. */
const MOST = 16
const SHADE = 16
/** How much of a cell is face at least to count for it. */
const CLEARLY = 0.8

/** `faces` tells how much of each cell is face. */
export function litDarkFaces(photo: PhotoRows, faces: Float32Array): PhotoRows {
  const own = labsWhere(photo, (cell) => faces[cell] > CLEARLY)
  if (!own.length) return photo
  const lack = between(median(own.map(({ L }) => L)), DARK[0], DARK[1])
  if (lack === 0) return photo
  return recoloured(photo, faces, (lab, share) => {
    const more = MOST * (lab.L / SHADE) * Math.exp(1 - lab.L / SHADE)
    return atLightness(lab, lab.L + lack * share * more)
  })
}
