// Where the people of a portrait end, with their clothes: along the outline that is cheapest to cut. It is cheap where colours change,
// and dear through a wall or a shirt. Hair, skin and what lies below a face would rather be people, the ground's colours ground.
import { labDistance } from '../../../../src/shared/threads/colour'
import type { Face } from '../faces/faces'
import { type PhotoPlace, placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import { strangeness, type Tones, tonesOf } from '../light/tones'
import type { Portrait } from '../people/portrait'
import { LeastCut } from './least-cut'

const TONES = 8
/** What a cut costs between two places: 1 where they are alike, a third of it with each so many steps of colour, and never less than that. */
const STEPS = 1.5
const LEAST_PRICE = 0.01
/** What a place costs on the wrong side, as far as it is unlike the ground, and as far as it is like it. */
const PERSON_PRICE = 0.025
const BODY_PRICE = 0.015
const GROUND_PRICE = 0.005
/** Steps of colour from the ground's tones: up to the first a place is more or less like them, from the second on surely not. */
const UNLIKE = [4, 5]

/** In heights of a face, from its middle. */
const FACE = { width: 0.75, reach: 0.3 }
const SHOULDERS = { below: 0.75, neck: 0.3, slope: 2, widest: 1.2 }
const CHEST = { below: 0.95, widest: 1, sure: 0.4 }
/** With less beside it that is unlike the ground, a chest is taken to be right below its face. */
const LEAST_CHEST = 0.2

/** Surely a face. */
export const isFacePlace = ({ x, y }: PhotoPlace, face: Face) =>
  Math.hypot((x - face.x) / FACE.width, y - face.y) < FACE.reach * face.height

/** 1 for each place of these people. */
export function figurePlaces(photo: PhotoRows, { body, found }: Portrait): Uint8Array {
  const places = placesOf(photo)
  const middleY = places.reduce((sum, { y }) => sum + y, 0) / places.length
  const isPerson = places.map(({ cells }) => cells.some((cell) => body[cell] > 0.5))
  const isEdge = places.map(({ beside, y }, at) => beside.length < 4 && y < middleY && !isPerson[at])
  const ground = tonesOf(
    places.filter((_, at) => isEdge[at]),
    TONES,
  )
  const bodies = found.map((face) => ({ ...face, x: chestMiddle(places, face, ground) }))
  const isSure = places.map(
    (place) => found.some((face) => isFacePlace(place, face)) || bodies.some((face) => isChest(place, face)),
  )
  const [people, others] = [places.length, places.length + 1]
  const cut = new LeastCut(places.length + 2, 3 * places.length)
  places.forEach((place, at) => {
    for (const other of place.beside) {
      if (other > at) continue
      const steps = labDistance(place.lab, places[other].lab)
      const price = LEAST_PRICE + Math.exp(-steps / STEPS)
      cut.join(at, other, price, price)
    }
    const unlike = Math.min(1, strangeness(ground, place.lab) / UNLIKE[0])
    const likely =
      (isPerson[at] ? PERSON_PRICE : 0) + (bodies.some((face) => isBody(place, face)) ? BODY_PRICE : 0)
    const wish = unlike * likely - (1 - unlike) * GROUND_PRICE
    if (isSure[at]) cut.join(people, at, Infinity, 0)
    else if (isEdge[at]) cut.join(at, others, Infinity, 0)
    else if (wish > 0) cut.join(people, at, wish, 0)
    else cut.join(at, others, -wish, 0)
  })
  return joinedTo(isSure, places, cut.sideOf(people, others))
}

/** People who look to a side have their chest beside their face. */
function chestMiddle(places: readonly PhotoPlace[], face: Face, ground: Tones): number {
  const { below, widest } = CHEST
  const near = places.filter(
    ({ x, y }) => y > face.y + below * face.height && Math.abs(x - face.x) < widest * face.height,
  )
  const unlike = near.filter(({ lab }) => strangeness(ground, lab) > UNLIKE[1])
  if (unlike.length <= LEAST_CHEST * near.length) return face.x
  return unlike.reduce((sum, { x }) => sum + x, 0) / unlike.length
}

const isChest = ({ x, y }: PhotoPlace, face: Face) =>
  y > face.y + CHEST.below * face.height && Math.abs(x - face.x) < CHEST.sure * face.height

function isBody({ x, y }: PhotoPlace, face: Face): boolean {
  const lower = (y - face.y) / face.height - SHOULDERS.below
  const widest = Math.min(SHOULDERS.widest, SHOULDERS.neck + SHOULDERS.slope * lower)
  return lower > 0 && Math.abs(x - face.x) < widest * face.height
}

/** Without what is only coloured like these people, somewhere in the ground. */
function joinedTo(isSure: readonly boolean[], places: readonly PhotoPlace[], figure: Uint8Array): Uint8Array {
  const reached = places.flatMap((_, at) => (isSure[at] ? [at] : []))
  const joined = Uint8Array.from(isSure, Number)
  for (const at of reached) {
    for (const next of places[at].beside) {
      if (!figure[next] || joined[next]) continue
      joined[next] = 1
      reached.push(next)
    }
  }
  return joined
}
