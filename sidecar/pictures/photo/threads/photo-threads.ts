// The threads of a photo, from the lightest to the darkest.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from '../people/portrait'
import { type ChosenThread, chosenThreads, fromLightest, type ThreadWishes } from './chosen-threads'

/** How much more eyes and lips count than skin. */
const FEATURES_COUNT = 3
/** A sheet of paper is of one colour, and its photo differs from it by up to so many steps. */
const NOISE = 5

/** What a photo shows of people, and how plain it is. */
export type PeopleAndPlaces = Portrait & { readonly plain: Float32Array }

export function photoThreads(
  request: ThreadWishes,
  photo: PhotoRows,
  people: PeopleAndPlaces | null,
): readonly ChosenThread[] {
  const threads = people
    ? chosenThreads(request, photo, {
        ...people,
        faces: people.faces.map((share, cell) => share * (1 + FEATURES_COUNT * people.features[cell])),
      })
    : chosenThreads(isOneColour(photo) ? withOneThread(request) : request, photo, null)
  return fromLightest(threads)
}

/** Two threads that are both nearly right would show as stripes. */
function isOneColour(photo: PhotoRows): boolean {
  const labs = placesOf(photo).map(({ lab }) => lab)
  const mean = (channel: keyof Lab) => labs.reduce((sum, lab) => sum + lab[channel], 0) / labs.length
  const middle = { L: mean('L'), a: mean('a'), b: mean('b') }
  return labs.every((lab) => labDistance(lab, middle) < NOISE)
}

/** As few threads as there may be: one besides those that the user keeps. */
const withOneThread = (request: ThreadWishes): ThreadWishes => ({
  ...request,
  thread_count: Math.min(request.thread_count, request.locked.length + 1),
})
