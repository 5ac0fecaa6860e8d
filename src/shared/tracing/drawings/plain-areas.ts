// Hair that lies behind a face and falls over it again, the palm and the fingers of a hand, a square with an outline in its own
// colour: drawn in pieces, each is one plain area to the eye. Sewn in pieces, a ridge would run through it. So they become one: the
// lower piece comes up where nothing lies on it, else the upper one goes down, and of what lay between them only what is seen is
// left, on top of both. Tones that differ stay apart even where they have one thread: the edge of its stitches is all that shows them.
import { boxExpanded, boxesMeet, boxUnion, pointsBox } from '../../geometry/box'
import { type Point, pointDistance, pointMiddle } from '../../geometry/point'
import { polylineLength, polylineResampled } from '../../geometry/polyline'
import { regionsGrown } from '../../geometry/regions/offset'
import { type Region, regionRings } from '../../geometry/regions/region'
import { regionsDifference } from '../../geometry/regions/region-operations'
import { regionsMeet } from '../../geometry/regions/regions-meet'
import { ringCentroid, ringLength } from '../../geometry/ring'
import { areaOf } from '../../overlap/thread-areas'
import { WIDEST_LINE } from '../regions/plates'
import type { TracedRegion } from '../traced/traced-picture'
import { DrawnGround } from './drawn-ground'
import { joined, lineSeen, meanWidth, regionsOf, withoutSlivers } from './flattened'

// Lengths are document units.
/** The drawing is looked at in places of this size. */
const PLACE = 2
/** Nobody sees a shorter ridge. */
const SHORTEST_SEAM = 20
/** So many times as long as it is wide is a stroke. What is broader is no stroke: it is sewn in rows. */
const SLENDER = 8
const BROADEST_STROKE = 70
/** One that ends at an area touches it for fewer of its widths; an outline runs along it. Two strokes are always a column each. */
const ALONG = 4
/** What is broader than a line lies in rows: it is one with a post that carries it. */
const ALONG_BEAM = 2.5
/** Of an area between two others, such as the fold over a sleeve, a shorter point isn't missed, and a finer one isn't seen. */
const SHORTEST_TIP = 30
const FINEST_TIP = 0.6
const TOUCHING = 0.5
/** More parts are a texture, and would take long. */
const MOST_PARTS = 1000

/** What is sewn in the place of one shape. */
interface Part {
  readonly hex: string
  /** None of a line. */
  readonly regions: readonly Region[]
  /** None where the regions have changed. */
  readonly drawn?: readonly TracedRegion[]
  /** Lines to where they run out. */
  readonly tips?: readonly (readonly Point[])[]
}

/** `areaIn` makes shapes of what has changed. */
export function plainAreas(
  shapes: readonly TracedRegion[],
  areaIn: (hex: string, region: Region) => readonly TracedRegion[],
): readonly TracedRegion[] {
  const seams = shapes.length <= MOST_PARTS ? seamsOf(shapes) : []
  if (!seams.length) return shapes
  const parts = shapes.map((shape): Part => ({ hex: shape.hex, regions: areasOf(shape), drawn: [shape] }))
  /** Of each shape the one that it is a part of now. */
  const within = shapes.map((_, at) => at)
  for (const [one, other] of seams) {
    const [low, high] = [within[one], within[other]].sort((a, b) => a - b)
    if (low === high) continue
    const { regions: top, hex } = parts[high]
    const comesUp = parts.slice(low + 1, high).every((part) => !liesOn(part, parts[low]))
    const [place, left] = comesUp ? [high, low] : [low, high]
    if (!comesUp) for (let at = low + 1; at < high; at++) parts[at] = besideOf(parts[at], top)
    const tips = [parts[low], parts[high]].flatMap((part) => part.tips ?? [])
    parts[place] = { hex, regions: joined([...parts[low].regions, ...top]), tips }
    parts[left] = { hex, regions: [] }
    within.forEach((at, shape) => {
      if (at === left) within[shape] = place
    })
  }
  return parts.flatMap(
    ({ hex, regions, drawn, tips = [] }) =>
      drawn ?? [
        ...regions.flatMap((region) => areaIn(hex, region)),
        ...tips.map((points): TracedRegion => ({ role: 'outline', hex, points, open: true })),
      ],
  )
}

const areasOf = (shape: TracedRegion): readonly Region[] => (shape.role === 'fill' ? regionsOf(shape) : [])

