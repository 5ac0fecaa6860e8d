// Thin strokes grow on both sides up to the width that was asked for, and those of letters that are cut out until thread leaves them open.
// A border that moves is the neighbour's too, so that no cloth shows between them.
import type { Point } from '../../../../src/shared/geometry/point'
import { vectorBetween, vectorRight, vectorUnit } from '../../../../src/shared/geometry/vector'
import { GROUND, type Parts } from '../parts/parts'
import type { TraceLimits } from './trace-limits'

/** Of the room beside a stroke it takes this share at most: letters stay apart. */
const ROOM_SHARE = 0.3
/** Widths are measured in whole pixels; the mean over this many points to either side is finer. */
const OVER = 4

/** Cloth that is narrow along so much of its border is a letter that was cut out. */
const LETTER_SHARE = 0.6

/**
 * Moves the points of a border so that the parts on both sides are as wide as `strokeFloor` pixels, where they are less, and the strokes of
 * cut-out letters as wide as `cutOutFloor`.
 */
export function strokeWidening(
  { width, height, pixels }: Parts,
  { strokeFloor, cutOutFloor }: Pick<TraceLimits, 'strokeFloor' | 'cutOutFloor'>,
) {
  const partAt = (x: number, y: number) =>
    x < 0 || y < 0 || x >= width || y >= height ? GROUND : pixels[Math.floor(y) * width + Math.floor(x)]
  /** How far a part reaches from its border, at most `most` pixels. */
  const reach = (from: Point, way: Point, part: number, most: number): number => {
    let length = 0.75
    while (length < most && partAt(from.x + way.x * length, from.y + way.y * length) === part) length += 0.5
    return length - 0.25
  }

  return (line: readonly Point[], closed: boolean, left: number, right: number): readonly Point[] => {
    const count = line.length
    const near = (i: number) => (closed ? (i + count) % count : Math.max(0, Math.min(count - 1, i)))
    const sides = line.map((_, i) =>
      vectorRight(vectorUnit(vectorBetween(line[near(i - 2)], line[near(i + 2)]))),
    )
    /** By how much the part on one side has to push the border away from itself. */
    const push = (i: number, part: number, other: number, sign: 1 | -1, floor: number): number => {
      if (floor === 0) return 0
      const way = { x: sides[i].x * sign, y: sides[i].y * sign }
      const missing = floor - reach(line[i], way, part, floor + 1)
      if (missing <= 0) return 0
      return Math.min(missing / 2, reach(line[i], { x: -way.x, y: -way.y }, other, 2 * floor) * ROOM_SHARE)
    }
    const pushesFor = (ground: number) => {
      const [leftFloor, rightFloor] = [left, right].map((part) => (part === GROUND ? ground : strokeFloor))
      return line.map((_, i) => push(i, left, right, -1, leftFloor) - push(i, right, left, 1, rightFloor))
    }
    const lettered = closed ? pushesFor(cutOutFloor) : []
    const isLetter = lettered.filter((move) => move !== 0).length > LETTER_SHARE * count
    const pushes = isLetter ? lettered : pushesFor(0)
    return line.map((point, i) => {
      if (!closed && (i === 0 || i === count - 1)) return point
      let move = 0
      for (let other = i - OVER; other <= i + OVER; other++) move += pushes[near(other)] / (2 * OVER + 1)
      return { x: point.x + sides[i].x * move, y: point.y + sides[i].y * move }
    })
  }
}
