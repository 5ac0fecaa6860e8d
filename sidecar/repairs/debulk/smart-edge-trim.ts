import type { Shape } from '../../../src/shared/document/shape'
import { lineAngleDifference, vectorAngle } from '../../../src/shared/geometry/angle'
import { pointDistance } from '../../../src/shared/geometry/point'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { ringLength } from '../../../src/shared/geometry/ring'
import { vectorBetween } from '../../../src/shared/geometry/vector'
import type { QuotedText } from '../../../src/shared/localisation'
import { sewnHoles, sewnOutline } from '../../../src/shared/outlines/shape-outline'
import { checkObject } from '../../../src/shared/preflight/object-checks'
import type { RepairChange } from '../../../src/shared/repairs/change'
import { autoDirectionDeg } from '../../../src/shared/sewing/auto-direction'
import { bodyOf } from '../../../src/shared/sewing/body-kind'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say, told } from '../say'

/** Rows that meet an edge at an angle between these end far apart on it: between them thread and cloth alternate. */
const [FLATTEST_DEG, STEEPEST_DEG] = [3, 25]
/** On a shorter edge, and on a curved one, no direction is clean, in document units. */
const LONG_EDGE = 50
/** Less of the edge with a fringe is hard to see, and so is a smaller gain. */
const SEEN = 0.1
const GAIN = 0.1
const MOST_PULL_MM = 0.2
const TRIED_DEG = 5

/** Turns the rows so that least of the edge has a fringe, and takes back thread that reaches past it. */
export const smartEdgeTrim: Repair = ({ targets }) => {
  const areas = targets.filter((shape) => ['fill', 'satin'].includes(bodyOf(shape) ?? ''))
  if (!areas.length) return refused(say('selectToTrimEdge'))
  const free = areas.filter(
    ({ angleGuides, directionLines }) => !angleGuides?.length && !directionLines?.length,
  )
  if (!free.length) return refused(say('followsAngleGuides'))
  const turns: QuotedText[] = []
  let pulled = 0
  const changes = free.flatMap((shape): RepairChange[] => {
    const { sewAttributes } = shape
    const from = sewAttributes.direction ?? autoDirectionDeg(shape)
    const now = fringe(shape, from)
    const best = cleanestDirection(shape, from)
    const isTurned = now > SEEN && now - best.fringe > GAIN
    const isPulled = sewAttributes.pullCompensation > MOST_PULL_MM
    if (!isTurned && !isPulled) return []
    if (isTurned) turns.push(say('clauses.turn', { from, to: best.direction }))
    if (isPulled) pulled++
    const fresh = {
      ...(isTurned && { direction: best.direction }),
      ...(isPulled && { pullCompensation: MOST_PULL_MM }),
    }
    return [{ kind: 'sew', shapeId: shape.id, sewAttributes: { ...sewAttributes, ...fresh } }]
  })
  if (!changes.length) return refused(say('edgeAlreadyClean'))
  const done = [
    ...(turns.length ? [say('clauses.stitchAngles', { turns: turns.slice(0, 3) })] : []),
    ...(pulled
      ? [
          say('clauses.pullDown', {
            mm: told(MOST_PULL_MM),
            shapes: say('clauses.shapes', { count: pulled }),
          }),
        ]
      : []),
  ]
  return applied(
    changes,
    say('trimmedEdges', { count: changes.length, detail: done }),
    leftNote(targets.length - changes.length),
  )
}

/** The share of the edge that rows of this direction meet at a flat angle. */
export function fringe(shape: Shape, direction: number): number {
  const rings = [sewnOutline(shape), ...sewnHoles(shape)].map((ring) => ringSimplified(ring, 0.5))
  let flat = 0
  let whole = 0
  for (const ring of rings) {
    whole += ringLength(ring)
    ring.forEach((point, i) => {
      const next = ring[(i + 1) % ring.length]
      const lean = lineAngleDifference(vectorAngle(vectorBetween(point, next)), direction)
      const length = pointDistance(point, next)
      if (length >= LONG_EDGE && lean > FLATTEST_DEG && lean < STEEPEST_DEG) flat += length
    })
  }
  return whole ? flat / whole : 0
}

function cleanestDirection(shape: Shape, from: number) {
  let best = { direction: from, fringe: fringe(shape, from) }
  for (let direction = 0; direction < 180; direction += TRIED_DEG) {
    const one = { direction, fringe: fringe(shape, direction) }
    // Of directions that are as clean the one nearest to what was there wins.
    const isNearer = lineAngleDifference(direction, from) < lineAngleDifference(best.direction, from)
    const isBetter =
      one.fringe < best.fringe - 0.01 ||
      (one.fringe < best.fringe + 0.01 && isNearer && best.direction !== from)
    if (isBetter && sewsAsWell(shape, direction)) best = one
  }
  return best
}

/** No direction is clean where the rows get too short for it, or the stitches of a satin too long. */
function sewsAsWell(shape: Shape, direction: number): boolean {
  const turned = { ...shape, sewAttributes: { ...shape.sewAttributes, direction } }
  const before = new Set(checkObject(shape).map(({ code }) => code))
  return checkObject(turned).every(({ code }) => before.has(code))
}
