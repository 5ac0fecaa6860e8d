import { alongPath, TIE_OFFSET_UNITS } from '../../shared/connectors/ties'
import { type Point, pointDistance } from '../../shared/geometry/point'

/**
 * The needle points that hold a cut thread at an end of its path: out along the path and back, where nobody sees them. None
 * when the path never leads far enough away.
 */
export function pathTie(path: readonly Point[], atStart: boolean, count: number): Point[] {
  const stitches = Math.max(0, Math.floor(count))
  const way = atStart ? path : path.toReversed()
  const [end] = way
  if (!stitches || !way.some((point) => pointDistance(end, point) >= TIE_OFFSET_UNITS)) return []
  const out = alongPath(end, way, TIE_OFFSET_UNITS)
  return Array.from({ length: stitches + 1 - (stitches % 2) }, (_, i) => (i % 2 ? end : out))
}
