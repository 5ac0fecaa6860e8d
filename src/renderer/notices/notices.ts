// The one line over the foot of the canvas that tells what came of something. A new notice takes the place of the old.
import { createStore } from 'zustand/vanilla'
import { editOutcome } from '../document/edits'
import { onTabSwitch, openDesigns, shownTabId } from '../document/open-designs'
import { t } from '../localisation'

export interface EditorNotice {
  /** The area that it comes from, such as "Lettering". */
  readonly source?: string
  /** What acted. */
  readonly tool: string
  readonly text: string
  /** A refusal tells why nothing was done; an error is something that should have worked. */
  readonly kind: 'ok' | 'warn' | 'error' | 'refused'
}

interface ShownNotice {
  readonly notice: EditorNotice | null
  /** The tab of the design that it is about; null when it is seen over every design. */
  readonly tabId: string | null
}

const NONE: ShownNotice = { notice: null, tabId: null }
const store = createStore<ShownNotice>(() => NONE)
export const editorNotice = store
export const closeNotice = (): void => store.setState(NONE)

/** Warnings about designs that aren't in front, by their tabs. */
const waiting = new Map<string, EditorNotice>()

/** Errors are seen over every design, and all else only over its own. */
export function showNotice(
  notice: EditorNotice,
  tabId: string | null = notice.kind === 'error' ? null : shownTabId(),
): void {
  if (tabId === null || tabId === shownTabId()) store.setState({ notice, tabId })
  else waiting.set(tabId, notice)
}

function changeTab(tabId: string, previous: string): void {
  const { notice, tabId: about } = store.getState()
  if (notice && about !== previous) return
  if (notice?.kind === 'warn') waiting.set(previous, notice)
  store.setState({ notice: waiting.get(tabId) ?? null, tabId })
  waiting.delete(tabId)
}

/** Good news and refusals go by themselves, warnings with the next change; errors stay until they are read. */
export const NOTICE_MS = 6000
export const goesByItself = ({ kind }: EditorNotice): boolean => kind === 'ok' || kind === 'refused'

/** The refusal that is shown. It goes when the next command is accepted. */
let refusal: EditorNotice | null = null
/** What the last command had to say. It goes when the design changes again: what Ctrl+Z undoes is another step then. */
let remark: EditorNotice | null = null

export const closeIfShown = (notice: EditorNotice | null): void => {
  if (notice && store.getState().notice === notice) closeNotice()
}

/** Tells of refused commands, and of what an accepted one had to say, while their design is in front. */
export function followEditOutcome(): () => void {
  const stops = [
    onTabSwitch(() => {
      // It waits for its design to come back, as all warnings do.
      remark = null
      editOutcome.setState({ error: null, note: null })
    }),
    openDesigns.subscribe(({ design, tabId }, before) => {
      if (tabId !== before.tabId) return changeTab(tabId, before.tabId)
      if (design === before.design) return
      if (editOutcome.getState().note) editOutcome.setState({ note: null })
      // The user did something else instead, or goes on.
      const kind = store.getState().notice?.kind
      if (kind === 'refused' || kind === 'warn') closeNotice()
    }),
    editOutcome.subscribe(({ error, note }, before) => {
      if (note && note !== before.note) {
        remark = {
          source: t('app.app.lettering'),
          tool: t('app.app.resizedSmall'),
          text: note.text,
          kind: 'warn',
        }
        showNotice(remark)
      } else if (!note) closeIfShown(remark)
      if (error === before.error) return
      if (error) {
        refusal = { source: t('app.app.canvas'), tool: t('app.app.notDone'), text: error, kind: 'error' }
        showNotice(refusal)
      } else closeIfShown(refusal)
    }),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
