import { type PickKind, pickFile } from '../dialogs/pick-file'
import { log } from '../log'
import { tabsFree } from '../tabs/tab-holds'
import { openInNewTab } from '../tabs/tab-operations'

/** Begins a new design with a file, which the user chooses unless it is given; without one, nothing is begun. */
export async function doNewWith(
  kind: PickKind,
  open: (filePath: string) => Promise<void>,
  givenPath?: string,
): Promise<void> {
  if (!tabsFree()) return
  const filePath = givenPath ?? (await pickFile(kind))
  if (!filePath || !tabsFree()) return
  log.info(`[file] New project (${kind}): ${filePath}`)
  openInNewTab('newDesign')
  await open(filePath)
}
