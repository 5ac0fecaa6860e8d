import type { Shape } from '../document/shape'
import { boxHeight, boxWidth, pointsBox } from '../geometry/box'
import { UNITS_PER_MM } from '../geometry/units'

/** The longer side of the finished objects together, which a size of an export set is for; null without extent. */
export function longerSideMm(shapes: readonly Shape[]): number | null {
  const box = pointsBox(shapes.flatMap(({ closed, points }) => (closed ? points : [])))
  return (box && Math.max(boxWidth(box), boxHeight(box)) / UNITS_PER_MM) || null
}
