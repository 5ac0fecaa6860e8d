import { type Point, pointBetween, pointDistance } from '../../../shared/geometry/point'

const LOCK_UNITS = 8

/** A run whose thread holds at both ends: the needle goes out along it there, and back. */
export function locked(run: readonly Point[]): readonly Point[] {
  if (run.length < 2) return run
  const [first] = run
  const last = run[run.length - 1]
  return [first, lockPoint(first, run[1]), ...run, lockPoint(last, run[run.length - 2]), last]
}

function lockPoint(end: Point, next: Point): Point {
  const distance = pointDistance(end, next)
  return distance <= LOCK_UNITS ? next : pointBetween(end, next, LOCK_UNITS / distance)
}
