import type { Point } from '../../shared/geometry/point'
import { vectorSum } from '../../shared/geometry/vector'
import type { Draft } from './draft'
import { endsWithout } from './ends-without'
import { closesOutline, isRepeat } from './repeat-click'
import { afterDropping } from './take-back'
import type { ToolState } from './tool-state'

interface Purpose {
  /** How many points it takes to make something. */
  readonly least: number
  /** They are an outline: a click on the first closes it. */
  readonly isOutline?: true
  /** The object that the points are for. */
  readonly shapeId?: string
  draft(points: readonly Point[]): Draft
  make(points: readonly Point[]): void
}

/** Points are gathered, click by click, until Enter or another click on the last makes something of them. */
export function gatheringPoints(purpose: Purpose, points: readonly Point[] = []): ToolState {
  const { least, isOutline, shapeId, draft, make } = purpose
  const goOn = (next: readonly Point[]) => gatheringPoints(purpose, next)
  const finish = () => {
    if (points.length < least) return
    make(points)
    return goOn([])
  }
  return {
    draft: draft(points),
    canFinish: points.length ? points.length >= least : undefined,
    click(click) {
      const isDone = isRepeat(click, points.at(-1)) || (isOutline && closesOutline(click, points))
      return isDone ? finish() : goOn([...points, click.point])
    },
    finish,
    takeBack: () => (points.length ? goOn(points.slice(0, -1)) : undefined),
    cancel: () => (points.length ? afterDropping(goOn(points), goOn([])) : 'select'),
    designMoved: (by) => goOn(points.map((point) => vectorSum(point, by))),
    ...(shapeId !== undefined && endsWithout(shapeId)),
  }
}
