import type { SlicePiece } from '../../document/commands/geometry-payloads'
import type { Point } from '../../geometry/point'

/** A piece of a cut object. */
export interface CutPiece {
  geometry: Omit<SlicePiece, 'id'>
  /** the line round it, or the line that it is, as it is sewn */
  sewn: readonly Point[]
  middle: Point
}
