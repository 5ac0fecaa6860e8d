import type { Shape } from '../../../shared/document/shape'
import type { Box } from '../../../shared/geometry/box'
import { flatPointsBox } from '../../../shared/geometry/flat-points'
import { freshStitches, stitchFailure, stitchVersion, useStitches } from '../../stitches/stitch-cache'

/** The room that the stitches of the objects take; null when they have none. */
export function useSewnBox(shapes: readonly Shape[]): Box | 'pending' | null {
  useStitches(stitchVersion)
  const finished = shapes.filter(({ closed }) => closed)
  const sewn = finished.map(({ id }) => freshStitches(id))
  if (sewn.some((stitches, i) => !stitches && !stitchFailure(finished[i].id))) return 'pending'
  return flatPointsBox(sewn.flatMap((one) => (one ? [one.stitches, one.borderStitches] : [])))
}
