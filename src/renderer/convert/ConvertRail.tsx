/*
 * Draws the settings beside the file queue: formats, destination folder and toggles. Preferences
 * and the state of the run come from two separate stores, and changes go back through their
 * functions, so nothing is kept here. A run locks the format chips, the folder and the toggles
 * together.
 */
import { FolderChoice } from '../export/FolderChoice'
import { useTranslation } from '../localisation'
import { AttrGroup, ScreenRail, Toggle } from '../ui'
import styles from './ConvertRail.module.css'
import { pickOutputFolder, useConversion } from './conversion'
import { changeConvertPreferences, convertPreferences } from './convert-preferences'
import { FormatChips } from './FormatChips'

/**
 * Keys are preference names, values the endings of their text keys. The toggles appear in the
 * order of these keys, so an entry added here needs a boolean preference and a text of its own.
 */
const OPTIONS = {
  recursive: 'includeSubFolders',
  preserveStructure: 'keepFolderStructure',
  folderPerFormat: 'subFolderPerOutputFormat',
  overwrite: 'overwriteExistingFiles',
} as const

/** What the files become, and where they go. */
export function ConvertRail() {
  const { t } = useTranslation()
  const preferences = convertPreferences.use()
  // Picking single fields keeps the rail from redrawing each time progress comes in.
  const outputFolder = useConversion((state) => state.outputFolder)
  const isRunning = useConversion((state) => state.isRunning)
  return (
    <ScreenRail className={styles.rail}>
      <AttrGroup title={t('app.convertScreen.outputFormats')}>
        <FormatChips disabled={isRunning} />
      </AttrGroup>
      <AttrGroup title={t('app.convertScreen.destinationFolder')}>
        <FolderChoice
          folder={outputFolder}
          none={t('app.convertScreen.noFolderChosen')}
          disabled={isRunning}
          onPick={pickOutputFolder}
        />
      </AttrGroup>
      <AttrGroup title={t('app.convertScreen.options')}>
        {(Object.keys(OPTIONS) as (keyof typeof OPTIONS)[]).map((option) => (
          <Toggle
            key={option}
            row
            label={t(`app.convertScreen.${OPTIONS[option]}`)}
            checked={preferences[option]}
            disabled={isRunning}
            onChange={(on) => changeConvertPreferences({ [option]: on })}
          />
        ))}
        <p className={styles.hint}>{t('app.convertScreen.hint')}</p>
      </AttrGroup>
    </ScreenRail>
  )
}
