import type { SettingRange } from '../../../shared/document/settings/setting-ranges'
import { Slider, tipAttributes } from '../../ui'
import styles from './settings.module.css'

interface TraceSliderProps extends SettingRange {
  label: string
  hint?: string
  value: number
  /** The value as it is told. */
  text: string
  disabled?: boolean
  onChange: (value: number) => void
}

/** A slider under its name and its value, for a narrow rail. */
export function TraceSlider({ label, hint, value, text, disabled, onChange, ...range }: TraceSliderProps) {
  return (
    <div className={styles.slider} data-disabled={disabled || undefined} {...tipAttributes({ tip: hint })}>
      <span className={styles.name}>{label}</span>
      <span className={styles.value}>{text}</span>
      <Slider {...range} label={label} value={value} valueText={text} disabled={disabled} onMove={onChange} />
    </div>
  )
}
