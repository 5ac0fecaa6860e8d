// Where the copies of an array go, in document units. The original is the first of them and stays where it is.
import { type Box, boxHeight, boxWidth } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { pointTransformed, transformRotation } from '../../../shared/geometry/transform'
import { UNITS_PER_MM } from '../../../shared/geometry/units'

/** Row by row, to the right and down. */
export function gridArrayOffsets(
  rows: number,
  columns: number,
  spacingXMm: number,
  spacingYMm: number,
): { dx: number; dy: number }[] {
  const [height, width] = [rows, columns].map((count) => Math.max(1, Math.round(count)))
  return Array.from({ length: height * width - 1 }, (_, i) => {
    const cell = i + 1
    return {
      dx: (cell % width) * spacingXMm * UNITS_PER_MM,
      dy: Math.floor(cell / width) * spacingYMm * UNITS_PER_MM,
    }
  })
}

/** Copies in a row or a column that reach into each other sew thread on thread. */
export const gridCopiesMeet = (offsets: ReturnType<typeof gridArrayOffsets>, motif: Box): boolean =>
  offsets.some(({ dx, dy }) => dx < boxWidth(motif) && dy < boxHeight(motif))

export interface CircularPlacement {
  /** How far the copy is carried round the pivot. */
  readonly degrees: number
  /** Turned back about this point, the copy stands as the original does. */
  readonly uprightPivot?: Point
}

/** A full turn spreads the copies evenly; along an arc, the first and the last lie at its ends. */
export function circularArrayPlacements(
  count: number,
  spanDeg: number,
  pivot: Point,
  motifCentre: Point,
  keepUpright: boolean,
): CircularPlacement[] {
  const all = Math.round(count)
  const step = spanDeg === 360 ? 360 / all : spanDeg / (all - 1)
  return Array.from({ length: Math.max(0, all - 1) }, (_, i) => {
    const degrees = (i + 1) * step
    if (!keepUpright) return { degrees }
    return { degrees, uprightPivot: pointTransformed(motifCentre, transformRotation(degrees, pivot)) }
  })
}
