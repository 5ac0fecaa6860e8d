// Lets closed curves settle in a region, as a cord that is stiff and keeps off itself: its arms come to lie evenly far
// apart, its bends grow round, and it spreads into corners that were left empty.
import { flatPoints } from '../../../src/shared/geometry/flat-points'
import type { Point } from '../../../src/shared/geometry/point'

/** Lengths as shares of the distance between two arms. */
const POINTS_APART = 0.36
const REACH = 1.15
const WALL_REACH = REACH / 2
const FARTHEST_MOVE = 0.13
/** Of the way to whatever lies nearest a point moves only so much in one round: curves never pass through anything. */
const MOST_OF_ROOM = 0.3
/** Points so few steps apart on a curve don't hold each other up. */
const NEXT_ON_CURVE = 4

const TENSION = 0.32
const STIFFNESS = 0.03
const PUSH = 0.35 * POINTS_APART
const WALL_PUSH = 2 * PUSH

/**
 * @param curves closed ones, which cross neither themselves nor each other
 * @param contours closed ones that they keep inside of
 * @param arms how far the arms of a curve want to lie from each other
 * @param rounds how long they may settle
 */
export function relaxedCurves(
  curves: readonly (readonly Point[])[],
  contours: readonly (readonly Point[])[],
  arms: number,
  rounds: number,
): Point[][] {
  const apart = POINTS_APART * arms
  const reach = REACH * arms
  const walls = new PointGrid(
    contours.map((ring) => evenly(flatPoints(ring), apart / 2)),
    reach,
  )
  let relaxed = curves.map((curve) => evenly(flatPoints(curve), apart))
  for (let round = 0; round < rounds; round++) {
    const grid = new PointGrid(relaxed, reach)
    let first = 0
    relaxed = relaxed.map((curve) => {
      const moved = movedCurve(curve, first, grid, walls, arms)
      first += curve.length / 2
      return evenly(moved, apart)
    })
  }
  return relaxed.map((curve) =>
    Array.from({ length: curve.length / 2 }, (_, i) => ({ x: curve[i * 2], y: curve[i * 2 + 1] })),
  )
}

/** @param first the number of the curve's first point in the grid */
function movedCurve(
  curve: Float64Array,
  first: number,
  grid: PointGrid,
  walls: PointGrid,
  arms: number,
): Float64Array {
  const size = curve.length
  const count = size / 2
  const moved = new Float64Array(size)
  const reach = REACH * arms
  const wallReach = WALL_REACH * arms
  for (let i = 0; i < count; i++) {
    const at = i * 2
    const x = curve[at]
    const y = curve[at + 1]
    const before = (at >= 2 ? at : at + size) - 2
    const after = at + 2 < size ? at + 2 : at + 2 - size
    const farBefore = (at >= 4 ? at : at + size) - 4
    const farAfter = at + 4 < size ? at + 4 : at + 4 - size
    const besideX = curve[before] + curve[after]
    const besideY = curve[before + 1] + curve[after + 1]
    let moveX =
      (besideX / 2 - x) * TENSION - (curve[farBefore] + curve[farAfter] - 4 * besideX + 6 * x) * STIFFNESS
    let moveY =
      (besideY / 2 - y) * TENSION -
      (curve[farBefore + 1] + curve[farAfter + 1] - 4 * besideY + 6 * y) * STIFFNESS

    let nearest = reach
    for (let row = -1; row <= 1; row++) {
      const end = grid.cellStart(x, 2, y, row)
      for (let k = grid.cellStart(x, -1, y, row); k < end; k++) {
        const awayX = x - grid.x[k]
        const awayY = y - grid.y[k]
        const square = awayX * awayX + awayY * awayY
        if (square >= reach * reach) continue
        const steps = Math.abs(grid.numbers[k] - first - i)
        const along = Math.min(steps, Math.abs(count - steps))
        if (along < 2) continue
        const distance = Math.sqrt(square) || 1e-6
        if (along > NEXT_ON_CURVE && distance < nearest) nearest = distance
        const force = PUSH * arms * (1 / distance - 1 / reach)
        moveX += awayX * force
        moveY += awayY * force
      }
    }
    for (let row = -1; row <= 1; row++) {
      const end = walls.cellStart(x, 2, y, row)
      for (let k = walls.cellStart(x, -1, y, row); k < end; k++) {
        const awayX = x - walls.x[k]
        const awayY = y - walls.y[k]
        const square = awayX * awayX + awayY * awayY
        if (square >= wallReach * wallReach) continue
        const distance = Math.sqrt(square) || 1e-6
        if (distance < nearest) nearest = distance
        const force = WALL_PUSH * arms * (1 / distance - 1 / wallReach)
        moveX += awayX * force
        moveY += awayY * force
      }
    }
    const most = Math.min(FARTHEST_MOVE * arms, MOST_OF_ROOM * nearest)
    const share = Math.min(1, most / (Math.sqrt(moveX * moveX + moveY * moveY) || 1))
    moved[at] = x + moveX * share
    moved[at + 1] = y + moveY * share
  }
  return moved
}

