import type { GeneratedStitches } from '../../bridge/stitches'
import type { Point } from '../../shared/geometry/point'

type Pair = readonly [number, number]

/** The engine's answer to "generateStitches": the stitches of one object. */
export interface EngineStitches {
  readonly stitches: readonly Point[]
  /** How many of them are under-sew. */
  readonly underlay_count?: number
  /** Sewn after the body. */
  readonly border_stitches?: readonly Point[]
  /** Needle points before which the body is cut. */
  readonly run_breaks?: readonly number[]
  /** Needle points before which the border is cut. */
  readonly border_breaks?: readonly number[]
  /** The steps of an appliqué, which are sewn in place of the body. */
  readonly applique_sequence?: readonly {
    readonly stitches: readonly Point[]
    readonly stopBefore: boolean
    readonly cutBefore?: true
  }[]
  readonly corner_border?: readonly (readonly Pair[])[]
  readonly corner_reduced_mm?: number
  readonly column_corners?: GeneratedStitches['columnCorners']
  readonly column_half_mm?: number
  readonly direction_lines?: GeneratedStitches['directionLines']
}
