// Copy, cut and paste. The clipboard lasts as long as the window and serves all its designs.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { buildPaste, type Clipboard, copySelection } from '../../shared/document/edits/paste'
import { idsWithoutShadows } from '../../shared/document/edits/shadows'
import { copiesOnFoam } from '../../shared/puff/order'
import { bringSelection, selectionInTurn } from '../document/coming-selection'
import { dispatch } from '../document/edits'
import { inTurn } from '../document/edits-in-turn'
import { readDesign, shownTabId } from '../document/open-designs'
import { newStamp } from '../document/shape-ids'
import { t } from '../localisation'
import { selectLater } from './select'

/** How far each further copy lies from the one before it, in document units. */
const PASTE_OFFSET = 20

interface Held {
  readonly clip: Clipboard
  /** Those of its objects that lay on foam. */
  readonly details: readonly string[]
  /** How many copies of it each design holds, the original among them. */
  readonly copies: Map<string, number>
  /** The design that it was cut from: undoing that brings the original back. */
  readonly cutFrom?: string
}

const isFilled = createStore(() => false)

/** What was copied last: that may still be on its way from another design. */
let held = Promise.resolve<Held | null>(null)

export const useCanPaste = (): boolean => useStore(isFilled)

/** Where nothing is selected, the clipboard keeps what it has. */
function take(from: Omit<Held, 'clip' | 'details'>): Promise<unknown> {
  const tabId = shownTabId()
  const selection = selectionInTurn()
  const before = held
  const taking = inTurn(async () => {
    const selected = await selection()
    const design = await readDesign(tabId)
    const clip = copySelection(design.shapes, design.textObjects, selected, design)
    const ids = clip.shapes.map(({ id }) => id)
    if (!ids.length) return null
    isFilled.setState(true)
    if (from.cutFrom) {
      const commands = ids.map((shapeId) => ({ type: 'DeleteShape', payload: { shapeId } }))
      await dispatch({ type: 'CompositeEdit', payload: { label: t('app.canvasArea.cut'), commands } }, tabId)
    }
    return { clip, details: copiesOnFoam(design.shapes, ids, ids), ...from }
  })
  held = taking.then((taken) => taken ?? before)
  return held
}

export const copy = (): Promise<unknown> => take({ copies: new Map([[shownTabId(), 1]]) })
export const cut = (): Promise<unknown> => take({ copies: new Map(), cutFrom: shownTabId() })

/** What was cut, or copied from another design, comes to the place that it had. */
export function paste(): Promise<unknown> {
  const tabId = shownTabId()
  const select = selectLater(tabId)
  const copied = held
  return bringSelection(async () => {
    const taken = await copied
    if (!taken) return
    const { clip, details, copies, cutFrom } = taken
    const isBack =
      tabId === cutFrom && (await readDesign(tabId)).shapes.some(({ id }) => id === clip.shapes[0].id)
    const count = copies.get(tabId) ?? 0
    copies.set(tabId, count + 1)
    const offset = (isBack ? count + 1 : count) * PASTE_OFFSET
    const { newIds, ...payload } = buildPaste(clip, newStamp(), offset, offset)
    const onFoam = newIds.filter((_, i) => details.includes(clip.shapes[i].id))
    const command = { type: 'PasteShapes', payload: { ...payload, details: onFoam } } as const
    const answer = await dispatch(command, tabId)
    if (!answer.ok) return
    const pasted = idsWithoutShadows(newIds)
    select(pasted)
    return pasted
  })
}
