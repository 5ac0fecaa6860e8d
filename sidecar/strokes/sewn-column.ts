// A stroke as it is sewn at a size: thread needs a certain width to hold, and goes on a little under a neighbour.
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { polylineStations } from '../../src/shared/geometry/polyline'
import { type Region, regionContains } from '../../src/shared/geometry/regions/region'
import {
  vectorBetween,
  vectorRight,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../src/shared/geometry/vector'
import { MAX_UNSUPPORTED_SATIN_MM } from '../../src/shared/preflight/limits'
import { MIN_SATIN_WIDTH_MM } from '../../src/shared/sewing/sewing-widths'
import { type LetterScale, type Stroke, sizedPoint } from './stroke'

/** A free end may taper to this over its last stretch. */
const NARROWEST_TIP = 0.4
const TIP_LENGTH = 1.2
/** How far a column goes on beyond a cut, and at most as a share of its width there. */
const UNDER_NEIGHBOUR = 0.35
const UNDER_NEIGHBOUR_SHARE = 0.4
/** So far from the edge of the letter, in millimetres, a place lies safely within it. */
const BESIDE_EDGE = 0.1

/** How far a column goes on beneath one that is so wide. */
export const underNeighbour = (width: number): number =>
  Math.min(UNDER_NEIGHBOUR, UNDER_NEIGHBOUR_SHARE * width)

export interface SewnColumn {
  railA: Point[]
  railB: Point[]
  butt: readonly [boolean, boolean]
  /** Wider than satin can be for most of its length. */
  isWide: boolean
}

/** `narrowest` is for columns that are widened afterwards. */
export function sewnColumn(
  stroke: Stroke,
  outline: readonly Region[],
  size: LetterScale,
  narrowest = MIN_SATIN_WIDTH_MM,
): SewnColumn {
  const railA = stroke.railA.map((point) => sizedPoint(point, size))
  const railB = stroke.railB.map((point) => sizedPoint(point, size))
  const middles = railA.map((point, i) => pointMiddle(point, railB[i]))
  const along = polylineStations(middles)
  const length = along[along.length - 1]
  const widths = railA.map((point, i) => pointDistance(point, railB[i]))
  const isWide = widthOver(widths, along, MAX_UNSUPPORTED_SATIN_MM)

  const usual = widths.toSorted((a, b) => a - b)[widths.length >> 1]
  widths.forEach((width, i) => {
    const toTip = Math.min(
      stroke.butt[0] ? Infinity : along[i],
      stroke.butt[1] ? Infinity : length - along[i],
    )
    const share = Math.min(1, toTip / TIP_LENGTH)
    // only a stroke that is drawn thinner towards its end tapers off
    const tapered = NARROWEST_TIP + (narrowest - NARROWEST_TIP) * share
    const least = Math.max(tapered, narrowest * Math.min(1, width / usual))
    if (width >= least) return
    const way = width > 1e-6 ? vectorBetween(middles[i], railA[i]) : acrossAt(middles, i)
    const { x, y } = vectorUnit(way)
    railA[i] = { x: middles[i].x + (x * least) / 2, y: middles[i].y + (y * least) / 2 }
    railB[i] = { x: middles[i].x - (x * least) / 2, y: middles[i].y - (y * least) / 2 }
  })
  const isInLetter = ({ x, y }: Point) => {
    const place = { x: x / size.x, y: y / size.y }
    return outline.some((region) => regionContains(region, place))
  }
  const last = railA.length - 1
  if (stroke.butt[0]) goUnder([railA, railB], 0, 1, isInLetter)
  if (stroke.butt[1]) goUnder([railA, railB], last, last - 1, isInLetter)
  return { railA, railB, butt: stroke.butt, isWide }
}

const acrossAt = (middles: readonly Point[], i: number) =>
  vectorRight(vectorBetween(middles[Math.max(0, i - 1)], middles[Math.min(middles.length - 1, i + 1)]))

function widthOver(widths: readonly number[], along: ArrayLike<number>, limit: number): boolean {
  let over = 0
  for (let i = 1; i < widths.length; i++) {
    if ((widths[i - 1] + widths[i]) / 2 > limit) over += along[i] - along[i - 1]
  }
  return over > along[along.length - 1] / 2
}

/** Moves the last rung on in the direction of the column, as far as that stays within the letter. */
function goUnder(
  rails: readonly [Point[], Point[]],
  end: number,
  before: number,
  isInLetter: (point: Point) => boolean,
): void {
  const [a, b] = rails.map((rail) => rail[end])
  const to = pointMiddle(a, b)
  const from = pointMiddle(rails[0][before], rails[1][before])
  const way = vectorScaled(vectorUnit(vectorBetween(from, to)), underNeighbour(pointDistance(a, b)))
  for (const rail of rails) {
    const beyond = vectorSum(rail[end], way)
    // looked at a little inside: where the edge of the letter goes straight on, the rail lies on it
    const inner = vectorSum(to, way)
    const inside = Math.min(0.15, BESIDE_EDGE / Math.max(BESIDE_EDGE, pointDistance(beyond, inner)))
    if (isInLetter(pointBetween(beyond, inner, inside))) rail[end] = beyond
  }
}
