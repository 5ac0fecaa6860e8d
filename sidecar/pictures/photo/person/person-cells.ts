// Where a photo shows a person, and where what is behind: a small learnt network tells it of the photo in a square.
import { linearToSrgb } from '../../../../src/shared/threads/colour'
import type { PhotoRows } from '../photo-rows'
import { personPixels, SIDE } from './network'

/**
 * How much of each cell belongs to a person, from 0 to 1. Ask only where a face was found: without anybody, fruit or pets that stand
 * out are taken for one.
 */
export function personCells(photo: PhotoRows): Float32Array {
  const { rows, columns, rowMm, cellMm, inside, onCloth } = photo
  const result = new Float32Array(rows * columns)
  if (!inside.includes(1)) return result
  const box = photoBox(photo)
  const person = personPixels(square(photo, box))
  for (let row = 0, cell = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++, cell++) {
      if (!inside[cell]) continue
      const { x, y } = onCloth((column + 0.5) * cellMm, (row + 0.5) * rowMm)
      result[cell] = between(person, ((x - box.left) / box.width) * SIDE, ((y - box.top) / box.height) * SIDE)
    }
  }
  return result
}

interface Box {
  readonly left: number
  readonly top: number
  readonly width: number
  readonly height: number
}

/** Of all that is sewn, on the cloth: a crop may reach past the photo. */
function photoBox({ rows, columns, rowMm, cellMm, inside, onCloth }: PhotoRows): Box {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity]
  for (let row = 0, cell = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++, cell++) {
      if (!inside[cell]) continue
      const { x, y } = onCloth((column + 0.5) * cellMm, (row + 0.5) * rowMm)
      left = Math.min(left, x)
      right = Math.max(right, x)
      top = Math.min(top, y)
      bottom = Math.max(bottom, y)
    }
  }
  // a single cell has a size, too
  const rim = cellMm / 2
  return { left: left - rim, top: top - rim, width: right - left + cellMm, height: bottom - top + cellMm }
}

/** Each pixel is the mean of so many places along both sides. */
const PLACES = 2

/** The photo in screen values, stretched to the square. What isn't sewn is white. */
function square({ rows, columns, rowMm, cellMm, inside, light, inRows }: PhotoRows, box: Box): Float32Array {
  const picture = new Float32Array(SIDE * SIDE * 3)
  for (let pixel = 0; pixel < SIDE * SIDE; pixel++) {
    let red = 0
    let green = 0
    let blue = 0
    for (let i = 0; i < PLACES * PLACES; i++) {
      const across = (pixel % SIDE) + ((i % PLACES) + 0.5) / PLACES
      const down = Math.floor(pixel / SIDE) + (Math.floor(i / PLACES) + 0.5) / PLACES
      const place = inRows(box.left + (across / SIDE) * box.width, box.top + (down / SIDE) * box.height)
      const row = Math.max(0, Math.min(rows - 1, Math.floor(place.y / rowMm)))
      const column = Math.max(0, Math.min(columns - 1, Math.floor(place.x / cellMm)))
      const cell = row * columns + column
      red += inside[cell] ? light[cell * 3] : 1
      green += inside[cell] ? light[cell * 3 + 1] : 1
      blue += inside[cell] ? light[cell * 3 + 2] : 1
    }
    picture[pixel * 3] = linearToSrgb(red / PLACES ** 2)
    picture[pixel * 3 + 1] = linearToSrgb(green / PLACES ** 2)
    picture[pixel * 3 + 2] = linearToSrgb(blue / PLACES ** 2)
  }
  return picture
}

/** Between the middles of the pixels; `x` and `y` count from the first one's corner. */
function between(pixels: Float32Array, x: number, y: number): number {
  const within = (place: number) => Math.max(0, Math.min(SIDE - 1, place - 0.5))
  const [across, down] = [within(x), within(y)]
  const [left, top] = [Math.floor(across), Math.floor(down)]
  const [right, bottom] = [Math.min(SIDE - 1, left + 1), Math.min(SIDE - 1, top + 1)]
  const line = (y: number) =>
    pixels[y * SIDE + left] * (1 - across + left) + pixels[y * SIDE + right] * (across - left)
  return line(top) * (1 - down + top) + line(bottom) * (down - top)
}
