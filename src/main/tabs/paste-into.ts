import type { DispatchResult } from '../../shared/document/commands'
import type { PastePlan } from '../../shared/document/edits/paste'
import { flatAfterPuff } from '../../shared/puff/order'
import { pushToWindow } from '../bridge'
import type { DesignTab } from './design-tab'

/** Brings another design's objects into one, as one undo step, and tells the window which they are. */
export function pasteInto({ id, bus }: DesignTab, plans: readonly PastePlan[]): DispatchResult {
  const result = bus.dispatch({
    type: 'PasteShapes',
    payload: {
      shapes: plans.flatMap(({ shapes }) => shapes),
      textObjects: plans.flatMap(({ textObjects }) => textObjects),
      photoStitches: plans.flatMap(({ photoStitches }) => photoStitches),
      monograms: plans.flatMap(({ monograms }) => monograms),
      details: plans.flatMap(({ shapes }) => flatAfterPuff(shapes).map(({ id }) => id)),
    },
  })
  if (result.ok) {
    pushToWindow(
      'onShapesAdded',
      plans.flatMap(({ newIds }) => newIds),
      id,
    )
  }
  return result
}

/** For the log. */
export const plannedCounts = (plans: readonly PastePlan[]): string => {
  const count = (key: 'shapes' | 'textObjects') => plans.reduce((sum, plan) => sum + plan[key].length, 0)
  return `${count('shapes')} object(s), ${count('textObjects')} word(s)`
}
