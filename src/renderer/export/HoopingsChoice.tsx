/*
 * Renders a checkbox for splitting an export by hooping, with a hint below that words the current
 * choice. The choice lives in the caller: `perHooping` comes in, a click goes out through
 * `onChange`, and nothing changes here until the new value returns.
 */
import type { MultiHoopLayout } from '../../shared/document/multi-hoop-layout'
import { cleanBaseName } from '../../shared/export/file-names'
import { layoutSummary } from '../../shared/multi-hoop/summary'
import { useTranslation } from '../localisation'
import { useSewnCount } from '../stitches/sewn-hoopings'
import { Checkbox } from '../ui'
import styles from './ExportScreen.module.css'

interface HoopingsChoiceProps {
  layout: MultiHoopLayout
  /** The name of the files, as typed. */
  baseName: string
  perHooping: boolean
  onChange: (perHooping: boolean) => void
  disabled: boolean
}

/** Whether machine files hold the whole design, or what one hooping sews of it. */
export function HoopingsChoice({ layout, baseName, perHooping, onChange, disabled }: HoopingsChoiceProps) {
  const { t } = useTranslation()
  const what = t(`app.exportDesignScreen.what${layout.kind === 'multiPosition' ? 'Position' : 'Hooping'}`)
  // The hint names files by the cleaned form of what was typed, and fills two places of its
  // sentence with it.
  const name = cleanBaseName(baseName)
  // The hook runs on every render, whichever hint is shown; moving it into one branch would break
  // React's rule of hooks.
  const summary = layoutSummary(layout, useSewnCount())
  return (
    <>
      <h3 className={styles.heading}>{t('app.exportDesignScreen.hoopings')}</h3>
      <Checkbox
        label={t('app.exportDesignScreen.oneFilePerWhatHooping', { what })}
        checked={perHooping}
        onChange={onChange}
        disabled={disabled}
      />
      <p className={styles.hint}>
        {perHooping
          ? t('app.exportDesignScreen.designLaidOutSummaryEach2', { summary, trim: name, trim2: name })
          : t('app.exportDesignScreen.designLaidOutSummaryOff', { summary })}
      </p>
    </>
  )
}
