/*
 * Draws one file of the queue with its details, its fault, its outputs and a sign for the result.
 * All of it is derived from the file and its status entry at each drawing. Because of memo, a
 * redraw of the list passes over rows whose file and status are still the same objects.
 */
import { memo } from 'react'
import type { ConvertFile, ConvertFileStatus } from '../../bridge/convert'
import { fileSize } from '../../shared/localisation'
import { Icon, type IconName } from '../icons'
import { useTranslation } from '../localisation'
import { IconButton, Spinner, tipAttributes } from '../ui'
import { removeFile } from './conversion'
import styles from './FileList.module.css'
import { FilePicture } from './FilePicture'
import { Outputs } from './Outputs'

/**
 * Other statuses have no sign; a file being converted shows a spinner instead.
 */
const SIGNS: Partial<Record<ConvertFileStatus['status'], IconName>> = { done: 'success', failed: 'error' }

interface FileRowProps {
  file: ConvertFile
  /** Missing while the file waits. */
  state?: ConvertFileStatus
}

/** A file of the list, with what came of it. */
export const FileRow = memo(function FileRow({ file, state }: FileRowProps) {
  const { t } = useTranslation()
  const { filePath, fileName, ext, bytes } = file
  // A waiting file has no state, so each of these is undefined and outputs is empty.
  const { status, error, outputs = [], sourceStitches, sourceColors } = state ?? {}
  const missing = outputs.find(({ ok }) => !ok)
  // An error of the whole file comes first, then that of the first failed output, or a general
  // text if that output gives none.
  const fault = error ?? (missing && (missing.error || t('app.convertScreen.failed')))
  // If a file is done but one of its two outputs failed, it counts as partial and gets the warning
  // sign, not the success one.
  const isPartial = status === 'done' && fault !== undefined
  const sign = isPartial ? 'warning' : status && SIGNS[status]
  // Comparing with undefined keeps a count of 0 visible; the false entries are filtered out before
  // joining.
  const details = [
    `.${ext}`,
    fileSize(bytes),
    sourceStitches !== undefined && t('app.convertScreen.tolocalestringSt', { count: sourceStitches }),
    sourceColors !== undefined && t('app.convertScreen.sourcecolorsCol', { sourceColors }),
  ]
  return (
    <li className={styles.file} data-status={isPartial ? 'partial' : status}>
      <FilePicture filePath={filePath} ext={ext} />
      <div className={styles.words}>
        <div className={styles.name} {...tipAttributes({ tip: filePath })}>
          {fileName}
        </div>
        <div className={styles.details}>{details.filter(Boolean).join(' · ')}</div>
        {fault && <div className={styles.error}>{fault}</div>}
        {outputs.length > 0 && <Outputs outputs={outputs} />}
      </div>
      <span className={styles.sign}>
        {status === 'converting' && <Spinner />}
        {sign && <Icon name={sign} />}
      </span>
      <IconButton
        icon="close"
        size="small"
        className={styles.remove}
        label={t('app.convertScreen.removeList')}
        onClick={() => removeFile(filePath)}
      />
    </li>
  )
})
