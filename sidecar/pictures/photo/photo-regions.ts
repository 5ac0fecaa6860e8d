// What is of a piece in a portrait: a wall that grows darker little by little is, and a grey shirt before it isn't, faint as its outline
// may be. A border is judged as a whole, for somewhere each fades.
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import type { KnownFace } from './known-faces'
import { type Place, placesOf } from './photo-places'
import type { PhotoRows } from './photo-rows'
import type { Portrait } from './portrait'

/** Neighbours are joined while so little changes on their whole border, in steps of colour: those with the faintest borders first. */
const BORDERS = [0.5, 0.75, 1, 1.25, 1.5, 2, 2.5, 3, 3.5, 4]
/** So far from one another two colours aren't one any more. */
const ONE_COLOUR = 28
/** But what is left in the corners of a dark frame would be a speck: so many places. */
const CORNER = 60
/** Surely a face: so much of its height round its middle. */
const SURE_FACE = 0.3
const FACE_WIDTH = 0.75
/** Surely clothes: so far below a face's middle, and so far to its sides at most. */
const SURE_CLOTHES = { below: 0.95, beside: 0.5 }

/** What it surely is. The surely different are never joined. */
type Kind = 'ground' | 'clothes' | 'face' | null

export interface PhotoRegion {
  kind: Kind
  lab: Lab
  readonly places: Place[]
}

export function photoRegions(photo: PhotoRows, { person, found }: Portrait): readonly PhotoRegion[] {
  const places = placesOf(photo)
  const middleY = places.reduce((sum, { y }) => sum + y, 0) / places.length
  const regions = places.map((place): PhotoRegion => {
    const isPerson = place.cells.some((cell) => person[cell] > 0.5)
    const isEdge = place.beside.length < 4 && place.y < middleY
    return {
      kind: sureKind(place, found, isPerson) ?? (isEdge && !isPerson ? 'ground' : null),
      lab: place.lab,
      places: [place],
    }
  })
  const joined = Int32Array.from(places, (_, at) => at)
  const regionAt = (at: number): number => {
    while (joined[at] !== at) at = joined[at] = joined[joined[at]]
    return at
  }
  let borders = places.flatMap(({ lab, beside }, one) =>
    beside.flatMap((two) =>
      two < one ? { one, two, sum: labDistance(lab, places[two].lab), count: 1 } : [],
    ),
  )
  for (const most of BORDERS) {
    borders = wholeBorders(borders, regionAt, places.length)
    for (const { one, two } of faintBorders(borders, most)) {
      const [at, other] = [regionAt(one), regionAt(two)]
      if (at === other || !belongTogether(regions[at], regions[other], most)) continue
      const [into, from] =
        regions[at].places.length < regions[other].places.length ? [other, at] : [at, other]
      joinRegion(regions[into], regions[from])
      joined[from] = into
    }
  }
  return regions.filter((_, at) => joined[at] === at)
}

function sureKind(place: Place, faces: readonly KnownFace[], isPerson: boolean): Kind {
  for (const { x, y, height } of faces) {
    if (Math.hypot((place.x - x) / FACE_WIDTH, place.y - y) < SURE_FACE * height) return 'face'
    const isBelow = place.y > y + SURE_CLOTHES.below * height
    if (isBelow && Math.abs(place.x - x) < SURE_CLOTHES.beside * height && !isPerson) return 'clothes'
  }
  return null
}

/** Between two regions, with all steps of colour across it. */
interface Border {
  readonly one: number
  readonly two: number
  sum: number
  count: number
}

/** What has become one border since regions were joined. */
function wholeBorders(
  borders: readonly Border[],
  regionAt: (place: number) => number,
  regionCount: number,
): Border[] {
  const whole = new Map<number, Border>()
  for (const { sum, count, ...border } of borders) {
    const [p, q] = [regionAt(border.one), regionAt(border.two)]
    if (p === q) continue
    const [one, two] = p < q ? [p, q] : [q, p]
    const key = one * regionCount + two
    const known = whole.get(key)
    if (known) {
      known.sum += sum
      known.count += count
    } else whole.set(key, { one, two, sum, count })
  }
  return [...whole.values()]
}

const faintBorders = (borders: readonly Border[], most: number): Border[] =>
  borders.filter(({ sum, count }) => sum <= most * count).sort((a, b) => a.sum / a.count - b.sum / b.count)

const belongTogether = (a: PhotoRegion, b: PhotoRegion, most: number) =>
  (!a.kind || !b.kind || a.kind === b.kind) &&
  (labDistance(a.lab, b.lab) <= ONE_COLOUR ||
    (most === BORDERS.at(-1) && Math.min(a.places.length, b.places.length) < CORNER))

function joinRegion(into: PhotoRegion, { kind, lab, places }: PhotoRegion): void {
  const share = places.length / (places.length + into.places.length)
  const mixed = (channel: keyof Lab) => into.lab[channel] * (1 - share) + lab[channel] * share
  into.lab = { L: mixed('L'), a: mixed('a'), b: mixed('b') }
  into.kind ??= kind
  for (const place of places) into.places.push(place)
}
