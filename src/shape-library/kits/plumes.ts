// Blades with a blunt foot: feathers, petals, fingers, flames.
import { radians } from '../../shared/geometry/angle'
import { k, type Piece } from '../drawing'

interface Blade {
  /** Where on its length it is widest, and how wide its foot is, as shares. */
  readonly waist?: number
  readonly foot?: number
}

/** It stands on the origin and points to the right. */
export function plume(length: number, width: number, { waist = 0.5, foot = 0.4 }: Blade = {}): Piece {
  const edge = Array.from({ length: 6 }, (_, i) => {
    const share = i / 6
    const full = share < waist ? foot + ((1 - foot) * share) / waist : (1 - share) / (1 - waist)
    return { x: length * share, y: (-width * Math.sin(radians(90 * full))) / 2 }
  })
  return k`${edge}, ${length} 0, ${edge.map(({ x, y }) => ({ x, y: -y })).reverse()}`
}

/** Feathers that spread from a shoulder on the origin to the right, the longest on top. */
export const wing = (feathers = 4, length = 0.9): Piece[] =>
  Array.from({ length: feathers }, (_, i) =>
    plume(length * (1 - 0.16 * i), 0.28 * length, { waist: 0.66, foot: 0.34 }).at(
      0,
      0.13 * length * i,
      17 * i - 36,
    ),
  )
