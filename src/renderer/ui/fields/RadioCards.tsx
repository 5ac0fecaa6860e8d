import type { CSSProperties, ReactNode } from 'react'
import { Icon, type IconName } from '../../icons'
import { classes } from '../classes'
import { roveChoices } from '../roving'
import { type TipProps, tipAttributes } from '../tip'
import styles from './RadioCards.module.css'

export interface RadioCard<T> extends TipProps {
  value: T
  title: string
  detail?: ReactNode
  icon?: IconName
  /** Fills the head of the card. */
  picture?: ReactNode
  badge?: string
}

interface RadioCardsProps<T> {
  label: string
  options: readonly RadioCard<T>[]
  value: T | null
  onChange: (value: T) => void
  /** Cards side by side, where there is room for them. */
  columns?: number
  /** They share the height of what is around them; pictures take what words leave. */
  fills?: boolean
}

/** One of a few that need explaining or showing. */
export function RadioCards<T extends string | number>({
  label,
  options,
  value,
  onChange,
  columns = 1,
  fills,
}: RadioCardsProps<T>) {
  const tabStop = options.some((option) => option.value === value) ? value : options[0]?.value
  return (
    <div
      className={classes(styles.cards, fills && styles.filling)}
      style={{ '--columns': columns } as CSSProperties}
      role="radiogroup"
      aria-label={label}
      onKeyDown={roveChoices}
    >
      {options.map((option) => (
        // biome-ignore lint/a11y/useSemanticElements: pressing the chosen one has to count, too
        <button
          key={option.value}
          type="button"
          role="radio"
          className={styles.card}
          aria-checked={option.value === value}
          tabIndex={option.value === tabStop ? 0 : -1}
          onClick={() => onChange(option.value)}
          {...tipAttributes(option)}
        >
          {option.picture && <span className={styles.picture}>{option.picture}</span>}
          <span className={styles.words}>
            {option.icon && <Icon name={option.icon} size={20} />}
            <span className={styles.text}>
              <span className={styles.title}>
                {option.title}
                {option.badge && <span className={styles.badge}>{option.badge}</span>}
              </span>
              {option.detail && <span className={styles.detail}>{option.detail}</span>}
            </span>
            <span className={styles.mark}>
              <Icon name="tick" size={12} />
            </span>
          </span>
        </button>
      ))}
    </div>
  )
}
