import { pointSnappedToAngle } from '../../../shared/geometry/angle'
import type { Point } from '../../../shared/geometry/point'
import type { CanvasClick } from '../canvas-input'
import { getToolState, setToolState } from '../hand'
import { isRepeat } from '../repeat-click'
import type { ToolState } from '../tool-state'
import { cutObjects } from './cut-objects'

const ANGLE_STEP = 15

/** Where a click continues the line; with Shift, in even steps of its angle. */
export function nextOnCut(
  cut: readonly Point[],
  { point, shift }: Pick<CanvasClick, 'point' | 'shift'>,
): Point {
  const last = cut.at(-1)
  return shift && last ? pointSnappedToAngle(last, point, ANGLE_STEP) : point
}

/** The line of a cut, click by click. */
export const placingCut = (cut: readonly Point[], note: string | null = null): ToolState => ({
  draft: { kind: 'slice', cut },
  note,
  click(click) {
    if (isRepeat(click, cut.at(-1))) return
    return placingCut([...cut, nextOnCut(cut, click)])
  },
  finish() {
    if (cut.length < 2) return
    cutObjects(cut, (result) => {
      const { draft } = getToolState()
      if (draft?.kind === 'slice') setToolState(placingCut(draft.cut, result))
    })
    return placingCut([])
  },
  takeBack: () => (cut.length ? placingCut(cut.slice(0, -1)) : undefined),
  cancel: () => (cut.length ? placingCut([]) : 'select'),
})
