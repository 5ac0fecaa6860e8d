// Groups the selected objects and dissolves their groups. Lettering that would be dissolved with them is asked about first.
import { createStore } from 'zustand/vanilla'
import { isSelectionComing, selectionInTurn } from '../../document/coming-selection'
import { commandSeries } from '../../document/command-series'
import { getDesign } from '../../document/open-designs'
import { getSelection } from '../../document/selection'

export function groupSelection(): void {
  if (getSelection().length < 2 && !isSelectionComing()) return
  const selection = selectionInTurn()
  commandSeries().step(async (send) => {
    const shapeIds = await selection()
    if (shapeIds.length > 1)
      await send({ type: 'GroupShapes', payload: { shapeIds, groupId: `grp-${Date.now()}` } })
  })
}

interface LetteringUngroup {
  readonly shapeIds: readonly string[]
  /** What the words say that would become plain shapes. */
  readonly words: readonly string[]
}

/** Waits for the user's answer. */
export const letteringUngroup = createStore<{ pending: LetteringUngroup | null }>(() => ({ pending: null }))

const ungroup = (shapeIds: readonly string[]) =>
  commandSeries().send({ type: 'UngroupShapes', payload: { shapeIds } })

export function ungroupSelection(): void {
  const shapeIds = getSelection()
  if (!shapeIds.length) return
  const { shapes, textObjects } = getDesign()
  const dissolved = new Set(
    shapes.flatMap(({ id, groupId, textGroupId }) =>
      textGroupId && !groupId && shapeIds.includes(id) ? [textGroupId] : [],
    ),
  )
  const words = textObjects.flatMap(({ id, text }) => (dissolved.has(id) ? [text] : []))
  if (words.length) letteringUngroup.setState({ pending: { shapeIds, words } })
  else ungroup(shapeIds)
}

export function answerLetteringUngroup(isWanted: boolean): void {
  const { pending } = letteringUngroup.getState()
  letteringUngroup.setState({ pending: null })
  if (pending && isWanted) ungroup(pending.shapeIds)
}
