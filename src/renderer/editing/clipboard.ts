// Copy, cut and paste. The clipboard lasts as long as the window and serves all its designs.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { buildPaste, type Clipboard, copySelection, EMPTY_CLIPBOARD } from '../../shared/document/edits/paste'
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

const store = createStore<Held>(() => ({ clip: EMPTY_CLIPBOARD, details: [], copies: new Map() }))

/** Ends when the clipboard has what was copied last: that may still be on its way from another design. */
let lastTaken: Promise<unknown> = Promise.resolve()

const holdsSomething = ({ clip }: Held) => clip.shapes.length > 0

export const canPaste = (): boolean => holdsSomething(store.getState())
export const useCanPaste = (): boolean => useStore(store, holdsSomething)

async function take(
  tabId: string,
  selection: readonly string[],
  from: Omit<Held, 'clip' | 'details'>,
): Promise<Clipboard> {
  const design = await readDesign(tabId)
  const { shapes, textObjects } = design
  const clip = copySelection(shapes, textObjects, selection, design)
  const ids = clip.shapes.map(({ id }) => id)
  store.setState({ clip, details: copiesOnFoam(shapes, ids, ids), ...from }, true)
  return clip
}

export function copy(): Promise<unknown> {
  const tabId = shownTabId()
  const selection = selectionInTurn()
  lastTaken = inTurn(async () => {
    const ids = await selection()
    if (ids.length) await take(tabId, ids, { copies: new Map([[tabId, 1]]) })
  })
  return lastTaken
}

export function cut(): Promise<unknown> {
  const tabId = shownTabId()
  const selection = selectionInTurn()
  lastTaken = inTurn(async () => {
    const ids = await selection()
    if (!ids.length) return
    const { shapes } = await take(tabId, ids, { copies: new Map(), cutFrom: tabId })
    const commands = shapes.map(({ id }) => ({ type: 'DeleteShape', payload: { shapeId: id } }))
    await dispatch({ type: 'CompositeEdit', payload: { label: t('app.canvasArea.cut'), commands } }, tabId)
  })
  return lastTaken
}

/** What was cut, or copied from another design, comes to the place that it had. */
export function paste(): Promise<unknown> {
  const tabId = shownTabId()
  const select = selectLater(tabId)
  const held = lastTaken.then(store.getState)
  return bringSelection(async () => {
    const { clip, details, copies, cutFrom } = await held
    if (!clip.shapes.length) return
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
