// Letters that don't join are moved apart until cloth shows between them; joined ones until they meet in their join alone.
import { inkedPairs } from './inked-pairs'
import { ringSetClearance, type SkippedSegments } from './ring-clearance'
import { isJoined, type PlanRing, type TextColumn, type TextPlanGlyph } from './text-plan'

/** Between the outlines of two letters, in millimetres. Thread and pull compensation take most of it. */
export const LETTER_CLEARANCE_MM = 0.8
const MOST_PUSHES = 6
const JOIN_STEP_MM = 0.05
const JOIN_MOST_STEPS = 40

const isSewn = ({ railA, railB }: TextColumn): boolean => railA.length >= 2 && railB.length >= 2

const columnRings = ({ columns = [] }: TextPlanGlyph): PlanRing[] =>
  columns.filter(isSewn).map(({ railA, railB }) => [...railA, ...railB.toReversed()])

/** The rings of what is really sewn of a glyph. Holes never count. */
export function clearanceRings(glyph: TextPlanGlyph, asColumns: boolean): PlanRing[] {
  if (asColumns && glyph.columns?.length) {
    const regions = (glyph.fallbackRegions ?? []).map(({ outer }) => outer).filter((ring) => ring.length >= 3)
    const rings = [...columnRings(glyph), ...regions]
    if (rings.length > 0) return rings
  }
  return glyph.contours.flatMap(({ tag, points }) => (tag === 'outer' && points.length >= 3 ? [points] : []))
}

/** The segments, ring by ring, of the stroke through which a glyph runs into the next one. */
export function exitSegments(
  { columns = [], joinsNext }: TextPlanGlyph,
  asColumns: boolean,
): SkippedSegments {
  if (!asColumns) return []
  return columns.flatMap((column, index) => {
    if (!isSewn(column)) return []
    const segments = new Set<number>()
    const from = joinsNext?.exit === index ? joinsNext.from : null
    if (from === null) return [segments]
    const stations = column.railA.length
    const points = 2 * stations
    const isExit = (point: number) => {
      const station = point < stations ? point : points - 1 - point
      return joinsNext!.reversed ? station <= from : station >= from
    }
    for (let i = 0; i < points; i++) if (isExit(i) && isExit((i + 1) % points)) segments.add(i)
    return [segments]
  })
}

/** How far each glyph of a line is pushed to the right. */
export function clearancePushes(glyphs: readonly TextPlanGlyph[], asColumns: boolean): number[] {
  const rings = glyphs.map((glyph) => clearanceRings(glyph, asColumns))
  const pushes = glyphs.map(() => 0)
  for (const { left, right, blank, join } of inkedPairs(glyphs, rings)) {
    const push = isJoined(join)
      ? joinedPush(rings[left], rings[right], join!.contact ? null : exitSegments(glyphs[left], asColumns))
      : clearingPush(rings[left], rings[right], LETTER_CLEARANCE_MM + blank)
    if (push > 0) for (let i = right; i < pushes.length; i++) pushes[i] += push
  }
  return pushes
}

/** How far the right one has to move until it stands so far from the left one. */
export function clearingPush(left: readonly PlanRing[], right: readonly PlanRing[], floor: number): number {
  let push = 0
  for (let i = 0; i < MOST_PUSHES; i++) {
    const clearance = ringSetClearance(left, right, push, floor)
    if (clearance >= floor) break
    push += floor - clearance
  }
  return push
}

/** Letters that join by more than an exit stroke keep their natural places. */
function joinedPush(
  left: readonly PlanRing[],
  right: readonly PlanRing[],
  exit: SkippedSegments | null,
): number {
  let push = 0
  for (let i = 0; exit && i < JOIN_MOST_STEPS; i++) {
    if (ringSetClearance(left, right, push, JOIN_STEP_MM, exit) > 0) break
    push += JOIN_STEP_MM
  }
  return push
}
