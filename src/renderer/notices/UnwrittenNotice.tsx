import { useEffect, useState } from 'react'
import type { Unwritten } from '../../bridge/files'
import { appBridge } from '../bridge'
import { useTranslation } from '../localisation'
import { Notice } from '../ui'

/** Tells, for as long as it lasts, that the disk doesn't take what keeps the user's work safe. */
export function UnwrittenNotice() {
  const { t } = useTranslation()
  const [unwritten, setUnwritten] = useState<Unwritten | null>(null)
  useEffect(() => appBridge.onUnwritten(setUnwritten), [])
  if (!unwritten) return null
  const { what, reason } = unwritten
  return (
    <Notice floating kind="warning" title={t(`app.unwrittenNotice.${what}`)}>
      {t(`app.unwrittenNotice.${what}Reason`, { reason })}
    </Notice>
  )
}
