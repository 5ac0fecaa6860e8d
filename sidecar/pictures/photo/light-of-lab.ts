import type { Lab } from '../../../src/shared/threads/colour'

/** As shares of full light: what `labOfLight` is for, the other way round. */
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

const cubed = (value: number) => (value > 6 / 29 ? value ** 3 : (value - 16 / 116) / 7.787)
const share = (value: number) => Math.max(0, Math.min(1, value))
