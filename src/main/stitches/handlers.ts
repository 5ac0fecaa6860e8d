import type { Handlers } from '../../bridge/operation'
import type { GeneratedStitches, SewnShape, StitchesAnswer, stitchOperations } from '../../bridge/stitches'
import { flatPoints } from '../../shared/geometry/flat-points'
import type { Point } from '../../shared/geometry/point'
import { callSidecar, isSidecarRunning, sidecarErrorText } from '../engine-client'
import type { EngineStitches } from './engine-stitches'

export const stitchHandlers: Handlers<typeof stitchOperations> = {
  async generateStitches(shape: SewnShape): Promise<StitchesAnswer> {
    try {
      return inBulk(await callSidecar<EngineStitches>('generateStitches', { shape }))
    } catch (error) {
      // Without an engine nothing is said about the object: another try may go well.
      if (!isSidecarRunning()) throw error
      return { error: sidecarErrorText(error) }
    }
  },
}

/** Points as typed arrays, which travel to the window as they are. */
function inBulk(answer: EngineStitches): GeneratedStitches {
  const { run_breaks, border_breaks, corner_border, corner_reduced_mm } = answer
  return {
    stitches: flatPoints(answer.stitches),
    underlayCount: answer.underlay_count ?? 0,
    borderStitches: flatPoints(answer.border_stitches ?? []),
    ...(run_breaks?.length && { runBreaks: run_breaks }),
    ...(border_breaks?.length && { borderBreaks: border_breaks }),
    ...(corner_border && { cornerBorder: corner_border.map(pointsOf) }),
    ...(corner_reduced_mm !== undefined && { cornerReducedMm: corner_reduced_mm }),
    ...(answer.column_corners && { columnCorners: answer.column_corners }),
    ...(answer.column_half_mm !== undefined && { columnHalfMm: answer.column_half_mm }),
    ...(answer.direction_lines && { directionLines: answer.direction_lines }),
  }
}

const pointsOf = (pairs: readonly (readonly [number, number])[]): Point[] => pairs.map(([x, y]) => ({ x, y }))
