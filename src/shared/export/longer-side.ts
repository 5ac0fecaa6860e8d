import { nodesBox } from '../document/nodes-box'
import type { Shape } from '../document/shape'
import { type Box, boxHeight, boxUnion, boxWidth } from '../geometry/box'
import { UNITS_PER_MM } from '../geometry/units'

export const finishedBox = (shapes: readonly Shape[]): Box | null =>
  boxUnion(shapes.filter(({ closed }) => closed).map(nodesBox))

/** The longer side of the finished objects together, which a size of an export set is for; null without extent. */
export function longerSideMm(shapes: readonly Shape[]): number | null {
  const box = finishedBox(shapes)
  return (box && Math.max(boxWidth(box), boxHeight(box)) / UNITS_PER_MM) || null
}
