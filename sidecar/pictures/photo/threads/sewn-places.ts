// What each small square of a portrait would be sewn with if one thread did it alone, and which of the threads could be done without.
import type { Lab } from '../../../../src/shared/threads/colour'
import { type PhotoPlace, placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from '../people/portrait'
import { type ChosenThread, fromLightest, PORTRAIT_PARTS, partAt } from './chosen-threads'
import type { SkinPrices } from './skin-prices'

/** How much more eyes and lips count than what is round them. */
const FEATURES_COUNT = 6

export interface SewnPlace extends PhotoPlace {
  /** What it counts of the whole: faces, hair with hands, and the rest as much as when threads are chosen. */
  readonly weight: number
  /** The thread that comes nearest, and how far off it and the next one are, in squared steps of colour. */
  readonly thread: number
  readonly off: number
  readonly next: number
}

/** Another hue may be seen so many times sooner than another lightness. */
export const squaredSteps = (p: Lab, q: Lab, hues: number) =>
  (p.L - q.L) ** 2 + hues * ((p.a - q.a) ** 2 + (p.b - q.b) ** 2)

export function sewnPlaces(
  photo: PhotoRows,
  portrait: Portrait,
  threads: readonly ChosenThread[],
  { skin, prices }: Pick<SkinPrices, 'skin' | 'prices'>,
  hues = 1,
): readonly SewnPlace[] {
  const places = placesOf(photo)
  const sizes = { face: 0, person: 0, rest: 0 }
  for (const { cells } of places) sizes[partAt(portrait, cells[0])] += cells.length
  return places.map((place) => {
    const [cell] = place.cells
    const part = partAt(portrait, cell)
    const share = (PORTRAIT_PARTS[part].share * place.cells.length) / sizes[part]
    let [thread, off, next] = [0, Infinity, Infinity]
    for (let i = 0; i < threads.length; i++) {
      const steps = squaredSteps(threads[i].lab, place.lab, hues) + skin[cell] * prices[i]
      if (steps < off) [thread, off, next] = [i, steps, off]
      else if (steps < next) next = steps
    }
    return { ...place, weight: share * (1 + FEATURES_COUNT * portrait.features[cell]), thread, off, next }
  })
}

/**
 * The threads with another one in place of the one that is missed least. Few places need the lightest and the darkest, but those are
 * teeth, pupils and strands of hair. `most` tells how much it may be missed when the other one helps so much.
 */
export function withInPlace(
  own: ChosenThread,
  threads: readonly ChosenThread[],
  places: readonly SewnPlace[],
  stays: (thread: ChosenThread, i: number) => boolean,
  most: (helps: number) => number,
  hues = 1,
): readonly ChosenThread[] {
  const missed = threads.map((thread, i) => {
    const isOutermost = i === 0 || i === threads.length - 1
    return thread.isLocked || isOutermost || stays(thread, i) ? Infinity : 0
  })
  let helps = 0
  for (const { lab, weight, thread, off, next } of places) {
    const steps = squaredSteps(own.lab, lab, hues)
    helps += weight * Math.max(0, off - steps)
    missed[thread] += weight * Math.max(0, Math.min(next, steps) - off)
  }
  const least = Math.min(...missed)
  return least < most(helps) ? fromLightest(threads.with(missed.indexOf(least), own)) : threads
}
