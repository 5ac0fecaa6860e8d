// Angle guides: lines that the rows of a fill follow. One guide is repeated row by row; between two the rows change from
// the one to the other.
import { angleWithin, vectorAngle } from '../../../src/shared/geometry/angle'
import type { Point } from '../../../src/shared/geometry/point'
import {
  vectorBetween,
  vectorDot,
  vectorLength,
  vectorScaled,
  vectorSum,
} from '../../../src/shared/geometry/vector'
import type { FlatRegion } from '../flat-region'
import { BentRows, type RowBend, type RowSpace, StraightRows } from './row-space'
import { smoothedRail } from './smoothed-rail'
import { SteppedCurve } from './stepped-curve'

type Guide = readonly Point[]

/** The rows turn through the corners of a guide in a curve that their stitches can follow. In document units. */
const ROUNDED = 50
/** Guides are followed in steps of this length. */
const STEP = 5
/** Rows that rise by more than this for each unit along them would crowd: they follow a steeper guide only so far. */
const STEEPEST = 1.7
/** So many steps on either side even it out. */
const AROUND = 4
/** Where rows rise they lie closer together. Their pitch may be so much wider to make up for it. */
const ROOMIER = 1.25
/** Guides that come closer than this share of their widest gap count as so far apart: their rows would meet in one place. */
const LEAST_GAP = 0.25
/** Rows would have a corner where that begins. Over this share of the widest gap they bend instead. */
const BENT_OVER = 0.5

/** The rows of a region that follow the guides, and how much wider than their pitch they lie at the widest place. */
export function guidedRows(
  guides: readonly Guide[],
  region: FlatRegion,
): { space: RowSpace; widest: number } | null {
  const ways = guides
    .map((guide) => ({ guide, way: vectorBetween(guide[0], guide[guide.length - 1]) }))
    .filter(({ way }) => vectorLength(way) > 1)
  if (ways.length === 0) return null
  // A second guide may have been drawn the other way round.
  const main = ways[0].way
  const mean = ways.reduce(
    (sum, { way }) =>
      vectorSum(sum, vectorScaled(way, (vectorDot(way, main) < 0 ? -1 : 1) / vectorLength(way))),
    { x: 0, y: 0 },
  )
  const degrees = angleWithin(vectorAngle(mean))
  const straight = new StraightRows(degrees)
  // What guides do beside the region is no matter.
  const places = placesAlong(region, straight)
  const heightOf = (curve: SteppedCurve) => meanOf(places.map((u) => curve.at(u)))
  const heights = ways
    .map(({ guide }) => smoothedRail(guide, [0, guide.length - 1], ROUNDED).points)
    .map((guide) => guideHeight(guide, straight))
    .sort((a, b) => heightOf(a) - heightOf(b))
  const low = heights[0]
  const high = heights[heights.length - 1]
  const middle = (u: number) => (low.at(u) + high.at(u)) / 2

  const lengths = rowLengths(places.map(middle))
  const along = new SteppedCurve(lengths, places[0], STEP)
  const roomier = Math.min(ROOMIER, lengths[places.length - 1] / ((places.length - 1) * STEP))
  const space = (bend: Omit<RowBend, 'along'>) =>
    new BentRows(degrees, { ...bend, along: [along, along.inverse()] })
  const farthest = places.reduce((most, u) => Math.max(most, high.at(u) - low.at(u)), 0)
  if (heightOf(high) - heightOf(low) < 1) {
    const onGuide = {
      toRow: (u: number, across: number) => across - low.at(u),
      toCloth: (u: number, v: number) => v + low.at(u),
    }
    return { space: space(onGuide), widest: 1 / roomier }
  }

  /** Where guides come close or cross, the rows between them keep their order, and some of their distance. */
  const gap = (u: number) => roomyGap(high.at(u) - low.at(u), farthest)
  const widest = roomyGap(farthest, farthest)
  const begin = (u: number) => middle(u) - gap(u) / 2
  const between = {
    toRow(u: number, across: number) {
      const above = across - begin(u)
      if (above <= 0) return above
      return above < gap(u) ? (above / gap(u)) * widest : above - gap(u) + widest
    },
    toCloth(u: number, v: number) {
      if (v <= 0) return begin(u) + v
      return begin(u) + (v < widest ? (v / widest) * gap(u) : v - widest + gap(u))
    },
  }
  return { space: space(between), widest: 1 / roomier }
}

/** The larger of the gap and the least one, without a corner where the one takes over from the other. */
function roomyGap(gap: number, widest: number): number {
  const least = widest * LEAST_GAP
  return (gap + least + Math.hypot(gap - least, widest * BENT_OVER)) / 2
}

/** Places at even steps along the rows, from one end of the region to the other. */
function placesAlong({ outlines }: FlatRegion, straight: StraightRows): number[] {
  let [from, to] = [Infinity, -Infinity]
  for (const ring of outlines.map((outline) => straight.ringInRows(outline))) {
    for (let i = 0; i < ring.length; i += 2) {
      from = Math.min(from, ring[i])
      to = Math.max(to, ring[i])
    }
  }
  const count = Math.max(1, Math.ceil((to - from) / STEP)) + 1
  return Array.from({ length: count }, (_, i) => from + i * STEP)
}

/** How far a guide lies across the rows at each place along them. */
function guideHeight(guide: Guide, straight: StraightRows): SteppedCurve {
  const flat = straight.ringInRows(Float64Array.from(guide.flatMap(({ x, y }) => [x, y])))
  const backwards = flat[flat.length - 2] < flat[0]
  const line: Point[] = []
  for (let k = 0; k < guide.length; k++) {
    const i = backwards ? guide.length - 1 - k : k
    // A guide that turns back on itself is followed where it gets ahead.
    if (k > 0 && flat[i * 2] < line[line.length - 1].x + 1) continue
    line.push({ x: flat[i * 2], y: flat[i * 2 + 1] })
  }
  const begin = line[0].x
  const steps = Math.max(1, Math.ceil((line[line.length - 1].x - begin) / STEP))
  const heights: number[] = []
  for (let i = 0, after = 1; i <= steps; i++) {
    const place = begin + i * STEP
    while (after < line.length - 1 && line[after].x < place) after++
    const [a, b] = [line[after - 1], line[after] ?? line[after - 1]]
    heights.push(b.x > a.x ? a.y + ((b.y - a.y) * (place - a.x)) / (b.x - a.x) : a.y)
  }
  return new SteppedCurve(notSteep(heights), begin, STEP)
}

/** The same heights about their mean, but nowhere steeper than rows can be. Their rise changes evenly. */
function notSteep(heights: readonly number[]): number[] {
  const rises = heights.slice(1).map((height, i) => {
    const rise = (height - heights[i]) / STEP
    return Math.max(-STEEPEST, Math.min(STEEPEST, rise))
  })
  const gentle = [0]
  rises.forEach((_, i) => {
    const around = Math.min(AROUND, i, rises.length - 1 - i)
    gentle.push(gentle[i] + STEP * meanOf(rises.slice(i - around, i + around + 1)))
  })
  const shift = meanOf(heights) - meanOf(gentle)
  return gentle.map((height) => height + shift)
}

const meanOf = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length

/** How long a row is up to each of its heights. */
function rowLengths(heights: readonly number[]): number[] {
  const lengths = [0]
  for (let i = 1; i < heights.length; i++) {
    lengths.push(lengths[i - 1] + Math.hypot(STEP, heights[i] - heights[i - 1]))
  }
  return lengths
}
