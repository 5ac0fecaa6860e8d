// The lines that a design object is drawn along: its nodes, or the smooth curve through them.
import type { Immutable } from '../document/immutable'
import { seenNodes } from '../document/nodes-box'
import type { Shape } from '../document/shape'
import { smoothCurvedOutline } from '../geometry/curved-outline'
import type { Point } from '../geometry/point'

/** What tells the curve of an outline. Whole shapes have these fields, and so have the records sent for one. */
export interface OutlineRecord
  extends Immutable<
    Partial<
      Pick<
        Shape,
        | 'holes'
        | 'cornerNodes'
        | 'cornersExplicit'
        | 'holeCornerNodes'
        | 'manualStitches'
        | 'stitchBreaks'
        | 'nodesBeneath'
      >
    >
  > {
  /** absent is a straight block */
  readonly type?: string
  readonly points: readonly Point[]
  readonly curved?: boolean
}

/** The ring that a region is sewn along. Other objects keep their points. */
export const sewnOutline = (shape: OutlineRecord): readonly Point[] =>
  shape.type === 'curvedBlock' && shape.points.length >= 3
    ? smoothCurvedOutline(shape.points, true, shape.cornerNodes, shape.cornersExplicit)
    : shape.points

/** The holes of a region as they are sewn. Without explicit corners their angles tell the corners. */
export const sewnHoles = (shape: OutlineRecord): readonly (readonly Point[])[] =>
  (shape.holes ?? []).map((hole, i) => {
    if (shape.type !== 'curvedBlock' || hole.length < 3) return hole
    return shape.cornersExplicit
      ? smoothCurvedOutline(hole, true, shape.holeCornerNodes?.[i], true)
      : smoothCurvedOutline(hole, true)
  })

/** The path that a line is sewn along. */
export const sewnPath = (shape: OutlineRecord): readonly Point[] =>
  shape.curved && shape.points.length >= 3
    ? smoothCurvedOutline(shape.points, false, shape.cornerNodes, shape.cornersExplicit)
    : seenNodes(shape)
