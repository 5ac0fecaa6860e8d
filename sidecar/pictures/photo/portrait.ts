// What a photo shows of people: gathered once for all the steps in which it is sewn.
import type { DrawnEyes } from './drawn-eyes'
import { partCells } from './face-areas'
import { faceCells } from './faces'
import type { PhotoRows } from './photo-rows'
import type { LightField } from './resampled'
import type { KnownFace } from './retouched'

/** How much of a photo is lips, teeth and mouths as a whole, in place of its colours; and the faces that show no teeth. */
export interface Mouths {
  readonly field: LightField
  readonly rows: PhotoRows
  readonly closed: readonly KnownFace[]
}

export interface People {
  readonly found: readonly KnownFace[]
  readonly eyes: DrawnEyes
  readonly mouths: Mouths | null
  /** The photo as it was before faces were retouched. */
  readonly before: PhotoRows
}

export interface Portrait extends People {
  /** How much of each cell is a face, how much is an eye or lips, and how much is skin. */
  readonly faces: Float32Array
  readonly features: Float32Array
  readonly skin: Float32Array
}

/** Null when the photo shows no face. */
export function portraitOf(photo: PhotoRows, people: People): Portrait | null {
  if (!people.found.length) return null
  const faces = faceCells(photo, people.found)
  const features = partCells(photo, people.found, 'eyes', 'lips')
  return { ...people, faces, features, skin: faces.map((share, cell) => share * (1 - features[cell])) }
}
