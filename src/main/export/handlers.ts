import type { exportOperations } from '../../bridge/export'
import type { Handlers } from '../../bridge/operation'
import { readWholeFile } from '../../node/read-file'
import { cleanBaseName } from '../../shared/export/file-names'
import { pictureDataUrl } from '../design-file/embedded-picture'
import { desktop } from '../desktop'
import { about } from '../dialogs/subjects'
import { worded } from '../disk/file-error'
import { takeAsFile } from '../files/save'
import { printedLetters } from '../fonts/printed-letters'
import { mainT } from '../localisation'
import { log } from '../log'
import { readyToWrite } from '../machine-files/ready-to-write'
import { designTabs } from '../tabs/open-designs'
import { noteExportName } from '../tabs/tab-operations'
import { doExport } from './export-as'
import { runExportSet } from './export-set'
import { exportSetConfig, setExportSetConfig } from './export-set-sizes'
import { exportHandedOver, exportPngToFolder, PDF, PNG, SVG } from './handed-over'
import { runMultiFormatExport } from './multi-format'
import { doSetOutputFolder, outputConfig } from './output-folder'

/** What the window can show: it tries each one before it is taken. */
const LOGO_EXTENSIONS = ['png', 'jpg', 'jpeg', 'svg', 'webp', 'gif', 'bmp', 'avif']

export const exportHandlers: Handlers<typeof exportOperations> = {
  async fileExport() {
    await doExport()
    return { ok: true }
  },
  async exportDesignMulti(wanted) {
    const tab = designTabs.active
    if (!(await readyToWrite(tab))) return { ok: false, files: [], skipped: [] }
    const { state, mark } = tab.bus.savePoint()
    const answer = await runMultiFormatExport(state, wanted)
    const design = answer.files.find(({ format, path }) => format === 'qndl' && path)
    if (design) await takeAsFile(tab, design.path!, mark)
    if (writtenIn(answer.files)) noteExportName(tab, cleanBaseName(wanted.baseName))
    log.info(`[export] ${writtenOf(answer.files)} files written to ${wanted.outputFolder}`)
    return answer
  },
  async exportSet({ baseName, ...wanted }) {
    const tab = designTabs.active
    if (!(await readyToWrite(tab))) return { ok: false, files: [] }
    const name = baseName.trim() ? cleanBaseName(baseName) : tab.exportStem
    const answer = await runExportSet(tab.bus.getState(), { ...wanted, baseName: name })
    if (writtenIn(answer.files)) noteExportName(tab, name)
    log.info(`[export-set] Exported ${writtenOf(answer.files)} sizes to ${wanted.outputFolder}`)
    return answer
  },
  getExportSetConfig: () => exportSetConfig,
  setExportSetConfig,

  exportPng: (dataUrl, name) => exportHandedOver(PNG, dataUrl, name),
  exportPdf: (base64, name) => exportHandedOver(PDF, base64, name),
  exportVectorSvg: (svg, name) => exportHandedOver(SVG, svg, name),
  async pickLogo() {
    const file = await desktop.chooseFile({
      ...(await about('pictures')),
      title: mainT('files.pickImage'),
      filters: [{ name: mainT('files.filterImages'), extensions: LOGO_EXTENSIONS }],
    })
    return file && pictureDataUrl(file, await worded(readWholeFile(file)))
  },
  printedLetters,
  exportPngToFolder,

  batchPickFolder: async (files) =>
    desktop.chooseFolder({ ...(await about(files)), title: mainT('files.titleSelectFolder') }),
  getOutputConfig: () => outputConfig,
  async pickOutputFolder() {
    await doSetOutputFolder(false)
    return outputConfig
  },
}

const writtenIn = (files: readonly { path?: string }[]) => files.filter(({ path }) => path).length
const writtenOf = (files: readonly { path?: string }[]) => `${writtenIn(files)}/${files.length}`
