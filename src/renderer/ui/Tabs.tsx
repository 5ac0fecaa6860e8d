import { type ReactNode, useId } from 'react'
import { Icon, type IconName } from '../icons'
import { classes } from './classes'
import { roveChoices } from './roving'
import styles from './Tabs.module.css'
import { type TipProps, tipAttributes } from './tip'

export interface Tab<T> extends TipProps {
  id: T
  label: string
  icon?: IconName
  /** A drawing of the caller's in place of an icon. */
  picture?: ReactNode
  /** A small number after the label. */
  count?: number
}

interface TabsProps<T> {
  label: string
  tabs: readonly Tab<T>[]
  value: T
  onChange: (id: T) => void
  /** Shares the width evenly. */
  wide?: boolean
  /** The page of the chosen tab. */
  children?: ReactNode
}

/** Pages of one panel. */
export function Tabs<T extends string>({ label, tabs, value, onChange, wide, children }: TabsProps<T>) {
  const id = useId()
  return (
    <>
      <div
        className={classes(styles.tabs, wide && styles.wide)}
        role="tablist"
        aria-label={label}
        onKeyDown={(event) => roveChoices(event, '[role="tab"]')}
      >
        {tabs.map((tab) => (
          <button
            key={tab.id}
            id={`${id}${tab.id}`}
            type="button"
            role="tab"
            className={styles.tab}
            aria-selected={tab.id === value}
            aria-controls={children === undefined ? undefined : `${id}page`}
            tabIndex={tab.id === value ? 0 : -1}
            onClick={() => onChange(tab.id)}
            {...tipAttributes(tab)}
          >
            {tab.picture ?? (tab.icon && <Icon name={tab.icon} />)}
            {tab.label}
            {tab.count !== undefined && <span className={styles.count}>{tab.count}</span>}
          </button>
        ))}
      </div>
      {children !== undefined && (
        <div id={`${id}page`} className={styles.page} role="tabpanel" aria-labelledby={`${id}${value}`}>
          {children}
        </div>
      )}
    </>
  )
}
