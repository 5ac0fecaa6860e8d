import type { Point } from '../../src/shared/geometry/point'
import type { Region } from '../../src/shared/geometry/regions/region'

/** One move of the pen, sewn as one satin column. */
export interface Stroke {
  /** The two edges of the stroke. The stitches run between points of the same index, square to the stroke. */
  railA: readonly Point[]
  railB: readonly Point[]
  /**
   * Whether the stroke starts, and whether it ends, at a cut: against the side of a neighbour, under which its thread goes
   * on a little. An end that is not cut stands free.
   */
  butt: readonly [start: boolean, end: boolean]
}

/** A part of a letter that is no stroke: a dot too round for a column, a patch where strokes leave cloth bare. */
export interface LetterPatch extends Region {
  /** How many strokes are sewn before it. */
  after: number
}

/** How large a letter is sewn, in millimetres a unit. Lettering may be condensed or expanded. */
export interface LetterScale {
  x: number
  y: number
}

export const sizedPoint = ({ x, y }: Point, size: LetterScale): Point => ({ x: x * size.x, y: y * size.y })
