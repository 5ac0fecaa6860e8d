// Whether words are cut out of an area, like those of a ribbon. Its rows are short between the letters, yet it is neither small
// nor made of strokes.
import type { Point } from '../geometry/point'
import { ringArea, ringLength } from '../geometry/ring'

type Ring = readonly Point[]

/**
 * Words have more edge than the area round them. The insides of letters have less, and a drawing in lines is mostly holes.
 */
export function isCutByWords(outline: Ring, holes: readonly Ring[]): boolean {
  const edge = holes.reduce((sum, hole) => sum + ringLength(hole), 0)
  const cutArea = holes.reduce((sum, hole) => sum + ringArea(hole), 0)
  return edge > ringLength(outline) && cutArea < ringArea(outline) / 2
}
