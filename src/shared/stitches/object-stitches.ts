import type { FlatPoints } from '../geometry/flat-points'
import type { ColumnCornerVerdict } from '../outlines/corners/corner-texts'

/** What is drawn of an object's stitches. Needle points stand in sewing order. */
export interface GeneratedStitches {
  /** The body: an empty list when only the border is sewn. The under-sewing comes first. */
  readonly stitches: FlatPoints
  /** How many needle points of the body are under-sewing. */
  readonly underlayCount: number
  /** The border is sewn after the body. */
  readonly borderStitches: FlatPoints
  /** Needle points before which the body is cut. */
  readonly runBreaks?: readonly number[]
  /** Needle points before which the border is cut. */
  readonly borderBreaks?: readonly number[]
}

/** What the engine found out while it sewed an object: why it comes out as it does. */
export interface SewingVerdict {
  /** What a radius was held back to where the sides of a corner are too short for it. */
  readonly cornerReducedMm?: number
  /** Satin columns: whether their corners can be shaped, and half their mean width. */
  readonly columnCorners?: ColumnCornerVerdict
  readonly columnHalfMm?: number
  /** Whether the object's direction lines turn its stitches, or why they sew one angle. */
  readonly directionLines?: DirectionVerdict
  /** An open fill had no room for its pattern: only the outline is sewn. */
  readonly patternLeftOut?: true
}

export type DirectionVerdict = 'turning' | 'holes' | 'type' | 'shape'

/** A step of an appliqué: up to the next one it is sewn without a stop. */
export interface AppliqueStep {
  /** Its first needle point of the body. */
  readonly from: number
  readonly stopBefore: boolean
  readonly cutBefore?: true
}

/** All that is known of one object's stitches. */
export interface ObjectStitches extends GeneratedStitches {
  readonly steps?: readonly AppliqueStep[]
  readonly verdict: SewingVerdict
}

export const needlePointCount = ({ stitches, borderStitches }: GeneratedStitches): number =>
  (stitches.length + borderStitches.length) / 2
