/*
 * Shows the chosen option on a button and, once opened, a list in a Layer to choose another. The
 * one piece of state is the highlighted row. Keys move it through Layer and pressKey, the pointer
 * through OptionList's onHover, and both ways end in choose, which closes the list before it
 * reports a value. The value belongs to the caller, so the button changes only when a new one
 * comes back in.
 */
import { type KeyboardEvent, type ReactNode, useId, useLayoutEffect, useRef, useState } from 'react'
import { Icon, type IconName } from '../../icons'
import { classes } from '../classes'
import { Layer } from '../layers/Layer'
import menuStyles from '../layers/Menu.module.css'
import { type MenuEntry, stepRow, typedRow } from '../layers/menu-rows'
import { usePlace } from '../layers/Popover'
import { type TipProps, tipAttributes } from '../tip'
import { useTyped } from '../use-typed'
import styles from './Select.module.css'

export interface SelectOption<T> {
  value: T
  label: string
  icon?: IconName
  /** A drawing of the caller's, such as a stitch sample or a thread's colour, at most 20 pixels high. */
  picture?: ReactNode
  /** A second, quieter text at the right. */
  hint?: string
  disabled?: boolean
  /** Options with the same group stand together under its name. */
  group?: string
}

interface SelectProps<T> extends TipProps {
  label: string
  options: readonly SelectOption<T>[]
  /** Null, or a value without an option, shows the placeholder. */
  value: T | null
  onChange: (value: T) => void
  placeholder?: string
  size?: 'small' | 'medium' | 'large'
  wide?: boolean
  disabled?: boolean
}

/** One of many: `<Select label="Fabric" options={FABRICS} value={fabric} onChange={setFabric} />`. */
export function Select<T extends string | number>({
  label,
  options,
  value,
  onChange,
  placeholder = '—',
  size = 'medium',
  wide,
  disabled,
  tip,
  keys,
  reason,
}: SelectProps<T>) {
  const button = useRef<HTMLButtonElement>(null)
  // Null while the list is closed, otherwise an index into options. Row 0 counts as open, so
  // compare with null and don't test for truth.
  const [active, setActive] = useState<number | null>(null)
  const typed = useTyped()
  const id = useId()
  // Is -1 for null or a value without an option; options[-1] is then undefined, so Face shows the
  // placeholder and no row gets a tick.
  const chosen = options.findIndex((option) => option.value === value)
  // Home and End both start from -1, outside the list, and step down or up from there.
  const step = (row: number, by: 1 | -1) => {
    const rows: MenuEntry[] = options.map(({ label, disabled }) => ({ label, disabled }))
    return stepRow(rows, row, by)
  }

  // With the third option chosen, active becomes 2. The button is only aria-disabled and still
  // gets clicks, so disabled has to be checked here.
  const open = () => !disabled && setActive(chosen >= 0 ? chosen : step(-1, 1))
  // Closes in any case, but calls onChange only for an enabled option that differs from the
  // current value.
  const choose = (row: number) => {
    setActive(null)
    const option = options[row]
    if (option && !option.disabled && option.value !== value) onChange(option.value)
  }
  /** While the list is open it has every key. */
  const pressKey = (row: number, key: string) => {
    if (key === 'ArrowDown') setActive(step(row, 1))
    else if (key === 'ArrowUp') setActive(step(row, -1))
    else if (key === 'Home') setActive(step(-1, 1))
    else if (key === 'End') setActive(step(-1, -1))
    else if (key === 'Enter' || key === ' ' || key === 'Tab') choose(row)
    else if (key === 'Escape') setActive(null)
    else if (key.length === 1) {
      // Disabled labels become null instead of being filtered out, because an index here must stay
      // a row of options: with the second of three disabled, the third is still row 2.
      const labels = options.map((option) => (option.disabled ? null : option.label))
      const next = typedRow(labels, typed(key), row)
      if (next >= 0) setActive(next)
    }
    return true
  }

  /** Letters stay with the editor while the list is closed: they choose its tools. */
  const pressClosed = (event: KeyboardEvent) => {
    // Enter and Space need no case here: on a button the browser turns them into a click, which
    // opens the list.
    if (event.key !== 'ArrowDown' && event.key !== 'ArrowUp') return
    event.preventDefault()
    open()
  }

  // OptionList gives each option the id followed by its row; aria-activedescendant has to be built
  // the same way to point at the highlighted one.
  return (
    <>
      <button
        ref={button}
        type="button"
        role="combobox"
        className={classes(styles.select, styles[size], wide && styles.wide)}
        aria-label={label}
        aria-expanded={active !== null}
        aria-controls={id}
        aria-activedescendant={active === null ? undefined : `${id}${active}`}
        aria-disabled={disabled || undefined}
        onClick={() => (active === null ? open() : setActive(null))}
        onKeyDown={active === null ? pressClosed : undefined}
        {...tipAttributes({ tip, keys, reason: disabled ? reason : undefined })}
      >
        <Face option={options[chosen]} placeholder={placeholder} />
        <Icon name="chevronDown" size={12} />
      </button>
      {active !== null && (
        <Layer
          anchor={button.current}
          onKey={(event) => pressKey(active, event.key)}
          onPressOutside={() => setActive(null)}
        >
          <OptionList
            id={id}
            label={label}
            anchor={button.current!}
            options={options}
            chosen={chosen}
            active={active}
            onHover={setActive}
            onChoose={choose}
          />
        </Layer>
      )}
    </>
  )
}

