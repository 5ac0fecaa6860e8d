// Regions grown or shrunk by a distance, and the area that a pen covers on its way.
import { degrees } from '../angle'
import { arcStepDeg } from '../arc-step'
import type { Point } from '../point'
import { ringSimplified } from '../polyline-simplified'
import { ringsOverlaid } from './overlay'
import type { Region } from './region'
import { plainRegions, regionsRings } from './region-operations'

/** How an offset goes round the corners that it leaves open: `pointed` ones keep their point unless it is a spike. */
export type Joint = 'round' | 'pointed'

/** A point may usually reach this far out, in offset distances; sharper corners are rounded. */
const LONGEST_POINT = 2
/** Points that an outline can do without at this tolerance, in document units: in a narrow bay each would cross many. */
const IDLE_POINT = 0.1

/** The regions grown by a distance, or shrunk by a negative one. */
export function regionsGrown(
  regions: readonly Region[],
  distance: number,
  joint: Joint = 'round',
  longestPoint = LONGEST_POINT,
): Region[] {
  if (distance === 0) return [...regions]
  return pathsGrown(
    regionsRings(regions).map((ring) => ringSimplified(ring, IDLE_POINT)),
    distance,
    joint === 'pointed' ? longestPoint : 0,
  )
}

/** The area that a round pen of this width covers on its way along a line. */
export function lineStroked(line: readonly Point[], width: number): Region[] {
  const thereAndBack = [...line, ...line.slice(1, -1).reverse()]
  return pathsGrown([thereAndBack], width / 2, 0)
}

function pathsGrown(rings: readonly (readonly Point[])[], distance: number, longestPoint: number): Region[] {
  const paths = rings.map((ring) => offsetPath(ring, distance, longestPoint))
  return plainRegions(ringsOverlaid([paths])((windings, at) => windings[at] > 0))
}

/**
 * The way round a ring at a distance to its left on screen, where the outside of a region is. It crosses itself where
 * the offset closes a bay or a neck; what belongs to the grown ring is what it runs round clockwise.
 */
function offsetPath(ring: readonly Point[], distance: number, longestPoint: number): Point[] {
  const nodes = ring.filter(({ x, y }, i) => {
    const before = ring[(i + ring.length - 1) % ring.length]
    return x !== before.x || y !== before.y
  })
  const count = nodes.length
  if (count < 2) return []
  const ways = nodes.map(({ x, y }, i) => {
    const next = nodes[(i + 1) % count]
    const length = Math.hypot(next.x - x, next.y - y)
    return { length, outX: (next.y - y) / length, outY: (x - next.x) / length }
  })
  const steepest = arcStepDeg(Math.abs(distance))

  return nodes.flatMap(({ x, y }, i) => {
    const into = ways[(i + count - 1) % count]
    const out = ways[i]
    const at = (outX: number, outY: number): Point => ({ x: x + outX * distance, y: y + outY * distance })
    const cross = into.outX * out.outY - into.outY * out.outX
    const dot = into.outX * out.outX + into.outY * out.outY
    const turnsBack = dot < -1 + 1e-9
    const turn = turnsBack ? Math.PI * Math.sign(distance) : Math.atan2(cross, dot)
    const meeting = () => [at((into.outX + out.outX) / (1 + dot), (into.outY + out.outY) / (1 + dot))]

    if (turn * distance > 0) {
      // the offset edges leave a gap
      const steps = Math.ceil(degrees(Math.abs(turn)) / steepest)
      const pointed = (1 + dot) * longestPoint ** 2 >= 2
      if (steps <= 1 || pointed) return meeting()
      return Array.from({ length: steps + 1 }, (_, k) => {
        const cos = Math.cos((turn * k) / steps)
        const sin = Math.sin((turn * k) / steps)
        return at(into.outX * cos - into.outY * sin, into.outX * sin + into.outY * cos)
      })
    }
    const reach = Math.abs(distance * Math.tan(turn / 2))
    if (reach <= Math.min(into.length, out.length) / 2) return meeting()
    return [at(into.outX, into.outY), { x, y }, at(out.outX, out.outY)]
  })
}
