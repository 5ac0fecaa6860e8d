// Styles that sew whole outlines take letters that are one stroke as one area: else a border would run across every join, and the
// cloth there would be sewn twice.
import type { Point } from '../geometry/point'
import { regionsUnion } from '../geometry/regions/region-operations'
import { UNITS_PER_MM } from '../geometry/units'
import { outlineAreas } from './glyph-shapes'
import type { PlacedGlyph } from './placed-text'
import type { PlanRing, TextContour, TextPlanGlyph } from './text-plan'

/** The first letter of each stroke has the outlines of them all, at their places. The others sew nothing. */
export function joinedAreas(placed: readonly PlacedGlyph[]): PlacedGlyph[] {
  const result = [...placed]
  for (let first = 0; first < placed.length; first++) {
    const members = [placed[first]]
    // what is drawn with a letter stands between it and the next one
    for (let last = placed[first]; last.glyph.joinsNext?.strokeY !== undefined; last = members.at(-1)!) {
      let next = first + members.length
      while (placed[next].glyph.withLetterBefore) members.push(placed[next++])
      members.push(placed[next])
    }
    if (members.length === 1) continue
    const glyph: TextPlanGlyph = { ...placed[first].glyph, contours: unitedContours(members) }
    result[first] = {
      glyph: { ...glyph, columns: undefined, fallbackRegions: undefined },
      place: (point) => point,
    }
    for (let i = 1; i < members.length; i++) {
      result[first + i] = { ...members[i], glyph: { ...members[i].glyph, contours: [] } }
    }
    first += members.length - 1
  }
  return result
}

function unitedContours(members: readonly PlacedGlyph[]): TextContour[] {
  const regions = members.flatMap(({ glyph, place }) => {
    const ring = (points: PlanRing): Point[] =>
      points.map(place).map(([x, y]) => ({ x: x * UNITS_PER_MM, y: y * UNITS_PER_MM }))
    return outlineAreas(glyph).map(({ outer, holes = [] }) => ({
      points: ring(outer),
      holes: holes.map(ring),
    }))
  })
  const inMillimetres = (points: readonly Point[]): PlanRing =>
    points.map(({ x, y }) => [x / UNITS_PER_MM, y / UNITS_PER_MM])
  return regionsUnion(regions).flatMap(({ points, holes }): TextContour[] => [
    { tag: 'outer', points: inMillimetres(points) },
    ...holes.map((hole): TextContour => ({ tag: 'hole', points: inMillimetres(hole) })),
  ])
}
