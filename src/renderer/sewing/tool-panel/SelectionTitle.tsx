import { objectNames } from '../../../shared/document/edits/object-names'
import type { Shape } from '../../../shared/document/shape'
import { useDesign } from '../../document/open-designs'
import { useTextMemo, useTranslation } from '../../localisation'
import { tipAttributes } from '../../ui'
import styles from './ToolPanel.module.css'

/** What the properties below belong to. */
export function SelectionTitle({ shapes }: { shapes: readonly Shape[] }) {
  const { t } = useTranslation()
  const all = useDesign((design) => design.shapes)
  const textObjects = useDesign((design) => design.textObjects)
  const only = shapes.length === 1 ? shapes[0].id : null
  const name = useTextMemo(() => only && objectNames(all, textObjects).get(only), [only, all, textObjects])
  const context =
    name ??
    (shapes.length ? t('app.toolPanel.nObjects', { n: shapes.length }) : t('app.toolPanel.noSelection'))
  return (
    <header className={styles.title}>
      <h2>{t('app.toolPanel.properties')}</h2>
      <span {...tipAttributes({ tip: context })}>{context}</span>
    </header>
  )
}
