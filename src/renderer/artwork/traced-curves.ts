// The outlines of traced paths as the curves that become objects, to be drawn or written to a file.
import type { CubicCurve } from '../../shared/geometry/cubic-curve'
import { curvedRingCubics } from '../../shared/geometry/curved-outline'
import type { Point } from '../../shared/geometry/point'
import type { TracedRegion } from '../../shared/tracing/traced/traced-picture'

/** The outline, then its holes. Lines run straight from node to node. */
export function tracedCurves(path: TracedRegion): CubicCurve[][] {
  const { points, holes = [], role, corner_nodes, corners_explicit, hole_corner_nodes } = path
  const rings = [points, ...holes].map((ring, i) => {
    const corners = i === 0 ? corner_nodes : hole_corner_nodes?.[i - 1]
    return role === 'outline' ? straightRing(ring) : curvedRingCubics(ring, corners, corners_explicit)
  })
  return rings.filter((ring) => ring.length > 0)
}

const straightRing = (ring: readonly Point[]): CubicCurve[] =>
  ring.map((start, i) => {
    const end = ring[(i + 1) % ring.length]
    return { start, control1: start, control2: end, end }
  })

/** The curves of a ring as the commands of an SVG path. */
export function ringPathData(ring: readonly CubicCurve[], decimals = 2): string {
  const place = ({ x, y }: Point) => `${short(x, decimals)} ${short(y, decimals)}`
  const steps = ring.map((curve) =>
    isStraight(curve)
      ? `L${place(curve.end)}`
      : `C${place(curve.control1)} ${place(curve.control2)} ${place(curve.end)}`,
  )
  return `M${place(ring[0].start)}${steps.join('')}Z`
}

/** Without trailing zeros. */
export const short = (value: number, decimals = 2): string => String(Number(value.toFixed(decimals)))

/** The control points lie on the line. */
function isStraight({ start, control1, control2, end }: CubicCurve): boolean {
  const away = ({ x, y }: Point) =>
    Math.abs((end.x - start.x) * (y - start.y) - (end.y - start.y) * (x - start.x))
  return Math.max(away(control1), away(control2)) < 1e-6
}
