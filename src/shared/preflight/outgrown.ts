// Echo rings, basting boxes and meshes are made for a design as it is then: they don't follow a longer word. Borders and cut-lines
// may run inside a design, so that nothing tells whether they still fit.
import { BASTING_BOX_ID_PREFIX, ECHO_RING_ID_PREFIX, isSmartTraceShape } from '../document/edits/smart-trace'
import type { Shape } from '../document/shape'
import { gathered } from '../gathered'
import type { Point } from '../geometry/point'
import { ringContains } from '../geometry/ring'
import { segmentDistance } from '../geometry/segment'

/** So far, in document units, an object may reach over them. */
const REACH = 20
/** So many points tell where an object lies. */
const POINTS = 30

/** The contours of one outline belong together. */
function outlineOf(shape: Shape): string | undefined {
  if (!shape.closed || shape.points.length < 3) return undefined
  if (shape.knockdown) return 'mesh'
  if (shape.id.startsWith(ECHO_RING_ID_PREFIX)) return shape.id.replace(/-\d+$/, '')
  return shape.id.startsWith(BASTING_BOX_ID_PREFIX) ? shape.id : undefined
}

/** Those that an object or a word lies across. */
export function outgrownOutlines(shapes: readonly Shape[]): Shape[] {
  const outlines = [...gathered(shapes, outlineOf).values()]
  if (!outlines.length) return []
  const design = shapes.filter(
    (shape) => shape.closed && outlineOf(shape) === undefined && !isSmartTraceShape(shape),
  )
  const objects = [...gathered(design, ({ id, textGroupId }) => textGroupId ?? id).values()].map(samples)
  return outlines.filter((rings) => objects.some((points) => liesAcross(points, rings))).flat()
}

function samples(parts: readonly Shape[]): Point[] {
  const points = parts.flatMap((part) => part.points)
  const step = Math.max(1, Math.floor(points.length / POINTS))
  return points.filter((_, i) => i % step === 0)
}

function liesAcross(points: readonly Point[], rings: readonly Shape[]): boolean {
  const outside = points.filter((point) => !rings.some((ring) => ringContains(ring.points, point)))
  return (
    outside.length < points.length &&
    outside.some((point) => !rings.some((ring) => isNear(ring.points, point)))
  )
}

const isNear = (ring: readonly Point[], point: Point): boolean =>
  ring.some((from, i) => segmentDistance(from, ring[(i + 1) % ring.length], point) < REACH)
