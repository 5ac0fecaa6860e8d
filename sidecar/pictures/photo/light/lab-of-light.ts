/*
 * Converts between shares of linear light and Lab, for single colours and for whole photos that
 * keep three floats to a cell. The whole-photo functions and `labOfCell` all go through
 * `labOfLight`, so they agree on every cell. `lightOfLab` undoes it, except that it clamps what
 * light can't show.
 */
import { remembered } from '../../../../src/shared/remembered'
import { type Lab, labF } from '../../../../src/shared/threads/colour'
import type { PhotoRows } from './photo-rows'

/** L, a and b of each cell, in turns as its light is. */
export const labsOfLight = remembered((light: Float32Array): Float32Array => {
  const labs = new Float32Array(light.length)
  for (let at = 0; at < light.length; at += 3) {
    const { L, a, b } = labOfLight(light[at], light[at + 1], light[at + 2])
    labs[at] = L
    labs[at + 1] = a
    labs[at + 2] = b
  }
  return labs
})

/** Of each cell. */
export const lightnessOf = remembered((light: Float32Array): Float32Array => {
  const lightness = new Float32Array(light.length / 3)
  for (let cell = 0; cell < lightness.length; cell++) lightness[cell] = labOfCell(light, cell).L
  return lightness
})

/** Of some cells. */
export function labsWhere({ light }: Pick<PhotoRows, 'light'>, isWanted: (cell: number) => boolean): Lab[] {
  const labs: Lab[] = []
  for (let cell = 0; cell < light.length / 3; cell++) if (isWanted(cell)) labs.push(labOfCell(light, cell))
  return labs
}

export const labOfCell = (light: Float32Array, cell: number): Lab =>
  labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2])

/** Of shares of full light, not of screen values. */
export function labOfLight(red: number, green: number, blue: number): Lab {
  // The divisors are the white point: full light gives 0.9505 / 0.95047, about 1, so greys get a
  // and b near 0.
  const x = labF((0.4124 * red + 0.3576 * green + 0.1805 * blue) / 0.95047)
  const y = labF(0.2126 * red + 0.7152 * green + 0.0722 * blue)
  const z = labF((0.0193 * red + 0.1192 * green + 0.9505 * blue) / 1.08883)
  return { L: 116 * y - 16, a: 500 * (x - y), b: 200 * (y - z) }
}

/** The other way round. */
export function lightOfLab({ L, a, b }: Lab): [red: number, green: number, blue: number] {
  const y = (L + 16) / 116
  const X = 0.95047 * cubed(y + a / 500)
  const Y = cubed(y)
  const Z = 1.08883 * cubed(y - b / 200)
  return [
    share(3.2406 * X - 1.5372 * Y - 0.4986 * Z),
    share(-0.9689 * X + 1.8758 * Y + 0.0415 * Z),
    share(0.0557 * X - 0.204 * Y + 1.057 * Z),
  ]
}

/** The same colour in more or less light. */
export function atLightness({ L, a, b }: Lab, wanted: number): Lab {
  // Scaling a and b along with L + 16 keeps the proportions of red, green and blue, except in very
  // dark colours. From L 50 to 83 the gain is 99 / 66 = 1.5.
  const gain = (wanted + 16) / (L + 16)
  return { L: wanted, a: a * gain, b: b * gain }
}

/**
 * Near black the curve is a straight line; both branches give about 0.00886 at 6 / 29.
 */
const cubed = (value: number) => (value > 6 / 29 ? value ** 3 : (value - 16 / 116) / 7.787)
const share = (value: number) => Math.max(0, Math.min(1, value))
