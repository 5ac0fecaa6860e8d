import type { Point } from '../../../src/shared/geometry/point'
import type { PlanPoint } from '../../../src/shared/lettering/text-plan'
import type { LetterScale } from '../../strokes/stroke'
import { EM } from '../letter'

export const letterSize = (heightMm: number, widthPct: number): LetterScale => ({
  x: (heightMm * widthPct) / 100 / EM,
  y: heightMm / EM,
})

/** A thousandth of a millimetre is far below what a machine can place. */
const rounded = (value: number) => Math.round(value * 1000) / 1000 + 0

export const planPoints = (points: readonly Point[], left: number): PlanPoint[] =>
  points.map(({ x, y }) => [rounded(x + left), rounded(y)])
