// People are sewn a little lighter than they are, most of all in the shade: rows of dark and light thread look darker than their
// mean, and few threads are dark enough to tell eyes, beard and jaw apart there.
import { atLightness } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { recoloured } from '../light/recoloured'
import type { Portrait } from './portrait'

/** In steps of lightness, at a third of full lightness. Black and white stay as they are. */
const MOST = 5

export const liftedShades = (
  photo: PhotoRows,
  { faces, person }: Pick<Portrait, 'faces' | 'person'>,
): PhotoRows =>
  recoloured(photo, person, (lab, own, cell) => {
    // Hair round a face is to stay dark.
    const share = (faces[cell] + own) / 2
    const more = share * MOST * 6.75 * (lab.L / 100) * (1 - lab.L / 100) ** 2
    return atLightness(lab, lab.L + more)
  })
