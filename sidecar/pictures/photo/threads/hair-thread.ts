// Grey or blond hair may get no thread of its own, but those of skin and of the wall: people look bald, and a white band before a pale
// wall cuts their head open. Then one that has its colour comes in place of the thread that is missed least.
import type { Lab } from '../../../../src/shared/threads/colour'
import { partCells } from '../faces/face-areas'
import type { CalmPhoto } from '../grounds/calm-grounds'
import { type Place, placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from '../people/portrait'
import { seemingFaces } from '../people/seen-skin'
import { freeThreads, nearestThread, type SewnThread, type ThreadWishes } from './chosen-threads'
import { skinPrices } from './skin-prices'
import { weightsOf } from './skin-steps'

/** Up to so many steps of colour a thread comes near to hair. */
const NEAR = 12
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

/** A place, which thread comes nearest to it, and the squared steps of colour to this one and to the next. */
interface SewnPlace {
  readonly place: Place
  readonly thread: number
  readonly off: number
  readonly next: number
}

export function withHairThread(
  threads: readonly SewnThread[],
  wishes: ThreadWishes,
  { photo: seen, portrait, grounds, clothes, calm, regions }: CalmPhoto,
  photo: PhotoRows,
): readonly SewnThread[] {
  const { skin, prices } = skinPrices(seen, portrait, threads)
  const sewn = placesOf(photo).map((place): SewnPlace => {
    const steps = threads.map(({ lab }, i) => squaredSteps(lab, place.lab) + skin[place.cells[0]] * prices[i])
    const [off, next = Infinity] = steps.toSorted((a, b) => a - b)
    return { place, thread: steps.indexOf(off), off, next }
  })
  const faces = partCells(photo, seemingFaces(portrait.found), 'face')
  const hair = sewn.filter(({ place: { cells } }) => {
    const [cell] = cells
    return portrait.person[cell] > 0.5 && skin[cell] < 0.3 && faces[cell] < 0.5 && !calm[cell]
  })
  const counts = (places: readonly SewnPlace[]) =>
    threads.map((_, i) => places.filter(({ thread }) => thread === i).length)
  const [all, ofHair] = [sewn, hair].map(counts)
  const isForHair = ofHair.map((count, i) => count > all[i] / 2)
  const lost = hair.filter(
    ({ place, thread, off }) =>
      off > NEAR ** 2 && !isForHair[thread] && place.lab.L > DARK && isOnHead(place, portrait),
  )
  const height = Math.max(...portrait.found.map((face) => face.height))
  const isMuch = (places: readonly SewnPlace[]) =>
    places.reduce((sum, { place }) => sum + place.cells.length, 0) * photo.cellMm * photo.rowMm >=
    MUCH * height ** 2
  const others = freeThreads(wishes).filter(({ code }) => threads.every((thread) => thread.code !== code))
  if (!others.length || !isMuch(lost)) return threads
  const own = nearestToMost(others, lost)
  if (!isMuch(lost.filter(({ place }) => nearness(own, place) > 0))) return threads

  const near = counts(hair.filter(({ off }) => off < NEAR ** 2))
  const kept = [...grounds, ...clothes].map((colour) => nearestThread(threads, colour))
  const missed = threads.map((thread, i) => {
    const isOutermost = i === 0 || i === threads.length - 1
    const isNeeded = isForHair[i] || near[i] > NEEDED * hair.length
    return thread.isLocked || kept.includes(thread) || isOutermost || isNeeded ? Infinity : 0
  })
  const weights = weightsOf(photo, portrait)
  const behind = new Set(
    regions.flatMap(({ kind, places }) => (kind === 'ground' ? places : [])).map(({ cells }) => cells[0]),
  )
  for (const { place, thread, off, next } of sewn) {
    if (behind.has(place.cells[0])) continue
    const more = Math.max(0, Math.min(next, squaredSteps(own.lab, place.lab)) - off)
    for (const cell of place.cells) missed[thread] += weights[cell] * more
  }
  const least = Math.min(...missed)
  if (least > MOST_MISSED) return threads
  return threads.with(missed.indexOf(least), own).toSorted((a, b) => b.lab.L - a.lab.L)
}

const isOnHead = (place: Place, { found }: Portrait) =>
  found.some(
    ({ x, y, height }) => place.y < y + HEAD.below * height && Math.abs(place.x - x) < HEAD.aside * height,
  )

function nearestToMost(threads: readonly SewnThread[], places: readonly SewnPlace[]): SewnThread {
  const sums = threads.map((thread) => places.reduce((sum, { place }) => sum + nearness(thread, place), 0))
  return threads[sums.indexOf(Math.max(...sums))]
}

const nearness = ({ lab }: SewnThread, place: Place) =>
  Math.max(0, 1 - squaredSteps(lab, place.lab) / NEAR ** 2)

/** Another hue is seen sooner than another lightness. */
const squaredSteps = (p: Lab, q: Lab) => (p.L - q.L) ** 2 + 2 * ((p.a - q.a) ** 2 + (p.b - q.b) ** 2)
