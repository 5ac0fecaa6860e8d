import { remembered } from '../../../../src/shared/remembered'
import { type Lab, labF } from '../../../../src/shared/threads/colour'

/** Of each cell of three numbers. Many steps ask for those of the same photo. */
export const labsOfLight = remembered((light: Float32Array): readonly Lab[] => {
  const labs: Lab[] = []
  for (let cell = 0; cell < light.length / 3; cell++) labs.push(labOfCell(light, cell))
  return labs
})

/** For a few cells: those of a whole photo take long. */
export const labOfCell = (light: Float32Array, cell: number): Lab =>
  labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2])

/** Of shares of full light, not of screen values. */
export function labOfLight(red: number, green: number, blue: number): Lab {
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
  const gain = (wanted + 16) / (L + 16)
  return { L: wanted, a: a * gain, b: b * gain }
}

const cubed = (value: number) => (value > 6 / 29 ? value ** 3 : (value - 16 / 116) / 7.787)
const share = (value: number) => Math.max(0, Math.min(1, value))
