// Some photos show something like a face, and none can be made out: in profiles, and in the shade of hats. Their middle is sewn as
// people are, with threads for their skin, and what is plain round it as a ground is.
import { likelyFace, skinLikeness } from '../faces/face-colours'
import { faintFaces } from '../faces/known-faces'
import { labOfCell } from '../light/lab-of-light'
import { cellAt, type PhotoRows } from '../light/photo-rows'
import type { Portrait } from './portrait'

/** In a photo without known faces. */
export function arePeopleLikely(photo: PhotoRows): boolean {
  const { person } = likelyPeople(photo)
  return faintFaces(photo).some((face) => person[cellAt(photo, face)] > 0.5)
}

export function likelyPeople(photo: PhotoRows): Portrait {
  const person = likelyFace(photo, 1)
  return { found: [], faces: person, features: new Float32Array(person.length), body: person, person }
}

/** How much of each cell may be their skin. */
export const likelySkin = (photo: PhotoRows): Float32Array =>
  likelyFace(photo, 1).map((share, cell) => share && share * skinLikeness(labOfCell(photo.light, cell)))
