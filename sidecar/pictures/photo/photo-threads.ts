// The threads of a photo, from the lightest to the darkest.
import { chosenThreads, type SewnThread, type ThreadWishes } from './chosen-threads'
import type { PhotoRows } from './photo-rows'
import type { Portrait } from './portrait'

/** How much more eyes and lips count than skin. */
const FEATURES_COUNT = 3

/** `clear` is the photo with its features stronger than they are, and `plain` tells where it is plain. */
export function photoThreads(
  request: ThreadWishes,
  photo: PhotoRows,
  clear: PhotoRows,
  people: (Portrait & { readonly plain: Float32Array }) | null,
): readonly SewnThread[] {
  const threads = people
    ? chosenThreads(request, clear, {
        ...people,
        faces: people.faces.map((share, cell) => share * (1 + FEATURES_COUNT * people.features[cell])),
      })
    : chosenThreads(request, photo, null)
  return threads.sort((a, b) => b.lab.L - a.lab.L)
}
