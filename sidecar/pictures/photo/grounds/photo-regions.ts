// What is of a piece in a portrait: a wall that grows darker little by little is, and a grey shirt before it isn't, faint as its outline
// may be. A border is judged as a whole, for somewhere each fades.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { type PhotoPlace, placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from '../people/portrait'
import { figurePlaces, isFacePlace } from './figure-places'

/** Neighbours are joined while so little changes on their whole border, in steps of colour: those with the faintest borders first. */
const BORDERS = [0.5, 0.75, 1, 1.25, 1.5, 2, 2.5, 3, 3.5, 4]
/** So far from one another two colours aren't one any more. */
const ONE_COLOUR = 28
/** What is smaller belongs to the ground or the clothes round it: so many places, and borders that are so faint, the faintest first. */
const ISLAND = 234
const ISLAND_BORDERS = [5, 6, 8, 10]
/** But clothes have patterns: theirs are no further from one another. */
const ONE_CLOTH = 10
/** A wall that was taken for people is still a wall: it goes on up to such a border. */
const SAME_WALL = 1.5
/** Clothes begin so far below a face's middle, in its heights. */
const CHIN = 0.5

/** What it surely is. The surely different are never joined. */
type Kind = 'ground' | 'clothes' | 'face' | null

export interface PhotoRegion {
  kind: Kind
  lab: Lab
  readonly places: PhotoPlace[]
}

export function photoRegions(photo: PhotoRows, portrait: Portrait): readonly PhotoRegion[] {
  const { person, found } = portrait
  const places = placesOf(photo)
  const figure = figurePlaces(photo, portrait)
  const kindOf = (place: PhotoPlace, at: number): Kind => {
    if (found.some((face) => isFacePlace(place, face))) return 'face'
    if (!figure[at]) return 'ground'
    const isPerson = place.cells.some((cell) => person[cell] > 0.5)
    return !isPerson && found.some(({ y, height }) => place.y > y + CHIN * height) ? 'clothes' : null
  }
  const regions = places.map(
    (place, at): PhotoRegion => ({ kind: kindOf(place, at), lab: place.lab, places: [place] }),
  )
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
  const join = (most: number, belong: (a: PhotoRegion, b: PhotoRegion) => boolean) => {
    borders = wholeBorders(borders, regionAt, places.length)
    for (const { one, two } of faintBorders(borders, most)) {
      const [at, other] = [regionAt(one), regionAt(two)]
      if (at === other || !belong(regions[at], regions[other])) continue
      const [into, from] =
        regions[at].places.length < regions[other].places.length ? [other, at] : [at, other]
      // A wall goes on behind what was taken for clothes, and a speck of it makes no wall of a shirt.
      if (regions[from].kind === 'ground' && regions[from].places.length >= ISLAND)
        regions[into].kind = 'ground'
      joinRegion(regions[into], regions[from])
      joined[from] = into
    }
  }
  for (const most of BORDERS) join(most, belongTogether)
  join(SAME_WALL, isOneWall)
  for (const most of ISLAND_BORDERS) join(most, isIsland)
  return regions.filter((_, at) => joined[at] === at)
}

/** Between two regions, with all steps of colour across it. */
interface Border {
  one: number
  two: number
  sum: number
  count: number
}

/** Those that have become one border since regions were joined are one from now on. */
function wholeBorders(
  borders: readonly Border[],
  regionAt: (place: number) => number,
  regionCount: number,
): Border[] {
  const whole = new Map<number, Border>()
  for (const border of borders) {
    const [one, two] = [regionAt(border.one), regionAt(border.two)]
    if (one === two) continue
    border.one = Math.min(one, two)
    border.two = Math.max(one, two)
    const key = border.one * regionCount + border.two
    const known = whole.get(key)
    if (known) {
      known.sum += border.sum
      known.count += border.count
    } else whole.set(key, border)
  }
  return [...whole.values()]
}

const faintBorders = (borders: readonly Border[], most: number): Border[] =>
  borders.filter(({ sum, count }) => sum <= most * count).sort((a, b) => a.sum / a.count - b.sum / b.count)

const belongTogether = (a: PhotoRegion, b: PhotoRegion) =>
  (a.kind === 'ground') === (b.kind === 'ground') &&
  (!a.kind || !b.kind || a.kind === b.kind) &&
  labDistance(a.lab, b.lab) <= ONE_COLOUR

const isOneWall = (a: PhotoRegion, b: PhotoRegion) =>
  a.kind !== 'face' && b.kind !== 'face' && labDistance(a.lab, b.lab) <= ONE_COLOUR

function isIsland(a: PhotoRegion, b: PhotoRegion): boolean {
  const [small, large] = [a.places.length, b.places.length].sort((one, other) => one - other)
  if (a.kind !== b.kind || small >= ISLAND) return false
  return (
    a.kind === 'ground' || (a.kind === 'clothes' && large >= ISLAND && labDistance(a.lab, b.lab) <= ONE_CLOTH)
  )
}

function joinRegion(into: PhotoRegion, { kind, lab, places }: PhotoRegion): void {
  const share = places.length / (places.length + into.places.length)
  const mixed = (channel: keyof Lab) => into.lab[channel] * (1 - share) + lab[channel] * share
  into.lab = { L: mixed('L'), a: mixed('a'), b: mixed('b') }
  into.kind ??= kind
  for (const place of places) into.places.push(place)
}
