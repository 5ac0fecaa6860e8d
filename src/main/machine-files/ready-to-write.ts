import { holdKeys } from '../desktop'
import { editsIn } from '../editing/edits-in-hand'
import type { DesignTab } from '../tabs/design-tab'
import { bringInViewedFile } from './viewed-file'

/** Whether the design may be saved or exported now: with what was typed last, and with the file that lies over it. */
export const readyToWrite = (tab: DesignTab): Promise<boolean> => holdKeys(bringIn(tab))

async function bringIn(tab: DesignTab): Promise<boolean> {
  await editsIn(tab.bus)
  return bringInViewedFile(tab)
}
