import { holdKeys } from '../desktop'
import { everythingWritten } from '../disk/under-way'
import { editsIn } from '../editing/edits-in-hand'
import { designTabs } from '../tabs/open-designs'
import { tabsFree } from '../tabs/tab-holds'
import { removeTabs } from '../tabs/tab-operations'
import { confirmDiscardChanges, settledDesigns } from './unsaved-prompt'

/**
 * Closes designs, after the user settled the unsaved ones in turn. When one is to stay, it and those after it stay open.
 * True when none of them is left.
 */
export const closeTabs = (ids: readonly string[]): Promise<boolean> => holdKeys(close(ids))

async function close(ids: readonly string[]): Promise<boolean> {
  if (!tabsFree()) return false
  const closing = ids.flatMap((id) => designTabs.get(id) ?? [])
  const settled = settledDesigns()
  for (;;) {
    const tab = closing.find((tab) => !settled.has(tab))
    if (!tab) break
    const missing = await editsIn(tab)
    await everythingWritten(tab)
    if (!(await confirmDiscardChanges(tab, 'closingIt', missing.length > 0))) break
    settled.add(tab)
  }
  const goes = closing.filter(settled.has)
  if (goes.length) removeTabs(goes)
  return goes.length === closing.length
}

const openIds = () => designTabs.all().map(({ id }) => id)

export const closeAllTabs = () => closeTabs(openIds())
export const closeOtherTabs = (id: string) => closeTabs(openIds().filter((other) => other !== id))
