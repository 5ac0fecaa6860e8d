// What the stitch engine is asked, and answers, for the stitches of one object.
import type { SewEnds } from '../connectors/sewn-block'
import type { Pair, Point } from '../geometry/point'
import type { ColumnCornerVerdict } from '../outlines/corners/corner-texts'
import type { DirectionVerdict } from './object-stitches'
import type { SewnRecord } from './sewn-record'

export interface StitchRequest {
  /** With `sewOptions`, the other ways to sew it are told as well. */
  readonly shape: SewnRecord & { readonly sewOptions?: boolean }
  /** Needle points come packed, and finished contours don't: the answer is read several times as fast. */
  readonly packed?: boolean
}

/** A flat list is x0, y0, x1, y1 …, and a text such a list of small whole numbers. */
export interface StitchAnswer<Needles = string | ArrayLike<number> | readonly Point[]> {
  /** The body in sewing order, under-sew first. */
  readonly stitches: Needles
  /** How many of them are under-sew. */
  readonly underlay_count?: number
  /** Sewn after the body. */
  readonly border_stitches?: Needles
  /** Needle points before which the body is cut. */
  readonly run_breaks?: readonly number[]
  /** Needle points before which the border is cut. */
  readonly border_breaks?: readonly number[]
  /** The steps of an appliqué: its body, piece by piece. */
  readonly applique_sequence?: readonly AppliquePiece[]
  /** The finished contours of the body, and the middle lines of its band border, where corner settings change them. */
  readonly corner_outline?: {
    readonly points: readonly Pair[]
    readonly holes: readonly (readonly Pair[])[]
  }
  readonly corner_border?: readonly (readonly Pair[])[]
  /** What a radius was held back to where the sides of a corner are too short for it. */
  readonly corner_reduced_mm?: number
  /** Satin columns: whether their corners can be shaped, and half their mean width. */
  readonly column_corners?: ColumnCornerVerdict
  readonly column_half_mm?: number
  readonly direction_lines?: DirectionVerdict
  /** An open fill had no room for its pattern: only the outline is sewn. */
  readonly pattern_left_out?: true
  /** The first is the object as it was sewn. */
  readonly sew_options?: readonly OtherWay[]
  /** The closed run that the object sews last, or as its only one: where it passes each node. */
  readonly sew_loop?: readonly Point[]
}

export interface AppliquePiece {
  readonly stitches: readonly Point[]
  readonly stopBefore: boolean
  readonly cutBefore?: true
}

/** A way to sew an object: the nodes to pin for it, and the places that they lead to. */
export interface OtherWay extends Partial<SewEnds> {
  readonly entryPointIndex?: number
  readonly exitPointIndex?: number
  /** After the body, which ends at `bodyEnd`, a closed run begins and ends at any node. */
  readonly loop?: true
  readonly bodyEnd?: Point
  /** The object is such a run alone. */
  readonly loopOnly?: true
}
