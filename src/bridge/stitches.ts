import type { Shape } from '../shared/document/shape'
import type { ColumnCornerVerdict } from '../shared/geometry/corners/corner-texts'
import type { Point } from '../shared/geometry/point'
import type { OccluderRecord } from '../shared/overlap/occluder-record'
import { request } from './operation'

/** An object as it is sewn: with what lies over it, when anything does. */
export interface SewnShape extends Shape {
  readonly occluders?: readonly OccluderRecord[]
}

/** The stitches of one object. Needle points stand as x, y, x, y …, in document units and in sewing order. */
export interface GeneratedStitches {
  /** The body: an empty list when only the border is sewn. The under-sewing comes first. */
  readonly stitches: Float64Array
  /** How many needle points of the body are under-sewing. */
  readonly underlayCount: number
  /** The border is sewn after the body. */
  readonly borderStitches: Float64Array
  /** Needle points before which the body is cut. */
  readonly runBreaks?: readonly number[]
  /** Needle points before which the border is cut. */
  readonly borderBreaks?: readonly number[]
  /** The centre lines of the border's bands, where its corners are not sewn as they were drawn. */
  readonly cornerBorder?: readonly (readonly Point[])[]
  /** What a radius was held back to where the sides of a corner are too short for it. */
  readonly cornerReducedMm?: number
  /** Satin columns: whether their corners can be shaped, and half their mean width. */
  readonly columnCorners?: ColumnCornerVerdict
  readonly columnHalfMm?: number
  /** Whether the object's direction lines turn its stitches, or why they sew one angle. */
  readonly directionLines?: DirectionVerdict
}

export type DirectionVerdict = 'turning' | 'holes' | 'type' | 'shape'

/** An object that can't be sewn has the engine's word for it. */
export type StitchesAnswer = GeneratedStitches | { readonly error: string }

export const stitchOperations = {
  /** Rejects when the engine is not there to answer. */
  generateStitches: request<(shape: SewnShape) => StitchesAnswer>(),
}
