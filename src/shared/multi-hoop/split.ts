// What the stitch engine is asked, and answers, when it divides a design over several hoopings. All lengths are document
// units in the design's own frame. A hooping is known by its place in the layout's list, which is the sewing order.
import type { SlicePiece } from '../document/commands/geometry-payloads'
import type { Immutable } from '../document/immutable'
import type { Shape } from '../document/shape'
import type { ShapeType } from '../document/shape-types'
import type { Pair } from '../geometry/point'

/** From one end to the other, both included. */
export type Band = readonly [low: number, high: number]

/** The field of one hooping, and what of it is left inside the margin. */
export interface SplitCell {
  readonly x: number
  readonly y: number
  readonly w: number
  readonly h: number
  readonly ux: number
  readonly uy: number
  readonly uw: number
  readonly uh: number
  readonly row: number
  readonly col: number
}

/** "stitches" are cut between needle points only; "whole" is never cut. */
export type SplitKind = 'native' | 'stitches' | 'whole'

export interface SplitObject {
  readonly id: string
  readonly kind: SplitKind
  /** Of an object that may be cut into pieces. */
  readonly shape?: Shape
  /** x, y, x, y … */
  readonly body: readonly number[]
  readonly border: readonly number[]
  readonly borderBreaks?: readonly number[]
  readonly breaks?: Shape['stitchBreaks']
  /** The same for all strokes of one letter, or objects of one appliqué, which stay together. */
  readonly letter?: string
  /** The hooping that must sew it; -1 when the layout leaves its position out. */
  readonly pin?: number
}

export interface SplitRequest {
  readonly cells: readonly SplitCell[]
  /** Where each join is wished; none where the boundary has neither a band nor a chosen join. */
  readonly joinX: readonly (number | null)[]
  readonly joinY: readonly (number | null)[]
  /** Where each join may run. */
  readonly bandsX: readonly (Band | null)[]
  readonly bandsY: readonly (Band | null)[]
  /** Joins follow gaps and thin stitching instead of running straight. */
  readonly route: boolean
  readonly pieceOverlap: number
  readonly marks: boolean
  readonly markSize: number
  readonly objects: readonly SplitObject[]
}

/** One registration cross. */
export interface SplitMark {
  readonly x: number
  readonly y: number
  /** The hooping that leaves it on the fabric. */
  readonly sewnBy: number
  /** The later hooping that sews it first of all, to line up by it. */
  readonly aligns: number
}

export interface SplitProblem {
  readonly message: string
  readonly id?: string
  readonly hooping?: number
  readonly hoopings?: readonly number[]
}

export type PieceGeometry = Immutable<Omit<SlicePiece, 'id'>> & { readonly type?: ShapeType }

export interface SplitPiece {
  readonly cell: number
  readonly geometry: PieceGeometry
}

/** Sewn point for point. A tie stands where it begins or ends at a cut. */
export interface SplitSegment {
  readonly points: readonly Pair[]
  readonly tieStart?: boolean
  readonly tieEnd?: boolean
  /** How the needle comes here from the segment before; anything else is a trim. */
  readonly lead?: 'jump' | 'stop' | 'trim'
}

export interface SplitRun {
  readonly cell: number
  readonly segments: readonly SplitSegment[]
}

/** Pieces are sewn anew, each with its own under-sew; their border comes as runs. */
export type SplitOutcome = { readonly id: string } & (
  | { readonly fate: 'whole' | 'refused'; readonly cell?: number }
  | { readonly fate: 'cut'; readonly pieces: readonly SplitPiece[]; readonly border: readonly SplitRun[] }
  | { readonly fate: 'stitches'; readonly runs: readonly SplitRun[] }
)

export interface SplitReply {
  /** The joins as finally routed, one line a boundary. */
  readonly joinsX: readonly (readonly Pair[])[]
  readonly joinsY: readonly (readonly Pair[])[]
  readonly marks: readonly SplitMark[]
  /** The hoopings that sew anything, in rising order. */
  readonly sewn: readonly number[]
  readonly problems: readonly SplitProblem[]
  readonly objects: readonly SplitOutcome[]
}
