// The threads of a photo. In portraits, faces and hair may each have one in place of a thread that is hardly missed.
import type { PhotoStitchRequest } from '../../../src/shared/photo-stitch/photo-stitch'
import { chosenThreads, freeThreads, type SewnThread } from './chosen-threads'
import { withFaceThread } from './face-threads'
import { faceCells } from './faces'
import { withHairThread } from './hair-thread'
import type { PhotoRows } from './photo-rows'
import { plainPlaces } from './plain-places'
import type { Portrait } from './portrait'

/** How much more eyes and lips count than skin. */
const PARTS_COUNT = 1

/** From the lightest to the darkest. `clear` is the photo with its features stronger than they are. */
export function photoThreads(
  request: PhotoStitchRequest,
  photo: PhotoRows,
  clear: PhotoRows,
  portrait: Portrait | null,
): readonly SewnThread[] {
  if (!portrait) return fromLightest(chosenThreads(request, photo, null))
  const { found, faces, features, skin } = portrait
  const counts = faces.map((share, cell) => share * (1 + PARTS_COUNT * features[cell]))
  const free = freeThreads(request)
  const nearest = chosenThreads(request, clear, { faces: counts, plain: plainPlaces(photo) })
  const known = faceCells(
    photo,
    found.filter(({ parts }) => parts),
  )
  const withFace = withFaceThread(nearest, free, photo, known, darkest(nearest))
  return fromLightest(withHairThread(withFace, free, photo, found, skin, darkest(withFace)))
}

/** Eyes need it. */
const darkest = (threads: readonly SewnThread[]) => new Set(fromLightest(threads).slice(-1))

const fromLightest = (threads: readonly SewnThread[]) => [...threads].sort((a, b) => b.lab.L - a.lab.L)
