import type { Shape } from '../../../shared/document/shape'
import { useTranslation } from '../../localisation'
import { tipAttributes } from '../../ui'
import styles from './ToolPanel.module.css'

/** What the properties below belong to. */
export function SelectionTitle({ shapes }: { shapes: readonly Shape[] }) {
  const { t } = useTranslation()
  const [only] = shapes
  const context = !only
    ? t('app.toolPanel.noSelection')
    : shapes.length > 1
      ? `${shapes.length} objects`
      : only.name
        ? `"${only.name}"`
        : t(`app.toolLabel.${kindOf(only)}`)
  return (
    <header className={styles.title}>
      <h2>{t('app.toolPanel.properties')}</h2>
      <span {...tipAttributes({ tip: context })}>{context}</span>
    </header>
  )
}

/** Areas are called by the tool that draws them. */
function kindOf({ type, punchBlock }: Shape) {
  if (type === 'straightBlock') return punchBlock ? 'straightBlock' : 'closedStraightLine'
  if (type === 'curvedBlock') return punchBlock ? 'curvedBlock' : 'closedCurve'
  return type
}
