// A photo in small squares: enough to tell what belongs together.
import type { Point } from '../../../../src/shared/geometry/point'
import { remembered } from '../../../../src/shared/remembered'
import type { Lab } from '../../../../src/shared/threads/colour'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

const STEP_MM = 0.8

/** Some cells beside and below one another, about as long as wide. */
export interface Place extends Point {
  readonly cells: readonly number[]
  readonly lab: Lab
  /** Those beside, above and below it. */
  readonly beside: number[]
}

export const placesOf = remembered((photo: PhotoRows): readonly Place[] => {
  const { rows, columns, rowMm, cellMm, inside, light, onCloth } = photo
  const [wide, high] = [cellMm, rowMm].map((mm) => Math.max(1, Math.round(STEP_MM / mm)))
  const [across, down] = [Math.ceil(columns / wide), Math.ceil(rows / high)]
  const places: Place[] = []
  const numbers = new Int32Array(across * down).fill(-1)
  for (let at = 0; at < numbers.length; at++) {
    const [column, row] = [at % across, Math.floor(at / across)]
    const cells: number[] = []
    let [red, green, blue] = [0, 0, 0]
    const end = Math.min(columns, (column + 1) * wide)
    for (let y = row * high; y < Math.min(rows, (row + 1) * high); y++) {
      for (let cell = y * columns + column * wide; cell < y * columns + end; cell++) {
        if (!inside[cell]) continue
        cells.push(cell)
        red += light[cell * 3]
        green += light[cell * 3 + 1]
        blue += light[cell * 3 + 2]
      }
    }
    if (!cells.length) continue
    const place = onCloth((column + 0.5) * wide * cellMm, (row + 0.5) * high * rowMm)
    numbers[at] = places.length
    places.push({
      ...place,
      cells,
      lab: labOfLight(red / cells.length, green / cells.length, blue / cells.length),
      beside: [],
    })
    for (const other of [column > 0 ? numbers[at - 1] : -1, row > 0 ? numbers[at - across] : -1]) {
      if (other < 0) continue
      places[numbers[at]].beside.push(other)
      places[other].beside.push(numbers[at])
    }
  }
  return places
})
