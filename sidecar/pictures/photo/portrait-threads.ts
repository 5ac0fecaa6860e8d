// The threads of a photo, with or without people.
import { partCells } from './faces/face-areas'
import type { KnownFace } from './faces/known-faces'
import { calmGrounds, calmOrPlain, hidesClothes } from './grounds/calm-grounds'
import { plainPlaces } from './grounds/plain-places'
import type { PhotoRows } from './light/photo-rows'
import { clearFeatures } from './people/clear-features'
import { warmedPeople } from './people/cool-light'
import { gingerBeards, gingerCells } from './people/ginger-beards'
import { goldenHair } from './people/golden-hair'
import { likelyPeople } from './people/likely-people'
import { type Portrait, portraitOf } from './people/portrait'
import { softSideLight } from './people/side-light'
import { type ChosenThread, freeThreads, nearestThread, type ThreadWishes } from './threads/chosen-threads'
import { withHairThread } from './threads/hair-thread'
import { photoThreads } from './threads/photo-threads'
import { withSkinSteps } from './threads/skin-steps'
import { withSkinTints } from './threads/skin-tints'
import { withSkinTones } from './threads/skin-tones'

/** Clothes get a thread of their own when at least so many are chosen: faces need the others, and blond hair all of them. */
const ENOUGH = 7

export function portraitThreads(
  wishes: ThreadWishes,
  photo: PhotoRows,
  faces: readonly KnownFace[],
  isLikely = false,
): readonly ChosenThread[] {
  const found = portraitOf(photo, faces)
  if (!found) {
    const likely = isLikely ? { ...likelyPeople(photo), plain: plainPlaces(photo) } : null
    return photoThreads(wishes, photo, likely)
  }
  const chosen = threadsOf(wishes, photo, faces, found)
  const lit = softSideLight(photo, faces)
  const calm = calmGrounds(lit, portraitOf(lit, faces) ?? found)
  const people = { ...calm, photo: warmedPeople(calm.photo, calm.portrait) }
  // Threads that get the colour of skin may move apart, so steps come once more.
  return [withSkinSteps, withSkinTints, withSkinTones, withSkinSteps, withHairThread].reduce(
    (threads, better) => better(threads, wishes, people),
    chosen,
  )
}

function threadsOf(
  wishes: ThreadWishes,
  photo: PhotoRows,
  faces: readonly KnownFace[],
  found: Portrait,
): readonly ChosenThread[] {
  const features = partCells(photo, faces, 'eyes', 'brows', 'nostrils', 'lips')
  const beards = gingerCells(photo, faces)
  const chosenFor = (shown: PhotoRows, people: Portrait, plain: Float32Array, locked = wishes.locked) =>
    photoThreads(
      { ...wishes, locked },
      clearFeatures(gingerBeards(goldenHair(warmedPeople(shown, people), people), faces), features, faces),
      // A small beard is seen as soon as eyes and lips are.
      { ...people, plain, features: people.features.map((share, cell) => Math.max(share, beards[cell])) },
    )
  const threads = chosenFor(photo, found, plainPlaces(photo))
  // Chosen for the calm photo they make as many faces worse as better, so that needs a reason.
  const grounds = calmGrounds(photo, found)
  if (!grounds.givesWay && !hidesClothes(grounds, threads)) return threads
  const plain = calmOrPlain(grounds, plainPlaces(grounds.photo))
  const calm = chosenFor(grounds.photo, grounds.portrait, plain)
  const warmed = warmedPeople(photo, found)
  const isBlond = goldenHair(warmed, found) !== warmed
  const isEnough = !isBlond && wishes.thread_count - wishes.locked.length >= ENOUGH
  if (!isEnough || !hidesClothes(grounds, calm)) return calm
  const own = nearestThread(freeThreads(wishes), grounds.clothes[0])
  const dressed = chosenFor(grounds.photo, grounds.portrait, plain, [...wishes.locked, own.code])
  if (hidesClothes(grounds, dressed)) return calm
  return dressed.map((thread) => ({ ...thread, isLocked: wishes.locked.includes(thread.code) }))
}
