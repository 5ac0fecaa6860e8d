// The design in front goes into the library: as a machine file, or as a template.
import type { LibraryExport } from '../../bridge/user-library'
import { hoopPlace } from '../../shared/multi-hoop/design-frame'
import { machineBlocks } from '../../shared/stitches/machine-blocks'
import { saveQndl } from '../design-file/design-file'
import { libraryRoot } from '../disk/library-folders'
import { isWantedWithFaults } from '../export/faults-told'
import { mainT } from '../localisation'
import { log } from '../log'
import { extensionOf, writeMachineFile } from '../machine-files/machine-file'
import { readyToWrite } from '../machine-files/ready-to-write'
import { sewDesign } from '../stitches/sewn-design'
import { designTabs } from '../tabs/open-designs'
import { noteExportName } from '../tabs/tab-operations'
import { libraryFileName, writeUnderFreeName } from './free-names'

/** Rejects with what is in the way, in the user's words. */
export async function exportIntoLibrary(typed: string, format: string): Promise<LibraryExport> {
  const name = libraryFileName(typed)
  if (!name) throw new Error(mainT('library.nameDesign'))
  const extension = extensionOf(format)
  const tab = await openDesign()
  const design = tab.bus.getState()
  const sewn = await sewDesign(design)
  const { objects, planned, failed } = sewn
  if (!objects.length) throw new Error(mainT('library.nothingToExport'))
  if (!(await isWantedWithFaults(design, sewn))) throw notWanted()
  const root = await libraryRoot('designs')
  const { path, written } = await writeUnderFreeName(root, name, extension, (file) =>
    writeMachineFile(file, machineBlocks(objects, planned), hoopPlace(design)),
  )
  noteExportName(tab, name)
  if (failed.length)
    log.warn(`[library] ${failed.length} object(s) could not be stitched:`, JSON.stringify(failed))
  log.info(`[library] Design exported: ${path} (${written.stitchCount} stitches)`)
  return { path, ...written, skipped: failed.length }
}

/** The design itself keeps its file and its name. */
export async function saveAsTemplate(typed: string): Promise<string> {
  const name = libraryFileName(typed)
  if (!name) throw new Error(mainT('library.nameTemplate'))
  const design = (await openDesign()).bus.getState()
  if (!design.shapes.length) throw new Error(mainT('library.nothingToSave'))
  const root = await libraryRoot('templates')
  const { path } = await writeUnderFreeName(root, name, '.qndl', (file) =>
    saveQndl(file, { ...design, isTemplate: true }),
  )
  log.info(`[library] Template saved: ${path}`)
  return path
}

async function openDesign() {
  const tab = designTabs.active
  if (!(await readyToWrite(tab))) throw notWanted()
  return tab
}

/** The user thought better of it. */
const notWanted = () => new Error()
