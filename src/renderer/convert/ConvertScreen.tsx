/*
 * Draws the converter: the queue of files, the settings beside it, and the buttons that start,
 * pause, cancel and close. The list and the run live in the conversion store, so reopening the
 * screen finds them as they were; only the window's size is kept here. The store's flags decide
 * which buttons work. During a run the screen refuses to close, and the buttons that add or clear
 * files are disabled.
 */
import { useEffect, useState } from 'react'
import { appBridge } from '../bridge'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { useTranslation } from '../localisation'
import { Button, IconButton, Notice, Screen } from '../ui'
import { chooseFiles, chooseFolder } from './add-files'
import { ConvertRail } from './ConvertRail'
import styles from './ConvertScreen.module.css'
import {
  clearFiles,
  conversion,
  convertObstacle,
  startConversion,
  stopConversion,
  takeUsualFolder,
  togglePause,
  useConversion,
} from './conversion'
import { convertPreferences } from './convert-preferences'
import { FileList } from './FileList'
import { RunStatus } from './RunStatus'

/** Turns machine files into files of other formats, many at a time. */
export function ConvertScreen({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  useHelpContext('convert')
  // Taking the whole state redraws the screen at each change in the store. The obstacle below
  // depends on that, because getState alone doesn't subscribe to anything.
  const { files, scanNote, isRunning, isPaused, isStopping } = useConversion((state) => state)
  const { formats } = convertPreferences.use()
  // The first obstacle found wins, in the order run, files, formats, folder: with 3 files, no
  // format and no folder, the user is told about the format. The key disables Start and also names
  // its tip; null enables it.
  const obstacle = convertObstacle(conversion.getState(), formats.length)
  const [isMaximised, setIsMaximised] = useState(false)
  // Runs once for each opening. The start error and the note of the last search belong to the
  // earlier visit and are dropped, while files, statuses and summary stay.
  useEffect(() => {
    conversion.setState({ startError: null, scanNote: null })
    // Fills in the export folder only while no folder is set, so a destination chosen earlier
    // survives reopening.
    takeUsualFolder()
    // The returned value becomes the effect's cleanup and has to end the subscription, or each
    // opening would leave a listener behind.
    return appBridge.onOutputConfigChanged(takeUsualFolder)
  }, [])

  // Explains both Cancel and Pause while no run is going.
  const nothingRuns = t('app.convertScreen.nothingIsRunning')
  // The guard in onClose makes closing do nothing during a run, and closeTip says why. Cancel and
  // Pause are also disabled once stopping has been asked for, as the files in hand are still being
  // finished. The count in the bar multiplies files by formats: 3 files and 2 formats promise 6
  // outputs.
  return (
    <Screen
      title={t('app.convertScreen.convertEmbroideryFiles')}
      icon="menuConvert"
      framed={!isMaximised}
      onClose={() => !isRunning && onClose()}
      closeTip={isRunning ? t('app.convertScreen.stopConversionBeforeClosing') : undefined}
      tools={
        <>
          <span className={styles.subtitle}>{t('app.convertScreen.subtitle')}</span>
          <LearnLink id="convert" />
          <IconButton
            icon={isMaximised ? 'restore' : 'maximise'}
            size="large"
            label={t(`app.convertScreen.${isMaximised ? 'restore' : 'maximise'}ConverterWindow`)}
            tip={t(`app.convertScreen.${isMaximised ? 'restore' : 'maximise'}`)}
            onClick={() => setIsMaximised(!isMaximised)}
          />
        </>
      }
      aside={<RunStatus />}
      actions={
        <>
          <Button size="large" disabled={isRunning} onClick={onClose}>
            {t('app.preflightPanel.close')}
          </Button>
          <Button
            size="large"
            icon="stop"
            disabled={!isRunning || isStopping}
            tip={isRunning ? t('app.convertScreen.stopAfterCurrentFileFinishes') : nothingRuns}
            onClick={stopConversion}
          >
            {t(isStopping ? 'app.batchScreen.stopping' : 'app.uiToolPanel.cancel')}
          </Button>
          <Button
            size="large"
            icon={isPaused ? 'play' : 'pause'}
            disabled={!isRunning || isStopping}
            tip={
              isRunning
                ? t(`app.convertScreen.${isPaused ? 'continueConverting' : 'pauseAfterCurrentFileFinishes'}`)
                : nothingRuns
            }
            onClick={togglePause}
          >
            {t(`app.convertScreen.${isPaused ? 'resume' : 'pause'}`)}
          </Button>
          <Button
            size="large"
            look="primary"
            icon="play"
            disabled={!!obstacle}
            tip={t(`app.convertScreen.${obstacle ?? 'startConverting'}`)}
            onClick={startConversion}
          >
            {t('app.convertScreen.start')}
          </Button>
        </>
      }
    >
      <div className={styles.room}>
        <div className={styles.queue}>
          <div className={styles.bar}>
            <Button icon="document" disabled={isRunning} data-first-focus onClick={chooseFiles}>
              {t('app.convertScreen.addFiles')}
            </Button>
            <Button icon="folder" disabled={isRunning} onClick={chooseFolder}>
              {t('app.convertScreen.addFolder')}
            </Button>
            <span className={styles.count}>
              {files.length
                ? t('app.convertScreen.filesToOutputs', {
                    files: t('app.convertScreen.fileCount', { count: files.length }),
                    outputs: t('app.convertScreen.outputCount', { count: files.length * formats.length }),
                  })
                : t('app.convertScreen.noFilesSelected')}
            </span>
            <Button look="quiet" disabled={isRunning || !files.length} onClick={clearFiles}>
              {t('app.convertScreen.clear')}
            </Button>
          </div>
          {scanNote && <Notice>{scanNote}</Notice>}
          <FileList />
        </div>
        <ConvertRail />
      </div>
    </Screen>
  )
}
