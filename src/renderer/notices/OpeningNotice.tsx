import { useEffect, useState } from 'react'
import { appBridge } from '../bridge'
import { useTranslation } from '../localisation'
import { Button, Notice } from '../ui'

export function OpeningNotice() {
  const { t } = useTranslation()
  const [opening, setOpening] = useState<{ file: string; canStop: boolean; isOrdering?: true } | null>(null)
  useEffect(
    () =>
      appBridge.onOpening((file, canStop, isOrdering) =>
        setOpening(file ? { file, canStop, isOrdering } : null),
      ),
    [],
  )
  if (!opening) return null
  const stop = (
    <Button size="small" onClick={() => appBridge.stopOpening()}>
      {t('dialogs.cancel')}
    </Button>
  )
  return (
    <Notice
      floating
      title={t(opening.isOrdering ? 'app.openingNotice.ordering' : 'app.openingNotice.title', {
        file: opening.file,
      })}
      actions={opening.canStop && stop}
    />
  )
}
