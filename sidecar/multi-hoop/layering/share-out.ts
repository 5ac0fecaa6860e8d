// Shares the objects of a design out among its hoopings, with as few cuts as the layering allows.
import type { SplitProblem } from '../../../src/shared/multi-hoop/split'
import type { ObjectToDivide } from '../split-objects'
import type { SewnBy } from './sewn-by'

export interface Refusals {
  /** The objects that are sewn whole although that is wrong. */
  refused: Set<number>
  problems: SplitProblem[]
}

export function shareOut(objects: readonly ObjectToDivide[], sewnBy: SewnBy, hoopings: number): Refusals {
  const refused = new Set<number>()
  const problems: SplitProblem[] = []
  const isDivided = (object: number) => sewnBy.hoopingsOf(object).length > 1
  const all = Array.from({ length: hoopings }, (_, hooping) => hooping)

  const gathered = (object: number, mustStayWhole: boolean): boolean => {
    const first = sewnBy.hoopingsBySize(object)
    const others = mustStayWhole ? all.filter((hooping) => !first.includes(hooping)) : []
    return [...first, ...others].some(
      (hooping) => sewnBy.fits(object, hooping) && sewnBy.gather(object, hooping, mustStayWhole),
    )
  }

  objects.forEach(({ id, mayBeCut, together }, object) => {
    if (mayBeCut || !isDivided(object) || gathered(object, true)) return
    const bySize = sewnBy.hoopingsBySize(object)
    const fitting = [...bySize, ...all].find((hooping) => sewnBy.fits(object, hooping))
    const message =
      fitting === undefined
        ? 'too big to fit one hooping and may not be cut'
        : 'cannot stay whole without breaking the layering, and may not be cut'
    problems.push({ message, id, hoopings: sewnBy.hoopingsOf(object) })
    for (const stroke of together) refused.add(stroke)
    const choices = fitting === undefined ? bySize : [fitting]
    if (!choices.some((hooping) => sewnBy.force(object, hooping))) sewnBy.force(object, choices[0])
  })
  objects.forEach(({ mayBeCut }, object) => {
    if (!mayBeCut || !isDivided(object) || gathered(object, false)) return
    const bySize = sewnBy.hoopingsBySize(object)
    for (const from of bySize.toReversed())
      bySize.some((to) => to !== from && sewnBy.gather(object, to, false, from))
  })
  return { refused, problems }
}
