// The engine's answer to "generateStitches", and how it is kept.
import { type FlatPoints, flatPoints } from '../../shared/geometry/flat-points'
import type { Point } from '../../shared/geometry/point'
import type { AppliqueStep, ObjectStitches, SewingVerdict } from '../../shared/stitches/object-stitches'

type Pair = readonly [number, number]

/** x0, y0, x1, y1 … as it was asked for; an engine that doesn't know that wish answers points. */
type Needles = readonly number[] | readonly Point[]

/** The stitches of one object. */
export interface EngineStitches {
  readonly stitches: Needles
  /** How many of them are under-sew. */
  readonly underlay_count?: number
  /** Sewn after the body. */
  readonly border_stitches?: Needles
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
    stitches: needlePoints(answer.stitches),
    underlayCount: answer.underlay_count ?? 0,
    borderStitches: needlePoints(answer.border_stitches ?? []),
    ...(run_breaks?.length && { runBreaks: run_breaks }),
    ...(border_breaks?.length && { borderBreaks: border_breaks }),
    ...(corner_border && { cornerBorder: corner_border.map((ring) => ring.map(([x, y]) => ({ x, y }))) }),
    ...(applique_sequence?.length && { steps: appliqueSteps(applique_sequence) }),
    verdict: verdictOf(answer),
  }
}

/** In memory that threads share: the thread that joins the objects of a large design would wait long for copies. */
function needlePoints(needles: Needles): FlatPoints {
  const own =
    typeof needles[0] === 'number' ? (needles as readonly number[]) : flatPoints(needles as readonly Point[])
  const shared = new Float64Array(new SharedArrayBuffer(own.length * Float64Array.BYTES_PER_ELEMENT))
  shared.set(own)
  return shared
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
