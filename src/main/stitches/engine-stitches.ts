// The engine's answer to "generateStitches", and how it is kept.
import { unpackedNeedles } from '../../node/packed-needles'
import { type FlatPoints, flatPoints } from '../../shared/geometry/flat-points'
import type { Point } from '../../shared/geometry/point'
import type { AppliqueStep, ObjectStitches, SewingVerdict } from '../../shared/stitches/object-stitches'
import type { StitchAnswer } from '../../shared/stitches/stitch-answer'

export function objectStitches(answer: StitchAnswer): ObjectStitches {
  const { run_breaks, border_breaks, applique_sequence } = answer
  return {
    stitches: needlePoints(answer.stitches),
    underlayCount: answer.underlay_count ?? 0,
    borderStitches: needlePoints(answer.border_stitches ?? []),
    ...(run_breaks?.length && { runBreaks: run_breaks }),
    ...(border_breaks?.length && { borderBreaks: border_breaks }),
    ...(applique_sequence?.length && { steps: appliqueSteps(applique_sequence) }),
    verdict: verdictOf(answer),
  }
}

/** Fewer numbers are copied as fast as they are shared. */
const FEWEST_SHARED = 1000

/**
 * In memory that threads share: the thread that joins the objects of a large design would wait long for copies. Small
 * objects have their own, for a message looks through all shared memory in it again for each piece.
 */
function needlePoints(needles: StitchAnswer['stitches']): FlatPoints {
  const own = numbersOf(needles)
  if (own.length < FEWEST_SHARED) return Float64Array.from(own)
  const shared = new Float64Array(new SharedArrayBuffer(own.length * Float64Array.BYTES_PER_ELEMENT))
  shared.set(own)
  return shared
}

function numbersOf(needles: StitchAnswer['stitches']): ArrayLike<number> {
  if (typeof needles === 'string') return unpackedNeedles(needles)
  return typeof needles[0] === 'number'
    ? (needles as ArrayLike<number>)
    : flatPoints(needles as readonly Point[])
}

function appliqueSteps(sequence: NonNullable<StitchAnswer['applique_sequence']>): AppliqueStep[] {
  let from = 0
  return sequence.map(({ stitches, stopBefore, cutBefore }) => {
    const step = { from, stopBefore, ...(cutBefore && { cutBefore }) }
    from += stitches.length
    return step
  })
}

const verdictOf = (answer: StitchAnswer): SewingVerdict => ({
  ...(answer.corner_reduced_mm !== undefined && { cornerReducedMm: answer.corner_reduced_mm }),
  ...(answer.column_corners && { columnCorners: answer.column_corners }),
  ...(answer.column_half_mm !== undefined && { columnHalfMm: answer.column_half_mm }),
  ...(answer.direction_lines && { directionLines: answer.direction_lines }),
  ...(answer.pattern_left_out && { patternLeftOut: true }),
})
