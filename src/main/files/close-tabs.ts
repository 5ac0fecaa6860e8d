import { holdKeys } from '../desktop'
import { designTabs } from '../tabs/open-designs'
import { tabsFree } from '../tabs/tab-holds'
import { removeTabs } from '../tabs/tab-operations'
import { settledDesigns } from './unsaved-prompt'

/**
 * Closes designs, after the user settled the unsaved ones in turn. When one is to stay, it and those after it stay open.
 * True when none of them is left.
 */
export async function closeTabs(ids: readonly string[]): Promise<boolean> {
  if (!tabsFree()) return false
  const closing = ids.flatMap((id) => designTabs.get(id) ?? [])
  const settling = settledDesigns(() => closing, 'closingIt')
  // Else the user goes on in the design in front.
  if (closing.includes(designTabs.active)) holdKeys(settling)
  const settled = await settling
  if (settled.length) removeTabs(settled)
  return settled.length === closing.length
}

const openIds = () => designTabs.all().map(({ id }) => id)

export const closeAllTabs = () => closeTabs(openIds())
export const closeOtherTabs = (id: string) => closeTabs(openIds().filter((other) => other !== id))
