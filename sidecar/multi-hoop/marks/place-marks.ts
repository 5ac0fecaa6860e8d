// The crosses by which the cloth is lined up when it is hooped again: two for each hooping after the first, in bare cloth
// that it shares with an earlier one, and as far apart as they can be, so that a turn of the cloth shows.
import { type Box, boxExpanded, boxesMeet } from '../../../src/shared/geometry/box'
import { convexHull } from '../../../src/shared/geometry/hull'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import type { SplitMark, SplitProblem } from '../../../src/shared/multi-hoop/split'
import type { ClearCloth } from './clear-cloth'

/** How far crosses keep from thread where there is room, and at least; in document units. */
const CLEARANCES = [30, 5]
/**
 * In an overlap that is full of thread, crosses go where only their own hooping and later ones will sew: they are pulled out
 * before that. They keep this far from what is sewn by then.
 */
const CLEARANCE_FOR_NOW = 25
/** Crosses come nearer to thread only when that brings them this much further apart. */
const WORTH_COMING_NEARER = 1.5
/** Places for crosses are tried this far apart. */
const STEP = 15

export interface PlacedMarks {
  marks: SplitMark[]
  problems: SplitProblem[]
}

/** @param sewn the hoopings that sew anything, in their order */
export function placeMarks(
  sewn: readonly number[],
  usable: readonly Box[],
  clothBefore: (hooping?: number) => ClearCloth,
  size: number,
): PlacedMarks {
  const marks: SplitMark[] = []
  const problems: SplitProblem[] = []
  const finished = clothBefore()
  const isTaken = (box: Box) => marks.some((mark) => boxesMeet(crossBox(mark, size / 2), box))
  sewn.slice(1).forEach((aligns, i) => {
    const earlier = sewn.slice(0, i + 1)
    const pairOn = (cloth: ClearCloth, clearances: readonly number[]) =>
      bestMarks(earlier, aligns, usable, size, clearances, (box) => cloth.isClear(box) && !isTaken(box))
    let placed = pairOn(finished, CLEARANCES)
    if (placed.length < 2) placed = pairOn(clothBefore(aligns), [CLEARANCE_FOR_NOW])
    marks.push(...placed)
    if (placed.length < 2) {
      const room = placed.length ? 'two marks' : 'any mark'
      problems.push({ message: `no room in its overlap for ${room}`, hooping: aligns })
    }
  })
  return { marks, problems }
}

const crossBox = ({ x, y }: Point, reach: number): Box =>
  boxExpanded({ minX: x, minY: y, maxX: x, maxY: y }, reach)

function bestMarks(
  earlier: readonly number[],
  aligns: number,
  usable: readonly Box[],
  size: number,
  clearances: readonly number[],
  isClear: (box: Box) => boolean,
): SplitMark[] {
  let best: SplitMark[] = []
  for (const clearance of clearances) {
    const places = earlier.map((sewnBy) => {
      const clear = clearPlaces(usable[sewnBy], usable[aligns], size, (place) =>
        isClear(crossBox(place, size / 2 + clearance)),
      )
      return convexHull(clear).map((place) => ({ ...place, sewnBy, aligns }))
    })
    // both from one hooping where that is possible: an error between earlier hoopings then doesn't matter
    const pairs = places.map((shared) => farthestPair(shared, size))
    const pair = pairs.reduce((a, b) => (spread(b) > spread(a) ? b : a))
    const found = pair.length === 2 ? pair : farthestPair(places.flat(), size)
    if (best.length < found.length || spread(found) > WORTH_COMING_NEARER * spread(best)) best = found
  }
  return best.sort((a, b) => a.y + a.x - b.y - b.x)
}

function clearPlaces(a: Box, b: Box, size: number, isClear: (place: Point) => boolean): Point[] {
  const left = Math.max(a.minX, b.minX) + size / 2
  const top = Math.max(a.minY, b.minY) + size / 2
  const width = Math.min(a.maxX, b.maxX) - size / 2 - left
  const height = Math.min(a.maxY, b.maxY) - size / 2 - top
  if (width < 0 || height < 0) return []
  const columns = Math.ceil(width / STEP)
  const rows = Math.ceil(height / STEP)
  const places: Point[] = []
  for (let row = 0; row <= rows; row++) {
    for (let column = 0; column <= columns; column++) {
      const place = { x: left + (width * column) / (columns || 1), y: top + (height * row) / (rows || 1) }
      if (isClear(place)) places.push(place)
    }
  }
  return places
}

const spread = ([a, b]: readonly Point[]): number => (b ? pointDistance(a, b) : 0)

/** The two places that lie farthest apart; one or none where crosses of the size would touch. */
function farthestPair<Mark extends Point>(places: readonly Mark[], size: number): Mark[] {
  let pair = places.slice(0, 1)
  places.forEach((a, i) => {
    for (const b of places.slice(i + 1))
      if (pointDistance(a, b) > Math.max(size * 1.5, spread(pair))) pair = [a, b]
  })
  return pair
}
