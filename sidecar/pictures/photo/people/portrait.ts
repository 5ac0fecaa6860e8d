// What a photo shows of people: gathered once for all the steps in which it is sewn.
import { rememberedOfTwo } from '../../../../src/shared/remembered'
import { partCells } from '../faces/face-areas'
import { faceCells } from '../faces/faces'
import type { KnownFace } from '../faces/known-faces'
import type { PhotoRows } from '../light/photo-rows'
import { personCells } from './person-cells'

/** How much of each cell is what. */
export interface Portrait {
  readonly found: readonly KnownFace[]
  readonly faces: Float32Array
  /** Eyes and lips. */
  readonly features: Float32Array
  /** Skin and hair by their colours, without what is round a face. */
  readonly body: Float32Array
  /** Skin and hair, also outside faces. */
  readonly person: Float32Array
}

/** Null when the photo shows no face. */
export const portraitOf = rememberedOfTwo(
  (photo: PhotoRows, found: readonly KnownFace[]): Portrait | null => {
    if (!found.length) return null
    const faces = faceCells(photo, found)
    const features = partCells(photo, found, 'eyes', 'lips')
    const body = personCells(photo, found)
    const person = body.map((share, cell) => Math.max(share, faces[cell]))
    return { found, faces, features, body, person }
  },
)
