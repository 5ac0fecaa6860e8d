// What an open pattern sews on a ring too narrow for it: a zigzag from edge to edge. One thread sews both edges with it, and no
// lone stitch joins them.
import { polylineNearest, polylineResampled } from '../../../src/shared/geometry/polyline'
import { ringIsClockwise, ringLength } from '../../../src/shared/geometry/ring'
import type { FlatRegion } from '../flat-region'
import { areaRings, type NetLine } from './line-net'

/** From one tip of the zigzag to the next on the same edge, as a share of the ring's width; in document units at least. */
const TIPS_APART = 1.3
const LEAST_APART = 20
/** With fewer tips it is no zigzag. */
const FEWEST = 5
/** A ring is nowhere this many times wider than usual, and its outline no longer than one beside its hole by this share. */
const MOST_WIDE = 2
const MOST_LONGER = 1.25

/** Nothing for a region that is no ring. */
export function narrowRing(region: FlatRegion): NetLine[] {
  const rings = areaRings(region)
  const hole = rings.find((ring) => !ringIsClockwise(ring))
  const outline = rings.find(ringIsClockwise)
  if (rings.length !== 2 || !hole || !outline) return []
  const across = polylineResampled([...hole, hole[0]], 25).map(
    (place) => polylineNearest(outline, place, true)!.distance,
  )
  const width = across.sort((a, b) => a - b)[across.length >> 1]
  const middle = ringLength(hole) + Math.PI * width
  const isRing =
    across[across.length - 1] <= MOST_WIDE * width &&
    ringLength(outline) <= MOST_LONGER * (middle + Math.PI * width)
  const count = Math.round(middle / Math.max(LEAST_APART, TIPS_APART * width))
  if (!isRing || count < FEWEST) return []
  const places = polylineResampled([...hole, hole[0]], 2 * count + 1)
  return Array.from({ length: count }, (_, i) => {
    const tip = polylineNearest(outline, places[2 * i + 1], true)!.point
    return [places[2 * i], places[2 * i + 2]].map((foot) => ({ points: [foot, tip] }))
  }).flat()
}
