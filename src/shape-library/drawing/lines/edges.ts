// Works on the edges of straight outlines: cut corners, notches, facets. Nodes and sides count from the ring's start.
import { pointDistance } from '../../../shared/geometry/point'
import { polylineResampled } from '../../../shared/geometry/polyline'
import { ringIsClockwise, ringLength } from '../../../shared/geometry/ring'
import {
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorRight,
  vectorUnit,
} from '../../../shared/geometry/vector'
import { distinctRing, type Node } from '../node'

/** Cuts off corners, never more than half of an edge; all of them when none is named. */
export function chamfered(nodes: readonly Node[], cut: number, corners: readonly number[] = []): Node[] {
  const ring = distinctRing(nodes)
  const count = ring.length
  const chosen = new Set(corners.map((at) => ((at % count) + count) % count))
  return distinctRing(
    ring.flatMap((node, i) => {
      if (chosen.size > 0 && !chosen.has(i)) return [node]
      const before = ring[(i + count - 1) % count]
      const after = ring[(i + 1) % count]
      const into = vectorUnit(vectorBetween(before, node))
      const out = vectorUnit(vectorBetween(node, after))
      if (Math.abs(vectorCross(into, out)) < 1e-12 && vectorDot(into, out) > 0) return [node]
      const most = Math.min(cut, pointDistance(before, node) / 2, pointDistance(node, after) / 2)
      return [
        { x: node.x - into.x * most, y: node.y - into.y * most },
        { x: node.x + out.x * most, y: node.y + out.y * most },
      ]
    }),
  )
}

export interface Notch {
  readonly shape?: 'v' | 'square' | 'dovetail'
  /** A share of the side, or with several notches of the room that each has. */
  readonly width: number
  /** Inwards; a negative one makes a tab. */
  readonly depth: number
  readonly count?: number
  /** Where a single notch sits on its side, from 0 to 1. */
  readonly at?: number
}

export function notched(nodes: readonly Node[], sides: readonly number[], notch: Notch): Node[] {
  const { shape = 'v', width, depth, count = 1, at = 0.5 } = notch
  const ring = distinctRing(nodes)
  const inwards = ringIsClockwise(ring) ? depth : -depth
  return distinctRing(
    ring.flatMap((node, side) => {
      const next = ring[(side + 1) % ring.length]
      if (!sides.includes(side)) return [node]
      const length = pointDistance(node, next)
      const along = vectorUnit(vectorBetween(node, next))
      const inner = vectorRight(along)
      const spot = (way: number, deep: number): Node => ({
        x: node.x + along.x * way + inner.x * deep * inwards,
        y: node.y + along.y * way + inner.y * deep * inwards,
      })
      const room = length / count
      const half = Math.min((width * room) / 2, 0.48 * room)
      const flare = Math.min(0.6 * half, room / 2 - half)
      const cuts = Array.from({ length: count }, (_, i) => {
        const middle = count === 1 ? at * length : (i + 0.5) * room
        const spread = shape === 'dovetail' ? half + flare : half
        const bottom =
          shape === 'v' ? [spot(middle, 1)] : [spot(middle - spread, 1), spot(middle + spread, 1)]
        return [spot(middle - half, 0), ...bottom, spot(middle + half, 0)]
      })
      return [node, ...cuts.flat()]
    }),
  )
}

/** The ring walked in equal steps from its first node; jitter moves its corners in and out, always in the same way. */
export function faceted(nodes: readonly Node[], count: number, jitter = 0, seed = 1): Node[] {
  const ring = distinctRing(nodes)
  if (ring.length < 3 || count < 3 || ringLength(ring) < 1e-12) return ring
  const facets = polylineResampled([...ring, ring[0]], count + 1).slice(0, count)
  if (jitter === 0) return distinctRing(facets)
  const centre = ring.reduce((sum, { x, y }) => ({ x: sum.x + x, y: sum.y + y }), { x: 0, y: 0 })
  centre.x /= ring.length
  centre.y /= ring.length
  const radius = ring.reduce((sum, node) => sum + pointDistance(node, centre), 0) / ring.length
  return distinctRing(
    facets.map((node, i) => {
      const out = vectorUnit(vectorBetween(centre, node))
      const push = (sameChance(i, seed) - 0.5) * 2 * jitter * radius
      return { x: node.x + out.x * push, y: node.y + out.y * push }
    }),
  )
}

/** A number from 0 to 1 that looks like chance, the same for the same input. */
export function sameChance(index: number, seed: number): number {
  let mixed = Math.imul(index + Math.imul(seed, 374761393) + 668265263, 1274126177)
  mixed ^= mixed >>> 13
  mixed = Math.imul(mixed, 1274126177)
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32
}
