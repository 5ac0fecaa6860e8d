import type { Lab } from '../../../src/shared/threads/colour'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/** Of the light of these cells. */
export function meanLab({ light }: Pick<PhotoRows, 'light'>, cells: readonly number[]): Lab {
  const sum: [number, number, number] = [0, 0, 0]
  for (const cell of cells) {
    for (let channel = 0; channel < 3; channel++) sum[channel] += light[cell * 3 + channel] / cells.length
  }
  return labOfLight(...sum)
}

/** Of the lighter half of them: the rest lies in the shade. */
export function lightHalfLab(photo: Pick<PhotoRows, 'light'>, cells: readonly number[]): Lab {
  const green = (cell: number) => photo.light[cell * 3 + 1]
  const sorted = [...cells].sort((a, b) => green(b) - green(a))
  return meanLab(photo, sorted.slice(0, Math.ceil(sorted.length / 2)))
}

export function meanOfLabs(labs: readonly Lab[]): Lab {
  const mean = (channel: keyof Lab) => labs.reduce((sum, lab) => sum + lab[channel], 0) / labs.length
  return { L: mean('L'), a: mean('a'), b: mean('b') }
}
