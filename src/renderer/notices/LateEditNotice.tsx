import { useIsEditLate } from '../document/edits-in-turn'
import { useTranslation } from '../localisation'
import { Notice } from '../ui'

/** Tells why nothing comes of what the user does, for as long as nothing does. */
export function LateEditNotice() {
  const { t } = useTranslation()
  if (!useIsEditLate()) return null
  return (
    <Notice floating title={t('app.lateEditNotice.title')}>
      {t('app.lateEditNotice.goOn')}
    </Notice>
  )
}