/** Of lines it is enough that they come near. */
function liesOn({ regions, drawn = [], tips = [] }: Part, below: Part): boolean {
  const box = boxUnion(below.regions.map(({ points }) => pointsBox(points)))
  const lines = [...drawn.filter(({ role }) => role === 'outline').map(({ points }) => points), ...tips]
  const isNear = (line: readonly Point[]) => box && boxesMeet(pointsBox(line)!, box)
  return lines.some(isNear) || (regions.length > 0 && regionsMeet(regions, below.regions))
}

function besideOf(part: Part, top: readonly Region[]): Part {
  const { hex, regions, drawn = [] } = part
  if (!regions.length) return { ...part, drawn: drawn.flatMap((line) => lineSeen(line, top)) }
  if (!regionsMeet(regions, top)) return part
  const seen = regionsDifference(regions, top)
  const broad = withoutSlivers(seen)
  return { hex, regions: broad, tips: [...(part.tips ?? []), ...tipsOf(seen, broad)] }
}

/** Where an area runs out to a point between two others, as a fold does, a line goes on to there. */
function tipsOf(seen: readonly Region[], broad: readonly Region[]): Point[][] {
  const isTip = (piece: Region) =>
    ringLength(piece.points) >= 2 * SHORTEST_TIP &&
    meanWidth([piece]) >= FINEST_TIP &&
    regionsMeet(regionsGrown([piece], TOUCHING), broad)
  return regionsDifference(seen, broad)
    .filter(isTip)
    .map(({ points }) => middleLine(points))
}

/** From the point of a thin area to its other end. */
function middleLine(ring: readonly Point[]): Point[] {
  const middle = ringCentroid(ring)
  const distances = ring.map((point) => pointDistance(point, middle))
  const end = distances.indexOf(Math.max(...distances))
  const way = [...ring.slice(end), ...ring.slice(0, end + 1)]
  const count = Math.ceil(polylineLength(way) / (2 * PLACE))
  const places = polylineResampled(way, 2 * count + 1)
  return places.slice(0, count + 1).map((place, i) => pointMiddle(place, places[2 * count - i]))
}

/** The pairs of shapes in one colour between which nothing is seen but their edge. */
function seamsOf(shapes: readonly TracedRegion[]): (readonly [number, number])[] {
  const areas = new Map<string, number>()
  for (const { role, hex } of shapes) if (role === 'fill') areas.set(hex, (areas.get(hex) ?? 0) + 1)
  const box = boxUnion(shapes.map(({ points }) => pointsBox(points)))
  if (!box || Math.max(...areas.values()) < 2) return []
  const ground = new DrawnGround(boxExpanded(box, 2 * PLACE), PLACE)
  for (const [at, shape] of shapes.entries()) {
    if (shape.role === 'fill')
      for (const region of regionsOf(shape)) ground.paint(regionRings(region), at + 1)
    else for (const place of placesAlong(shape)) ground.mark(place, at + 1)
  }
  const lengths = new Map<number, number>()
  const count = shapes.length
  ground.borders((value, besideIt) => {
    const [one, other] = [Math.min(value, besideIt) - 1, Math.max(value, besideIt) - 1]
    if (one < 0 || shapes[one].hex !== shapes[other].hex) return
    const pair = one * count + other
    lengths.set(pair, (lengths.get(pair) ?? 0) + PLACE)
  })
  return [...lengths].flatMap(([pair, length]) => {
    const [one, other] = [Math.floor(pair / count), pair % count]
    const [first, second] = [shapes[one], shapes[other]]
    const isSeam =
      length >= Math.max(leastSeam(first), leastSeam(second)) && !(isStroke(first) && isStroke(second))
    return isSeam ? [[one, other] as const] : []
  })
}

/** Thread is wider than one place. */
function placesAlong({ points, open }: TracedRegion): Point[] {
  const way = open ? points : [...points, points[0]]
  return polylineResampled(way, Math.max(2, Math.ceil(polylineLength(way) / PLACE) + 1)).flatMap(({ x, y }) =>
    [-PLACE, 0, PLACE].flatMap((across) => [
      { x: x + across, y },
      { x, y: y + across },
    ]),
  )
}

/** Lines are never parts of areas. */
function leastSeam(shape: TracedRegion): number {
  if (shape.role === 'outline') return Infinity
  if (!isStroke(shape)) return SHORTEST_SEAM
  const width = meanWidth(areasOf(shape))
  return width * (width > WIDEST_LINE ? ALONG_BEAM : ALONG)
}

function isStroke(shape: TracedRegion): boolean {
  const regions = areasOf(shape)
  const width = meanWidth(regions)
  return width <= BROADEST_STROKE && areaOf(regions) > SLENDER * width ** 2
}
