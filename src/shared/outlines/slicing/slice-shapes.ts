// Cuts objects along a line. Each piece is the same kind of object as the whole.
import type { SlicePiece } from '../../document/commands/geometry-payloads'
import type { Shape } from '../../document/shape'
import type { Point } from '../../geometry/point'
import { columnPieces } from './column-pieces'
import { type SliceOutline, sideOfCut, sliceOutline } from './cut'
import type { CutPiece } from './cut-piece'
import { linePieces } from './line-pieces'
import { regionPieces } from './region-pieces'
import { steeringOfPiece } from './steering-lines'

/** The geometry of a piece, and on which side of the cut it lies. */
export interface SlicedPiece extends Omit<SlicePiece, 'id'> {
  type: Shape['type']
  /**
   * 1 is the right-hand side of the cut, and also what a point exactly on it gets.
   */
  side: 1 | -1
}

/** Why an object can't be cut. */
export type SliceRefusal = 'unfinished' | 'edgesNotCrossed' | 'railsNotCrossed' | 'failed'

/**
 * The presence of `pieces` tells success from refusal; `error` comes only with 'failed'.
 */
export type SliceResult =
  { shapeId: string; refused: SliceRefusal; error?: string } | { shapeId: string; pieces: SlicedPiece[] }

/**
 * Keyed by the kind of outline, so a new kind doesn't compile until it has both a way of cutting
 * and a refusal.
 */
const HOW_CUT: Readonly<
  Record<
    SliceOutline['kind'],
    { pieces(shape: Shape, cut: readonly Point[]): CutPiece[]; refused: SliceRefusal }
  >
> = {
  region: { pieces: regionPieces, refused: 'edgesNotCrossed' },
  line: { pieces: linePieces, refused: 'edgesNotCrossed' },
  column: { pieces: columnPieces, refused: 'railsNotCrossed' },
}

export const sliceShapes = (
  targets: readonly Shape[],
  cut: readonly Point[],
): { results: SliceResult[] } => ({
  results: targets.map((shape) => {
    // Caught per shape: a throw in one becomes its own refusal, and the others keep their results,
    // in the order of the targets.
    try {
      return slicedShape(shape, cut)
    } catch (error) {
      return { shapeId: shape.id, refused: 'failed', error: String(error) }
    }
  }),
})

function slicedShape(shape: Shape, cut: readonly Point[]): SliceResult {
  const outline = sliceOutline(shape)
  if (!outline) return { shapeId: shape.id, refused: 'unfinished' }
  const how = HOW_CUT[outline.kind]
  const pieces = how.pieces(shape, cut)
  // An uncrossed line arrives here as one piece, an unparted block as none; both are refused.
  if (pieces.length < 2) return { shapeId: shape.id, refused: how.refused }
  // `sewn` and `middle` stay out of the result: the middle decides the side, and the sewn ring is
  // what direction lines and guides are matched against, for blocks only.
  return {
    shapeId: shape.id,
    pieces: pieces.map(({ geometry, sewn, middle }) => ({
      side: sideOfCut(cut, middle),
      type: shape.type,
      ...geometry,
      ...(outline.kind === 'region' && steeringOfPiece(shape, sewn, cut)),
    })),
  }
}
