import type { Point } from '../../src/shared/geometry/point'

/** How large a letter is sewn, in millimetres a unit. Lettering may be condensed or expanded. */
export interface LetterScale {
  x: number
  y: number
}

export const sizedPoint = ({ x, y }: Point, size: LetterScale): Point => ({ x: x * size.x, y: y * size.y })
