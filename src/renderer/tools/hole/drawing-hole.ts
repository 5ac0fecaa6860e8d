import type { Point } from '../../../shared/geometry/point'
import { setSelection } from '../../document/selection'
import { takeUp } from '../../tool-kit/current-state'
import { gatheringPoints } from '../../tool-kit/gathering-points'
import { cutHole } from './cut-hole'

export interface HoleDraft {
  readonly kind: 'hole'
  readonly shapeId: string
  readonly points: readonly Point[]
}

/** Takes up the tool for one object. */
export function drawHole(shapeId: string): void {
  setSelection([shapeId])
  takeUp('hole', drawingHole(shapeId))
}

/** The outline of a hole in an object. */
const drawingHole = (shapeId: string) =>
  gatheringPoints({
    least: 3,
    isOutline: true,
    shapeId,
    draft: (points): HoleDraft => ({ kind: 'hole', shapeId, points }),
    make: (hole) => cutHole(shapeId, hole),
  })
