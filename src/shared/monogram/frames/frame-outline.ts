import type { Point } from '../../geometry/point'

/** In millimetres round the origin, clockwise on screen. */
export interface FrameOutline {
  readonly ring: readonly Point[]
  /** Where letters stand best. */
  readonly letterCentre: Point
  /** The middle line of a ribbon. */
  readonly arc?: RibbonArc
}

export interface RibbonArc {
  readonly centre: Point
  readonly radius: number
  readonly halfSpanDeg: number
}
