import { useState } from 'react'
import { useTranslation } from '../localisation'
import { Button, TextField } from '../ui'
import styles from './MonogramScreen.module.css'
import { MY_MONOGRAM_NAME_MAX } from './saved-monograms'

interface SaveAsTemplateProps {
  /** Offered as the name. */
  label: string
  onSave: (name: string) => void
}

/** A button that makes room for a name when it is pressed. */
export function SaveAsTemplate({ label, onSave }: SaveAsTemplateProps) {
  const { t } = useTranslation()
  const [name, setName] = useState<string | null>(null)
  if (name === null) {
    return (
      <Button tip={t('monogram.saveTemplateTitle')} onClick={() => setName(label)}>
        {t('monogram.saveAsTemplate')}
      </Button>
    )
  }
  return (
    <form
      className={styles.save}
      onSubmit={(event) => {
        event.preventDefault()
        if (!name.trim()) return
        onSave(name)
        setName(null)
      }}
      onKeyDown={(event) => {
        if (event.key !== 'Escape') return
        // the screen stays open
        event.stopPropagation()
        setName(null)
      }}
    >
      <TextField
        autoFocus
        label={t('monogram.templateName')}
        placeholder={t('monogram.templateName')}
        maxLength={MY_MONOGRAM_NAME_MAX}
        value={name}
        onChange={setName}
      />
      <Button type="submit" disabled={!name.trim()}>
        {t('monogram.save')}
      </Button>
      <Button look="quiet" onClick={() => setName(null)}>
        {t('monogram.cancel')}
      </Button>
    </form>
  )
}
