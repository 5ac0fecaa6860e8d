// Finds the nodes of a sketched line that are meant as corners. They are read from the stroke itself: the few nodes of a
// simplified curve meet at large angles even where the hand drew a smooth bend.
import { turnAngle } from '../../../shared/geometry/angle'
import { type Point, pointBetween, pointDistance } from '../../../shared/geometry/point'

/** A stroke that turns by so much between the places before and after a node has a corner there. */
const CORNER_DEG = 50
/** How far before and after, in document units: beyond the tremor of a hand, within the shortest edge. */
const REACH = 15

/** `nodes` are the indices of the stroke's points that became nodes; answered are places in that list. */
export function sketchCorners(stroke: readonly Point[], nodes: readonly number[], closed: boolean): number[] {
  if (nodes.length < 3 || stroke.length < 3) return []
  return nodes.flatMap((node, i) => {
    const isEnd = !closed && (i === 0 || i === nodes.length - 1)
    if (isEnd) return []
    const before = strokeAlong(stroke, node, -1, closed)
    const after = strokeAlong(stroke, node, 1, closed)
    const at = stroke[node]
    const isStill = pointDistance(before, at) < 1e-9 || pointDistance(at, after) < 1e-9
    return !isStill && Math.abs(turnAngle(before, at, after)) >= CORNER_DEG ? [i] : []
  })
}

/** The place on a stroke that lies the reach away from one of its points, or the stroke's end where it is nearer. */
function strokeAlong(stroke: readonly Point[], from: number, step: 1 | -1, closed: boolean): Point {
  let left = REACH
  let at = from
  for (let steps = 0; steps < stroke.length; steps++) {
    const beyond = at + step
    if (!closed && (beyond < 0 || beyond >= stroke.length)) break
    const next = (beyond + stroke.length) % stroke.length
    const length = pointDistance(stroke[at], stroke[next])
    if (length >= left && length > 0) return pointBetween(stroke[at], stroke[next], left / length)
    left -= length
    at = next
  }
  return stroke[at]
}
