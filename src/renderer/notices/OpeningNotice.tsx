import { useEffect, useState } from 'react'
import { appBridge } from '../bridge'
import { useTranslation } from '../localisation'
import { Notice } from '../ui'

export function OpeningNotice() {
  const { t } = useTranslation()
  const [file, setFile] = useState<string | null>(null)
  useEffect(() => appBridge.onOpening(setFile), [])
  return file && <Notice floating title={t('app.openingNotice.title', { file })} />
}
