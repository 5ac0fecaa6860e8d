// A photo as faces are looked for in it: small, upright however its rows lie, and with what may be skin.
import { angleVector } from '../../../../src/shared/geometry/angle'
import type { Point } from '../../../../src/shared/geometry/point'
import type { Lab } from '../../../../src/shared/threads/colour'
import { labOfLight } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { between, skinLikeness } from './face-colours'
import type { Lightness } from './face-edges'

/** The photo is looked at with so many pixels along its longer side. */
export const PIXELS = 160
/** Colourfulness: up to the first any colour may be skin, from the second on only that of skin. */
const PALE = [8, 12]
/** In coloured light, skin may have the colour of the whole photo. So near to it is the same: cosines between the hues. */
const LIT = [0.3, 0.6]

export interface SmallPhoto extends Lightness {
  readonly pixelMm: number
  /** The place in the photo of a pixel. */
  readonly onCloth: (x: number, y: number) => Point
  readonly skin: Float32Array
  /** Where there is hardly any colour, or that of the light: what is seen there may be skin or not. */
  readonly pale: Float32Array
}

/** Each pixel is the mean of so many places along both sides. */
const PLACES = 2

/** Turned by `tilt` from upright, however the rows lie. */
export function smallPhoto(
  { rows, columns, rowMm, cellMm, inside, light: cells, onCloth, inRows }: PhotoRows,
  tilt: number,
): SmallPhoto {
  const middle = onCloth((columns * cellMm) / 2, (rows * rowMm) / 2)
  const pixelMm = (2 * Math.max(middle.x, middle.y)) / PIXELS
  const width = Math.max(2, Math.round((2 * middle.x) / pixelMm))
  const height = Math.max(2, Math.round((2 * middle.y) / pixelMm))
  const { x: cos, y: sin } = angleVector(tilt)
  const turned = (x: number, y: number): Point => {
    const [right, down] = [x * pixelMm - middle.x, y * pixelMm - middle.y]
    return { x: middle.x + right * cos - down * sin, y: middle.y + right * sin + down * cos }
  }
  const values = new Float32Array(width * height)
  const skin = new Float32Array(width * height)
  const colours: Lab[] = []
  const mixed = new Float32Array(3)
  for (let y = 0, pixel = 0; y < height; y++) {
    for (let x = 0; x < width; x++, pixel++) {
      mixed.fill(0)
      for (let i = 0; i < PLACES ** 2; i++) {
        const at = turned(x + ((i % PLACES) + 0.5) / PLACES, y + (Math.floor(i / PLACES) + 0.5) / PLACES)
        const place = inRows(at.x, at.y)
        const row = Math.max(0, Math.min(rows - 1, Math.floor(place.y / rowMm)))
        const column = Math.max(0, Math.min(columns - 1, Math.floor(place.x / cellMm)))
        const cell = row * columns + column
        for (let k = 0; k < 3; k++) mixed[k] += (inside[cell] ? cells[cell * 3 + k] : 1) / PLACES ** 2
      }
      const lab = labOfLight(mixed[0], mixed[1], mixed[2])
      values[pixel] = (lab.L + 16) / 116
      skin[pixel] = skinLikeness(lab)
      colours.push(lab)
    }
  }
  const light = colours.reduce((sum, { a, b }) => ({ a: sum.a + a, b: sum.b + b }), { a: 0, b: 0 })
  const pale = Float32Array.from(colours, ({ a, b }, pixel) => {
    const colourful = Math.hypot(a, b)
    const alike = (a * light.a + b * light.b) / (colourful * Math.hypot(light.a, light.b) || 1)
    const unknown = Math.max(between(colourful, PALE[1], PALE[0]), between(alike, LIT[0], LIT[1]))
    return (1 - skin[pixel]) * unknown
  })
  return { width, height, pixelMm, onCloth: turned, values, skin, pale }
}

export type SkinShare = (left: number, top: number, right: number, bottom: number) => number

/** Answers the share of skin in any box at once. Outside the photo there is none. */
export function shares({ width, height }: SmallPhoto, skin: Float32Array): SkinShare {
  const line = width + 1
  const total = new Float64Array(line * (height + 1))
  for (let y = 0; y < height; y++) {
    for (let x = 0, sum = 0; x < width; x++) {
      sum += skin[y * width + x]
      total[(y + 1) * line + x + 1] = total[y * line + x + 1] + sum
    }
  }
  const within = (value: number, most: number) => Math.max(0, Math.min(most, Math.round(value)))
  return (left, top, right, bottom) => {
    const [x0, x1] = [within(left, width), within(right, width)]
    const [y0, y1] = [within(top, height) * line, within(bottom, height) * line]
    return (
      (total[y1 + x1] - total[y0 + x1] - total[y1 + x0] + total[y0 + x0]) / ((right - left) * (bottom - top))
    )
  }
}
