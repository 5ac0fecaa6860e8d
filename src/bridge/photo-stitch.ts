import type { Shape } from '../shared/document/shape'
import type { PhotoStitchRequest, PhotoStitchResult } from '../shared/photo-stitch/photo-stitch'
import type { GeneratedStitches } from '../shared/stitches/object-stitches'
import { push, request } from './operation'

/** A photo is added to the design in front, or that design was just begun for it. */
export type PhotoStart = 'import' | 'new'

export const photoStitchOperations = {
  /** A photo that is to be sewn. Its screen asks for it. */
  onShowPhotoStitch: push<(imagePath: string, start: PhotoStart) => void>(),
  photoStitch: request<(photo: PhotoStitchRequest) => PhotoStitchResult>(),
  /** Writes a design's photo, a data URL, where the engine can read it, and answers the path. */
  photoStitchStage: request<(image: string) => string>(),
  /** What is sewn of a border that no design has yet. */
  photoStitchBorder: request<(border: Shape) => GeneratedStitches>(),
}
