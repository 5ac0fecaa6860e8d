import { useTranslation } from '../localisation'
import { Button, tipAttributes } from '../ui'
import styles from './FolderChoice.module.css'

interface FolderChoiceProps {
  folder: string | null
  /** What stands there while there is no folder. */
  none?: string
  disabled?: boolean
  onPick: () => void
}

/** A folder for the files of a run, and the button that chooses another. */
export function FolderChoice({ folder, none, disabled, onPick }: FolderChoiceProps) {
  const { t } = useTranslation()
  return (
    <div className={styles.choice}>
      <span className={styles.folder} {...tipAttributes({ tip: folder ?? undefined })}>
        {folder ?? none ?? t('app.batchScreen.noFolderSelected')}
      </span>
      <Button icon="folder" data-first-focus={folder ? undefined : true} disabled={disabled} onClick={onPick}>
        {t('app.exportDesignScreen.browse')}
      </Button>
    </div>
  )
}
