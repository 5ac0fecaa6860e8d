// A drawing that was traced from a picture has small pieces where two colours met softly, in a mixture of both. Nobody wants them
// sewn.
import type { Box } from '../../geometry/box'
import { polylineResampled } from '../../geometry/polyline'
import { regionsGrown } from '../../geometry/regions/offset'
import { ringArea } from '../../geometry/ring'
import { hexToRgb } from '../../threads/colour'
import type { TracedRegion } from '../traced/traced-picture'
import { DrawnGround } from './drawn-ground'

// Lengths are document units.
const CELL = 1
const BESIDE = 3
const LOOKS = 40
/** In square document units. */
const LARGEST = 300
/** Fewer in one colour were drawn on purpose. */
const FEWEST = 4
/** Of all that lies round a piece either colour has so much. */
const LEAST_BESIDE = 0.2
/** Of the way from one colour to the other a mixture is so far from both. */
const LEAST_MIXED = 0.2
/** In steps of a channel: how far off that way it may be, and how long the way is at least. */
const OFF = 16
const TWO_COLOURS = 100

type Channels = readonly [r: number, g: number, b: number]

const channelsOf = (hex: string): Channels => {
  const { r, g, b } = hexToRgb(hex)
  return [r, g, b]
}

/** Those of the shapes of a drawing. */
export function softEdges(shapes: readonly TracedRegion[], box: Box): ReadonlySet<TracedRegion> {
  const small = shapes.filter(({ role, points }) => role === 'fill' && ringArea(points) <= LARGEST)
  const counts = countsOf(small.map(({ hex }) => hex))
  const pieces = small.filter(({ hex }) => counts.get(hex)! >= FEWEST)
  if (!pieces.length) return new Set()
  const ground = new DrawnGround(box, CELL)
  for (const [i, { role, points, holes = [] }] of shapes.entries())
    if (role === 'fill') ground.paint([points, ...holes], i + 1)
  const soft = pieces.filter(({ hex, points }) => {
    const [around] = regionsGrown([{ points: [...points], holes: [] }], BESIDE)
    const places = around ? polylineResampled([...around.points, around.points[0]], LOOKS) : []
    const beside = countsOf(places.flatMap((place) => shapes[ground.at(place) - 1]?.hex ?? []))
    const colours = [...beside].flatMap(([other, count]) =>
      count >= LEAST_BESIDE * LOOKS ? [channelsOf(other)] : [],
    )
    const own = channelsOf(hex)
    return colours.some((one, i) => colours.slice(i + 1).some((other) => isBetween(own, one, other)))
  })
  const softCounts = countsOf(soft.map(({ hex }) => hex))
  return new Set(soft.filter(({ hex }) => softCounts.get(hex)! >= FEWEST))
}

function countsOf(names: readonly string[]): Map<string, number> {
  const counts = new Map<string, number>()
  for (const name of names) counts.set(name, (counts.get(name) ?? 0) + 1)
  return counts
}

function isBetween(own: Channels, one: Channels, other: Channels): boolean {
  const way = other.map((channel, i) => channel - one[i])
  const length = Math.hypot(...way)
  if (length < TWO_COLOURS) return false
  const share = way.reduce((sum, step, i) => sum + step * (own[i] - one[i]), 0) / length ** 2
  if (share < LEAST_MIXED || share > 1 - LEAST_MIXED) return false
  return Math.hypot(...way.map((step, i) => own[i] - one[i] - share * step)) <= OFF
}
