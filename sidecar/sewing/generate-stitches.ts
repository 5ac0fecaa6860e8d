// The engine method "generateStitches": one object in, its stitches out.

import { UNITS_PER_MM } from '../../src/shared/document/point'
import type { Shape } from '../../src/shared/document/shape'
import { recordParam } from '../protocol/params'
import { type SewnObject, sewObject } from './sew-object'

type Points = { x: number; y: number }[]

export interface StitchAnswer {
  stitches: Points
  /** How many of the first stitches are under-sew. */
  underlay_count?: number
  border_stitches?: Points
  /** A border is cut before each of these points. */
  border_breaks?: number[]
  column_corners?: string
  column_half_mm?: number
  corner_reduced_mm?: number
}

export function generateStitches(params: Readonly<Record<string, unknown>>): StitchAnswer {
  return stitchAnswer(sewObject(recordParam<Shape>(params, 'shape')))
}

function stitchAnswer({ body, underSewn, border, column, cornersReducedToMm }: SewnObject): StitchAnswer {
  return {
    stitches: pointList(body),
    ...(underSewn > 0 && { underlay_count: underSewn }),
    ...(border && { border_stitches: pointList(border.needles) }),
    ...(border?.breaks.length && { border_breaks: border.breaks }),
    ...(column && { column_corners: column.verdict, column_half_mm: column.halfWidth / UNITS_PER_MM }),
    ...(cornersReducedToMm && { corner_reduced_mm: cornersReducedToMm }),
  }
}

function pointList(flat: Float64Array): Points {
  const points: Points = new Array(flat.length / 2)
  for (let i = 0; i < points.length; i++) points[i] = { x: flat[i * 2], y: flat[i * 2 + 1] }
  return points
}
