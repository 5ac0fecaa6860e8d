// What the stitch engine is asked, and answers, when an area is to be sewn in satin columns. Lengths are document units.
import type { Shape } from '../../document/shape'
import type { Point } from '../../geometry/point'
import type { Region } from '../../geometry/regions/region'

export interface PairedRails {
  readonly railA: readonly Point[]
  /** Point i lies across from point i of the other rail. */
  readonly railB: readonly Point[]
}

export interface SatinColumnRequest {
  readonly points: readonly Point[]
  /** How the outline runs between its nodes. */
  readonly shape?: Pick<Shape, 'type' | 'cornerNodes' | 'cornersExplicit'>
  /** One column over all of the area, along its length. */
  readonly wholeRegion?: true
}

/** An area that branches or runs round is no single column. */
export type SatinColumnAnswer =
  ({ readonly ok: true; readonly paired: true } & PairedRails) | { readonly ok: false }

export interface LetterColumnsRequest {
  readonly points: readonly Point[]
  readonly holes?: readonly (readonly Point[])[]
}

/** Columns in sewing order, then what is left over and no stroke. */
export type LetterColumnsAnswer = ({ readonly ok: true } & StrokePieces) | { readonly ok: false }

export interface StrokePieces {
  readonly columns: readonly PairedRails[]
  /** Joins that are no column. */
  readonly regions: readonly Region[]
}
