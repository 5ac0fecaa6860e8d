/*
 * Builds the settings page for files: the output folder, the two library folders and the formats
 * to export. The folders live in the app behind `appBridge`, so each part asks for them when it
 * mounts and keeps a copy for display. The formats are an ordinary preference.
 */
import { useEffect, useState } from 'react'
import type { LibraryFolders, LibraryKind } from '../../bridge/user-library'
import { appBridge } from '../bridge'
import { useTranslation } from '../localisation'
import { FormatChoice } from '../machine-files/FormatChoice'
import { Button } from '../ui'
import { Setting, SettingsCard } from './Setting'
import { usePreference } from './use-preference'

export function FilesPage() {
  const { t } = useTranslation()
  const [formats, setFormats] = usePreference('exportFormats')
  return (
    <>
      <SettingsCard>
        <OutputFolder />
        <LibraryFolderRows />
      </SettingsCard>
      <SettingsCard title={t('settings.files.exportFormats')}>
        <Setting label={t('settings.files.exportFormatsHint')} stacked>
          <FormatChoice formats={formats} onChange={setFormats} />
        </Setting>
      </SettingsCard>
    </>
  )
}

function OutputFolder() {
  const { t } = useTranslation()
  const [folder, setFolder] = useState<string | null>(null)
  useEffect(() => {
    // Listening starts before the present folder is asked for, so a change in between is not
    // missed.
    const stop = appBridge.onOutputConfigChanged(({ outputFolder }) => setFolder(outputFolder))
    appBridge.getOutputConfig().then(
      ({ outputFolder }) => setFolder(outputFolder),
      (error) => console.error('[settings] The output folder is not known:', error),
    )
    // Ends the listening when the page is left.
    return stop
  }, [])
  // The result of `pickOutputFolder` is not used: a newly chosen folder gets here through the
  // listener.
  return (
    <Setting isGroup label={t('settings.files.outputFolder')} hint={folder ?? t('settings.files.notChosen')}>
      <Button icon="folder" onClick={() => void appBridge.pickOutputFolder()}>
        {t('settings.files.choose')}
      </Button>
    </Setting>
  )
}

function LibraryFolderRows() {
  const { t } = useTranslation()
  const [folders, setFolders] = useState<LibraryFolders | null>(null)
  useEffect(() => {
    appBridge
      .userLibraryFolders()
      .then(setFolders, (error) => console.error('[settings] The library folders are not known:', error))
  }, [])
  // The rows stay away until the folders are known, and also when the request fails, which is only
  // logged.
  if (!folders) return null
  // There is no listener for these folders, so the answer of the picker becomes the new state. It
  // replaces the whole object and therefore has to hold both folders, whichever `kind` was chosen.
  const choose = (kind: LibraryKind) => (
    <Button icon="folder" onClick={async () => setFolders(await appBridge.userLibraryPickFolder(kind))}>
      {t('settings.files.choose')}
    </Button>
  )
  return (
    <>
      <Setting isGroup label={t('settings.files.designsFolder')} hint={folders.designsFolder}>
        {choose('designs')}
      </Setting>
      <Setting isGroup label={t('settings.files.templatesFolder')} hint={folders.templatesFolder}>
        {choose('templates')}
      </Setting>
    </>
  )
}
