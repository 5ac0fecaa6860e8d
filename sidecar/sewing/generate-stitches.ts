// The engine method "generateStitches": one object in, its stitches out. "generateStitchesInBulk" takes many such requests.
import type { Point } from '../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { failureOf } from '../protocol/answer'
import { listParam, recordParam } from '../protocol/params'
import { sewObject } from './sew-object'
import { type SewOptions, sewOptions } from './sew-options'
import type { DirectionLinesVerdict, SewnObject, SewnShape } from './sewn-object'

type Points = { x: number; y: number }[]
type Pair = [x: number, y: number]
type Params = Readonly<Record<string, unknown>>

export interface StitchAnswer<Needles = Points> extends Partial<SewOptions> {
  stitches: Needles
  /** How many of the first stitches are under-sew. */
  underlay_count?: number
  border_stitches?: Needles
  /** A border is cut before each of these points. */
  border_breaks?: number[]
  column_corners?: string
  column_half_mm?: number
  corner_reduced_mm?: number
  /** The finished contours of the body, and the middle lines of its band border, where corner settings change them. */
  corner_outline?: { points: Pair[]; holes: Pair[][] }
  corner_border?: Pair[][]
  direction_lines?: DirectionLinesVerdict
  /** The steps of an appliqué, which `stitches` holds one after another. */
  applique_sequence?: { stitches: Points; stopBefore: boolean; cutBefore?: true }[]
  /** An appliqué is cut before each of these points of its body. */
  run_breaks?: number[]
}

/** With `flat` set, the needle points are a flat list, x0, y0, x1, y1 …: half as long, and read ten times as fast. */
export function generateStitches(params: { shape?: object; flat?: false }): StitchAnswer
export function generateStitches(params: Params): StitchAnswer | StitchAnswer<Float64Array>
export function generateStitches(params: Params): StitchAnswer | StitchAnswer<Float64Array> {
  const shape = recordParam<SewnShape>(params, 'shape')
  const sewn = sewObject(shape)
  const options = shape.sewOptions && sewOptions(shape, sewn)
  return params.flat
    ? { ...stitchAnswer(sewn, (needles) => needles), ...options }
    : { ...stitchAnswer(sewn, pointList), ...options }
}

/** Answers every request as if it had come alone. */
export const generateStitchesInBulk = (params: Params) =>
  listParam<Params>(params, 'requests').map((request) => {
    try {
      return { result: generateStitches(request) }
    } catch (failure) {
      return { error: failureOf(failure) }
    }
  })

function stitchAnswer<Needles>(
  sewn: SewnObject,
  written: (needles: Float64Array) => Needles,
): StitchAnswer<Needles> {
  const { body, underSewn, border, column, shapedOutline, shapedBorder, steps = [] } = sewn
  const runBreaks = steps.flatMap(({ from, cut }) => (cut ? from : []))
  return {
    stitches: written(body),
    ...(underSewn > 0 && { underlay_count: underSewn }),
    ...(border && { border_stitches: written(border.needles) }),
    ...(border?.breaks.length && { border_breaks: border.breaks }),
    ...(column && { column_corners: column.verdict, column_half_mm: column.halfWidth / UNITS_PER_MM }),
    ...(sewn.cornersReducedToMm && { corner_reduced_mm: sewn.cornersReducedToMm }),
    ...(shapedOutline && {
      corner_outline: { points: pairs(shapedOutline.points), holes: shapedOutline.holes.map(pairs) },
    }),
    ...(shapedBorder && { corner_border: shapedBorder.map(pairs) }),
    ...(sewn.steps && {
      applique_sequence: sewn.steps.map(({ from, stop, cut }, i, steps) => ({
        stitches: pointList(body.subarray(from * 2, steps[i + 1] && steps[i + 1].from * 2)),
        stopBefore: stop,
        ...(cut && { cutBefore: cut }),
      })),
    }),
    ...(runBreaks.length && { run_breaks: runBreaks }),
    ...(sewn.directionLines && { direction_lines: sewn.directionLines }),
  }
}

const pairs = (points: readonly Point[]): Pair[] => points.map(({ x, y }) => [x, y])

function pointList(flat: Float64Array): Points {
  const points: Points = new Array(flat.length / 2)
  for (let i = 0; i < points.length; i++) points[i] = { x: flat[i * 2], y: flat[i * 2 + 1] }
  return points
}
