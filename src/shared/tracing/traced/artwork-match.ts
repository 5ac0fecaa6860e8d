// What the stitch engine is asked, and answers, when stitches are compared with the picture that they were made of.
import type { EngineFailure } from '../../engine/messages'
import type { Point } from '../../geometry/point'
import type { ClickPlacement } from './clicked-area'

export interface MatchRequest {
  readonly image_path: string
  /** One an object, in sewing order; document units. */
  readonly generated_stitch_blocks: readonly {
    readonly stitches: readonly Point[]
    readonly border_stitches: readonly Point[]
    readonly color: string
  }[]
  /** Round the outlines of the objects. */
  readonly generated_extent: {
    readonly min_x: number
    readonly min_y: number
    readonly max_x: number
    readonly max_y: number
  }
  /** The colour round the artwork is sewn as well. */
  readonly include_background: boolean
  /** Where the picture lies. Without it, all of its ink is taken to be sewn. */
  readonly placement?: ClickPlacement
}

export interface ArtworkMatch {
  readonly vsArtwork?: {
    /** Of what is sewn and what the picture shows, the share that is both; 0 to 1. */
    readonly inkIoU: number
    /** The same, where a thread of another colour counts for less. */
    readonly likeness: number
  }
  /** Why the picture can't be compared. */
  readonly failure?: EngineFailure
  /** The stitches on white, as a data URL. */
  readonly thumbnail: string
}