interface OptionListProps<T> {
  id: string
  label: string
  anchor: Element
  options: readonly SelectOption<T>[]
  chosen: number
  active: number
  onHover: (row: number) => void
  onChoose: (row: number) => void
}

function OptionList<T>({
  id,
  label,
  anchor,
  options,
  chosen,
  active,
  onHover,
  onChoose,
}: OptionListProps<T>) {
  const list = useRef<HTMLDivElement>(null)
  usePlace(list, anchor, {})
  // True for the first scroll only, which centres the option; later ones move the list no further
  // than needed.
  const isOpening = useRef(true)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the highlighted option comes into view
  useLayoutEffect(() => {
    // Finds nothing while a disabled row is active, as that row gets no data-active.
    const option = list.current?.querySelector('[data-active]')
    option?.scrollIntoView({ block: isOpening.current ? 'center' : 'nearest' })
    isOpening.current = false
  }, [active])
  // A heading appears where the group differs from the row before, so options of one group must be
  // adjacent: A, B, A would show A twice.
  return (
    <div
      ref={list}
      id={id}
      className={classes(menuStyles.menu, styles.list)}
      style={{ minWidth: (anchor as HTMLElement).offsetWidth }}
      role="listbox"
      aria-label={label}
    >
      {options.map((option, row) => (
        <div key={String(option.value)}>
          {option.group && option.group !== options[row - 1]?.group && (
            <div className={styles.group}>{option.group}</div>
          )}
          <div
            id={`${id}${row}`}
            className={menuStyles.item}
            role="option"
            tabIndex={-1}
            aria-selected={row === chosen}
            aria-disabled={option.disabled || undefined}
            data-active={(row === active && !option.disabled) || undefined}
            onPointerMove={() => row !== active && onHover(row)}
            onPointerUp={(event) => event.button === 0 && !option.disabled && onChoose(row)}
          >
            <span className={menuStyles.mark}>{row === chosen && <Icon name="tick" size={14} />}</span>
            <Face option={option} />
          </div>
        </div>
      ))}
    </div>
  )
}

/** In a narrow panel, a longer name takes two lines. */
const ONE_LINE = 30

/**
 * A picture wins over an icon. A label of 31 characters gets the long style, one of 30 doesn't.
 */
function Face<T>({ option, placeholder }: { option?: SelectOption<T>; placeholder?: string }) {
  if (!option) return <span className={styles.placeholder}>{placeholder}</span>
  return (
    <>
      {option.picture ?? (option.icon && <Icon name={option.icon} />)}
      <span className={classes(menuStyles.label, option.label.length > ONE_LINE && styles.long)}>
        {option.label}
      </span>
      {option.hint && <span className={menuStyles.keys}>{option.hint}</span>}
    </>
  )
}
