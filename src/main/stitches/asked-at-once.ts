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

/** Has an engine work for each of the objects, and answers the results in their order. The first failure is the call's failure. */
export function askedForEach<R>(
  shapes: readonly Shape[],
  ask: (shape: Shape, index: number) => Promise<R>,
): Promise<R[]> {
  const results = new Array<R>(shapes.length)
  const inFlight = new Map<number, number>()
  let next = 0
  return new Promise((resolve, reject) => {
    const askMore = () => {
      while (next < shapes.length && mayAsk(inFlight)) {
        const index = next++
        inFlight.set(index, askedArea(shapes[index]))
        ask(shapes[index], index).then((result) => {
          results[index] = result
          inFlight.delete(index)
          askMore()
        }, reject)
      }
      if (!inFlight.size) resolve(results)
    }
    askMore()
  })
}
