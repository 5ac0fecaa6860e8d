// An open fill of cords: rows of strokes that lean and overlap, like the strands of a rope.
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import type { Body } from '../body'
import { StraightRows } from '../rows/row-space'
import { areaFigureScale } from './figure-size'
import { type NetLine, sewNet } from './line-net'
import { regionBox } from './pattern-middle'

const ROWS_APART = 20
/** A region this wide has room for them. */
const ROOM = 25
const STROKE = 30
/** Smaller strokes would lie too close together. */
const SMALLEST = 0.6
const STROKES_APART = 12
/** Strokes begin and end this far beside the middle of their row. */
const REACH = 6

export function sewStemFill(body: Body): void {
  const scale = areaFigureScale(body, ROOM, SMALLEST)
  sewNet(body, scale ? cords(body, scale) : [])
}

function* cords({ region, settings }: Body, scale: number): Iterable<NetLine> {
  const direction = settings.direction ?? 0
  const space = new StraightRows(direction)
  const { minX, maxX, minY, maxY } = regionBox(region, direction)
  const rows = Math.max(1, Math.round((maxY - minY) / (ROWS_APART * scale)))
  const place = (u: number, v: number) => {
    space.place(u, v)
    return { x: space.x, y: space.y }
  }
  const beside = place(0, REACH * scale)
  const needles: NetLine['needles'] = ([from, to], contours) => {
    const length = pointDistance(from, to)
    const apart = length / Math.max(1, Math.round(length / (STROKES_APART * scale)))
    const stroke = STROKE * scale
    const points: Point[] = []
    const add = (begin: number, along: number) => {
      // Strokes are cut off at the ends of their row.
      const at = Math.min(length - 1, Math.max(1, begin + along))
      const side = 1 - (2 * (at - begin)) / stroke
      const middle = pointBetween(from, to, at / length)
      const reached = { x: middle.x + side * beside.x, y: middle.y + side * beside.y }
      points.push(contours.crossings(middle, reached)[0]?.point ?? reached)
    }
    for (let begin = apart - stroke; begin < length - apart / 2; begin += apart) {
      add(begin, 0)
      add(begin, stroke)
    }
    // The first stroke begins at the very end, and the last one ends there.
    return [from, ...points.slice(1, -1), to]
  }
  for (let row = 0; row < rows; row++) {
    const v = minY + ((row + 0.5) * (maxY - minY)) / rows
    yield { points: [place(minX - 1, v), place(maxX + 1, v)], needles }
  }
}
