// How many objects an engine is asked for before the first of them are sewn.
import type { Shape } from '../../shared/document/shape'
import { boxHeight, boxWidth, pointsBox } from '../../shared/geometry/box'
import { engineStitchSlots } from '../engine'

/** The fewest objects that are asked for at once; with helper engines there are more. */
const STITCH_REQUESTS_IN_FLIGHT = 4
/**
 * Small objects are asked for in numbers, so that an engine is handed many of them together. Of large ones there are few at
 * a time: whoever changes an object meanwhile must not wait for them all.
 */
const SMALL_REQUESTS_IN_FLIGHT = 200
const AREA_IN_FLIGHT = 5_000_000

export function askedArea({ points }: Shape): number {
  const box = pointsBox(points)
  return box ? boxWidth(box) * boxHeight(box) : 0
}

/** Whether another object may be asked for beside those on their way, given the area of each. */
export function mayAsk(inFlight: ReadonlyMap<unknown, number>): boolean {
  const helpers = engineStitchSlots() - 1
  if (inFlight.size < Math.max(STITCH_REQUESTS_IN_FLIGHT, helpers + 3)) return true
  if (!helpers || inFlight.size >= SMALL_REQUESTS_IN_FLIGHT) return false
  let area = 0
  for (const one of inFlight.values()) area += one
  return area < AREA_IN_FLIGHT
}
