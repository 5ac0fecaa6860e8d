import type { ColourGroup } from '../../../shared/document/edits/design-colours'
import { dispatch } from '../../document/edits'

/** One after the other, the objects of both would have the same colour and could no more be told apart. */
export function exchangeColours(one: ColourGroup, other: ColourGroup): void {
  const given = ({ ids }: ColourGroup, { color, thread }: ColourGroup) => ({
    type: 'SetShapeColor' as const,
    // What it was matched from belongs to the objects that had it.
    payload: {
      shapeIds: [...ids],
      color,
      thread: thread && { ...thread, deltaE: 0, matchedFrom: undefined },
    },
  })
  const commands = [given(one, other), given(other, one)]
  void dispatch({ type: 'CompositeEdit', payload: { label: 'Exchange Colours', commands } })
}
