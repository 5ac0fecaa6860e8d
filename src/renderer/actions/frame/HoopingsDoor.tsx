import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import { layoutSummary } from '../../../shared/multi-hoop/summary'
import { useTranslation } from '../../localisation'
import { openScreen } from '../../open-screens'
import { useSewnCount } from '../../stitches/sewn-hoopings'
import { Button } from '../../ui'
import styles from './HoopingsDoor.module.css'

interface HoopingsDoorProps {
  /** Of a design that is sewn in several hoopings already. */
  layout?: MultiHoopLayout
  onOpen: () => void
}

/** Leads from the choice of one frame to several hoopings. */
export function HoopingsDoor({ layout, onOpen }: HoopingsDoorProps) {
  const { t } = useTranslation()
  const sewn = useSewnCount()
  return (
    <div className={styles.door}>
      <p>
        {layout
          ? t('framePicker.sewnIn', { layout: layoutSummary(layout, sewn) })
          : t('framePicker.biggerThanHoop')}
      </p>
      <Button
        icon="hoopings"
        tip={t('framePicker.openMultiHoop')}
        onClick={() => {
          onOpen()
          openScreen('multiHoop')
        }}
      >
        {t(layout ? 'framePicker.changeHoopings' : 'framePicker.splitHoopings')}
      </Button>
    </div>
  )
}
