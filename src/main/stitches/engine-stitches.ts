// The engine's answer to "generateStitches", and how it is kept.
import { flatPoints } from '../../shared/geometry/flat-points'
import type { Point } from '../../shared/geometry/point'
import type { AppliqueStep, ObjectStitches, SewingVerdict } from '../../shared/stitches/object-stitches'

type Pair = readonly [number, number]

/** The stitches of one object, as points because the engine's contract asks for them. */
export interface EngineStitches {
  readonly stitches: readonly Point[]
  /** How many of them are under-sew. */
  readonly underlay_count?: number
  /** Sewn after the body. */
  readonly border_stitches?: readonly Point[]
  /** Needle points before which the body is cut. */
  readonly run_breaks?: readonly number[]
  /** Needle points before which the border is cut. */
  readonly border_breaks?: readonly number[]
  /** The steps of an appliqué: its body, piece by piece. */
  readonly applique_sequence?: readonly {
    readonly stitches: readonly Point[]
    readonly stopBefore: boolean
    readonly cutBefore?: true
  }[]
  readonly corner_border?: readonly (readonly Pair[])[]
  readonly corner_reduced_mm?: number
  readonly column_corners?: SewingVerdict['columnCorners']
  readonly column_half_mm?: number
  readonly direction_lines?: SewingVerdict['directionLines']
}

export function objectStitches(answer: EngineStitches): ObjectStitches {
  const { run_breaks, border_breaks, corner_border, applique_sequence } = answer
  return {
    stitches: flatPoints(answer.stitches),
    underlayCount: answer.underlay_count ?? 0,
    borderStitches: flatPoints(answer.border_stitches ?? []),
    ...(run_breaks?.length && { runBreaks: run_breaks }),
    ...(border_breaks?.length && { borderBreaks: border_breaks }),
    ...(corner_border && { cornerBorder: corner_border.map((ring) => ring.map(([x, y]) => ({ x, y }))) }),
    ...(applique_sequence?.length && { steps: appliqueSteps(applique_sequence) }),
    verdict: verdictOf(answer),
  }
}

function appliqueSteps(sequence: NonNullable<EngineStitches['applique_sequence']>): AppliqueStep[] {
  let from = 0
  return sequence.map(({ stitches, stopBefore, cutBefore }) => {
    const step = { from, stopBefore, ...(cutBefore && { cutBefore }) }
    from += stitches.length
    return step
  })
}

const verdictOf = (answer: EngineStitches): SewingVerdict => ({
  ...(answer.corner_reduced_mm !== undefined && { cornerReducedMm: answer.corner_reduced_mm }),
  ...(answer.column_corners && { columnCorners: answer.column_corners }),
  ...(answer.column_half_mm !== undefined && { columnHalfMm: answer.column_half_mm }),
  ...(answer.direction_lines && { directionLines: answer.direction_lines }),
})
