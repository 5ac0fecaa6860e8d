// The threads of a photo, from the lightest to the darkest.
import { chosenThreads, type SewnThread, type ThreadWishes } from './chosen-threads'
import type { PhotoRows } from './photo-rows'
import type { Portrait } from './portrait'

/** How much more eyes and lips count than skin. */
const FEATURES_COUNT = 3

/** What a photo shows of people, and how plain it is. */
export type PeopleAndPlaces = Portrait & { readonly plain: Float32Array }

export function photoThreads(
  request: ThreadWishes,
  photo: PhotoRows,
  people: PeopleAndPlaces | null,
): readonly SewnThread[] {
  const threads = chosenThreads(
    request,
    photo,
    people && {
      ...people,
      faces: people.faces.map((share, cell) => share * (1 + FEATURES_COUNT * people.features[cell])),
    },
  )
  return threads.sort((a, b) => b.lab.L - a.lab.L)
}