/** Points on a ring, at equal distances. */
function evenly(ring: Float64Array, apart: number): Float64Array {
  const size = ring.length
  const sides = new Float64Array(size / 2)
  let length = 0
  for (let i = 0; i < size; i += 2) {
    const x = ring[(i + 2) % size] - ring[i]
    const y = ring[(i + 3) % size] - ring[i + 1]
    sides[i / 2] = Math.sqrt(x * x + y * y)
    length += sides[i / 2]
  }
  const count = Math.max(4, Math.round(length / apart))
  const points = new Float64Array(count * 2)
  let side = 0
  let passed = 0
  for (let k = 0; k < count; k++) {
    const station = (k * length) / count
    while (side < sides.length - 1 && passed + sides[side] <= station) passed += sides[side++]
    const share = sides[side] > 0 ? (station - passed) / sides[side] : 0
    const i = side * 2
    points[k * 2] = ring[i] + (ring[(i + 2) % size] - ring[i]) * share
    points[k * 2 + 1] = ring[i + 1] + (ring[(i + 3) % size] - ring[i + 1]) * share
  }
  return points
}

/** The points of several rings, those of each cell one after another. */
class PointGrid {
  readonly x: Float64Array
  readonly y: Float64Array
  /** The place of each point in the list of all. */
  readonly numbers: Int32Array
  readonly #starts: Int32Array
  readonly #columns: number
  readonly #rows: number
  readonly #minX: number
  readonly #minY: number

  /** @param cell no farther than this are points looked for */
  constructor(
    rings: readonly Float64Array[],
    private readonly cell: number,
  ) {
    let [minX, minY, maxX, maxY] = [Infinity, Infinity, -Infinity, -Infinity]
    let count = 0
    for (const ring of rings) {
      count += ring.length / 2
      for (let i = 0; i < ring.length; i += 2) {
        minX = Math.min(minX, ring[i])
        maxX = Math.max(maxX, ring[i])
        minY = Math.min(minY, ring[i + 1])
        maxY = Math.max(maxY, ring[i + 1])
      }
    }
    this.#minX = minX
    this.#minY = minY
    this.#columns = Math.max(0, Math.floor((maxX - minX) / cell)) + 1
    this.#rows = Math.max(0, Math.floor((maxY - minY) / cell)) + 1
    const starts = new Int32Array(this.#columns * this.#rows + 1)
    const cells = new Int32Array(count)
    let number = 0
    for (const ring of rings) {
      for (let i = 0; i < ring.length; i += 2) {
        const cellOf = this.#row(ring[i + 1]) * this.#columns + this.#column(ring[i])
        cells[number++] = cellOf
        starts[cellOf + 1]++
      }
    }
    for (let i = 1; i < starts.length; i++) starts[i] += starts[i - 1]
    const next = starts.slice()
    this.x = new Float64Array(count)
    this.y = new Float64Array(count)
    this.numbers = new Int32Array(count)
    number = 0
    for (const ring of rings) {
      for (let i = 0; i < ring.length; i += 2) {
        const place = next[cells[number]]++
        this.x[place] = ring[i]
        this.y[place] = ring[i + 1]
        this.numbers[place] = number++
      }
    }
    this.#starts = starts
  }

  #column(x: number): number {
    return Math.floor((x - this.#minX) / this.cell)
  }

  #row(y: number): number {
    return Math.floor((y - this.#minY) / this.cell)
  }

  /** Where the points begin of the cell that lies so many columns and rows from that of a place. */
  cellStart(x: number, columns: number, y: number, rows: number): number {
    const row = this.#row(y) + rows
    if (row < 0 || row >= this.#rows) return 0
    const column = Math.min(this.#columns, Math.max(0, this.#column(x) + columns))
    return this.#starts[row * this.#columns + column]
  }
}
