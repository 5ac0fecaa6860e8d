// Changes to a word that come from the canvas and the ribbon: what is refused is told like any other refused edit.
import type { TextChanges } from '../../shared/lettering/text-request'
import { appBridge } from '../bridge'
import { t } from '../localisation'
import { editOutcome } from './edits'
import { unlessLate } from './late-letters'
import { shownTabId } from './open-designs'

const underWay = new Set<Promise<unknown>>()
/** The same, however late they are. */
const rebuilds = new Set<Promise<unknown>>()

/** Until `rebuild` is done, the design has the letters that the word had before. */
export function whileRebuilding<T>(rebuild: Promise<T>): Promise<T> {
  const soon = unlessLate(rebuild)
  underWay.add(soon)
  void soon.then(() => underWay.delete(soon))
  rebuilds.add(rebuild)
  const end = () => void rebuilds.delete(rebuild)
  rebuild.then(end, end)
  return rebuild
}

/** Resolves when the words that are built anew have their new letters, or have waited too long for them. */
export const wordsRebuilt = (): Promise<unknown> => Promise.allSettled(underWay)

/** Resolves when all words that are built anew by now have their new letters. */
export const newLettersCome = (): Promise<unknown> => Promise.allSettled(rebuilds)

/** `failure` is the text for a rebuild that went wrong; it is given the reason as `v`. */
export async function rebuildWord(
  textId: string,
  changes: TextChanges,
  failure = 'app.textTab.letteringCouldNotRebuiltV',
): Promise<void> {
  const answer = await whileRebuilding(appBridge.editText(textId, changes, shownTabId())).catch(
    (error: Error) => ({ ok: false, error: t(failure, { v: error.message }) }) as const,
  )
  editOutcome.setState({ error: answer.ok ? null : answer.error })
}
