// Where rows, corners or turns of a border meet in one place, the needle would come down in one hole again and again, until
// the cloth gives way. Some of these stitches end a little earlier.
import { machineGrid } from '../../src/shared/geometry/machine-grid'
import { type Point, pointDistance } from '../../src/shared/geometry/point'
import { HOLE_REACH } from '../../src/shared/preflight/needle-holes'
import { fullestHole } from './fullest-hole'
import { MovingNeedles } from './moving-needles'
import { SHORTEST_STITCH } from './thread'

/** With so many needle points a hole is worn. */
export const WORN = 7
/** A place with fewer than this takes another one; where there is none, one with a few more does. */
const ROOMY = [5, 6]
/** So much earlier a stitch may end, in document units. */
const EARLIER = [3, 5, 7, 9, 12]

/**
 * Moves needle points out of worn holes, back along one of their stitches.
 * @param longest no stitch becomes longer than this, unless it is already
 * @param ends of the runs of the thread, which stay; the first needle point and the last do as well
 */
export function spareHoles(needles: Float64Array, longest: number, ends: readonly number[] = []): void {
  if (fullestHole(needles, WORN) < WORN) return
  const count = needles.length / 2
  const moving = new MovingNeedles(needles, HOLE_REACH)
  const stay = new Set([0, count - 1, ...ends.flatMap((end) => [end - 1, end])])
  /** Whether it found another place for a needle point, outside of the hole at a place. */
  const isMoved = (i: number, hole: Point, roomy: number): boolean => {
    if (stay.has(i)) return false
    const [x, y] = [needles[2 * i], needles[2 * i + 1]]
    const place = EARLIER.flatMap((earlier) =>
      [i - 1, i + 1].map((beside) => {
        const [dx, dy] = [needles[2 * beside] - x, needles[2 * beside + 1] - y]
        const share = earlier / Math.max(earlier, Math.hypot(dx, dy))
        return { x: machineGrid(x + dx * share), y: machineGrid(y + dy * share) }
      }),
    ).find(
      (to) =>
        pointDistance(to, hole) > HOLE_REACH &&
        [i - 1, i + 1].every((beside) => {
          const length = moving.distance(beside, to.x, to.y)
          return length >= SHORTEST_STITCH && length <= Math.max(longest, moving.distance(beside, x, y))
        }) &&
        moving.near(to.x, to.y, roomy).length < roomy,
    )
    if (place) moving.move(i, place.x, place.y)
    return place !== undefined
  }
  for (const roomy of ROOMY) {
    for (let i = 0; i < count; i++) {
      const hole = { x: needles[2 * i], y: needles[2 * i + 1] }
      const worn = moving.nearTo(i)
      let left = worn.length
      // The needle point in the middle goes first.
      for (const one of [i, ...worn.filter((other) => other !== i)]) {
        if (left < WORN) break
        if (isMoved(one, hole, roomy)) left--
      }
    }
  }
}
