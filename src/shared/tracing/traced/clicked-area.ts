// What the stitch engine makes of an area of a picture that somebody clicked on. Lengths are document units.
import type { Shape } from '../../document/shape'
import type { Point } from '../../geometry/point'
import type { StrokePieces } from './region-columns'

/** Pixels of a picture, by rows. */
export interface MaskRuns {
  readonly w: number
  readonly h: number
  readonly x: number
  readonly y: number
  /** How many pixels in a row lie outside, inside, outside … */
  readonly runs: readonly number[]
}

/** Where the picture lies: document x is `ox` and a pixel's x times `sx`. */
export interface ClickPlacement {
  readonly ox: number
  readonly oy: number
  readonly sx: number
  readonly sy: number
}

export interface ClickedMask {
  readonly mask: MaskRuns
  readonly placement: ClickPlacement
  /** How far the fitted outline may stray from the traced edge. */
  readonly node_fit_mm?: number
}

export interface ClickedOutline {
  readonly points: readonly Point[]
  readonly holes: readonly (readonly Point[])[]
  readonly cornerNodes: readonly number[]
  readonly holeCornerNodes: readonly (readonly number[])[]
}

/** Why an area makes no block, or doesn't change one. */
export type AreaRefusal =
  'empty' | 'too small' | 'already-in' | 'not-touching' | 'not-inside' | 'nothing-left' | 'not-a-block'

interface Refusal<Reason extends string> {
  readonly ok: false
  readonly reason: Reason
}

/** The largest part of the mask, and how many parts it has. */
export type ClickTraceAnswer =
  ({ readonly ok: true; readonly pieces: number } & ClickedOutline) | Refusal<AreaRefusal>

/** Why an area makes no satin columns. */
export type StrokeRefusal = 'empty' | 'too small' | 'too wide' | 'no stroke'

export type StrokeAnswer = ({ readonly ok: true } & StrokePieces) | Refusal<StrokeRefusal>

export interface ClickBooleanRequest {
  readonly op: 'add' | 'subtract'
  readonly shape: Shape
  readonly region: Pick<ClickedOutline, 'points'> & Partial<ClickedOutline>
}

/** The first piece is the changed object. */
export type ClickBooleanAnswer =
  { readonly ok: true; readonly pieces: readonly ClickedOutline[] } | Refusal<AreaRefusal>
