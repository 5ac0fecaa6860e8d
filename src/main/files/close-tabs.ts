import { holdKeys } from '../desktop'
import { designTabs } from '../tabs/open-designs'
import { tabsFree } from '../tabs/tab-holds'
import { removeTabs } from '../tabs/tab-operations'
import { settledDesigns } from './unsaved-prompt'

/**
 * Closes designs, after the user settled the unsaved ones in turn. When one is to stay, it and those after it stay open.
 * True when none of them is left.
 */
export const closeTabs = (ids: readonly string[]): Promise<boolean> => holdKeys(close(ids))

async function close(ids: readonly string[]): Promise<boolean> {
  if (!tabsFree()) return false
  const closing = ids.flatMap((id) => designTabs.get(id) ?? [])
  const settled = await settledDesigns(() => closing, 'closingIt')
  if (settled.length) removeTabs(settled)
  return settled.length === closing.length
}

const openIds = () => designTabs.all().map(({ id }) => id)

export const closeAllTabs = () => closeTabs(openIds())
export const closeOtherTabs = (id: string) => closeTabs(openIds().filter((other) => other !== id))
