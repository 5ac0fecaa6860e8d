import { useTranslation } from '../localisation'
import { Notice } from '../ui'
import { useUnwritten } from './unwritten'

/** Tells, for as long as it lasts, that the disk doesn't take what keeps the user's work safe. */
export function UnwrittenNotice({ floating }: { floating?: boolean }) {
  const { t } = useTranslation()
  const unwritten = useUnwritten()
  if (!unwritten) return null
  const { what, reason } = unwritten
  return (
    <Notice floating={floating} kind="warning" title={t(`app.unwrittenNotice.${what}`)}>
      {t(`app.unwrittenNotice.${what}Reason`, { reason })}
    </Notice>
  )
}
