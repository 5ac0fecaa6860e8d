import path from 'node:path'
import { fileFormatOf } from '../../shared/machine-files/formats'
import { loadQndl } from '../design-file/design-file'
import { holdKeys } from '../desktop'
import { pickToOpen } from '../dialogs/pick-file'
import { tellFailure } from '../dialogs/tell-failure'
import { toldOpening } from '../dialogs/told-opening'
import { diskOf, placeOf } from '../disk/file-place'
import { tellOfMissingFonts } from '../lettering/missing-fonts'
import { log } from '../log'
import { doOpenStitchFile } from '../machine-files/open-stitch-file'
import { readiedDesign } from '../stitches/readied-design'
import { beginSewing } from '../stitches/sewing-begun'
import { designTabs } from '../tabs/open-designs'
import { tabsFree } from '../tabs/tab-holds'
import { activateTab, openInNewTab } from '../tabs/tab-operations'
import { tellOfMissingParts } from './missing-parts'
import { doNewWith } from './new-with-file'

/**
 * Opens a design file, or brings its tab to the front. Without a path the user chooses one, or a stitch file: a new design begins
 * with it.
 */
export const doOpen = (givenPath?: string): Promise<void> => holdKeys(open(givenPath))

async function open(givenPath?: string): Promise<void> {
  if (!tabsFree()) return
  const filePath = givenPath ?? (await pickToOpen())
  if (!filePath) return
  if (fileFormatOf(filePath)?.read) return doNewWith('stitchFile', doOpenStitchFile, { givenPath: filePath })
  let opened: Awaited<ReturnType<typeof openFile>>
  try {
    opened = await toldOpening(filePath, () => openFile(filePath))
  } catch (error) {
    const { message } = error as Error
    log.error(`[file] Open failed (${filePath}): ${message}`)
    await tellFailure(error, 'dialogs.openFailedTitle', 'dialogs.openFailedMessage', filePath)
    return
  }
  if (!opened) return
  tellOfMissingParts(filePath, opened.loaded)
  void tellOfMissingFonts(opened.loaded.design.textObjects, opened.tab.id)
}

/** Null when nothing was to be opened. */
async function openFile(filePath: string) {
  const place = await placeOf(filePath)
  if (bringForward(place)) return null
  const loaded = await loadQndl(filePath)
  const fileDisk = await diskOf(path.dirname(filePath))
  const sewing = beginSewing()
  // Until the tab is there: then the window says what is sewn first.
  const design = await readiedDesign(loaded.design, sewing.take).finally(() => setImmediate(sewing.end))
  // Much may have happened while it was read.
  if (!tabsFree() || bringForward(place)) return null
  const tab = openInNewTab(
    { filePath, filePlace: place, fileContent: loaded.content, fileDisk },
    {
      fill({ bus }) {
        bus.loadDocument(design)
        bus.markSaved()
      },
    },
  )
  log.info(`[file] Opened: ${filePath}`)
  return { loaded, tab }
}

/** Brings the design to the front when its file is open already. */
function bringForward(place: string): boolean {
  const open = designTabs.findByPlace(place)
  if (!open) return false
  log.info(`[file] Already open, brought forward: ${open.filePath}`)
  return activateTab(open.id)
}
