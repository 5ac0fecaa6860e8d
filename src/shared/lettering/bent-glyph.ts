// A straight stem has points at its ends only. Before a transform bends it, it gets as many between them as the bend needs.
import type { GlyphMap } from './glyph-map'
import type { PlanPoint, PlanRing, TextColumn, TextPlanGlyph } from './text-plan'

const TOLERANCE_MM = 0.03
const MOST_HALVINGS = 5

/** The glyph before it is bent, with the points that it takes. Runs stay: their points are needle points. */
export const readyToBend = (glyph: TextPlanGlyph, bend: GlyphMap): TextPlanGlyph => ({
  ...glyph,
  contours: glyph.contours.map((contour) => ({ ...contour, points: ringReady(contour.points, bend) })),
  columns: glyph.columns?.map((column) => columnReady(column, bend)),
  fallbackRegions: glyph.fallbackRegions?.map((region) => ({
    ...region,
    outer: ringReady(region.outer, bend),
    holes: region.holes?.map((hole) => ringReady(hole, bend)),
  })),
})

const ringReady = (ring: PlanRing, bend: GlyphMap): PlanRing =>
  ring.flatMap((point, i) => {
    const next = ring[(i + 1) % ring.length]
    return [point, ...sharesBetween([[point, next]], bend).map((share) => between(point, next, share))]
  })

/** Both rails get their points at the same stations. */
function columnReady(column: TextColumn, bend: GlyphMap): TextColumn {
  const { railA, railB } = column
  const shares = railA.slice(1).map((next, i) =>
    sharesBetween(
      [
        [railA[i], next],
        [railB[i], railB[i + 1]],
      ],
      bend,
    ),
  )
  const filled = (rail: PlanPoint[]) =>
    rail.flatMap((point, i) => [
      point,
      ...(shares[i] ?? []).map((share) => between(point, rail[i + 1], share)),
    ])
  return { ...column, railA: filled(railA), railB: filled(railB) }
}

const between = (a: PlanPoint, b: PlanPoint, share: number): PlanPoint => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
]

/** Where segments that are divided together need a point, as shares of their way: none while they stay straight. */
function sharesBetween(
  segments: readonly (readonly [PlanPoint, PlanPoint])[],
  bend: GlyphMap,
  from = 0,
  to = 1,
  halvings = MOST_HALVINGS,
): number[] {
  // A bend like a wave may cross the straight line in the middle: the quarters tell.
  const strays = segments.some(([a, b]) => {
    const start = bend(between(a, b, from))
    const end = bend(between(a, b, to))
    return [0.25, 0.5, 0.75].some((share) => {
      const bent = bend(between(a, b, from + (to - from) * share))
      const straight = between(start, end, share)
      return Math.hypot(bent[0] - straight[0], bent[1] - straight[1]) > TOLERANCE_MM
    })
  })
  if (!strays || halvings === 0) return []
  const middle = (from + to) / 2
  return [
    ...sharesBetween(segments, bend, from, middle, halvings - 1),
    middle,
    ...sharesBetween(segments, bend, middle, to, halvings - 1),
  ]
}
