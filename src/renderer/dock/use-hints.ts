import { useDesign } from '../document/open-designs'
import { useSelection } from '../document/selection'
import { useTranslation } from '../localisation'
import { useDraft, useTool, useToolNote } from '../tools'
import { rightClickSwap } from '../tools/swap'
import { dockHints } from './drawer/hints'

/** The lines for the tool in hand, as they are now. */
export function useHints(): string[] {
  useTranslation()
  const tool = useTool()
  const draft = useDraft()
  const note = useToolNote()
  const selected = useSelection().length
  const shapeId = draft && 'shapeId' in draft ? draft.shapeId : null
  const shape = useDesign(({ shapes }) => shapes.find(({ id }) => id === shapeId) ?? null)
  return dockHints({ tool, draft, note, selected, shape, swap: rightClickSwap()?.hint ?? null })
}
