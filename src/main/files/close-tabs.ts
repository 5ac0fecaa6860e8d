import { holdKeys } from '../desktop'
import { everythingWritten } from '../disk/under-way'
import { editsIn } from '../editing/edits-in-hand'
import type { DesignTab } from '../tabs/design-tab'
import { designTabs } from '../tabs/open-designs'
import { tabsFree } from '../tabs/tab-holds'
import { removeTabs } from '../tabs/tab-operations'
import { confirmDiscardChanges } from './unsaved-prompt'

/**
 * Closes designs, after the user settled the unsaved ones in turn. When one is to stay, it and those after it stay open.
 * True when none of them is left.
 */
export const closeTabs = (ids: readonly string[]): Promise<boolean> => holdKeys(close(ids))

async function close(ids: readonly string[]): Promise<boolean> {
  if (!tabsFree()) return false
  const closing = ids.flatMap((id) => designTabs.get(id) ?? [])
  const settled: DesignTab[] = []
  for (const tab of closing) {
    const missing = await editsIn(tab)
    await everythingWritten(tab)
    if (!(await confirmDiscardChanges(tab, 'closingIt', missing.length > 0))) break
    settled.push(tab)
  }
  if (settled.length) removeTabs(settled)
  return settled.length === closing.length
}

const openIds = () => designTabs.all().map(({ id }) => id)

export const closeAllTabs = () => closeTabs(openIds())
export const closeOtherTabs = (id: string) => closeTabs(openIds().filter((other) => other !== id))
