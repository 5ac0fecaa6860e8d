import { nameText } from '../../../shared/document/names'
import { edit } from '../../document/edits'
import { Icon } from '../../icons'
import { useTranslation } from '../../localisation'
import { classes, RowIcon, tipAttributes } from '../../ui'
import type { HaltItem } from './list-items'
import styles from './ObjectList.module.css'

export const takeOffHalt = ({ lines }: HaltItem): void =>
  void edit({ type: 'SetHalt', payload: { shapeIds: lines, haltAfter: null } })

/** Says under a line what the user does there while the machine waits. */
export function HaltRow({ item, isTabStop }: { item: HaltItem; isTabStop: boolean }) {
  const { t } = useTranslation()
  const { key, task, top, height } = item
  const name = nameText(task)
  return (
    <div
      role="option"
      data-key={key}
      className={styles.halt}
      style={{ top, height }}
      tabIndex={isTabStop ? 0 : -1}
      aria-selected={false}
      aria-label={name}
      {...tipAttributes({ tip: t('app.activeDesignPanel.machineWaits') })}
    >
      <Icon name="pause" size={14} />
      <span className={styles.name}>{name}</span>
      <RowIcon
        className={classes(styles.tool, styles.eye)}
        tip={t('app.activeDesignPanel.takeOffStop')}
        keys="Delete"
        onClick={() => takeOffHalt(item)}
      >
        <Icon name="bin" />
      </RowIcon>
    </div>
  )
}
