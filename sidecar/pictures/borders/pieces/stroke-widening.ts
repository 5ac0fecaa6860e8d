// Strokes that are too thin to hold thread grow on both sides. A border that moves is the neighbour's too, so that no cloth
// shows between them. So do the strokes of letters that are cut out of a plate.
import { type Point, pointDistance } from '../../../../src/shared/geometry/point'
import {
  vectorBetween,
  vectorDot,
  vectorRight,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../../src/shared/geometry/vector'
import { GROUND, type Parts } from '../parts/parts'
import type { TraceLimits } from './trace-limits'

/** Of the room beside a stroke it takes this share at most: letters stay apart. */
const ROOM_SHARE = 0.3
/** Widths are measured in whole pixels; the mean over this many points to either side is finer. */
const OVER = 4

/** A part that is thin for less than this many times the floor is no stroke, but the tip of an area. */
const STROKE_LENGTH = 1.8

/** A part that is broader than so many of its cut-out letters' strokes is a plate; others are letters themselves. */
const PLATE_BREADTH = 2

/** Cloth inside a plate is a letter where it is narrow along so much of its border; it stays as it is where it has other shapes. */
const LETTER_SHARE = 0.6

/** A star is no letter: along so much of its border it grows wider by so much a pixel, where strokes are as wide as before. */
const STAR = { share: 0.2, slope: 0.2, steepest: 1.2 }

/** Which parts are broad, by their area for each pixel of their border. */
function plates({ width, pixels, threads }: Parts, breadth: number): (part: number) => boolean {
  const areas = new Float64Array(threads.length)
  const borders = new Float64Array(threads.length)
  const compare = (part: number, other: number) => {
    if (other === part) return
    borders[part]++
    borders[other]++
  }
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    const part = pixels[pixel]
    areas[part]++
    compare(part, pixel + 1 < pixels.length ? pixels[pixel + 1] : GROUND)
    compare(part, pixel + width < pixels.length ? pixels[pixel + width] : GROUND)
  }
  return (part) => part !== GROUND && 2 * areas[part] > breadth * borders[part]
}

/** Leaves the points alone where a line is pushed on a short stretch only, which lies within `length` of its first point. */
function forgetTips(pushes: number[], line: readonly Point[], length: number): void {
  for (let from = 0; from < pushes.length; from++) {
    if (pushes[from] === 0) continue
    let to = from
    let extent = 0
    while (to < pushes.length && pushes[to] !== 0)
      extent = Math.max(extent, pointDistance(line[from], line[to++]))
    const isWhole = to - from === pushes.length
    if (extent < length && !isWhole) pushes.fill(0, from, to)
    from = to
  }
}

/** In pixels: an edge is straight where it bends no farther. */
const STRAIGHT = 1

/** Leaves the points alone where a straight edge would get a dent, as from the tip of a leaf that nearly touches it. */
function forgetDents(pushes: number[], line: readonly Point[], beside: number): void {
  for (let from = 0; from < pushes.length; from++) {
    if (pushes[from] === 0) continue
    let to = from
    while (pushes[to]) to++
    const [start, end] = [line[from - beside], line[to - 1 + beside]]
    if (start && end) {
      const aside = vectorRight(vectorUnit(vectorBetween(start, end)))
      const isStraight = line
        .slice(from - beside, to + beside)
        .every((point) => Math.abs(vectorDot(vectorBetween(start, point), aside)) < STRAIGHT)
      if (isStraight) pushes.fill(0, from, to)
    }
    from = to
  }
}

type Widening = (line: readonly Point[], closed: boolean, left: number, right: number) => readonly Point[]

/** By these widths all along its border. */
function isStar(widths: readonly number[]): boolean {
  const count = widths.length
  const tapering = widths.filter((_, i) => {
    const slope = Math.abs(widths[(i + OVER) % count] - widths[(i - OVER + count) % count]) / (2 * OVER)
    return slope > STAR.slope && slope < STAR.steepest
  })
  return tapering.length > STAR.share * count
}

/**
 * Moves the points of a border so that the parts on both sides are as wide as `strokeFloor` pixels, where they are less. The
 * strokes of letters that are cut out of a plate become as wide as `cutOutFloor`. A star would get stumps for its tips, and grows
 * on all sides by what thread takes of it.
 */
export function strokeWidening(
  parts: Parts,
  { strokeFloor: floor, cutOutFloor, closing }: Pick<TraceLimits, 'strokeFloor' | 'cutOutFloor' | 'closing'>,
): Widening {
  const { width, height, pixels } = parts
  const isPlate = plates(parts, PLATE_BREADTH * cutOutFloor)
  const partAt = (x: number, y: number) =>
    x < 0 || y < 0 || x >= width || y >= height ? GROUND : pixels[Math.floor(y) * width + Math.floor(x)]
  /** How far a part reaches from its border, at most `most` pixels. */
  const reach = (from: Point, way: Point, part: number, most: number): number => {
    let length = 0.75
    while (length < most && partAt(from.x + way.x * length, from.y + way.y * length) === part) length += 0.5
    return length - 0.25
  }

  return (line, closed, left, right) => {
    const count = line.length
    const sides = line.map((_, i) => {
      const before = line[closed ? (i + count - 2) % count : Math.max(0, i - 2)]
      const after = line[closed ? (i + 2) % count : Math.min(count - 1, i + 2)]
      return vectorRight(vectorUnit(vectorBetween(before, after)))
    })
    /** By how much the part on one side has to push the border away from itself. */
    const push = (i: number, part: number, other: number, sign: 1 | -1, groundFloor: number): number => {
      const least = part === GROUND ? groundFloor : floor
      if (least === 0) return 0
      const way = { x: sides[i].x * sign, y: sides[i].y * sign }
      const missing = least - reach(line[i], way, part, least + 1)
      if (missing <= 0) return 0
      const back = { x: -way.x, y: -way.y }
      return Math.min(missing / 2, reach(line[i], back, other, 2 * least) * ROOM_SHARE)
    }
    const allPushes = (groundFloor: number) =>
      line.map((_, i) => push(i, left, right, -1, groundFloor) - push(i, right, left, 1, groundFloor))
    const lettered = closed && isPlate(left === GROUND ? right : left) ? allPushes(cutOutFloor) : []
    const isLetter = lettered.filter((move) => move !== 0).length > LETTER_SHARE * count
    if (isLetter) {
      const outwards = left === GROUND ? 1 : -1
      const widths = line.map((point, i) =>
        reach(point, { x: -sides[i].x * outwards, y: -sides[i].y * outwards }, GROUND, 2 * cutOutFloor),
      )
      if (isStar(widths))
        return line.map((point, i) => vectorSum(point, vectorScaled(sides[i], outwards * closing)))
    }
    const pushes = isLetter ? lettered : allPushes(0)
    forgetTips(pushes, line, STROKE_LENGTH * floor)
    forgetDents(pushes, line, Math.ceil(floor))
    if (pushes.every((move) => move === 0)) return line
    return line.map((point, i) => {
      if (!closed && (i === 0 || i === count - 1)) return point
      let move = 0
      for (let near = i - OVER; near <= i + OVER; near++) {
        move += pushes[closed ? (near + OVER * count) % count : Math.max(0, Math.min(count - 1, near))]
      }
      move /= 2 * OVER + 1
      return { x: point.x + sides[i].x * move, y: point.y + sides[i].y * move }
    })
  }
}
