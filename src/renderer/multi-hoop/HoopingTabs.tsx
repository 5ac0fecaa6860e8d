import type { PreviewPart } from '../../bridge/multi-hoop'
import { hoopingColour } from '../../shared/multi-hoop/colours'
import { useTranslation } from '../localisation'
import { Tabs } from '../ui'
import styles from './MultiHoopScreen.module.css'
import { useStrip } from './use-strip'

export interface HoopingChoiceProps {
  parts: readonly PreviewPart[]
  /** The place in the layout of the hooping that is looked at alone; null for all of them. */
  focus: number | null
  onFocus: (index: number | null) => void
}

const ALL = 'all'

/** The whole design, or what one hooping sews. */
export function HoopingTabs({ parts, focus, onFocus }: HoopingChoiceProps) {
  const { t } = useTranslation()
  const dot = (number: number) => (
    <span className={styles.dot} style={{ background: hoopingColour(number - 1) }} />
  )
  return (
    <div className={styles.tabs} {...useStrip(focus)}>
      <Tabs
        label={t('multiHoop.hoopingsLabel')}
        tabs={[
          { id: ALL, label: t('multiHoop.tabAll'), tip: t('multiHoop.tabAllTitle') },
          ...parts.map(({ index, number }) => ({
            id: String(index),
            label: String(number),
            picture: dot(number),
            tip: t('multiHoop.hoopingTabTitle', { n: number }),
          })),
        ]}
        value={focus === null ? ALL : String(focus)}
        onChange={(id) => onFocus(id === ALL ? null : Number(id))}
      />
    </div>
  )
}
