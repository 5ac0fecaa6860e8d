import { useAreLettersLate } from '../document/late-letters'
import { useTranslation } from '../localisation'
import { Notice } from '../ui'

/** Tells why a word doesn't show what was typed, for as long as it doesn't. */
export function LateLettersNotice() {
  const { t } = useTranslation()
  if (!useAreLettersLate()) return null
  return (
    <Notice floating title={t('app.lateLettersNotice.title')}>
      {t('app.lateLettersNotice.goOn')}
    </Notice>
  )
}
