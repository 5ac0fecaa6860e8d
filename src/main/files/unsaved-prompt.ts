import type { UnsavedChoice, UnsavedDoing } from '../../bridge/dialogs'
import type { DesignDocument } from '../../shared/document/design-document'
import { onHeardChange, pushToWindow, windowHears } from '../bridge'
import { desktop } from '../desktop'
import { windowQuestions } from '../dialogs/questions'
import { mainT } from '../localisation'
import { log } from '../log'
import { type DesignTab, designTabs } from '../tabs/open-designs'
import { areTabsHeld } from '../tabs/tab-holds'
import { activateTab } from '../tabs/tab-operations'
import { saveTab } from './save'

const questions = windowQuestions<UnsavedChoice>('u')
/** A second question could close a design that the user is still deciding about. */
let isOpen = false

async function askUnsavedChoice(tab: DesignTab, doing: UnsavedDoing): Promise<UnsavedChoice> {
  const { id: tabId, title } = tab
  if (windowHears('onUnsavedPrompt')) {
    const onScreen = tabId === designTabs.activeId
    return questions.ask((requestId) =>
      pushToWindow('onUnsavedPrompt', { requestId, tabId, title, doing, onScreen }),
    )
  }
  const { response } = await desktop.messageBox({
    type: 'warning',
    title: mainT('dialogs.unsavedTitle'),
    message: mainT('dialogs.unsavedMessage', { title, doing: mainT(`unsaved.doing.${doing}`) }),
    detail: mainT('dialogs.unsavedDetail'),
    buttons: [mainT('dialogs.save'), mainT('dialogs.dontSave'), mainT('dialogs.cancel')],
    defaultId: 0,
    cancelId: 2,
  })
  return (['save', 'discard'] as const)[response] ?? 'cancel'
}

/**
 * True when the design may go: it was saved or given up, or there was nothing to lose. What was typed and isn't in the design
 * would be lost, too.
 */
export async function confirmDiscardChanges(
  tab: DesignTab,
  doing: UnsavedDoing,
  lacksWording = false,
): Promise<boolean> {
  if (!lacksWording && !tab.bus.isDirty()) return true
  const choice = await settledBy(tab, doing)
  // Who worked on while the file was being written is asked about that.
  return choice === 'save' ? confirmDiscardChanges(tab, doing) : choice === 'discard'
}

/** What the user chose and what was done: a save that came to nothing counts as a cancel. */
async function settledBy(tab: DesignTab, doing: UnsavedDoing): Promise<UnsavedChoice> {
  if (isOpen) return 'cancel'
  isOpen = true
  try {
    if (tab.id !== designTabs.activeId && !areTabsHeld()) activateTab(tab.id)
    const choice = await askUnsavedChoice(tab, doing)
    log.info(`[file] Unsaved changes to ${tab.title}, before ${doing}: ${choice}`)
    return choice !== 'save' || (await saveTab(tab)) ? choice : 'cancel'
  } finally {
    isOpen = false
  }
}

/** Designs as their user let them go. While another was being written, one of them may have been worked on. */
export function settledDesigns() {
  const states = new Map<DesignTab, DesignDocument>()
  return {
    add: (tab: DesignTab) => states.set(tab, tab.bus.getState()),
    has: (tab: DesignTab) =>
      states.has(tab) && (!tab.bus.isDirty() || states.get(tab) === tab.bus.getState()),
  }
}

/** Asks about one unsaved design after another, until all that are open may go, or the user keeps one as it is. */
export async function settleUnsaved(
  open: () => readonly DesignTab[],
  doing: UnsavedDoing,
  lackWording: ReadonlySet<DesignTab> = new Set(),
): Promise<boolean> {
  const settled = settledDesigns()
  for (;;) {
    const tab = open().find((tab) => !settled.has(tab))
    if (!tab) return true
    if (!(await confirmDiscardChanges(tab, doing, lackWording.has(tab)))) return false
    settled.add(tab)
  }
}

export const answerUnsavedPrompt = questions.answer

/** The window can't answer any more: the design stays as it is. */
export const unsavedPromptGone = () => questions.answerAll('cancel')

onHeardChange((name, heard) => {
  if (name === 'onUnsavedPrompt' && !heard) unsavedPromptGone()
})
