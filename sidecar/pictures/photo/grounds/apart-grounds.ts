// With few threads a wall may get the one that hair or a hat before it needs, and their outline would be lost though the photo shows it.
// Then the wall takes another thread that comes nearly as near.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { lightOfLab } from '../light/lab-of-light'
import { type PhotoPlace, placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import { type ChosenThread, nearestThread } from '../threads/chosen-threads'
import { type CalmPhoto, SAME } from './calm-grounds'
import type { PhotoRegion } from './photo-regions'

/** People are looked at between so many places within their outline: right on it they are mixed with the ground. */
const WITHIN = [2, 4]
/**
 * A wall loses as much outline to a thread as people beside it need the same one: in square millimetres, for each millimetre of a face's
 * height. For each of these that it saves, another thread may be so many steps of colour further from the wall.
 */
const LOST_PRICE = 6
/** So little isn't missed. */
const HARDLY_LOST = 0.4

export function apartGrounds(
  photo: PhotoRows,
  calmed: CalmPhoto,
  threads: readonly ChosenThread[],
): CalmPhoto {
  const { regions, calm, grounds, portrait } = calmed
  const behind = new Set(regions.flatMap(({ kind, places }) => (kind === 'ground' ? places : [])))
  const light = calmed.photo.light.slice()
  const height = Math.max(...portrait.found.map((face) => face.height))
  const apart = calmed.groundRegions.map((region, i): Lab => {
    const lost = new Map<ChosenThread, number>()
    for (const { lab, cells } of peopleBeside(placesOf(photo), region, behind)) {
      if (labDistance(lab, region.lab) < SAME) continue
      const needed = nearestThread(threads, lab)
      lost.set(needed, (lost.get(needed) ?? 0) + (cells.length * photo.cellMm * photo.rowMm) / height)
    }
    const price = (thread: ChosenThread) => {
      const loses = lost.get(thread) ?? 0
      // Where the wall gave way to a head, a thread in its own colour may do as well.
      const off = Math.min(...[grounds[i], region.lab].map((lab) => labDistance(thread.lab, lab)))
      return off + (loses > HARDLY_LOST ? LOST_PRICE * loses : 0)
    }
    const best = threads.reduce((least, thread) => (price(thread) < price(least) ? thread : least))
    if (best === nearestThread(threads, grounds[i])) return grounds[i]
    const colour = lightOfLab(best.lab)
    for (const cell of region.places.flatMap(({ cells }) => cells))
      if (calm[cell]) light.set(colour, cell * 3)
    return best.lab
  })
  return { ...calmed, photo: { ...calmed.photo, light }, grounds: apart }
}

/** People and their clothes beside a ground, a little within their outline. */
function peopleBeside(
  places: readonly PhotoPlace[],
  region: PhotoRegion,
  behind: ReadonlySet<PhotoPlace>,
): readonly PhotoPlace[] {
  const reached = new Set(region.places)
  const people: PhotoPlace[] = []
  let outer: readonly PhotoPlace[] = region.places
  for (let step = 1; step <= WITHIN[1]; step++) {
    const next = new Set(outer.flatMap(({ beside }) => beside.map((at) => places[at])))
    outer = [...next].filter((place) => !reached.has(place) && !behind.has(place))
    for (const place of outer) reached.add(place)
    if (step >= WITHIN[0]) people.push(...outer)
  }
  return people
}
