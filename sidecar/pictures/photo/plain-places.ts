// Walls, skies and smooth cloth: single rows of another thread show there like loose threads, and hide where the photo has texture.
import { blurred } from './blurred'
import { between } from './face-colours'
import { labsOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/** How far round a cell it is looked at. */
const REACH_MM = 0.8
/** In steps of colour from the mean of what lies round a cell: up to the first it is plain, from the second on it isn't. */
const TEXTURE = [2.5, 5]

/** 1 where the photo hardly changes near by, 0 where it has texture or an edge. */
export function plainPlaces({ rows, columns, cellMm, rowMm, light }: PhotoRows): Float32Array {
  const labs = labsOfLight(light)
  const soft = (values: Float32Array) =>
    blurred(values, columns, rows, Math.round(REACH_MM / cellMm), Math.round(REACH_MM / rowMm))
  const variance = new Float32Array(labs.length)
  for (const channel of ['L', 'a', 'b'] as const) {
    const own = Float32Array.from(labs, (lab) => lab[channel])
    const means = soft(own)
    const squares = soft(own.map((value) => value ** 2))
    for (let cell = 0; cell < variance.length; cell++) variance[cell] += squares[cell] - means[cell] ** 2
  }
  return variance.map((value) => between(Math.sqrt(Math.max(0, value)), TEXTURE[1], TEXTURE[0]))
}
