// What a gradient looks like at each place, and where it is cut so that every part can be sewn in one colour.
import { type Box, boxExpanded, boxRing, pointsBox } from '../../../src/shared/geometry/box'
import type { Point } from '../../../src/shared/geometry/point'
import type { Region } from '../../../src/shared/geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
} from '../../../src/shared/geometry/regions/region-operations'
import {
  boxTransformed,
  pointsTransformed,
  pointTransformed,
  type Transform,
  transformInverse,
  transformSequence,
} from '../../../src/shared/geometry/transform'
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import { bandCuts, type CountedColour, meanColour } from '../colour-bands'

export interface GradientStop {
  readonly channels: readonly number[]
  /** Both 0 to 1. */
  readonly opacity: number
  readonly place: number
}

export interface Gradient {
  readonly isRound: boolean
  readonly stops: readonly GradientStop[]
  /** From a gradient along x from 0 to 1, or from the middle to a distance of 1. */
  readonly transform: Transform
  /** It is stretched over the box of each figure. */
  readonly fillsBox: boolean
  /** Of the whole, besides that of its stops. */
  readonly opacity: number
  /** Beyond its ends it begins anew, or turns back. */
  readonly repeats?: 'repeat' | 'reflect'
}

/** A gradient where it lies in the drawing. */
export interface PlacedGradient extends Pick<Gradient, 'isRound' | 'stops' | 'opacity' | 'repeats'> {
  /** From its start to its end, at even distances. */
  readonly colours: readonly GradientStop[]
  readonly into: Transform
  readonly back: Transform
}

/** So many are worked out of a gradient: two that follow one another look alike. */
const COLOURS = 64

export function placedGradient(
  { transform, fillsBox, ...gradient }: Gradient,
  bounds: Box,
  figure: Transform,
): PlacedGradient | null {
  const { minX, minY, maxX, maxY } = bounds
  const box: Transform = { a: maxX - minX, b: 0, c: 0, d: maxY - minY, e: minX, f: minY }
  const into = transformSequence(transform, ...(fillsBox ? [box] : []), figure)
  const back = transformInverse(into)
  const colours = Array.from({ length: COLOURS + 1 }, (_, i) => colourAt(gradient.stops, i / COLOURS))
  return back && { ...gradient, colours, into, back }
}

/** From 0 to 1 between its ends. */
function placeAlong({ isRound, back }: PlacedGradient, point: Point): number {
  const { x, y } = pointTransformed(point, back)
  return isRound ? Math.hypot(x, y) : x
}

/** From 0 to 1. */
export function gradientPlace(gradient: PlacedGradient, point: Point): number {
  const place = placeAlong(gradient, point)
  if (!gradient.repeats) return Math.min(1, Math.max(0, place))
  const round = Math.floor(place)
  return gradient.repeats === 'reflect' && round % 2 !== 0 ? 1 - (place - round) : place - round
}

/** Whether a gradient is seen more than once at these points. */
export const isRepeated = (gradient: PlacedGradient, points: readonly Point[]): boolean =>
  gradient.repeats !== undefined &&
  new Set(points.map((point) => Math.floor(placeAlong(gradient, point)))).size > 1

export const gradientColour = ({ colours }: PlacedGradient, place: number): GradientStop =>
  colours[Math.round(place * COLOURS)]

function colourAt(stops: readonly GradientStop[], place: number): GradientStop {
  const after = stops.findIndex((stop) => stop.place >= place)
  if (after <= 0) return stops[after === 0 ? 0 : stops.length - 1]
  const [from, to] = [stops[after - 1], stops[after]]
  const share = (place - from.place) / (to.place - from.place || 1)
  const between = (p: number, q: number) => p + (q - p) * share
  return {
    place,
    opacity: between(from.opacity, to.opacity),
    channels: from.channels.map((channel, i) => between(channel, to.channels[i])),
  }
}

/** The colours of a gradient are looked at in so many places along it. */
export const STEPS = 24
/** Each is a thread of its own. */
const MOST_BANDS = 4
/** Colours of one band differ from their mean by no more than this as a rule. */
const ONE_COLOUR = 10
/** A colour that differs so much from its band is missed, such as the light end of a dark bar. */
const MISSED = 12

/** What is seen at a place of a gradient. */
export interface GradientSample {
  readonly place: number
  readonly lab: Lab
}

/** The places where a gradient of many colours is cut. Each band has at least so many samples. */
export function gradientCuts(samples: readonly GradientSample[], least: number): readonly number[] {
  const steps = gradientSteps(samples)
  const limits = { most: MOST_BANDS, least, oneColour: ONE_COLOUR }
  const fewest = bandCuts(steps, limits)
  const isMissing = fewest.length > 0 && missedCount(steps, fewest) >= least
  const cuts = isMissing ? bandCuts(steps, { ...limits, most: fewest.length + 2, oneColour: 0 }) : fewest
  return cuts.map((step) => step / STEPS)
}

/** What is seen at each step along it. */
export function gradientSteps(samples: readonly GradientSample[]): CountedColour[] {
  const steps = Array.from({ length: STEPS }, () => ({ count: 0, lab: { L: 0, a: 0, b: 0 } }))
  for (const { place, lab } of samples) {
    const step = steps[Math.min(STEPS - 1, Math.floor(place * STEPS))]
    const share = 1 / ++step.count
    for (const axis of ['L', 'a', 'b'] as const) step.lab[axis] += (lab[axis] - step.lab[axis]) * share
  }
  return steps
}

/** How many samples look unlike their band. */
const missedCount = (steps: readonly CountedColour[], cuts: readonly number[]): number =>
  [...cuts, steps.length].reduce((sum, cut, i) => {
    const band = steps.slice(cuts[i - 1] ?? 0, cut)
    const { mean } = meanColour(band)
    const missed = band.filter(({ lab, count }) => count > 0 && labDistance(lab, mean) > MISSED)
    return sum + missed.reduce((count, step) => count + step.count, 0)
  }, 0)

/** With corners so flat that nobody sees them. */
const CIRCLE = Array.from({ length: 96 }, (_, i) => (i * Math.PI) / 48)

/** The areas of each band. */
export function bandAreas(
  areas: readonly Region[],
  { isRound, into, back }: PlacedGradient,
  cuts: readonly number[],
): Region[][] {
  const box = pointsBox(areas.flatMap(({ points }) => points))
  if (!box || cuts.length === 0) return [[...areas]]
  const around = boxExpanded(boxTransformed(box, back), 1)
  const bands: Region[][] = []
  let left = [...areas]
  for (const cut of cuts) {
    const before = isRound
      ? CIRCLE.map((angle) => ({ x: cut * Math.cos(angle), y: cut * Math.sin(angle) }))
      : boxRing({ ...around, maxX: cut })
    const inside = [{ points: pointsTransformed(before, into), holes: [] }]
    bands.push(regionsIntersection(left, inside))
    left = regionsDifference(left, inside)
  }
  return [...bands, left]
}
