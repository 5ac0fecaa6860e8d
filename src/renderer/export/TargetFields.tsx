/*
 * Lays out the folder row and the name row over an `ExportTarget` that the caller owns. Picked
 * folders and typed names go straight into that target, so this part keeps no state of its own.
 */
import { useTranslation } from '../localisation'
import { Row, TextField } from '../ui'
import styles from './ExportScreen.module.css'
import { FolderChoice } from './FolderChoice'
import type { ExportTarget } from './use-export'

/** The folder and the name of the files of an export. */
export function TargetFields({
  target: { folder, baseName, pickFolder, setBaseName },
  disabled,
  onEnter,
}: {
  target: ExportTarget
  disabled: boolean
  /**
   * Runs on Enter in the name field without a look at the folder or the name, so the caller
   * decides whether an export can start.
   */
  onEnter: () => void
}) {
  const { t } = useTranslation()
  return (
    <>
      <Row label={t('app.batchScreen.outputFolder')}>
        <FolderChoice folder={folder} disabled={disabled} onPick={pickFolder} />
      </Row>
      <Row label={t('app.exportDesignScreen.baseFilename')}>
        <TextField
          label={t('app.exportDesignScreen.baseFilename')}
          className={styles.name}
          placeholder={t('app.exportDesignScreen.design')}
          disabled={disabled}
          value={baseName}
          onChange={setBaseName}
          onKeyDown={({ key }) => key === 'Enter' && onEnter()}
        />
      </Row>
    </>
  )
}
