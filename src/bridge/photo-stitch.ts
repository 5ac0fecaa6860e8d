import type { PhotoStitchRequest, PhotoStitchResult } from '../shared/photo-stitch/photo-stitch'
import { request } from './operation'

export const photoStitchOperations = {
  photoStitch: request<(photo: PhotoStitchRequest) => PhotoStitchResult>(),
  /** Writes a design's photo, a data URL, where the engine can read it, and answers the path. */
  photoStitchStage: request<(image: string) => string>(),
}
