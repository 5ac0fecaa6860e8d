/*
 * Shows a count between two buttons and passes the next count to its owner, which must hand it
 * back as value, since nothing is kept here.
 */
import { insideSentence, useTranslation } from '../../localisation'
import { IconButton } from '../../ui'
import styles from './LayoutSettings.module.css'

interface StepperProps {
  label: string
  value: number
  /**
   * Both bounds can be reached: with min 1, a value of 2 steps down to 1, where the minus button
   * is disabled.
   */
  min: number
  max: number
  onChange: (value: number) => void
}

/** A small count, one up or down at a time. */
export function Stepper({ label, value, min, max, onChange }: StepperProps) {
  const { t } = useTranslation()
  const name = insideSentence(label)
  return (
    <span className={styles.stepper}>
      <IconButton
        icon="minus"
        label={t('multiHoop.fewer', { label: name })}
        disabled={value <= min}
        onClick={() => onChange(value - 1)}
      />
      <output aria-label={label}>{value}</output>
      <IconButton
        icon="plus"
        label={t('multiHoop.more', { label: name })}
        disabled={value >= max}
        onClick={() => onChange(value + 1)}
      />
    </span>
  )
}
