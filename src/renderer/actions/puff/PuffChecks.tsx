import { objectNames } from '../../../shared/document/edits/object-names'
import { nameText } from '../../../shared/document/names'
import type { Shape } from '../../../shared/document/shape'
import { useDesign } from '../../document/open-designs'
import { selectObjects } from '../../editing/select'
import { Icon, type IconName } from '../../icons'
import { useTextMemo, useTranslation } from '../../localisation'
import { classes, tipAttributes } from '../../ui'
import { type CheckRow, checkRows } from './check-rows'
import styles from './PuffPanel.module.css'

const SIGNS: Readonly<Record<CheckRow['level'], IconName>> = { block: 'error', warn: 'warning', note: 'info' }

/** What would tear the foam of these objects or let it show. A press selects the objects that a row is about. */
export function PuffChecks({ shapes }: { shapes: readonly Shape[] }) {
  const { t } = useTranslation()
  const all = useDesign((design) => design.shapes)
  const textObjects = useDesign((design) => design.textObjects)
  const rows = useTextMemo(() => checkRows(shapes), [shapes])
  const names = useTextMemo(() => objectNames(all, textObjects), [all, textObjects])
  if (!rows.length) return null

  const who = (shapeIds: readonly string[]) => {
    const called = [...new Set(shapeIds.map((id) => names.get(id) ?? nameText('object')))]
    if (called.length <= 2) return called.join(', ')
    return t('app.puffToolPanel.vV2More', { v: called[0], v2: called.length - 1 })
  }
  return (
    <ul className={styles.checks}>
      {rows.map(({ level, message, shapeIds }) => (
        <li key={message}>
          <button
            type="button"
            className={classes(styles.check, styles[level])}
            {...tipAttributes({ tip: t('app.puffToolPanel.selectTheseObjects') })}
            onClick={() => selectObjects(shapeIds)}
          >
            <Icon name={SIGNS[level]} />
            <span>
              <b>{who(shapeIds)}</b> {message}
            </span>
          </button>
        </li>
      ))}
    </ul>
  )
}
