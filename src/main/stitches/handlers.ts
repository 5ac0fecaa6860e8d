import type { Handlers } from '../../bridge/operation'
import type { GeneratedStitches, SewnShape, StitchesAnswer, stitchOperations } from '../../bridge/stitches'
import type { Point } from '../../shared/geometry/point'
import { callSidecar, isSidecarRunning, sidecarErrorText } from '../engine-client'

type Pair = readonly [number, number]

/** What the engine answers for one object. */
interface EngineStitches {
  stitches: readonly Point[]
  underlay_count?: number
  border_stitches?: readonly Point[]
  run_breaks?: readonly number[]
  border_breaks?: readonly number[]
  corner_outline?: { points: readonly Pair[]; holes?: readonly (readonly Pair[])[] }
  corner_border?: readonly (readonly Pair[])[]
  corner_reduced_mm?: number
  column_corners?: GeneratedStitches['columnCorners']
  column_half_mm?: number
  direction_lines?: GeneratedStitches['directionLines']
}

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
export function inBulk(answer: EngineStitches): GeneratedStitches {
  const { run_breaks, border_breaks, corner_outline, corner_border, corner_reduced_mm } = answer
  return {
    stitches: flat(answer.stitches),
    underlayCount: answer.underlay_count ?? 0,
    borderStitches: flat(answer.border_stitches ?? []),
    ...(run_breaks?.length && { runBreaks: run_breaks }),
    ...(border_breaks?.length && { borderBreaks: border_breaks }),
    ...(corner_outline && {
      cornerOutline: {
        points: pointsOf(corner_outline.points),
        holes: (corner_outline.holes ?? []).map(pointsOf),
      },
    }),
    ...(corner_border && { cornerBorder: corner_border.map(pointsOf) }),
    ...(corner_reduced_mm !== undefined && { cornerReducedMm: corner_reduced_mm }),
    ...(answer.column_corners && { columnCorners: answer.column_corners }),
    ...(answer.column_half_mm !== undefined && { columnHalfMm: answer.column_half_mm }),
    ...(answer.direction_lines && { directionLines: answer.direction_lines }),
  }
}

function flat(points: readonly Point[]): Float64Array {
  const numbers = new Float64Array(points.length * 2)
  let at = 0
  for (const { x, y } of points) {
    numbers[at++] = x
    numbers[at++] = y
  }
  return numbers
}

const pointsOf = (pairs: readonly Pair[]): Point[] => pairs.map(([x, y]) => ({ x, y }))
