// The shortest ways between parts of a pattern that lie apart, so that one thread can sew them all.
import type { Point } from '../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../src/shared/geometry/polyline'
import { JoinedSets } from '../joined-sets'

/** From a place on one part to a place on another; it passes by no other part between. */
export interface Bridge {
  parts: [number, number]
  way: Point[]
}

/** Ways are looked at in steps of this length, in document units. */
const STEP = 4

/**
 * @param places one on each part
 * @param most the part that the ways lead to
 * @param wayBetween the places on a way through the region
 * @param beside the nearest place of any part that a way passes by
 */
export function bridgesBetween(
  places: readonly Point[],
  most: number,
  wayBetween: (from: Point, to: Point) => Point[],
  beside: (place: Point) => { part: number; point: Point } | null,
): Bridge[] {
  const bridges = places.flatMap((place, own) => {
    if (own === most) return []
    const way = wayBetween(place, places[most])
    const found: Bridge[] = []
    let at = own
    let since = [place]
    const pass = (part: number, point: Point) => {
      if (part !== at) found.push({ parts: [at, part], way: [...since, point] })
      at = part
      since = [point]
    }
    for (const step of polylineResampled(way, Math.ceil(polylineLength(way) / STEP) + 2)) {
      const near = beside(step)
      if (near) pass(near.part, near.point)
      else since.push(step)
    }
    pass(most, places[most])
    return found
  })
  const lengths = new Map(bridges.map((bridge) => [bridge, polylineLength(bridge.way)]))
  const joined = new JoinedSets(places.length)
  return bridges
    .sort((a, b) => lengths.get(a)! - lengths.get(b)!)
    .filter(({ parts }) => joined.join(...parts))
}
