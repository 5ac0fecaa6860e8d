/*
 * Builds a cutting line click by click. A state is not changed: a click, a step back or a shift of
 * the design gives a new state with its own points. Finishing hands the points to cutObjects and
 * goes straight on with an empty line, while the outcome arrives later as a note.
 */
import { pointSnappedToAngle } from '../../../shared/geometry/angle'
import type { Point } from '../../../shared/geometry/point'
import { vectorSum } from '../../../shared/geometry/vector'
import { getDraft, setToolState } from '../../tool-kit/current-state'
import { draftOf } from '../../tool-kit/draft'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { isRepeat } from '../../tool-kit/repeat-click'
import { afterDropping } from '../../tool-kit/take-back'
import type { ToolState } from '../../tool-kit/tool-state'
import { cutObjects } from './cut-objects'

const ANGLE_STEP = 15

export interface CutDraft {
  readonly kind: 'slice'
  readonly cut: readonly Point[]
}

/** Where a click continues the line; with Shift, in even steps of its angle. */
export function nextOnCut(cut: readonly Point[], { point, shift }: CanvasPointer): Point {
  const last = cut.at(-1)
  // The first click has no point to measure an angle from, so Shift does nothing to it.
  return shift && last ? pointSnappedToAngle(last, point, ANGLE_STEP) : point
}

const cutDraft = (cut: readonly Point[]): CutDraft => ({ kind: 'slice', cut })

/** The line of a cut, click by click; another click on its last point cuts. */
export function placingCut(cut: readonly Point[], note: string | null = null): ToolState {
  const finish = () => {
    if (cut.length < 2) return
    cutObjects(cut, (result) => {
      // The note joins the line as it is when the result comes, so points clicked meanwhile are
      // kept. Under another tool it is dropped.
      const draft = draftOf<CutDraft>(getDraft(), 'slice')
      if (draft) setToolState(placingCut(draft.cut, result))
    })
    return placingCut([])
  }
  return {
    draft: cutDraft(cut),
    note,
    canFinish: cut.length ? cut.length >= 2 : undefined,
    click: (click) => (isRepeat(click, cut.at(-1)) ? finish() : placingCut([...cut, nextOnCut(cut, click)])),
    finish,
    takeBack: () => (cut.length ? placingCut(cut.slice(0, -1)) : undefined),
    // With points placed, cancelling leads to an empty line; from an empty one it leaves for
    // 'select'.
    cancel: () => (cut.length ? afterDropping(placingCut(cut), placingCut([])) : 'select'),
    designMoved: (by) =>
      placingCut(
        cut.map((point) => vectorSum(point, by)),
        note,
      ),
  }
}
