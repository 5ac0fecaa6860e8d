import { appBridge } from '../bridge'
import { useTranslation } from '../localisation'
import { Button } from '../ui'
import { type GuideId, guideOf, guideTitle, type HelpTopic } from './guides'
import { useHasGuides } from './has-guides'

interface LearnLinkProps {
  id?: HelpTopic
  /** In place of the topic. */
  guide?: GuideId
  /** In place of the guide's title. */
  label?: string
  /** No title. */
  compact?: boolean
  /** Leads to the index of the guides. */
  toIndex?: boolean
}

/** Opens the learning guide of a topic in the browser. Nothing is drawn while there are no guides on the web. */
export function LearnLink({ id, guide: told, label, compact, toIndex }: LearnLinkProps) {
  const { t } = useTranslation()
  const hasGuides = useHasGuides()
  if (!hasGuides) return null
  const guide = toIndex ? null : (told ?? (id ? guideOf(id) : null))
  const title = guide ? guideTitle(guide) : ''
  const own = guide ? t('help.guideLink', { title }) : t('help.guidesLink')
  return (
    <Button
      look="quiet"
      size="small"
      tip={guide ? t('help.guideTitle', { title }) : t('help.guidesTitle')}
      onClick={() => appBridge.openGuide(guide)}
    >
      {label ?? (compact && guide ? t('help.guideShort') : own)}
    </Button>
  )
}
