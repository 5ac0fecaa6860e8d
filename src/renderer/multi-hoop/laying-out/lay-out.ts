import type { MultiHoopDesignInput } from '../../../bridge/multi-hoop'
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import { autoLayout } from '../../../shared/multi-hoop/automatic-layout'
import { multiPositionLayoutFor } from '../../../shared/multi-hoop/positions'
import type { HoopChoice, LayoutSetup } from '../hoop-choices'

/** The best layout of the design for what is set up; null when there is none, as for an overlap as large as the hoop. */
export function laidOut(
  { points, keepWhole, positions: keepPositions }: MultiHoopDesignInput,
  { kind, settings, fixed }: LayoutSetup,
  { width, height, name, positions: spec, frame, frameId, corrections }: HoopChoice,
): MultiHoopLayout | null {
  if (kind === 'multiPosition') {
    const framed = { points, settings, name, frameId, corrections, keepPositions }
    return spec && frame ? multiPositionLayoutFor({ ...framed, spec, frame }) : null
  }
  const hoop = { width, height, ...(name && { name }) }
  return autoLayout({ hoop, points, keepWhole, settings, ...fixed })
}
