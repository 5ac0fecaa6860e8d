// What comes of an object that is sewn.
import type { Point } from '../../src/shared/geometry/point'
import type { ColumnCornerVerdict } from '../../src/shared/outlines/corners/corner-texts'
import type { DirectionVerdict } from '../../src/shared/stitches/object-stitches'
import { EngineError } from '../protocol/engine-error'
import type { Thread } from './thread'

export interface SewnObject {
  /** The needle points of the body, under-sew first: x0, y0, x1, y1 … */
  body: Float64Array
  underSewn: number
  border?: SewnBorder
  column?: { verdict: ColumnCornerVerdict; halfWidth: number }
  /** The contours of the body and the middle lines of a band border, where corner settings change them. */
  shapedOutline?: { points: readonly Point[]; holes: (readonly Point[])[] }
  shapedBorder?: (readonly Point[])[]
  /** Where a set corner radius was held back, the smallest that was possible, in millimetres. */
  cornersReducedToMm?: number | null
  directionLines?: DirectionVerdict
  /** An open fill had no room for its pattern: only the outline is sewn. */
  patternLeftOut?: true
  /** An appliqué is sewn in these steps. */
  steps?: SewnStep[]
}

/** A step of an appliqué: up to the next one it is sewn without a stop. */
export interface SewnStep {
  /** Its first needle point of the body. */
  from: number
  /** The machine stops before it. */
  stop: boolean
  /** The thread is cut before it: the step begins at another place. */
  cut?: true
}

export interface SewnBorder {
  needles: Float64Array
  /** A new run begins at each of these points. */
  breaks: number[]
}

export interface Pins {
  entry?: Point
  exit?: Point
}

export const NOTHING_SEWN: SewnObject = { body: new Float64Array(0), underSewn: 0 }

/** The needle points of an object that ought to sew: without a stitch it must not pass for one that has none to sew. */
export function sewnNeedles(thread: Thread): Float64Array {
  if (thread.count < 2) throw new EngineError('tooThin')
  return thread.needles()
}
