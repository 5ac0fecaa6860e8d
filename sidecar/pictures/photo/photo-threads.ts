// The threads of a photo. In portraits, faces, hair and mouths may each have one in place of a thread that is hardly missed.
import type { PhotoStitchRequest } from '../../../src/shared/photo-stitch/photo-stitch'
import { chosenThreads, freeThreads, type SewnThread } from './chosen-threads'
import { withFaceThread } from './face-threads'
import { faceCells } from './faces'
import { type HairThread, hairThread } from './hair-thread'
import { mouthThreads } from './mouth-threads'
import type { PhotoRows } from './photo-rows'
import { plainPlaces } from './plain-places'
import type { Portrait } from './portrait'
import { type OwnThreads, wholeMouths } from './whole-mouths'

/** How much more eyes and lips count than skin. */
const PARTS_COUNT = 1

/** All lists go from the lightest to the darkest thread. */
export interface PhotoThreads {
  readonly all: readonly SewnThread[]
  /** Those that rows are chosen from: lips and teeth may have others of their own. */
  readonly usual: readonly SewnThread[]
  readonly own: OwnThreads
  readonly hair: HairThread | null
  /** The usual ones without that for hair. */
  readonly onFaces: readonly SewnThread[]
}

/** `clear` is the photo with its features stronger than they are. */
export function photoThreads(
  request: PhotoStitchRequest,
  photo: PhotoRows,
  clear: PhotoRows,
  portrait: Portrait | null,
): PhotoThreads {
  if (!portrait) {
    const all = fromLightest(chosenThreads(request, photo, null))
    return { all, usual: all, own: {}, hair: null, onFaces: all }
  }
  const { found, faces, features, skin, mouths } = portrait
  const counts = faces.map((share, cell) => share * (1 + PARTS_COUNT * features[cell]))
  /** What mouths are sewn with, and the darkest thread, for eyes. */
  const kept = (threads: readonly SewnThread[]) => () => {
    const sorted = fromLightest(threads)
    const whole = mouths && wholeMouths(photo, photo, mouths.rows, found, sorted, skin)
    return new Set([
      ...(whole ? [...whole.lips.keys(), ...whole.teeth.keys()] : []),
      sorted[sorted.length - 1],
    ])
  }
  const free = freeThreads(request)
  const nearest = chosenThreads(request, clear, { faces: counts, plain: plainPlaces(photo) })
  const known = faceCells(
    photo,
    found.filter(({ parts }) => parts),
  )
  const withFace = withFaceThread(nearest, free, photo, known, kept(nearest))
  const hair = hairThread(withFace, free, photo, found, skin, kept(withFace))
  const chosen = hair ? withFace.map((thread) => (thread === hair.missed ? hair.thread : thread)) : withFace
  const isOnFaces = (thread: SewnThread) => thread !== hair?.thread
  const black = fromLightest(chosen).slice(-1)
  const forMouths =
    mouths &&
    mouthThreads(chosen.filter(isOnFaces), free.filter(isOnFaces), photo, mouths.rows, counts, black)
  const usual = fromLightest(chosen.filter((thread) => !forMouths?.missed.has(thread)))
  const own = forMouths?.own ?? {}
  const all = fromLightest([...usual, ...ownThreads(own)])
  return { all, usual, own, hair, onFaces: usual.filter(isOnFaces) }
}

export const ownThreads = ({ lips, teeth }: OwnThreads): SewnThread[] =>
  fromLightest([lips, teeth].filter((thread) => thread !== undefined))

const fromLightest = (threads: readonly SewnThread[]) => [...threads].sort((a, b) => b.lab.L - a.lab.L)
