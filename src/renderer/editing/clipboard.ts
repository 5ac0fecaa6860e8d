// Copy, cut and paste. The clipboard lasts as long as the window and serves all its designs.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { buildPaste, type Clipboard, copySelection, EMPTY_CLIPBOARD } from '../../shared/document/edits/paste'
import { idsWithoutShadows } from '../../shared/document/edits/shadows'
import { copiesOnFoam } from '../../shared/puff/order'
import { bringSelection, selectionToCopy } from '../document/coming-selection'
import { inTurn, orPutOff, readDesign } from '../document/command-series'
import { dispatch } from '../document/edits'
import { shownTabId } from '../document/open-designs'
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
  readonly copies: Readonly<Record<string, number>>
  /** The design that it was cut from: undoing that brings the original back. */
  readonly cutFrom?: string
}

const store = createStore<Held>(() => ({ clip: EMPTY_CLIPBOARD, details: [], copies: {} }))

const holdsSomething = ({ clip }: Held) => clip.shapes.length > 0

export const canPaste = (): boolean => holdsSomething(store.getState())
export const useCanPaste = (): boolean => useStore(store, holdsSomething)

/** Told whenever objects are copied or cut. */
export const followCopies = (follower: () => void): (() => void) =>
  store.subscribe(({ clip }, before) => clip !== before.clip && follower())

/** What is on its way to the design, such as the end of a drag, comes first. */
async function take(
  tabId: string,
  ids: readonly string[],
  from: Omit<Held, 'clip' | 'details'>,
): Promise<Clipboard> {
  const design = await readDesign(tabId)
  const { shapes, textObjects } = design
  const clip = copySelection(shapes, textObjects, ids, design)
  const taken = clip.shapes.map(({ id }) => id)
  store.setState({ clip, details: copiesOnFoam(shapes, taken, taken), ...from }, true)
  return clip
}

/** Settles when the clipboard has what was copied or cut last. */
let taken: Promise<unknown> = Promise.resolve()

export async function copy(): Promise<void> {
  const tabId = shownTabId()
  const selection = selectionToCopy()
  taken = inTurn(async () => {
    const ids = await selection()
    if (ids.length) await take(tabId, ids, { copies: { [tabId]: 1 } })
  })
  await taken
}

export async function cut(): Promise<void> {
  const tabId = shownTabId()
  const selection = selectionToCopy()
  taken = inTurn(async () => {
    const ids = await selection()
    if (!ids.length) return
    const { shapes } = await take(tabId, ids, { copies: {}, cutFrom: tabId })
    const commands = shapes.map(({ id }) => ({ type: 'DeleteShape', payload: { shapeId: id } }))
    await dispatch({ type: 'CompositeEdit', payload: { label: t('app.canvasArea.cut'), commands } }, tabId)
  })
  await taken
}

/** What was cut, or copied from another design, comes to the place that it had. */
export async function paste(): Promise<void> {
  const tabId = shownTabId()
  const copied = taken
  const select = selectLater(tabId)
  await bringSelection(async () => {
    await orPutOff(copied)
    const { clip, details, copies, cutFrom } = store.getState()
    if (!clip.shapes.length) return
    const isBack =
      tabId === cutFrom && (await readDesign(tabId)).shapes.some(({ id }) => id === clip.shapes[0].id)
    const count = copies[tabId] ?? 0
    store.setState({ copies: { ...copies, [tabId]: count + 1 } })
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
