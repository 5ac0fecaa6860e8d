// Two places for crosses on cloth that a hooping shares with earlier ones, as far apart as they can be: then a turn of the
// cloth shows.
import { type Box, boxExpanded, boxHeight, boxWidth } from '../../../src/shared/geometry/box'
import { convexHull } from '../../../src/shared/geometry/hull'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import type { SplitMark } from '../../../src/shared/multi-hoop/split'
import { boxShared } from '../box-shared'

export interface ToLineUp {
  /** The hooping that lines up by the crosses, and those that may have left them. */
  aligns: number
  earlier: readonly number[]
  /** Of all hoopings. */
  usable: readonly Box[]
  /** From end to end of a cross. */
  size: number
}

/** Crosses come nearer to thread only when that brings them this much further apart. */
const WORTH_COMING_NEARER = 1.5
/** Crosses are far apart from this share of the longest side on that hoopings share. */
const FAR = 0.5
/** Places for crosses are tried this far apart. */
const STEP = 15

/** @param clearances how far to keep from thread: what is tried first stands first */
export function bestPair(
  { aligns, earlier, usable, size }: ToLineUp,
  clearances: readonly number[],
  isClear: (box: Box) => boolean,
): SplitMark[] {
  let best: SplitMark[] = []
  for (const clearance of clearances) {
    const places = earlier.map((sewnBy) => {
      const clear = clearPlaces(boxShared(usable[sewnBy], usable[aligns]), size, (place) =>
        isClear(crossBox(place, size / 2 + clearance)),
      )
      return convexHull(clear).map((place) => ({ ...place, sewnBy, aligns }))
    })
    // both from one hooping where that is possible: an error between earlier hoopings then doesn't matter
    const pairs = places.map((shared) => farthestPair(shared, size))
    const pair = pairs.reduce((a, b) => (spread(b) > spread(a) ? b : a))
    best = betterPair(best, pair.length === 2 ? pair : farthestPair(places.flat(), size))
  }
  return best
}

/** The first pair, unless the other one lies much further apart. */
export const betterPair = (first: SplitMark[], other: SplitMark[]): SplitMark[] =>
  other.length > first.length || spread(other) > WORTH_COMING_NEARER * spread(first) ? other : first

/** Whether two crosses lie so far apart that nothing much further could be had. */
export function areFarApart(marks: readonly Point[], { aligns, earlier, usable }: ToLineUp): boolean {
  const longest = earlier.reduce((most, hooping) => {
    const shared = boxShared(usable[hooping], usable[aligns])
    const sides = [boxWidth(shared), boxHeight(shared)]
    return Math.min(...sides) > 0 ? Math.max(most, ...sides) : most
  }, 0)
  return marks.length === 2 && spread(marks) >= FAR * longest
}

/** Places for the middles of crosses that lie within the box. */
export function clearPlaces(box: Box, size: number, isClear: (place: Point) => boolean): Point[] {
  const { minX, minY, ...end } = boxExpanded(box, -size / 2)
  const [width, height] = [end.maxX - minX, end.maxY - minY]
  if (width < 0 || height < 0) return []
  const columns = Math.ceil(width / STEP)
  const rows = Math.ceil(height / STEP)
  const places: Point[] = []
  for (let row = 0; row <= rows; row++) {
    for (let column = 0; column <= columns; column++) {
      const place = { x: minX + (width * column) / (columns || 1), y: minY + (height * row) / (rows || 1) }
      if (isClear(place)) places.push(place)
    }
  }
  return places
}

export const crossBox = ({ x, y }: Point, reach: number): Box =>
  boxExpanded({ minX: x, minY: y, maxX: x, maxY: y }, reach)

export const spread = ([a, b]: readonly Point[]): number => (b ? pointDistance(a, b) : 0)

/** The two places that lie farthest apart; one or none where crosses of the size would touch. */
export function farthestPair<Place extends Point>(places: readonly Place[], size: number): Place[] {
  let pair = places.slice(0, 1)
  places.forEach((a, i) => {
    for (const b of places.slice(i + 1))
      if (pointDistance(a, b) > Math.max(size * 1.5, spread(pair))) pair = [a, b]
  })
  return pair
}
