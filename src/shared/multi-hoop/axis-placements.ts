// Where hoopings of one length can lie along one side of a design.

const STEP_UNITS = 50

/**
 * Lists of starts, one for each of `count` windows of length `span`, that together cover the stretch from `low` to `high`
 * and overlap by at least `overlap`. One alone lies in the middle, and so do windows that can't reach so far.
 */
export function axisPlacements(
  low: number,
  high: number,
  span: number,
  overlap: number,
  count: number,
): number[][] {
  if (count === 1) return [[(low + high - span) / 2]]
  const placements = (pitch: number) =>
    firstStarts(low, high, span + (count - 1) * pitch).map((start) =>
      Array.from({ length: count }, (_, index) => start + index * pitch),
    )

  const tight = span - overlap
  const spread = Math.max(0, high - low - span) / (count - 1)
  const pitches = spread > 0 && spread <= tight + 1e-6 ? [tight, spread, (spread + tight) / 2] : [tight]
  return [...new Set(pitches)].flatMap(placements)
}

/** Flush with the far end, centred, flush with the near end, then every 5 mm between. */
function firstStarts(low: number, high: number, coverage: number): number[] {
  const slack = coverage - (high - low)
  if (slack < -1e-6) return [(low + high - coverage) / 2]
  const starts = [low - slack, low - slack / 2, low]
  for (let step = STEP_UNITS; step < slack; step += STEP_UNITS) starts.push(low - slack + step)
  return [...new Set(starts)]
}
