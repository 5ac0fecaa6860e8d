// A satin column is sewn whole, whatever lies over it. Those of an artwork are opened where others hide them, so that its thread
// doesn't pile up where strokes cross and end on one another.
import { type Box, boxDistance, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../geometry/point'
import { polylineStations } from '../../geometry/polyline'
import { RingBands } from '../../geometry/ring-bands'
import { remembered } from '../../remembered'
import { closeStations } from '../regions/close-stations'
import { WIDEST_LINE } from '../regions/plates'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import { columnWidth, isNarrow } from '../regions/slimmed-columns'
import { hasNoRows } from '../regions/suggested-sewing'
import type { PairedRails } from '../traced/region-columns'

// Lengths are document units.
/** A column still reaches so far under the others: no cloth shows when the thread pulls. */
const TUCKED_UNDER = 5
/** Farther under a part of its colour, or one that is wide enough: so both keep their order, and no end comes to lie on top. */
const END_UNDER = 18
/** Its end stays so far from the other side of what hides it, or it would look out there. */
const SHORT_OF = 5
/** What lies so near to the edge of a cover may look out. In the cover's own colour nobody sees it. */
const EDGE = 1.5
const OWN_EDGE = -EDGE
/** How far apart the places are that are looked at, along a column and across it. */
const ALONG = 3
const ACROSS = 10
/** Beneath one stroke a column may run on, beneath two it is opened as soon as that is worth two more ends. */
const SHORTEST_OPENING = 40
const SHORTEST_PILE = 12
/** A shorter piece is no column. */
const SHORTEST_PIECE = 20
/** An area of which so much lies under others is sewn as one: those are cut to what is seen. The end of a brow beneath a lock is less. */
const HIDDEN_SHARE = 0.125
/** The same where its strokes would look better, or where the others have its colour. */
const MUCH_HIDDEN = 0.35

interface Cover {
  readonly box: Box
  readonly rings: readonly (readonly Point[])[]
  readonly isColumn: boolean
  readonly isLine: boolean
  readonly color: string
  /** How far inside its edge a place has to lie. */
  readonly edge: number
  /** It is another part in the column's own colour, and sewn later. */
  readonly hidesEnds?: boolean
}

/** The regions with their objects in sewing order. */
export function columnsOpened(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const planned = regions.flatMap((region) => region.objects.map((object) => ({ region, object })))
  if (!planned.some(({ object }) => railsOf(object))) return regions
  const covers = planned.map(({ object }) => coversOf(object))
  const grid = BoxGrid.of(covers.map(([cover]) => cover?.box ?? null))
  const changed = new Map<PlannedObject, readonly PlannedObject[]>()
  const wholeAreas = new Set<PlannedRegion>()
  // Of strokes in one thread that follow one another, any may hide the end of another one.
  let thread = 0
  for (const [at, { region, object }] of planned.entries()) {
    if (object.entry.color !== planned[thread].object.entry.color) thread = at
    const rails = railsOf(object)
    const box = pointsBox(object.sewn.outline)
    if (wholeAreas.has(region)) {
      changed.set(object, [])
      covers[at] = []
      continue
    }
    if (!rails || !box || object.sewn.isFine) continue
    const over = grid
      .meeting(box)
      .filter((other) => other > at || (other >= thread && other < at && railsOf(planned[other].object)))
      .flatMap((other) =>
        covers[other].map((cover) => {
          if (cover.color !== object.entry.color) return cover
          return { ...cover, edge: OWN_EDGE, hidesEnds: other > at && planned[other].region !== region }
        }),
      )
    if (!over.length) continue
    const pieces = columnOpened(rails, over)
    // What is tucked farther under, for the order, doesn't make an area of it.
    const seen = pieces && columnOpened(rails, over, TUCKED_UNDER)
    const others = over.filter(({ color }) => color !== object.entry.color)
    const isArea =
      ((region.objects.length === 1 && hiddenShare(seen ?? [rails], others) > HIDDEN_SHARE) ||
        (object === region.objects[0] && isMuchHidden(region, at, others.length ? null : seen))) &&
      !isDrawnInLines(region)
    if (isArea) wholeAreas.add(region)
    if (!isArea && !pieces) continue
    const left = isArea ? [region.whole] : pieces!.map((piece) => withRails(object, piece))
    changed.set(object, left)
    covers[at] = left.flatMap(coversOf)
  }

  /** `opened` is what is left of the first column where only parts of its colour hide it: its end lies under them for good. */
  function isMuchHidden(
    { objects }: PlannedRegion,
    first: number,
    opened: readonly PairedRails[] | null,
  ): boolean {
    const columns =
      objects.length === 1 && opened?.length ? opened : objects.flatMap((object) => railsOf(object) ?? [])
    const box = pointsBox(objects.flatMap(({ sewn }) => sewn.outline))
    const later = box ? grid.meeting(box).filter((other) => other >= first + objects.length) : []
    const over = later.flatMap((other) => covers[other])
    // Narrow strokes are opened. What lies across a broad one hides it for good.
    const left = columns.flatMap((rails) =>
      isNarrow(rails) ? (columnOpened(rails, over, TUCKED_UNDER) ?? [rails]) : [rails],
    )
    // Lines that cross and meet in one colour all shine alike.
    const [{ entry }] = objects
    const others = columns.every(isLine)
      ? over.filter(({ color, isLine }) => !isLine || color !== entry.color)
      : over
    return hiddenShare(left, others) > MUCH_HIDDEN
  }

  if (!changed.size) return regions
  return regions.map(({ objects, whole }) => ({
    objects: objects.flatMap((object) => changed.get(object) ?? object),
    whole,
  }))
}

function railsOf({ entry: { type, railA, railB } }: PlannedObject): PairedRails | null {
  return type === 'satinColumn' && railA && railB && railA.length === railB.length ? { railA, railB } : null
}

const withRails = ({ entry, sewn }: PlannedObject, { railA, railB }: PairedRails): PlannedObject => ({
  entry: { ...entry, railA, railB },
  sewn: { ...sewn, outline: [...railA, ...railB.toReversed()] },
})

const isLine = (rails: PairedRails): boolean => columnWidth(rails) <= WIDEST_LINE

const isDrawnInLines = remembered(({ whole: { sewn } }: PlannedRegion) => hasNoRows(sewn.outline, sewn.holes))

function coversOf(object: PlannedObject): Cover[] {
  const { role, outline, holes = [], sewType = 'satin' } = object.sewn
  if (role === 'outline' || (sewType !== 'satin' && sewType !== 'fill')) return []
  const box = pointsBox(outline)
  if (!box) return []
  const rails = railsOf(object)
  const look = { isColumn: role === 'column', isLine: !!rails && isLine(rails), color: object.entry.color }
  return [{ box, rings: [outline, ...holes], ...look, edge: EDGE }]
}

/** How much of columns lies under others. */
function hiddenShare(columns: readonly PairedRails[], over: readonly Cover[]): number {
  const shares = over.length
    ? columns
        .map((column) => closeStations(column, ALONG))
        .flatMap(({ railA, railB }) => railA.map((a, i) => layersAcross(a, railB[i], over).share))
    : []
  return shares.reduce((sum, share) => sum + share, 0) / (shares.length || 1)
}

/** What is left of a column; null when it needs no opening. */
function columnOpened(
  rails: PairedRails,
  over: readonly Cover[],
  wideUnder = END_UNDER,
): PairedRails[] | null {
  const { railA, railB } = closeStations(rails, ALONG)
  const layers = railA.map((a, i) => layersAcross(a, railB[i], over))
  const places = polylineStations(railA.map((a, i) => pointMiddle(a, railB[i])))
  const last = railA.length - 1
  const hosts = over.filter(({ hidesEnds }) => hidesEnds)
  const tuckedAt = (i: number, hidden: number) =>
    layersOver(pointMiddle(railA[i], railB[i]), hosts)
      ? Math.max(TUCKED_UNDER, Math.min(END_UNDER, hidden - SHORT_OF))
      : TUCKED_UNDER
  const pieces: PairedRails[] = []
  let from = 0
  for (let i = 0; i <= last; i++) {
    if (!layers[i].isHidden) continue
    const first = i
    while (i < last && layers[i + 1].isHidden) i++
    const isWide = places[i] - places[first] >= 2 * END_UNDER + SHORTEST_OPENING
    const middleUnder = first > 0 && i < last && isWide ? wideUnder : TUCKED_UNDER
    const hidden = places[i] - places[first]
    const beginUnder = i === last ? tuckedAt(first, hidden) : middleUnder
    const endUnder = first ? middleUnder : tuckedAt(i, hidden)
    const begin = first && places.findIndex((place) => place >= places[first] + beginUnder)
    const end = i < last ? places.findLastIndex((place) => place <= places[i] - endUnder) : last
    const piled = layers.slice(first, i + 1).filter(({ isPiled }) => isPiled).length
    const isPile = piled * 3 > i - first
    const isEnd = begin === 0 || end === last
    const shortest = isEnd ? ALONG : isPile ? SHORTEST_PILE : SHORTEST_OPENING
    if (begin < 0 || places[end] - places[begin] < shortest) continue
    const isPiece = (start: number, stop: number) =>
      start === stop || places[stop] - places[start] >= SHORTEST_PIECE
    if (!isPiece(from, begin) || !isPiece(end, last)) continue
    if (begin > from)
      pieces.push({ railA: railA.slice(from, begin + 1), railB: railB.slice(from, begin + 1) })
    from = end
  }
  if (from === 0) return null
  if (from < last) pieces.push({ railA: railA.slice(from), railB: railB.slice(from) })
  return pieces
}

interface LayersAcross {
  /** Nothing can be seen there. */
  readonly isHidden: boolean
  /** Two layers or more lie over most of it. */
  readonly isPiled: boolean
  /** How much of it lies under others. */
  readonly share: number
}

/** What lies over a column between two points across it. */
function layersAcross(a: Point, b: Point, over: readonly Cover[]): LayersAcross {
  const steps = Math.max(2, Math.ceil(pointDistance(a, b) / ACROSS))
  const layers = Array.from({ length: steps + 1 }, (_, step) =>
    layersOver(pointBetween(a, b, step / steps), over),
  )
  const share = (least: number) => layers.filter((count) => count >= least).length / layers.length
  return { isHidden: share(1) === 1, isPiled: share(2) >= 0.4, share: share(1) }
}

/** Up to two. An area isn't sewn where anything covers it. */
function layersOver(place: Point, over: readonly Cover[]): number {
  let layers = 0
  for (let i = over.length - 1; i >= 0 && layers < 2; i--) {
    if ((over[i].isColumn || !layers) && covers(over[i], place)) layers++
  }
  return layers
}

const bandsOf = remembered((ring: readonly Point[]) => new RingBands(ring, EDGE))

function covers({ box, rings, edge }: Cover, place: Point): boolean {
  if (boxDistance(box, place) > Math.max(0, -edge)) return false
  for (const [i, ring] of rings.entries()) {
    const bands = bandsOf(ring)
    const isInside = bands.contains(place) === (i === 0)
    if (isInside ? edge > 0 && bands.isNear(place) : edge > 0 || !bands.isNear(place)) return false
  }
  return true
}
