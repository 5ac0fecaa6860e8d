import type { Shape } from '../shared/document/shape'
import type { Point } from '../shared/geometry/point'
import { request } from './operation'

/** The two sides of a satin column, running the same way. */
export interface ColumnRails {
  /** False for an area that is no single column. */
  readonly ok: boolean
  readonly railA?: readonly Point[]
  readonly railB?: readonly Point[]
  /** Point i of one rail lies across from point i of the other. */
  readonly paired?: boolean
}

export interface ColumnOptions {
  /** One column over all of the area, along its length. */
  readonly wholeRegion: true
  /** How the outline runs between its nodes. */
  readonly shape: Pick<Shape, 'type' | 'cornerNodes' | 'cornersExplicit'>
}

/** What the engine makes of outlines and pictures. */
export const pictureOperations = {
  regionToSatinColumn: request<(points: readonly Point[], options: ColumnOptions) => ColumnRails>(),
}
