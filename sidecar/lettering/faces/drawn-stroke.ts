// One stroke as it is written down: its rungs in turn, with `~` before one to which both edges run in a curve, and `|` at an
// end that stops against a neighbour. A line for running stitches has single points in place of rungs.
import type { Point } from '../../../src/shared/geometry/point'
import type { Stroke } from '../../strokes/stroke'
import { curvedRail } from './curved-rail'

const RUNG = /(~?)(-?\d+),(-?\d+):(-?\d+),(-?\d+)/g

export function drawnStroke(line: string, { x: left, y: top }: Point): Stroke {
  const railA: Point[] = []
  const railB: Point[] = []
  const isCurved: boolean[] = []
  for (const [, curve, ax, ay, bx, by] of line.matchAll(RUNG)) {
    railA.push({ x: Number(ax) + left, y: Number(ay) + top })
    railB.push({ x: Number(bx) + left, y: Number(by) + top })
    isCurved.push(curve !== '')
  }
  return {
    railA: curvedRail(railA, isCurved),
    railB: curvedRail(railB, isCurved),
    butt: [line.startsWith('|'), line.endsWith('|')],
  }
}

const PLACE = /(~?)(-?\d+),(-?\d+)/g

export const isRun = (line: string): boolean => !line.includes(':')

export function drawnRun(line: string, { x: left, y: top }: Point): Point[] {
  const places = [...line.matchAll(PLACE)]
  return curvedRail(
    places.map(([, , x, y]) => ({ x: Number(x) + left, y: Number(y) + top })),
    places.map(([, curve]) => curve !== ''),
  )
}
