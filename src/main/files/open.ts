import { fileFormatOf } from '../../shared/machine-files/formats'
import { loadQndl } from '../design-file/design-file'
import { pickFile } from '../dialogs/pick-file'
import { tellFailure } from '../dialogs/tell-failure'
import { placeOf } from '../disk/file-place'
import { tellOfMissingFonts } from '../lettering/missing-fonts'
import { mainT } from '../localisation'
import { log } from '../log'
import { expectDesign } from '../stitches/expect-design'
import { readiedDesign } from '../stitches/readied-design'
import { designTabs } from '../tabs/open-designs'
import { tabsFree } from '../tabs/tab-holds'
import { activateTab, openInNewTab } from '../tabs/tab-operations'
import { tellOfMissingParts } from './missing-parts'
import { toldOpening } from './told-opening'

/** Opens a design file, or brings its tab to the front. Without a path the user chooses one. */
export async function doOpen(givenPath?: string): Promise<void> {
  if (!tabsFree()) return
  expectDesign()
  const filePath = givenPath ?? (await pickFile('qndl', mainT('files.titleOpenDesign')))
  if (!filePath) return
  try {
    await toldOpening(filePath, () => openFile(filePath))
  } catch (error) {
    const { message } = error as Error
    log.error(`[file] Open failed (${filePath}): ${message}`)
    await tellFailure(error, 'dialogs.openFailedTitle', 'dialogs.openFailedMessage')
  }
}

async function openFile(filePath: string): Promise<void> {
  const place = await placeOf(filePath)
  if (bringForward(place)) return
  if (fileFormatOf(filePath)?.read) throw new Error(mainT('files.isStitchFile'))
  const loaded = await loadQndl(filePath)
  const design = await readiedDesign(loaded.design)
  // Much may have happened while it was read.
  if (!tabsFree() || bringForward(place)) return
  const tab = openInNewTab(
    { filePath, filePlace: place, fileContent: loaded.content },
    {
      fill({ bus }) {
        bus.loadDocument(design)
        bus.markSaved()
      },
    },
  )
  log.info(`[file] Opened: ${filePath}`)
  tellOfMissingParts(filePath, loaded)
  void tellOfMissingFonts(design.textObjects, tab.id)
}

/** Brings the design to the front when its file is open already. */
function bringForward(place: string): boolean {
  const open = designTabs.findByPlace(place)
  if (!open) return false
  log.info(`[file] Already open, brought forward: ${open.filePath}`)
  return activateTab(open.id)
}
