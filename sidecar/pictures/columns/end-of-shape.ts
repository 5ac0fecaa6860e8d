// Where a column's rails end: at the two corners of a blunt or flared end, or together at the tip of a pointed one.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineResampled, polylineStations } from '../../../src/shared/geometry/polyline'
import { vectorCross } from '../../../src/shared/geometry/vector'

/** Two nodes of an outline that runs round the end of a shape, from one side to the other. */
export type Across = readonly [left: number, right: number]

export interface RailEnds {
  /** The last of the sections before the stitches make for the end. */
  readonly mouth: number
  readonly ends: Across
  readonly cost: number
}

/** So many nodes are tried as ends, and all corners besides: where the outline turns by so many degrees. */
const MOST_TRIED = 36
const CORNER_DEG = 20
/** Sections follow each other in shares of the width there. */
const SECTION_STEP = 0.25
/** Cloth that stays bare weighs so much more than thread that gets nowhere. */
const BARE = 25
/** What is better by less, in document units, is as good. */
const AS_GOOD = 0.5

/**
 * Of all places where the rails could end, those from which stitches cover the end best: none of it stays bare, and they
 * neither slant nor crowd in one place. `across` are the sections from the middle of the shape outwards.
 */
export function railEnds(outline: readonly Point[], across: readonly Across[]): RailEnds {
  const { bareBeyond, idleBetween } = trialOf(outline)
  const tried = placesToTry(outline)
  let best: RailEnds = { mouth: 0, ends: across[0], cost: Infinity }
  let least = Infinity
  let idle = 0
  let last = across[0]
  across.forEach((section, mouth) => {
    const [left, right] = section
    const width = pointDistance(outline[left], outline[right])
    const isNext =
      pointDistance(outline[last[0]], outline[left]) >= SECTION_STEP * width &&
      pointDistance(outline[last[1]], outline[right]) >= SECTION_STEP * width
    if (mouth > 0 && !isNext) return
    idle += idleBetween(last[0], last[1], left, right, 1, Infinity)
    last = section
    for (const a of tried) {
      for (const b of tried) {
        if (a < left || b > right || b < a) continue
        const bare = idle + BARE * bareBeyond(a, b)
        const most = least - AS_GOOD
        if (bare > most) continue
        const cost = bare + idleBetween(left, right, a, b, TRIAL_STITCHES, most - bare)
        if (cost > most) continue
        least = cost
        best = { mouth, ends: [a, b], cost }
      }
    }
  })
  return best
}

function placesToTry(outline: readonly Point[]): number[] {
  const last = outline.length - 1
  const step = Math.max(1, last / MOST_TRIED)
  const places = new Set<number>()
  for (let place = 0; place <= last; place += step) places.add(Math.round(place))
  for (let i = 1; i < last; i++) {
    if (Math.abs(turnAngle(outline[i - 1], outline[i], outline[i + 1])) >= CORNER_DEG) places.add(i)
  }
  return [...places].sort((a, b) => a - b)
}

/** Stitches are laid so many at a time to try out an end, over an outline of so many places. */
const TRIAL_STITCHES = 10
const TRIAL_PLACES = 400
/** Thread that crowds on one rail, as a share of how far it is ahead on the other. */
const CROWDED = 0.25

/** It is asked thousands of times for a shape: nothing is made for an answer. */
function trialOf(outline: readonly Point[]) {
  const stations = polylineStations(outline)
  const places = polylineResampled(outline, TRIAL_PLACES)
  const xs = Float64Array.from(places, ({ x }) => x)
  const ys = Float64Array.from(places, ({ y }) => y)
  const perLength = (places.length - 1) / stations[stations.length - 1]
  const swept = new Float64Array(outline.length)
  for (let i = 1; i < outline.length; i++) {
    swept[i] = swept[i - 1] + vectorCross(outline[i - 1], outline[i])
  }
  const width = pointDistance(outline[0], outline[outline.length - 1])
  return {
    /** What lies outside the line between two nodes, as a length of the shape. */
    bareBeyond: (a: number, b: number): number =>
      Math.abs(swept[b] - swept[a] + vectorCross(outline[b], outline[a])) / 2 / width,

    /**
     * How far stitches from one pair of nodes to another go without covering anything. No stitch covers more than it goes:
     * above `most` the rest of them isn't looked at.
     */
    idleBetween(
      fromA: number,
      fromB: number,
      toA: number,
      toB: number,
      stitches: number,
      most: number,
    ): number {
      const startA = stations[fromA] * perLength
      const startB = stations[fromB] * perLength
      const stepA = (stations[toA] * perLength - startA) / stitches
      const stepB = (stations[toB] * perLength - startB) / stitches
      let a = Math.round(startA)
      let b = Math.round(startB)
      let before = Math.sqrt((xs[b] - xs[a]) ** 2 + (ys[b] - ys[a]) ** 2)
      let idle = 0
      for (let stitch = 1; stitch <= stitches && idle <= most; stitch++) {
        const nextA = Math.round(startA + stepA * stitch)
        const nextB = Math.round(startB + stepB * stitch)
        const goneA = Math.sqrt((xs[nextA] - xs[a]) ** 2 + (ys[nextA] - ys[a]) ** 2)
        const goneB = Math.sqrt((xs[nextB] - xs[b]) ** 2 + (ys[nextB] - ys[b]) ** 2)
        const after = Math.sqrt((xs[nextB] - xs[nextA]) ** 2 + (ys[nextB] - ys[nextA]) ** 2)
        const area =
          Math.abs((xs[nextB] - xs[a]) * (ys[nextA] - ys[b]) - (ys[nextB] - ys[a]) * (xs[nextA] - xs[b])) / 2
        const wide = (before + after) / 2
        idle += Math.max(goneA, goneB) + CROWDED * Math.abs(goneA - goneB) - (wide > 0 ? area / wide : 0)
        a = nextA
        b = nextB
        before = after
      }
      return idle
    },
  }
}
