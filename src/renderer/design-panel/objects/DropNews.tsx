import type { DesignRow } from '../../../shared/document/edits/design-rows'
import type { DesignFigures } from '../../../shared/machine-files/figures'
import { useTranslation } from '../../localisation'
import { useOrderFigures, useWholeFigures } from '../../stitches/whole-design'
import { classes, useLayer } from '../../ui'
import styles from './DropNews.module.css'
import type { DropPlace } from './drop-place'
import { rowName } from './row-words'

interface DropNewsProps {
  rows: readonly DesignRow[]
  place: DropPlace
  /** Of the line that marks the place, from the top of the list's frame. */
  top: number
  onCancel: () => void
}

/** Beside the line where dragged rows would land: what sews before them, and what the new order costs. */
export function DropNews({ rows, place: { order, after, before }, top, onCancel }: DropNewsProps) {
  const { t } = useTranslation()
  useLayer({ sharesKeys: true, onEscape: onCancel })
  const { figures: now } = useWholeFigures()
  const then = useOrderFigures(order)
  const at = rows.findIndex(({ ids }) => after !== null && ids.includes(after))
  const landing =
    at < 0
      ? t('app.activeDesignPanel.sewsFirst')
      : before === null
        ? t('app.activeDesignPanel.sewsLast')
        : t('app.activeDesignPanel.sewsAfter', { row: at + 1, name: rowName(rows[at]) })
  return (
    <div className={styles.news} style={{ top }} role="status">
      <strong>{landing}</strong>
      <Change label={t('app.designInfoBar.changes')} figure="colourChanges" now={now} then={then} />
      <Change label={t('app.designInfoBar.trims')} figure="trims" now={now} then={then} />
    </div>
  )
}

interface ChangeProps {
  label: string
  figure: 'colourChanges' | 'trims'
  now: DesignFigures | null
  then: DesignFigures | null
}

function Change({ label, figure, now, then }: ChangeProps) {
  const more = now && then ? then[figure] - now[figure] : 0
  return (
    <span className={classes(styles.change, more < 0 && styles.better, more > 0 && styles.worse)}>
      <span>{label}</span>
      <span>
        {now?.[figure] ?? '…'} {(!then || more !== 0) && `→ ${then?.[figure] ?? '…'}`}
      </span>
    </span>
  )
}
