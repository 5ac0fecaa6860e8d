// Where the hair and the skin of a portrait are, also of necks and hands. Hair spreads from the forehead over what is coloured like it,
// skin from the face, and the ground from the photo's upper edges: a place belongs to what comes there over the least strange colours.
import { CellHeap } from '../../../../src/shared/cell-heap'
import { type Point, pointDistance } from '../../../../src/shared/geometry/point'
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { type FaceAreas, faceAreas } from '../faces/face-areas'
import type { KnownFace } from '../faces/known-faces'
import { blurred } from '../light/blurred'
import { type PhotoPlace, placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import { strangeness, type Tones, tonesOf } from '../light/tones'

/** How high hair surely is above the forehead's line, in sizes of a face. */
const SURE = 0.2
/** How far from the middle of a face its hair and skin may reach, in its sizes. */
const HAIR_REACH = 5
const SKIN_REACH = 3.5
/** How strange a colour may be that is still hair or skin, in steps of colour. Less than the last, and it may be ground. */
const STRANGE_HAIR = 9
const STRANGE_SKIN = 14
const LIKE_GROUND = 5
/** At least so much above the forehead differs from the ground; else the ground's tones can't be told from the hair's. */
const LEAST_SURE = 0.35
/** With less of the upper edges unlike these people, the ground has their tones; it is sure to be so many sizes beside a face. */
const LEAST_GROUND = 0.2
const BESIDE = 1.5
/** A line that takes less of the upper edges does no harm. */
const LEAST_FRAME = 0.3
/** Light and shade change lightness more than colour. */
const LIGHTNESS_SHARE = 0.6
const TONES = 5
/** What a step costs over the usual colours. */
const STEP_PRICE = 0.2
/** So much of a colour's strangeness doesn't count where it is as strange to the others: they pay for it too. */
const SHARED = 0.7
/** Hair and skin end softly, and take in what is small within them. */
const SOFT_MM = 1.4

/** How much of each cell is hair or skin of these people. */
export function personCells(photo: PhotoRows, faces: readonly KnownFace[]): Float32Array {
  const { columns, rows, cellMm, rowMm } = photo
  const places = placesOf(photo)
  const person = new Float32Array(photo.inside.length)
  for (const { parts, seeming } of faces) {
    const nearly = parts ?? seeming
    if (!nearly) continue
    for (const place of personOf(places, faceAreas(nearly))) for (const cell of place.cells) person[cell] = 1
  }
  return blurred(person, columns, rows, Math.round(SOFT_MM / cellMm), Math.round(SOFT_MM / rowMm))
}

function personOf(places: readonly PhotoPlace[], face: FaceAreas): PhotoPlace[] {
  const { size, box } = face
  const middle = { x: (box[0].x + box[1].x) / 2, y: (box[0].y + box[1].y) / 2 }
  const sizes = places.map((place) => pointDistance(place, middle) / size)
  const middleY = places.reduce((sum, { y }) => sum + y, 0) / places.length
  const edge = withoutFrame(
    places,
    places.filter(({ y, beside }) => y < middleY && beside.length < 4),
  )
  const skin = places.filter(({ x, y }) => face.cheeks(x, y) > 0.5)
  const hair = sureHair(places, face, middle, tonesOf(edge, TONES))
  const people = tonesOf([...skin, ...hair], TONES)
  const unlikePeople = edge.filter(({ lab }) => strangenessTo(people, lab) > LIKE_GROUND)
  // A ground in the tones of hair or skin still begins at the sides.
  const ground =
    unlikePeople.length > LEAST_GROUND * edge.length
      ? unlikePeople
      : edge.filter(({ x }) => Math.abs(x - middle.x) > BESIDE * size)
  const prices = {
    hair: spread(places, hair, tonesOf(ground, TONES), STRANGE_HAIR),
    skin: spread(places, skin, tonesOf(ground, TONES), STRANGE_SKIN),
    ground: spread(places, ground, people),
  }
  return places.filter(
    (_, at) =>
      (sizes[at] < HAIR_REACH && prices.hair[at] < prices.ground[at]) ||
      (sizes[at] < SKIN_REACH && prices.skin[at] < prices.ground[at]),
  )
}

/** Some photos have a thin line along a side, which isn't their ground. */
function withoutFrame(places: readonly PhotoPlace[], edge: readonly PhotoPlace[]): readonly PhotoPlace[] {
  const isFrame = ({ lab, beside }: PhotoPlace) =>
    beside.some((at) => places[at].beside.length === 4 && labDistance(places[at].lab, lab) > LIKE_GROUND)
  const frame = edge.filter(isFrame)
  const [tone] = tonesOf(frame, 1)
  const line = frame.filter(({ lab }) => labDistance(lab, tone) < LIKE_GROUND)
  return line.length > LEAST_FRAME * edge.length ? edge.filter((place) => !isFrame(place)) : edge
}

/** Above the forehead, and unlike the ground if that can be told. */
function sureHair(
  places: readonly PhotoPlace[],
  face: FaceAreas,
  middle: Point,
  ground: Tones,
): PhotoPlace[] {
  const crown = places.filter(({ x, y }) => {
    if (face.crown(x, y) === 0 || face.face(x, y) > 0.5) return false
    const inwards = (SURE * face.size) / pointDistance({ x, y }, middle)
    return face.face(x + inwards * (middle.x - x), y + inwards * (middle.y - y)) > 0
  })
  const unlikeGround = crown.filter(({ lab }) => strangenessTo(ground, lab) > LIKE_GROUND)
  return unlikeGround.length > LEAST_SURE * crown.length ? unlikeGround : crown
}

/** What it costs to come to each place from some of them before others do, over colours that are no stranger than the strangest. */
function spread(
  places: readonly PhotoPlace[],
  from: readonly PhotoPlace[],
  others: Tones,
  strangest = Infinity,
): Float64Array {
  const tones = tonesOf(from, TONES)
  const strange = places.map(({ lab }) => strangenessTo(tones, lab))
  const steps = places.map(
    ({ lab }, at) => STEP_PRICE + strange[at] - SHARED * Math.min(strange[at], strangenessTo(others, lab)),
  )
  const prices = new Float64Array(places.length).fill(Infinity)
  const waiting = new CellHeap()
  const begins = new Set(from)
  places.forEach((place, at) => {
    if (!begins.has(place)) return
    prices[at] = 0
    waiting.push(0, at)
  })
  while (!waiting.isEmpty) {
    const { priority } = waiting
    const at = waiting.pop()
    if (priority > prices[at]) continue
    for (const next of places[at].beside) {
      const price = priority + steps[next]
      if (strange[next] > strangest || price >= prices[next]) continue
      prices[next] = price
      waiting.push(price, next)
    }
  }
  return prices
}

const strangenessTo = (tones: Tones, lab: Lab) => strangeness(tones, lab, LIGHTNESS_SHARE)
