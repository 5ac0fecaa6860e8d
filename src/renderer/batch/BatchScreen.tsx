import { useState } from 'react'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { useTranslation } from '../localisation'
import { Button, Dialog, Notice } from '../ui'
import { BatchFiles } from './BatchFiles'
import styles from './BatchScreen.module.css'
import { BatchSettings } from './BatchSettings'
import { beginAnew, startBatch, stopBatch, useBatch } from './batch-run'

/** Makes designs of all pictures and drawings in a folder. */
export function BatchScreen({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  useHelpContext('batch')
  useState(beginAnew)
  const state = useBatch()
  const { files, summary, isRunning, isStopping, startError, inputFolder, outputFolder } = state
  const hasBegun = files.length > 0 || summary !== null
  const hasFolders = !!inputFolder && !!outputFolder

  return (
    <Dialog
      title={t('app.batchScreen.batchDigitizeFolder')}
      icon="picture"
      width={640}
      onClose={() => !isRunning && onClose()}
      aside={
        <>
          {!hasFolders && t('app.batchScreen.chooseInputFolderOutputFolder')}
          <LearnLink id="batch" compact />
        </>
      }
      actions={
        !hasBegun ? (
          <Button
            size="large"
            look="primary"
            data-first-focus
            disabled={!hasFolders || isRunning}
            tip={t(
              `app.batchScreen.${hasFolders ? 'digitizeEveryImageInputFolder' : 'chooseInputFolderOutputFolder'}`,
            )}
            onClick={startBatch}
          >
            {t('app.batchScreen.start')}
          </Button>
        ) : isRunning ? (
          <Button size="large" icon="stop" disabled={isStopping} onClick={stopBatch}>
            {t(isStopping ? 'app.batchScreen.stopping' : 'app.uiToolPanel.cancel')}
          </Button>
        ) : (
          <Button size="large" look="primary" onClick={onClose}>
            {t('app.preflightPanel.close')}
          </Button>
        )
      }
    >
      <div className={styles.content}>
        {hasBegun ? <BatchFiles {...state} /> : <BatchSettings {...state} />}
        {startError && <Notice kind="error">{startError}</Notice>}
      </div>
    </Dialog>
  )
}
