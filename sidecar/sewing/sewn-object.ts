// What an object is sewn from, and what comes of it.
import type { Shape } from '../../src/shared/document/shape'
import type { Point } from '../../src/shared/geometry/point'
import type { Occluder } from '../../src/shared/outlines/areas/occlusion'
import type { ColumnCornerVerdict } from '../../src/shared/outlines/corners/corner-texts'
import { EngineError } from '../protocol/engine-error'
import type { Thread } from './thread'

/** A design object with the later shapes that may cover it. */
export interface SewnShape extends Shape {
  readonly occluders?: readonly Occluder[]
  /** The caller wants to know in which other ways the object can be sewn. */
  readonly sewOptions?: boolean
}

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
  directionLines?: DirectionLinesVerdict
  /** An appliqué is sewn in these steps. */
  steps?: SewnStep[]
}

/** Whether two or more direction lines turn the stitches, and why they don't. */
export type DirectionLinesVerdict = 'turning' | 'holes' | 'type' | 'shape'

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
