import type { Point } from '../../shared/geometry/point'
import type { Draft } from './draft'
import { endsWithout } from './ends-without'
import { isRepeat } from './repeat-click'
import { afterDropping } from './take-back'
import type { ToolState } from './tool-state'

interface Purpose {
  /** How many points it takes to make something. */
  readonly least: number
  /** The object that the points are for. */
  readonly shapeId?: string
  draft(points: readonly Point[]): Draft
  make(points: readonly Point[]): void
}

/** Points are gathered, click by click, until Enter makes something of them. */
export const gatheringPoints = (purpose: Purpose, points: readonly Point[] = []): ToolState => ({
  draft: purpose.draft(points),
  click: (click) =>
    isRepeat(click, points.at(-1)) ? undefined : gatheringPoints(purpose, [...points, click.point]),
  finish() {
    if (points.length < purpose.least) return
    purpose.make(points)
    return gatheringPoints(purpose)
  },
  takeBack: () => (points.length ? gatheringPoints(purpose, points.slice(0, -1)) : undefined),
  cancel: () =>
    points.length ? afterDropping(gatheringPoints(purpose, points), gatheringPoints(purpose)) : 'select',
  ...(purpose.shapeId !== undefined && endsWithout(purpose.shapeId)),
})
