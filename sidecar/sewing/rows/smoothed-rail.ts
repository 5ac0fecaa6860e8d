// A line that rows follow, without the notches, teeth and corners that would make them lean to and fro.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../src/shared/geometry/polyline'

/** The rail is walked in steps of this length, in document units. */
const STEP = 5
/** Each point becomes the middle of its neighbourhood; the second time the last ripples go. */
const PASSES = 2

export interface SmoothedRail {
  points: Point[]
  /** Where the nodes stand now: they keep their places. */
  nodes: number[]
  /** How far it leaves the edge at most. */
  beside: number
}

/** @param reach how far the neighbourhood of a point reaches along the rail, on either side */
export function smoothedRail(rail: readonly Point[], nodes: readonly number[], reach: number): SmoothedRail {
  const points: Point[] = [rail[nodes[0]]]
  const places = [0]
  let beside = 0
  for (let i = 1; i < nodes.length; i++) {
    const part = rail.slice(nodes[i - 1], nodes[i] + 1)
    const walked = polylineResampled(part, Math.max(2, Math.ceil(polylineLength(part) / STEP) + 1))
    let smooth = walked
    for (let pass = 0; pass < PASSES; pass++) smooth = neighbourhoodMiddles(smooth, Math.round(reach / STEP))
    smooth.forEach((point, k) => {
      beside = Math.max(beside, pointDistance(point, walked[k]))
    })
    for (let k = 1; k < smooth.length; k++) points.push(smooth[k])
    places.push(points.length - 1)
  }
  return { points, nodes: places, beside }
}

/** Beyond both ends the line goes on as its own image, turned about the end: so the ends stay where they are. */
function neighbourhoodMiddles(line: readonly Point[], reach: number): Point[] {
  const last = line.length - 1
  const around = Math.min(reach, last)
  if (around < 1) return [...line]
  const at = (i: number): Point => {
    if (i >= 0 && i <= last) return line[i]
    const end = line[i < 0 ? 0 : last]
    const image = line[i < 0 ? -i : 2 * last - i]
    return { x: 2 * end.x - image.x, y: 2 * end.y - image.y }
  }
  const count = 2 * around + 1
  let x = 0
  let y = 0
  for (let i = -around; i < around; i++) {
    x += at(i).x
    y += at(i).y
  }
  return line.map((point, i) => {
    const next = at(i + around)
    x += next.x
    y += next.y
    const middle = { x: x / count, y: y / count }
    const gone = at(i - around)
    x -= gone.x
    y -= gone.y
    return i === 0 || i === last ? point : middle
  })
}
