import type { Point } from '../../../src/shared/geometry/point'

/** An object that sews anew what some stitches of a file showed. */
export interface RebuiltObject {
  kind: 'satinColumn' | 'line' | 'region'
  /** The points are nodes of a smooth outline. */
  fitted?: true
  color: string
  /** A column: its first rail, then the second one backwards. */
  points: Point[]
  holes?: Point[][]
  cornerNodes?: number[]
  holeCornerNodes?: number[][]
  railSplit?: number
  density: number
  angleDeg?: number
  sewKind: 'satin' | 'fill' | 'running'
  confidence: 'low' | 'medium' | 'high'
  /** The stitches of the file that it stands for, what lay hidden under them included. */
  stitchCount: number
}

export const heldDensity = (density: number) => Math.min(20, Math.max(0.2, density))
