// People are sewn a little lighter than they are, most of all in the shade: rows of dark and light thread look darker than their
// mean, and few threads are dark enough to tell eyes, beard and jaw apart there.
import { atLightness, labOfLight, lightOfLab } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from './portrait'

/** In steps of lightness, at a third of full lightness. Black and white stay as they are. */
const MOST = 5

export function liftedShades(
  photo: PhotoRows,
  { faces, person }: Pick<Portrait, 'faces' | 'person'>,
): PhotoRows {
  const light = Float32Array.from(photo.light)
  for (let cell = 0, at = 0; cell < person.length; cell++, at += 3) {
    if (person[cell] === 0) continue
    const lab = labOfLight(light[at], light[at + 1], light[at + 2])
    // Hair round a face is to stay dark.
    const share = (faces[cell] + person[cell]) / 2
    const more = share * MOST * 6.75 * (lab.L / 100) * (1 - lab.L / 100) ** 2
    light.set(lightOfLab(atLightness(lab, lab.L + more)), at)
  }
  return { ...photo, light }
}
