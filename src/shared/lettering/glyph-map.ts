import type { PlanPoint, PlanRing } from './text-plan'

/** Carries the points of a glyph from its line to where it stands. Millimetres. */
export type GlyphMap = (point: PlanPoint) => PlanPoint

export const ringsMapped = (rings: readonly PlanRing[], map: GlyphMap): PlanRing[] =>
  rings.map((ring) => ring.map((point): PlanPoint => map(point)))
