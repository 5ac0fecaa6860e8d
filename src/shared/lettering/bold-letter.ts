// What the stitch engine answers for one letter that is drawn with bold strokes. Lengths are millimetres.
import type { Pair } from '../geometry/point'

type Contour = readonly Pair[]

export interface BoldLetter {
  readonly missing: boolean
  /** Of the ink: left, top, right, bottom. */
  readonly bbox: readonly [left: number, top: number, right: number, bottom: number]
  /** Outlines and counters, which run the other way. */
  readonly contours: readonly Contour[]
  /** With a band: the contours of each separate piece. */
  readonly pieces?: readonly (readonly Contour[])[]
  /** The thickness drawn, when it is thinner than asked. */
  readonly stroke_mm?: number
  /** Some gaps are narrower than asked. */
  readonly crowded: boolean
}
