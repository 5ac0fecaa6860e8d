// Where rows, corners or turns of a border meet in one place, the needle would come down in one hole again and again, until
// the cloth gives way. Some of these stitches end a little earlier.
import { machineGrid } from '../../src/shared/geometry/machine-grid'
import { type Point, pointDistance } from '../../src/shared/geometry/point'
import { HOLE_REACH } from '../../src/shared/preflight/needle-holes'
import { fullestHole } from './fullest-hole'
import { SHORTEST_STITCH } from './thread'

/** With so many needle points a hole is worn. */
export const WORN = 7
/** A place with fewer than this takes another one; where there is none, one with a few more does. */
const ROOMY = [5, 6]
/** So much earlier a stitch may end, in document units. */
const EARLIER = [3, 5, 7, 9, 12]

/** Needle points sorted into cells, some of which move. */
class MovingNeedles {
  readonly #cells = new Map<number, number[]>()

  constructor(readonly needles: Float64Array) {
    for (let i = 0; i < needles.length; i += 2) this.#cell(needles[i], needles[i + 1]).push(i)
  }

  #cell(x: number, y: number): number[] {
    const key = Math.floor(y / HOLE_REACH) * 1e6 + Math.floor(x / HOLE_REACH)
    const known = this.#cells.get(key)
    if (known) return known
    const cell: number[] = []
    this.#cells.set(key, cell)
    return cell
  }

  /** Those that lie in the hole at a place, or the first so many of them. */
  inHole({ x, y }: Point, most = Infinity): number[] {
    const found: number[] = []
    for (let dy = -HOLE_REACH; dy <= HOLE_REACH; dy += HOLE_REACH) {
      for (let dx = -HOLE_REACH; dx <= HOLE_REACH; dx += HOLE_REACH) {
        for (const i of this.#cells.get(
          Math.floor((y + dy) / HOLE_REACH) * 1e6 + Math.floor((x + dx) / HOLE_REACH),
        ) ?? [])
          if (Math.hypot(this.needles[i] - x, this.needles[i + 1] - y) <= HOLE_REACH && found.push(i) >= most)
            return found
      }
    }
    return found
  }

  move(i: number, x: number, y: number): void {
    const { needles } = this
    const cell = this.#cell(needles[i], needles[i + 1])
    cell.splice(cell.indexOf(i), 1)
    needles[i] = x
    needles[i + 1] = y
    this.#cell(x, y).push(i)
  }
}

/**
 * Moves needle points out of worn holes, back along one of their stitches.
 * @param longest no stitch becomes longer than this, unless it is already
 * @param ends of the runs of the thread, which stay; the first needle point and the last do as well
 */
export function spareHoles(needles: Float64Array, longest: number, ends: readonly number[] = []): void {
  if (fullestHole(needles, WORN) < WORN) return
  const moving = new MovingNeedles(needles)
  const stay = new Set([0, needles.length - 2, ...ends.flatMap((end) => [2 * end - 2, 2 * end])])
  /** Whether it found another place for a needle point, outside of the hole at a place. */
  const isMoved = (i: number, hole: Point, roomy: number): boolean => {
    if (stay.has(i)) return false
    const [x, y] = [needles[i], needles[i + 1]]
    const place = EARLIER.flatMap((earlier) =>
      [i - 2, i + 2].map((beside) => {
        const [dx, dy] = [needles[beside] - x, needles[beside + 1] - y]
        const share = earlier / Math.max(earlier, Math.hypot(dx, dy))
        return { x: machineGrid(x + dx * share), y: machineGrid(y + dy * share) }
      }),
    ).find(
      (to) =>
        pointDistance(to, hole) > HOLE_REACH &&
        [i - 2, i + 2].every((beside) => {
          const [fromX, fromY] = [needles[beside], needles[beside + 1]]
          const length = Math.hypot(to.x - fromX, to.y - fromY)
          return length >= SHORTEST_STITCH && length <= Math.max(longest, Math.hypot(x - fromX, y - fromY))
        }) &&
        moving.inHole(to, roomy).length < roomy,
    )
    if (place) moving.move(i, place.x, place.y)
    return place !== undefined
  }
  for (const roomy of ROOMY) {
    for (let i = 0; i < needles.length; i += 2) {
      const hole = { x: needles[i], y: needles[i + 1] }
      const worn = moving.inHole(hole)
      let left = worn.length
      // The needle point in the middle goes first.
      for (const one of [i, ...worn.filter((other) => other !== i)]) {
        if (left < WORN) break
        if (isMoved(one, hole, roomy)) left--
      }
    }
  }
}
