// The facts of a design on its printed sheet.
import type { Shape } from '../../shared/document/shape'
import { boxHeight, boxWidth, pointsBox } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import type { DesignFigures } from '../../shared/machine-files/figures'
import { type MachinePace, sewTimeSeconds } from '../../shared/sewing/sewing-time'

/** Null stands for what is not known. */
export interface DesignStats {
  readonly widthMm: number | null
  readonly heightMm: number | null
  readonly stitchCount: number | null
  readonly sewSeconds: number | null
  readonly colorCount: number
  readonly colorChanges: number
  readonly stops: number
  readonly trims: number | null
}

const NOTHING_SEWN = { stitches: 0, colourCount: 0, colourChanges: 0, stops: 0, trims: 0 }

export function designStats(
  shapes: readonly Shape[],
  figures: DesignFigures | null,
  pace: MachinePace,
): DesignStats {
  // Borders and covers reach beyond the outlines: what counts is what is sewn.
  const box = figures?.extents ?? pointsBox(shapes.flatMap((shape) => shape.points))
  const { stitches, colourCount, colourChanges, stops, trims } = figures ?? NOTHING_SEWN
  return {
    widthMm: box && boxWidth(box) / UNITS_PER_MM,
    heightMm: box && boxHeight(box) / UNITS_PER_MM,
    stitchCount: stitches || null,
    sewSeconds: stitches ? sewTimeSeconds(stitches, colourChanges, trims, pace) : null,
    colorCount: colourCount,
    colorChanges: colourChanges,
    stops,
    trims: stitches ? trims : null,
  }
}
