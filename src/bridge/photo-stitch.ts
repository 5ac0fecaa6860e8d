import type { StitchBlock } from '../shared/document/commands/elements'
import type { Shape } from '../shared/document/shape'
import type { DesignFigures } from '../shared/machine-files/figures'
import type { PhotoStitchRequest, PhotoStitchResult } from '../shared/photo-stitch/photo-stitch'
import type { GeneratedStitches } from '../shared/stitches/object-stitches'
import { push, request } from './operation'

/** A photo is added to the design in front, or that design was just begun for it. */
export type PhotoStart = 'import' | 'new'

export interface JoinedPhoto {
  /** Null where there is none, or none that can be sewn. */
  readonly border: GeneratedStitches | null
  /** Null when no machine can sew it. */
  readonly figures: DesignFigures | null
}

/** There is nothing to sew in it, however often it is asked for. */
export interface EmptyPhoto {
  /** In the user's words. */
  readonly empty: string
}

export const photoStitchOperations = {
  /** A photo that is to be sewn. Its screen asks for it. */
  onShowPhotoStitch: push<(imagePath: string, start: PhotoStart) => void>(),
  photoStitch: request<(photo: PhotoStitchRequest) => PhotoStitchResult | EmptyPhoto>(),
  /** Writes a design's photo, a data URL, where the engine can read it, and answers the path. */
  photoStitchStage: request<(image: string) => string>(),
  /** A photo's thread and its border, joined as the design in front would join them. */
  photoStitchJoined: request<(blocks: readonly StitchBlock[], border: Shape | null) => JoinedPhoto>(),
}
