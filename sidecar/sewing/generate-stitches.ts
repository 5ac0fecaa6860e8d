// The engine method "generateStitches": one object in, its stitches out. "generateStitchesInBulk" takes many such requests.
import { packedNeedles } from '../../src/node/packed-needles'
import type { AnswerOf, ParamsOf } from '../../src/shared/engine-methods'
import { pointList } from '../../src/shared/geometry/flat-points'
import type { Pair, Point } from '../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import type { AppliquePiece, StitchAnswer, StitchRequest } from '../../src/shared/stitches/stitch-answer'
import { failureOf } from '../protocol/answer'
import { listParam, recordParam } from '../protocol/params'
import { withKnownCovers } from './known-covers'
import { sewObject } from './sew-object'
import { sewOptions } from './sew-options'
import type { SewnObject } from './sewn-object'

export function generateStitches(params: StitchRequest & { packed?: false }): StitchAnswer<readonly Point[]>
export function generateStitches(params: StitchRequest): StitchAnswer
export function generateStitches(params: StitchRequest): StitchAnswer {
  const shape = withKnownCovers(recordParam(params, 'shape'))
  const sewn = sewObject(shape)
  const options = shape.sewOptions && sewOptions(shape, sewn)
  return params.packed
    ? { ...stitchAnswer(withoutContours(sewn), packedNeedles), ...options }
    : { ...stitchAnswer(sewn, pointList), ...options }
}

/** Answers every request as if it had come alone. */
export const generateStitchesInBulk = (
  params: ParamsOf<'generateStitchesInBulk'>,
): AnswerOf<'generateStitchesInBulk'> =>
  listParam(params, 'requests').map((request) => {
    try {
      return { result: generateStitches(request) }
    } catch (failure) {
      return { error: failureOf(failure) }
    }
  })

const withoutContours = (sewn: SewnObject): SewnObject => ({
  ...sewn,
  shapedOutline: undefined,
  shapedBorder: undefined,
})

function stitchAnswer<Needles>(
  sewn: SewnObject,
  written: (needles: Float64Array) => Needles,
): StitchAnswer<Needles> {
  const { body, underSewn, border, column, shapedOutline, shapedBorder, steps } = sewn
  const runBreaks = steps?.flatMap(({ from, cut }) => (cut ? from : []))
  return {
    stitches: written(body),
    underlay_count: underSewn || undefined,
    border_stitches: border && written(border.needles),
    border_breaks: border?.breaks.length ? border.breaks : undefined,
    column_corners: column?.verdict,
    column_half_mm: column && column.halfWidth / UNITS_PER_MM,
    corner_reduced_mm: sewn.cornersReducedToMm || undefined,
    corner_outline: shapedOutline && {
      points: pairs(shapedOutline.points),
      holes: shapedOutline.holes.map(pairs),
    },
    corner_border: shapedBorder?.map(pairs),
    applique_sequence: steps?.map(
      ({ from, stop, cut }, i): AppliquePiece => ({
        stitches: pointList(body.subarray(from * 2, steps[i + 1] && steps[i + 1].from * 2)),
        stopBefore: stop,
        cutBefore: cut,
      }),
    ),
    run_breaks: runBreaks?.length ? runBreaks : undefined,
    direction_lines: sewn.directionLines,
    pattern_left_out: sewn.patternLeftOut,
  }
}

const pairs = (points: readonly Point[]): Pair[] => points.map(({ x, y }) => [x, y])
