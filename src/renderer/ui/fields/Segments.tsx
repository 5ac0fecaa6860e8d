import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { Icon, type IconName } from '../../icons'
import { classes } from '../classes'
import { roveChoices } from '../roving'
import { type TipProps, tipAttributes } from '../tip'
import styles from './Segments.module.css'

export interface Segment<T> extends TipProps {
  value: T
  label: string
  icon?: IconName
  /** A drawing of the caller's in place of an icon. */
  picture?: ReactNode
  /** Shows the icon alone; the label names it. */
  iconOnly?: boolean
  disabled?: boolean
}

interface SegmentsProps<T> {
  /** What is chosen here, for assistive technology. */
  label: string
  options: readonly Segment<T>[]
  /** Null while several things with different values are chosen. */
  value: T | null
  onChange: (value: T) => void
  size?: 'small' | 'medium'
  wide?: boolean
  /** See `Button`. */
  keepFocus?: boolean
}

/** One of a few, all in sight: `<Segments label="Corners" options={CORNERS} value={corner} onChange={setCorner} />`. */
export function Segments<T extends string | number | boolean>({
  label,
  options,
  value,
  onChange,
  size = 'medium',
  wide,
  keepFocus,
}: SegmentsProps<T>) {
  const group = useRef<HTMLDivElement>(null)
  const highlight = useRef<HTMLSpanElement>(null)
  // The highlight slides under the chosen segment, and follows when the segments change their widths. The observer tells
  // once the window has been laid out and before it is painted: measured any earlier, it would be laid out for this alone.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new observer tells of every segment
  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => placeHighlight(highlight.current!, group.current!))
    for (const segment of group.current!.querySelectorAll('[role="radio"]')) observer.observe(segment)
    return () => observer.disconnect()
  }, [value, options.length])
  const tabStop = options.some((option) => option.value === value) ? value : options[0]?.value
  return (
    <div
      ref={group}
      className={classes(styles.group, styles[size], wide && styles.wide)}
      role="radiogroup"
      aria-label={label}
      onKeyDown={roveChoices}
    >
      <span ref={highlight} className={styles.highlight} hidden />
      {options.map((option) => (
        // biome-ignore lint/a11y/useSemanticElements: pressing the chosen one has to count, too
        <button
          key={String(option.value)}
          type="button"
          role="radio"
          className={styles.segment}
          aria-checked={option.value === value}
          aria-disabled={option.disabled || undefined}
          aria-label={option.iconOnly ? option.label : undefined}
          tabIndex={option.value === tabStop ? 0 : -1}
          onMouseDown={keepFocus ? (event) => event.preventDefault() : undefined}
          onClick={() => !option.disabled && onChange(option.value)}
          {...tipAttributes({ ...option, tip: option.tip ?? (option.iconOnly ? option.label : undefined) })}
        >
          {option.picture ?? (option.icon && <Icon name={option.icon} />)}
          {!option.iconOnly && <span>{option.label}</span>}
        </button>
      ))}
    </div>
  )
}

function placeHighlight(highlight: HTMLElement, group: HTMLElement) {
  const chosen = group.querySelector<HTMLElement>('[aria-checked="true"]')
  if (chosen) {
    const { offsetLeft, offsetWidth } = chosen
    highlight.style.left = `${offsetLeft}px`
    highlight.style.width = `${offsetWidth}px`
  }
  highlight.hidden = !chosen
}
