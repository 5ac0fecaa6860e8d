import type { UnsavedChoice, UnsavedDoing } from '../../bridge/dialogs'
import type { DesignDocument } from '../../shared/document/design-document'
import { onHeardChange, pushToWindow, windowHears } from '../bridge'
import { desktop, holdKeys } from '../desktop'
import { windowQuestions } from '../dialogs/questions'
import { everythingWritten } from '../disk/under-way'
import { editsIn } from '../editing/wanted-edits'
import { mainT } from '../localisation'
import { log } from '../log'
import { type DesignTab, designTabs } from '../tabs/open-designs'
import { showAskedAbout } from '../tabs/tab-operations'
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
  const choice = await holdKeys(settledBy(tab, doing))
  // Who worked on while the file was being written is asked about that.
  return choice === 'save' ? confirmDiscardChanges(tab, doing) : choice === 'discard'
}

/** What the user chose and what was done: a save that came to nothing counts as a cancel. */
async function settledBy(tab: DesignTab, doing: UnsavedDoing): Promise<UnsavedChoice> {
  if (isOpen) return 'cancel'
  isOpen = true
  try {
    showAskedAbout(tab)
    const choice = await askUnsavedChoice(tab, doing)
    log.info(`[file] Unsaved changes to ${tab.title}, before ${doing}: ${choice}`)
    return choice !== 'save' || (await saveTab(tab)) ? choice : 'cancel'
  } finally {
    isOpen = false
  }
}

/**
 * Asks about one unsaved design after another, until the user keeps one as it is. Answers those before it, or all: they may go.
 * While one was being written, another may have been worked on, and is asked about again.
 */
export async function settledDesigns(
  open: () => readonly DesignTab[],
  doing: UnsavedDoing,
): Promise<readonly DesignTab[]> {
  const letGo = new Map<DesignTab, DesignDocument>()
  const lackWording = new Set<DesignTab>()
  const handedIn = async (tab: DesignTab) => {
    if ((await editsIn(tab)).length && !letGo.has(tab)) lackWording.add(tab)
    await everythingWritten(tab)
  }
  let mayHaveWorked = true
  for (;;) {
    if (mayHaveWorked) await Promise.all(open().map(handedIn))
    const tabs = open()
    const at = tabs.findIndex(
      (tab) => lackWording.has(tab) || (tab.bus.isDirty() && letGo.get(tab) !== tab.bus.getState()),
    )
    if (at < 0) return tabs
    const unsaved = tabs[at]
    if (!(await confirmDiscardChanges(unsaved, doing, lackWording.delete(unsaved)))) return tabs.slice(0, at)
    letGo.set(unsaved, unsaved.bus.getState())
    // Nobody works on while the question is there, only while a file is being written.
    mayHaveWorked = !unsaved.bus.isDirty()
  }
}

export const answerUnsavedPrompt = questions.answer

/** The window can't answer any more: the design stays as it is. */
export const unsavedPromptGone = () => questions.answerAll('cancel')

onHeardChange((name, heard) => {
  if (name === 'onUnsavedPrompt' && !heard) unsavedPromptGone()
})
