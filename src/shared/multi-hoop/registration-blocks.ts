// What a hooping sews besides the design, to be pulled out afterwards: crosses to line up by, and a basting box.
import type { MultiHoopLayout } from '../document/multi-hoop-layout'
import type { StitchBreak } from '../document/shape'
import type { Point } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import type { ExportStitchBlock } from '../machine-files/stitch-block'
import { hoopingRect } from './layout'
import type { SplitMark } from './split'
import {
  BASTING_STITCH_UNITS,
  BASTING_THREAD,
  bastingStitches,
  MARK_STITCH_UNITS,
  markStitches,
  REGISTRATION_THREAD,
} from './stitches'

type RegistrationThread = typeof REGISTRATION_THREAD | typeof BASTING_THREAD

/** Crosses in the order of the marks. The thread is cut between them: it would lie across the design, or under it. */
export const crossesBlock = (
  { markSizeMm }: MultiHoopLayout,
  marks: readonly SplitMark[],
): ExportStitchBlock | null =>
  registrationBlock(
    marks.map((mark) => markStitches(mark, markSizeMm * UNITS_PER_MM, MARK_STITCH_UNITS)),
    REGISTRATION_THREAD,
  )

/** A loose box halfway into the margin, where nothing else is sewn. */
export function bastingBlock(layout: MultiHoopLayout, index: number): ExportStitchBlock | null {
  const field = hoopingRect(layout, layout.hoopings[index])
  const inset = (layout.marginMm * UNITS_PER_MM) / 2
  return registrationBlock([bastingStitches(field, inset, BASTING_STITCH_UNITS)], BASTING_THREAD)
}

/** Null when there is nothing to sew. */
function registrationBlock(
  runs: readonly (readonly Point[])[],
  { color, name }: RegistrationThread,
): ExportStitchBlock | null {
  const stitches: Point[] = []
  const breaks: StitchBreak[] = []
  for (const run of runs) {
    if (stitches.length && run.length) breaks.push({ index: stitches.length, kind: 'trim' })
    stitches.push(...run)
  }
  if (!stitches.length) return null
  return {
    stitches,
    border_stitches: [],
    color,
    thread: { chart: '', code: '', name },
    manual: true,
    ...(breaks.length && { breaks }),
    tie_in: [],
    tie_off: [],
    lead_in: { kind: 'trim', color_change: true },
  }
}
