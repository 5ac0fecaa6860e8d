// Walls, skies and smooth cloth: single rows of another thread show there like loose threads, and hide where the photo has texture.

import { between } from '../faces/face-colours'
import { blurred } from '../light/blurred'
import { labsOfLight } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'

/** How far round a cell it is looked at. */
const REACH_MM = 0.8
/** In steps of colour from the mean of what lies round a cell: up to the first it is plain, as rough walls are, from the second on not. */
const TEXTURE = [5, 10]
/** How far round a cell plain grounds are made even. */
const EVEN_MM = 2

/** 1 where the photo hardly changes near by, 0 where it has texture or an edge. */
export function plainPlaces(photo: PhotoRows): Float32Array {
  const { rows, columns, cellMm, rowMm, inside, light } = photo
  const labs = labsOfLight(light)
  const soft = (values: Float32Array) =>
    blurred(values, columns, rows, Math.round(REACH_MM / cellMm), Math.round(REACH_MM / rowMm))
  // Beside the photo there is nothing, and no edge either.
  const within = soft(Float32Array.from(inside))
  const variance = new Float32Array(inside.length)
  for (let channel = 0; channel < 3; channel++) {
    const own = within.map((_, cell) => labs[cell * 3 + channel])
    const means = soft(own)
    const squares = soft(own.map((value) => value * value))
    for (let cell = 0; cell < variance.length; cell++) {
      if (inside[cell]) variance[cell] += squares[cell] / within[cell] - (means[cell] / within[cell]) ** 2
    }
  }
  return variance.map((value) => between(Math.sqrt(Math.max(0, value)), TEXTURE[1], TEXTURE[0]))
}

/**
 * The photo with its plain grounds in the colour that they have on the whole: rough walls would get streaks. Faces stay, and what is
 * `calm` has its colour already.
 */
export function evenGrounds(
  photo: PhotoRows,
  plain: Float32Array,
  faces: Float32Array,
  calm?: Float32Array,
): PhotoRows {
  const { rows, columns, cellMm, rowMm, inside } = photo
  const soft = (values: Float32Array) =>
    blurred(values, columns, rows, Math.round(EVEN_MM / cellMm), Math.round(EVEN_MM / rowMm))
  const grounds = plain.map((share, cell) => (inside[cell] ? share * (1 - Math.min(1, faces[cell])) : 0))
  const near = soft(grounds)
  const light = photo.light.slice()
  for (let channel = 0; channel < 3; channel++) {
    const even = soft(grounds.map((share, cell) => share * photo.light[cell * 3 + channel]))
    grounds.forEach((share, cell) => {
      if (share > 0 && !calm?.[cell])
        light[cell * 3 + channel] += share * (even[cell] / near[cell] - light[cell * 3 + channel])
    })
  }
  return { ...photo, light }
}
