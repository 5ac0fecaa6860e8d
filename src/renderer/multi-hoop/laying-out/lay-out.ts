import type { MultiHoopDesignInput } from '../../../bridge/multi-hoop'
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import type { Point } from '../../../shared/geometry/point'
import { autoLayout } from '../../../shared/multi-hoop/automatic-layout'
import { layoutArea, translateLayout } from '../../../shared/multi-hoop/layout'
import { multiPositionLayoutFor } from '../../../shared/multi-hoop/positions'
import type { HoopChoice, LayoutSetup } from '../hoop-choices'

/** The best layout of the design for what is set up; null when there is none, as for an overlap as large as the hoop. */
export function laidOut(
  { points, keepWhole, positions: keepPositions, middle }: MultiHoopDesignInput,
  { kind, settings, fixed }: LayoutSetup,
  { width, height, name, positions: spec, frame, frameId, corrections }: HoopChoice,
): MultiHoopLayout | null {
  if (kind === 'multiPosition') {
    const framed = { points, settings, name, frameId, corrections, keepPositions }
    return spec && frame ? multiPositionLayoutFor({ ...framed, spec, frame }) : null
  }
  const hoop = { width, height, ...(name && { name }) }
  const layout = autoLayout({ hoop, points, keepWhole, settings, ...fixed })
  return layout && !points.length ? movedRound(layout, middle) : layout
}

/** The frame may hold a picture that is still to be digitized. */
function movedRound(layout: MultiHoopLayout, middle: Point): MultiHoopLayout {
  const { x, y, w, h } = layoutArea(layout)
  return translateLayout(layout, middle.x - (x + w / 2), middle.y - (y + h / 2))
}
