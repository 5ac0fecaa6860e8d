// Where the cloth has the photo's colour, it is left to show.
import { labDistance } from '../../../../src/shared/threads/colour'
import { labOfLight } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { chosenThread } from './chosen-threads'

/** In Lab: white cloth stands for cream and light grey. */
const MATCH = 14
/** Shorter gaps would be more cuts than they are worth. */
const SHORTEST_GAP_MM = 2.5

export function withBareCloth(photo: PhotoRows, fabric: string): PhotoRows {
  const { light, rows, columns, cellMm } = photo
  const inside = photo.inside.slice()
  const cloth = chosenThread({ code: '', name: '', rgb: fabric }).lab
  const matches = (cell: number) =>
    inside[cell] === 1 &&
    labDistance(cloth, labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2])) < MATCH
  for (let row = 0; row < rows; row++) {
    const end = (row + 1) * columns
    for (let from = row * columns; from < end; from++) {
      let to = from
      while (to < end && matches(to)) to++
      if ((to - from) * cellMm >= SHORTEST_GAP_MM) inside.fill(0, from, to)
      from = Math.max(from, to)
    }
  }
  return { ...photo, inside }
}
