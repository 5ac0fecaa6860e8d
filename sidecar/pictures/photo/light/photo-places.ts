// A photo in small squares: enough to tell what belongs together.
import type { Point } from '../../../../src/shared/geometry/point'
import { remembered } from '../../../../src/shared/remembered'
import type { Lab } from '../../../../src/shared/threads/colour'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

const STEP_MM = 0.8

/** Some cells beside and below one another, about as long as wide. */
interface Square extends Point {
  readonly cells: readonly number[]
  /** Those beside, above and below it. */
  readonly beside: readonly number[]
}

export interface PhotoPlace extends Square {
  readonly lab: Lab
}

export const placesOf = remembered((photo: PhotoRows): readonly PhotoPlace[] => {
  const { light } = photo
  return squaresOf(photo).map(({ x, y, cells, beside }) => {
    let [red, green, blue] = [0, 0, 0]
    for (const cell of cells) {
      red += light[cell * 3]
      green += light[cell * 3 + 1]
      blue += light[cell * 3 + 2]
    }
    const lab = labOfLight(red / cells.length, green / cells.length, blue / cells.length)
    return { x, y, cells, beside, lab }
  })
})

/** Steps change the light of a photo, and its squares lie where they lay: they are known by the cells that are sewn. */
const knownSquares = new WeakMap<PhotoRows['inside'], readonly Square[]>()

function squaresOf({ rows, columns, rowMm, cellMm, inside, onCloth }: PhotoRows): readonly Square[] {
  const known = knownSquares.get(inside)
  if (known) return known
  const [wide, high] = [cellMm, rowMm].map((mm) => Math.max(1, Math.round(STEP_MM / mm)))
  const [across, down] = [Math.ceil(columns / wide), Math.ceil(rows / high)]
  const squares: (Square & { readonly beside: number[] })[] = []
  const numbers = new Int32Array(across * down).fill(-1)
  for (let at = 0; at < numbers.length; at++) {
    const [column, row] = [at % across, Math.floor(at / across)]
    const cells: number[] = []
    const end = Math.min(columns, (column + 1) * wide)
    for (let y = row * high; y < Math.min(rows, (row + 1) * high); y++) {
      for (let cell = y * columns + column * wide; cell < y * columns + end; cell++) {
        if (inside[cell]) cells.push(cell)
      }
    }
    if (!cells.length) continue
    const middle = onCloth((column + 0.5) * wide * cellMm, (row + 0.5) * high * rowMm)
    numbers[at] = squares.length
    squares.push({ ...middle, cells, beside: [] })
    for (const other of [column > 0 ? numbers[at - 1] : -1, row > 0 ? numbers[at - across] : -1]) {
      if (other < 0) continue
      squares[numbers[at]].beside.push(other)
      squares[other].beside.push(numbers[at])
    }
  }
  knownSquares.set(inside, squares)
  return squares
}
