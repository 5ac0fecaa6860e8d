import { letteringRowText } from '../../../shared/document/edits/design-rows'
import { objectNames } from '../../../shared/document/edits/object-names'
import { wordShown } from '../../../shared/document/edits/shadows'
import { objectCount } from '../../../shared/document/edits/words'
import { nameText } from '../../../shared/document/names'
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
  const n = objectCount(shapes)
  const { textGroupId = '' } = shapes[0] ?? {}
  const word = n === 1 && textObjects.find(({ id }) => id === wordShown(textGroupId))
  const context =
    name ??
    (word
      ? nameText(word.id === textGroupId ? 'quotedWord' : 'shadowOf', { word: letteringRowText(word.text) })
      : n
        ? t('app.toolPanel.nObjects', { n })
        : t('app.toolPanel.noSelection'))
  return (
    <header className={styles.title}>
      <h2>{t('app.toolPanel.properties')}</h2>
      <span aria-live="polite" {...tipAttributes({ tip: context })}>
        {context}
      </span>
    </header>
  )
}
