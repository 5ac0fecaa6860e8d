// Where the edge of a jaw lies: near its marks, where the photo turns darker towards the neck.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../src/shared/geometry/polyline'

export interface JawPlace extends Point {
  /** Away from the face, a millimetre long. */
  readonly out: Point
}

export const JAW_STEP_MM = 0.3
/** How far to both sides of the edge the light is compared, and how far from its marks it may lie: in sizes of a face. */
export const BESIDE = 0.05
const REACH = 0.06
/** What each size away from the marks costs in steps of lightness, and more of them make no edge better. */
const AWAY = 60
const CLEAR = 16
/** How far to both sides the edge is smoothed, in sizes. */
const SMOOTH = 0.12

/** `marks` go from left to right round the chin. Outside of the photo, `lightAt` answers NaN. */
export function jawEdge(
  marks: readonly Point[],
  size: number,
  lightAt: (place: Point) => number,
): JawPlace[] {
  const places = withWays(polylineResampled(marks, Math.round(polylineLength(marks) / JAW_STEP_MM)))
  const offs = places.map((place) => {
    let [best, most] = [0, -Infinity]
    for (let off = -REACH * size; off <= REACH * size; off += 0.2) {
      const [inner, outer] = [-BESIDE, BESIDE].map((side) => lightAt(outwards(place, off + side * size)))
      const value = Math.min(CLEAR, inner - outer) - (AWAY * Math.abs(off)) / size
      if (value > most) [best, most] = [off, value]
    }
    return best
  })
  const reach = Math.round((SMOOTH * size) / JAW_STEP_MM)
  const moved = places.map((place, i) =>
    outwards(place, mean(offs.slice(Math.max(0, i - reach), i + reach + 1))),
  )
  return withWays(
    moved.map((_, i) => {
      const even = Math.min(Math.round(reach / 2), i, moved.length - 1 - i)
      const near = moved.slice(i - even, i + even + 1)
      return { x: mean(near.map(({ x }) => x)), y: mean(near.map(({ y }) => y)) }
    }),
  )
}

export const outwards = ({ x, y, out }: JawPlace, mm: number): Point => ({
  x: x + mm * out.x,
  y: y + mm * out.y,
})

const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length

function withWays(path: readonly Point[]): JawPlace[] {
  return path.map(({ x, y }, i) => {
    const [before, after] = [path[Math.max(0, i - 3)], path[Math.min(path.length - 1, i + 3)]]
    const length = pointDistance(before, after)
    return { x, y, out: { x: (before.y - after.y) / length, y: (after.x - before.x) / length } }
  })
}
