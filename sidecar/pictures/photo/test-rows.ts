import type { Lab } from '../../../src/shared/threads/colour'
import { labOfLight, lightOfLab } from './light/lab-of-light'
import { type PhotoRows, photoRows } from './light/photo-rows'

/** A square photo with the colour that is wanted in the middle of each square millimetre, in cells as large. */
export function rowsOf(size: number, colour: (x: number, y: number) => Lab): PhotoRows {
  const light = new Float32Array(size * size * 4).fill(1)
  for (let i = 0; i < size * size; i++) {
    light.set(lightOfLab(colour((i % size) + 0.5, Math.floor(i / size) + 0.5)), i * 4)
  }
  const outline = [
    { x: 0, y: 0 },
    { x: size, y: 0 },
    { x: size, y: size },
    { x: 0, y: size },
  ]
  return photoRows({ width: size, height: size, light }, outline, {
    widthMm: size,
    heightMm: size,
    angleDeg: 0,
    rowMm: 1,
    cellMm: 1,
    isFeathered: false,
  })
}

export function colourAt({ light, columns }: PhotoRows, x: number, y: number): Lab {
  const at = (y * columns + x) * 3
  return labOfLight(light[at], light[at + 1], light[at + 2])
}
