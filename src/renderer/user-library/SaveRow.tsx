import { useState } from 'react'
import { EXPORT_FORMATS, usualFormat } from '../../shared/machine-files/formats'
import { useDesign } from '../document/open-designs'
import { useTranslation } from '../localisation'
import { getPreferences } from '../preferences/preferences'
import { Button, Select, TextField, tipAttributes } from '../ui'
import { saveOpenDesign } from './library-changes'
import styles from './UserLibraryScreen.module.css'
import type { Library } from './use-library'

const FORMATS = EXPORT_FORMATS.map(({ id, name }) => ({ value: id, label: name }))

/** Puts the open design into the library. */
export function SaveRow({ library }: { library: Library }) {
  const { t } = useTranslation()
  const [typed, setTyped] = useState<string | null>(null)
  const [format, setFormat] = useState<string>(() => usualFormat(getPreferences().exportFormats).id)
  const [isBusy, setIsBusy] = useState(false)
  const hasObjects = useDesign(({ shapes }) => shapes.length > 0)
  const { kind, suggestedName } = library
  const isDesigns = kind === 'designs'
  const name = typed ?? suggestedName

  const save = async () => {
    if (isBusy || !hasObjects) return
    setIsBusy(true)
    library.change({ note: null })
    await library.run(
      saveOpenDesign(kind, name, format),
      isDesigns ? 'library.exportError' : 'library.saveTemplateError',
    )
    setIsBusy(false)
  }
  return (
    <div className={styles.save}>
      <span
        className={styles.saveLabel}
        {...tipAttributes({
          tip: t(isDesigns ? 'library.saveLabelTipDesigns' : 'library.saveLabelTipTemplates'),
        })}
      >
        {t(isDesigns ? 'library.saveLabelDesigns' : 'library.saveLabelTemplates')}
      </span>
      <span className={styles.shortLabel} aria-hidden>
        {t('library.namePlaceholder')}
      </span>
      <TextField
        label={t('library.namePlaceholder')}
        placeholder={t('library.namePlaceholder')}
        className={styles.saveName}
        value={name}
        onChange={setTyped}
        onKeyDown={({ key }) => key === 'Enter' && save()}
      />
      {isDesigns && (
        <Select
          label={t('library.formatTip')}
          tip={t('library.formatTip')}
          options={FORMATS}
          value={format}
          onChange={setFormat}
        />
      )}
      <Button
        disabled={isBusy || !hasObjects}
        tip={hasObjects ? undefined : t('library.emptyDesignTip')}
        onClick={save}
      >
        {t(isBusy ? 'library.working' : isDesigns ? 'library.exportDesign' : 'library.saveTemplate')}
      </Button>
    </div>
  )
}
