import type { MultiPositionSpec } from '../../shared/document/multi-hoop-layout'

const ENDS = { vertical: ['top', 'bottom'], horizontal: ['left', 'right'] } as const
const ORDINALS = ['2nd', '3rd', '4th', '5th']

/** Where a position lies in its frame: "top", "middle", "2nd from left". Short enough for a column of a table. */
export function positionWord(position: number, count: number, axis: MultiPositionSpec['axis']): string {
  const [start, end] = ENDS[axis]
  const left = count - 1 - position
  if (position === left) return 'middle'
  const [steps, from] = position < left ? [position, start] : [left, end]
  return steps === 0 ? from : `${ORDINALS[steps - 1]} from ${from}`
}
