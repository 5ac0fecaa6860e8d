// The faces of a photo with their parts. What is hardly like a face at a glance may be one all the same, in a hat, with a hand at its
// chin or behind dark glasses: it counts when its parts are made out clearly.
import { type FaceParts, faceParts } from './face-parts'
import { type Face, likelyFaces } from './faces'
import type { PhotoRows } from './photo-rows'

export interface KnownFace extends Face {
  /** Null when they can't be told. */
  readonly parts: FaceParts | null
}

/** How far looks at the parts of an unsure face may differ: where there is none, they hardly ever agree so well. */
const CLEAR_SPREAD = 0.075

export function knownFaces(photo: PhotoRows): KnownFace[] {
  return likelyFaces(photo).flatMap(({ score, ...face }) => {
    const isSure = score >= 0
    const parts = faceParts(photo, face, isSure ? undefined : CLEAR_SPREAD)
    return isSure || parts ? [{ ...face, parts }] : []
  })
}
