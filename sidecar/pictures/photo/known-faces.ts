// The faces of a photo with their parts. What is hardly like a face at a glance may be one all the same, in a hat, with a hand at its
// chin or behind dark glasses: it counts when its parts are made out clearly.
import { clearFace, type FaceParts, faceParts } from './face-parts'
import { type Face, likelyFaces } from './faces'
import type { PhotoRows } from './photo-rows'

export interface KnownFace extends Face {
  /** Null when they can't be told. */
  readonly parts: FaceParts | null
}

/** Where faces are known already, what is less likely than this is none. */
const LEAST_BESIDE = -0.9
/** Faces nearer to one another than this share of their heights are one. */
const APART = 0.536

export function knownFaces(photo: PhotoRows): KnownFace[] {
  let known: KnownFace[] = []
  const isMadeOut = (face: Face) => known.some((other) => other.parts && isSame(face, other))
  for (const { score, lean, ...face } of likelyFaces(photo)) {
    if (score < LEAST_BESIDE && known.some(({ parts }) => parts)) break
    if (isMadeOut(face)) continue
    const isSure = score >= 0 && !known.some((other) => isSame(face, other))
    const found = isSure ? { ...face, parts: faceParts(photo, face) } : clearFace(photo, face, lean)
    if (!found || isMadeOut(found)) continue
    // One whose parts are made out has the better place and size.
    known = [...known.filter((other) => !isSame(found, other)), found]
  }
  return known
}

function isSame(one: Face, other: Face): boolean {
  return Math.hypot(one.x - other.x, one.y - other.y) <= APART * (one.height + other.height)
}
