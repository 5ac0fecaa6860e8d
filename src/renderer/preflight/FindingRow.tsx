import { findingRemedy, groupMessage } from '../../shared/preflight/finding-texts'
import type { FindingGroup } from '../../shared/preflight/findings'
import { useTranslation } from '../localisation'
import { classes, tipAttributes } from '../ui'
import styles from './FindingRow.module.css'
import { SeverityIcon } from './SeverityIcon'
import { showFinding } from './show-finding'

/** All findings of one kind. A press shows their objects on the canvas. */
export function FindingRow({ group }: { group: FindingGroup }) {
  const { t } = useTranslation()
  const { code, severity, shapeIds, first } = group
  const { length } = shapeIds
  const words = (
    <>
      <SeverityIcon severity={severity} />
      <span className={styles.words}>
        <strong>{groupMessage(group)}</strong>
        <span>{findingRemedy(first)}</span>
      </span>
    </>
  )
  const tip =
    length > 1
      ? t('app.preflightPanel.selectLengthObjectsProblemShow', { length })
      : t('app.preflightPanel.selectObjectShowCanvas')
  return (
    <li data-code={code} data-severity={severity}>
      {length ? (
        <button
          type="button"
          className={classes(styles.row, styles.leads)}
          onClick={({ currentTarget }) => showFinding(group, panelWidth(currentTarget))}
          {...tipAttributes({ tip })}
        >
          {words}
        </button>
      ) : (
        <div className={styles.row}>{words}</div>
      )}
    </li>
  )
}

const panelWidth = (row: Element) => row.closest('[role="dialog"]')?.getBoundingClientRect().width ?? 0
