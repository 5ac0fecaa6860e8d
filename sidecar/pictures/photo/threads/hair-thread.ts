// Grey or blond hair may get no thread of its own, but those of skin and of the wall: people look bald, and a white band before a pale
// wall cuts their head open. Then one that has its colour comes in place of the thread that is missed least.
import { partCells } from '../faces/face-areas'
import type { CalmPhoto } from '../grounds/calm-grounds'
import type { PhotoPlace } from '../light/photo-places'
import { gingerBeards } from '../people/ginger-beards'
import { goldenHair } from '../people/golden-hair'
import type { Portrait } from '../people/portrait'
import { seemingFaces } from '../people/seen-skin'
import { type ChosenThread, nearestThread, otherThreads, type ThreadWishes } from './chosen-threads'
import { type SewnPlace, sewnPlaces, squaredSteps, withInPlace } from './sewn-places'
import { skinPrices } from './skin-prices'

/** Up to so many steps of colour a thread comes near to hair, where another hue is seen sooner than another lightness. */
const NEAR = 12
const HUES = 2
/** Hair that is darker is told from skin all the same. */
const DARK = 40
/** So much hair must be near to the new thread alone, in squared heights of a face. */
const MUCH = 0.05
/** How far a head reaches from the middle of its face, in heights of that. */
const HEAD = { aside: 0.75, below: 0.5 }
/** A thread that comes near to more of the hair stays. */
const NEEDED = 0.1
/** How much a thread may be missed by people and their clothes: in squared steps, as a mean. */
const MOST_MISSED = 30

export function withHairThread(
  threads: readonly ChosenThread[],
  wishes: ThreadWishes,
  { photo, portrait, grounds, clothes, calm, regions }: CalmPhoto,
): readonly ChosenThread[] {
  const onSkin = skinPrices(photo, portrait, threads)
  const shown = gingerBeards(goldenHair(photo, portrait), portrait.found)
  const sewn = sewnPlaces(shown, portrait, threads, onSkin, HUES)
  const faces = partCells(photo, seemingFaces(portrait.found), 'face')
  const hair = sewn.filter(
    ({ cells: [cell] }) =>
      portrait.person[cell] > 0.5 && onSkin.skin[cell] < 0.3 && faces[cell] < 0.5 && !calm[cell],
  )
  const counts = (places: readonly SewnPlace[]) =>
    threads.map((_, i) => places.filter(({ thread }) => thread === i).length)
  const [all, ofHair] = [sewn, hair].map(counts)
  const isForHair = ofHair.map((count, i) => count > all[i] / 2)
  const lost = hair.filter(
    (place) =>
      place.off > NEAR ** 2 && !isForHair[place.thread] && place.lab.L > DARK && isOnHead(place, portrait),
  )
  const height = Math.max(...portrait.found.map((face) => face.height))
  const isMuch = (places: readonly PhotoPlace[]) =>
    places.reduce((sum, { cells }) => sum + cells.length, 0) * photo.cellMm * photo.rowMm >=
    MUCH * height ** 2
  const others = otherThreads(wishes, threads)
  if (!others.length || !isMuch(lost)) return threads
  const own = nearestToMost(others, lost)
  if (!isMuch(lost.filter((place) => nearness(own, place) > 0))) return threads

  const near = counts(hair.filter(({ off }) => off < NEAR ** 2))
  const kept = [...grounds, ...clothes].map((colour) => nearestThread(threads, colour))
  const behind = new Set(
    regions.flatMap(({ kind, places }) => (kind === 'ground' ? places : [])).map(({ cells }) => cells),
  )
  return withInPlace(
    own,
    threads,
    sewn.filter(({ cells }) => !behind.has(cells)),
    (thread, i) => kept.includes(thread) || isForHair[i] || near[i] > NEEDED * hair.length,
    () => MOST_MISSED,
    HUES,
  )
}

const isOnHead = (place: PhotoPlace, { found }: Portrait) =>
  found.some(
    ({ x, y, height }) => place.y < y + HEAD.below * height && Math.abs(place.x - x) < HEAD.aside * height,
  )

function nearestToMost(threads: readonly ChosenThread[], places: readonly PhotoPlace[]): ChosenThread {
  const sums = threads.map((thread) => places.reduce((sum, place) => sum + nearness(thread, place), 0))
  return threads[sums.indexOf(Math.max(...sums))]
}

const nearness = ({ lab }: ChosenThread, place: PhotoPlace) =>
  Math.max(0, 1 - squaredSteps(lab, place.lab, HUES) / NEAR ** 2)
