import { type PickKind, pickFile } from '../dialogs/pick-file'
import { log } from '../log'
import { designTabs } from '../tabs/open-designs'
import { tabsFree } from '../tabs/tab-holds'
import { closeUnusedTab, openInNewTab } from '../tabs/tab-operations'

/**
 * Begins a new design with a file, which the user chooses unless it is given; without one, nothing is begun. What opens
 * it may leave it to a screen of the window.
 */
export async function doNewWith(
  kind: PickKind,
  open: (filePath: string) => Promise<void>,
  { givenPath, onScreen }: { givenPath?: string; onScreen?: boolean } = {},
): Promise<void> {
  if (!tabsFree()) return
  const filePath = givenPath ?? (await pickFile(kind))
  if (!filePath || !tabsFree()) return
  log.info(`[file] New project (${kind}): ${filePath}`)
  const { activeId } = designTabs
  const tab = openInNewTab('newDesign')
  await open(filePath)
  tab.openedFrom = activeId
  if (!onScreen) closeUnusedTab(tab)
}
