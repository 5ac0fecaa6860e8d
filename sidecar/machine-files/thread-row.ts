import type { MachineThread } from '../../src/shared/machine-files/machine-design'
import { hexToRgb, rgbToHex } from '../../src/shared/threads/colour'

/** Colours that are easy to tell apart, for files that name no threads. */
const ROW = [
  '#d7263d',
  '#1b65c4',
  '#2e9e4f',
  '#f49d1a',
  '#7b3fa0',
  '#12a5a8',
  '#e85d9b',
  '#7a4a24',
  '#c9b400',
  '#24316e',
  '#8bc34a',
  '#e4572e',
  '#5c6670',
  '#5aa9e6',
  '#8c1c4a',
  '#3c5a14',
]

/** Later threads have the same colours lighter, then darker. */
const SHADE = 0.5

export const threadOfRow = (number: number): MachineThread => ({
  color: shadesOf(ROW[number % ROW.length], SHADE)[Math.floor(number / ROW.length) % 3],
  standsIn: true,
})

/** A colour, the same lighter, and darker: by a share of the way to white, and to black. */
export function shadesOf(color: string, share: number): string[] {
  const { r, g, b } = hexToRgb(color)
  const towards = (end: number) => {
    const shaded = (channel: number) => Math.round(channel + (end - channel) * share)
    return rgbToHex({ r: shaded(r), g: shaded(g), b: shaded(b) })
  }
  return [color, towards(255), towards(0)]
}
