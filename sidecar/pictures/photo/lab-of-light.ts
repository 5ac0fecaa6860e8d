import { type Lab, labF } from '../../../src/shared/threads/colour'

/** Of shares of full light, not of screen values. */
export function labOfLight(red: number, green: number, blue: number): Lab {
  const x = labF((0.4124 * red + 0.3576 * green + 0.1805 * blue) / 0.95047)
  const y = labF(0.2126 * red + 0.7152 * green + 0.0722 * blue)
  const z = labF((0.0193 * red + 0.1192 * green + 0.9505 * blue) / 1.08883)
  return { L: 116 * y - 16, a: 500 * (x - y), b: 200 * (y - z) }
}
