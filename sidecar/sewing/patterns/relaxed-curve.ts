// Lets closed curves settle in a region, as a cord that is stiff and keeps off itself: its arms come to lie evenly far
// apart, its bends grow round, and it spreads into corners that were left empty.
import { flatPoints } from '../../../src/shared/geometry/flat-points'
import type { Point } from '../../../src/shared/geometry/point'
import type { ContourIndex } from './contour-index'
import { PointGrid, ringEvenly } from './point-grid'
import { reachedOut } from './reached-out'

/** Lengths as shares of the distance between two arms. */
const POINTS_APART = 0.36
const REACH = 1.15
const WALL_REACH = REACH / 2
const FARTHEST_MOVE = 0.13
/** Of the way to whatever lies nearest a point moves only so much in one round: curves never pass through anything. */
const MOST_OF_ROOM = 0.3
/** In every other one of so many last rounds the curves are drawn out into empty corners. */
const REACHING = 8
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
  contours: ContourIndex,
  arms: number,
  rounds: number,
): Point[][] {
  const apart = POINTS_APART * arms
  const reach = REACH * arms
  const edges = contours.contours.map((ring) => ringEvenly(flatPoints(ring), apart / 2))
  const walls = new PointGrid(edges, reach)
  let relaxed = curves.map((curve) => ringEvenly(flatPoints(curve), apart))
  for (let round = 0; round < rounds; round++) {
    const grid = new PointGrid(relaxed, reach)
    const left = rounds - round
    if (left < rounds && left <= REACHING && left % 2 === 0) {
      relaxed = reachedOut(relaxed, grid, edges, contours, arms).map((curve) => ringEvenly(curve, apart))
      continue
    }
    let first = 0
    relaxed = relaxed.map((curve) => {
      const moved = movedCurve(curve, first, grid, walls, arms)
      first += curve.length / 2
      return ringEvenly(moved, apart)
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
