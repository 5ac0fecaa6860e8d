import type { convertOperations } from '../../bridge/convert'
import type { Handlers } from '../../bridge/operation'
import { onHeardChange, pushToWindow } from '../bridge'
import { desktop } from '../desktop'
import { pickFiles } from '../dialogs/pick-file'
import { about } from '../dialogs/subjects'
import { worded } from '../disk/file-error'
import { mainT } from '../localisation'
import { log } from '../log'
import { convertFile, droppedConvertFiles, findConvertFiles } from './convertible-files'
import { createHalts, type Halts } from './halts'
import { runConversion } from './run-conversion'

/** Of the run that is going. */
let halts: Halts | null = null

// A page that went away left nobody who could stop the run.
onHeardChange((name, heard) => {
  if (name === 'onConvertProgress' && !heard) halts?.cancel()
})

export const convertHandlers: Handlers<typeof convertOperations> = {
  async convertPickFiles() {
    const files = await pickFiles('stitchFile', mainT('convert.chooseFiles'))
    return Promise.all(files.map((file) => convertFile(file)))
  },
  async convertPickFolder(recursive) {
    const folder = await desktop.chooseFolder({
      ...(await about('machineFiles')),
      title: mainT('convert.chooseFolder'),
    })
    return folder ? { folder, ...(await worded(findConvertFiles(folder, recursive))) } : null
  },
  convertAddPaths: droppedConvertFiles,

  async convertStart(job) {
    if (halts) return { ok: false, error: mainT('app.convertScreen.conversionAlreadyRunning') }
    halts = createHalts((paused) => pushToWindow('onConvertProgress', { type: 'state', paused }))
    try {
      return await runConversion(job, halts, (progress) => {
        pushToWindow('onConvertProgress', progress)
        if (progress.type !== 'summary') return
        const { succeeded, failed, skipped, filesWritten } = progress
        log.info(
          `[convert] ${succeeded} converted, ${failed} failed, ${skipped} not started; ` +
            `${filesWritten} files written to ${job.outputFolder}`,
        )
      })
    } finally {
      halts = null
    }
  },
  convertPause: (paused) => halts?.pause(paused),
  convertCancel: () => halts?.cancel(),
  async convertReveal(filePath) {
    await desktop.revealFile(filePath)
  },
}
