import type { ReactNode } from 'react'
import { classes, Toggle } from '../ui'
import styles from './Setting.module.css'

/** Settings that belong together, on a card. */
export function SettingsCard({ title, children }: { title?: ReactNode; children: ReactNode }) {
  return (
    <section className={styles.group}>
      {title && <h2 className={styles.title}>{title}</h2>}
      <div className={styles.card}>{children}</div>
    </section>
  )
}

interface SettingProps {
  label: ReactNode
  /** Controls whose own names don't tell what they are for. */
  isGroup?: boolean
  hint?: ReactNode
  /** The control under the words, over the whole width. */
  stacked?: boolean
  /** Pixels, for a control that takes all the room it gets. */
  controlWidth?: number
  /** The control; without one the row only tells. */
  children?: ReactNode
}

const Words = ({ label, hint }: Pick<SettingProps, 'label' | 'hint'>) => (
  <span className={styles.words}>
    <span className={styles.label}>{label}</span>
    {hint && <span className={styles.hint}>{hint}</span>}
  </span>
)

/** What is set, with a word of explanation, and its control. */
export function Setting({ label, isGroup, hint, stacked, controlWidth, children }: SettingProps) {
  return (
    <div className={classes(styles.setting, stacked && styles.stacked)}>
      <Words label={label} hint={hint} />
      <div
        className={styles.control}
        style={{ width: controlWidth }}
        {...(isGroup && { role: 'group', 'aria-label': String(label) })}
      >
        {children}
      </div>
    </div>
  )
}

interface SwitchSettingProps {
  label: string
  hint?: string
  isOn: boolean
  onChange: (isOn: boolean) => void
}

/** A setting that is on or off. A click on its words switches it, too. */
export const SwitchSetting = ({ label, hint, isOn, onChange }: SwitchSettingProps) => (
  <div className={classes(styles.setting, styles.switch)}>
    <Toggle
      row
      aria-label={label}
      label={<Words label={label} hint={hint} />}
      checked={isOn}
      onChange={onChange}
    />
  </div>
)
