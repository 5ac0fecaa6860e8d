import { type MouseEvent, type ReactNode, type RefObject, useEffect, useRef, useState } from 'react'
import { Icon, type IconName } from '../../icons'
import { Button, IconButton } from '../Button'
import { classes } from '../classes'
import { shortcutLabel } from '../keys'
import { pressedButton } from '../pressed-button'
import { useLatest } from '../use-latest'
import { useTyped } from '../use-typed'
import { Layer } from './Layer'
import { lastCameByKey } from './lost-focus'
import styles from './Menu.module.css'
import {
  firstRow,
  isSelectable,
  type MenuEntry,
  type MenuItem,
  type MenuRows,
  menuKey,
  menuTyped,
  shownLevels,
} from './menu-rows'
import { useModalFocus } from './modal-focus'
import { type Anchor, usePlace } from './Popover'
import type { Placement } from './place-popup'

interface MenuProps extends Placement {
  /** What opened the menu, or the pointer's place for a context menu. */
  anchor: Anchor
  items: readonly MenuEntry[]
  onClose: () => void
  label?: string
  /** What has the focus is worked on, and would be done without it. */
  keepsFocus?: boolean
}

/**
 * A menu with its sub-menus. Opened by a key, it has its first item highlighted at once. It closes before a chosen item runs,
 * so that the item may open a dialog.
 *
 *     <Menu anchor={{ x: event.clientX, y: event.clientY }} items={items} onClose={close} />
 */
export function Menu({ anchor, items, onClose, label, keepsFocus = false, ...placement }: MenuProps) {
  const [rows, setRows] = useState<MenuRows>(() => [lastCameByKey() ? firstRow(items) : -1])
  const root = useRef<HTMLDivElement>(null)
  const typed = useTyped()

  const latestClose = useLatest(onClose)

  useModalFocus(root, { active: !keepsFocus })
  useEffect(() => {
    const close = () => latestClose.current()
    window.addEventListener('blur', close)
    window.addEventListener('resize', close)
    return () => {
      window.removeEventListener('blur', close)
      window.removeEventListener('resize', close)
    }
  }, [latestClose])

  const choose = (item: MenuItem) => {
    onClose()
    item.onChoose?.()
  }

  const pressKey = (event: KeyboardEvent): boolean => {
    const move =
      menuKey(items, rows, event.key) ?? (event.key.length === 1 && menuTyped(items, rows, typed(event.key)))
    if (!move) return true
    if ('rows' in move) setRows(move.rows)
    else if ('choose' in move) choose(move.choose)
    else if (move.leave === 'close') onClose()
    return true
  }

  return (
    <Layer
      ref={root}
      className={styles.layer}
      anchor={anchor instanceof Element ? anchor : null}
      onKey={pressKey}
      onPressOutside={onClose}
      tabIndex={-1}
      onContextMenu={(event) => event.preventDefault()}
      onMouseDown={(event) => keepsFocus && event.preventDefault()}
    >
      <MenuLevels
        anchor={anchor}
        items={items}
        rows={rows}
        onRows={setRows}
        onChoose={choose}
        takesFocus={!keepsFocus}
        label={label}
        {...placement}
      />
    </Layer>
  )
}

interface LevelsProps extends Placement {
  anchor: Anchor
  items: readonly MenuEntry[]
  rows: MenuRows
  onRows: (rows: MenuRows) => void
  onChoose: (item: MenuItem) => void
  /** The highlighted item has the keyboard focus. */
  takesFocus?: boolean
  label?: string
  /** The pointer has come to it. */
  onEnter?: () => void
}

/** So long a sub-menu stays while the pointer crosses other items on its way there. */
const SUBMENU_CLOSE_MS = 250

/** The open menu and, beside its highlighted item, the sub-menu of that item. */
export function MenuLevels({
  anchor,
  items,
  rows,
  onRows,
  onChoose,
  takesFocus,
  label,
  onEnter,
  ...placement
}: LevelsProps) {
  const list = useRef<HTMLDivElement>(null)
  const leaving = useRef<{ timer: ReturnType<typeof setTimeout>; row: number }>(null)
  const [row = -1, ...deeper] = rows
  const submenu = shownLevels(items, rows)[1]
  const opener = list.current?.children[row]
  usePlace(list, anchor, placement)

  const stay = () => {
    clearTimeout(leaving.current?.timer)
    leaving.current = null
  }
  const leaveFor = (next: number) => {
    const timer = setTimeout(() => {
      const { row } = leaving.current!
      leaving.current = null
      onRows([row])
    }, SUBMENU_CLOSE_MS)
    leaving.current = { timer, row: next }
  }
  const hover = (hovered: number) => {
    if (submenu && hovered !== row && !items[hovered]?.submenu) {
      if (leaving.current) leaving.current.row = hovered
      else leaveFor(hovered)
      return
    }
    stay()
    if (hovered !== row) onRows([hovered])
  }
  useEffect(() => () => clearTimeout(leaving.current?.timer), [])

  return (
    <>
      <MenuList
        ref={list}
        items={items}
        active={row}
        isLeft={(deeper[0] ?? -1) >= 0}
        takesFocus={takesFocus}
        label={label}
        onEnter={onEnter}
        onHover={hover}
        onActivate={onChoose}
      />
      {submenu && opener && (
        <MenuLevels
          key={row}
          anchor={opener}
          side="right"
          gap={4}
          shift={-5}
          items={submenu}
          rows={deeper}
          onRows={(inner) => onRows([row, ...inner])}
          onChoose={onChoose}
          takesFocus={takesFocus}
          label={items[row]?.label}
          onEnter={stay}
        />
      )}
    </>
  )
}

interface MenuListProps {
  items: readonly MenuEntry[]
  /** The highlighted row, -1 for none. */
  active: number
  /** The keys are in the sub-menu of the highlighted row. */
  isLeft?: boolean
  takesFocus?: boolean
  onEnter?: () => void
  onHover: (row: number) => void
  onActivate: (item: MenuItem) => void
  label?: string
  ref?: RefObject<HTMLDivElement | null>
}

/** The rows of one menu. A row is chosen when the button comes up over it, so that press, drag and let go works too. */
function MenuList({
  items,
  active,
  isLeft,
  takesFocus,
  onEnter,
  onHover,
  onActivate,
  label,
  ref,
}: MenuListProps) {
  const hasMarks = items.some((item) => item?.icon || item?.checked !== undefined)
  const activeRow = useRef<HTMLDivElement>(null)
  useEffect(() => {
    if (active < 0) return
    if (takesFocus) activeRow.current?.focus({ preventScroll: true })
    activeRow.current?.scrollIntoView({ block: 'nearest' })
  }, [active, takesFocus])
  return (
    <div
      ref={ref}
      className={styles.menu}
      role="menu"
      aria-label={label}
      onPointerEnter={onEnter}
      // A pressed row would take the focus and be gone with it. A field has to lose it, so that what was typed counts.
      onMouseDown={(event) => {
        if (!document.activeElement?.matches('input, textarea, [contenteditable]')) event.preventDefault()
      }}
    >
      {items.map((item, row) =>
        item?.heading ? (
          <div key={item.label} className={styles.heading} role="presentation">
            {item.label}
          </div>
        ) : item ? (
          <div
            // biome-ignore lint/suspicious/noArrayIndexKey: two items may have the same name
            key={row}
            ref={row === active ? activeRow : undefined}
            className={classes(styles.item, item.danger && styles.danger)}
            {...roleOf(item)}
            tabIndex={-1}
            aria-disabled={item.disabled || undefined}
            aria-haspopup={item.submenu ? 'menu' : undefined}
            data-active={row === active && !item.disabled ? (isLeft ? 'left' : '') : undefined}
            onPointerMove={() => onHover(row)}
            onPointerUp={(event) => {
              // The click that opened the menu ends over it, too.
              if (pressedButton(event) === 0 && isSelectable(item) && !item.submenu) onActivate(item)
            }}
          >
            {hasMarks && <span className={styles.mark}>{markOf(item)}</span>}
            <span className={styles.label}>{item.label}</span>
            <span className={styles.keys}>{item.hint ?? shortcutLabel(item.keys)}</span>
            {item.submenu && <Icon name="chevronRight" size={12} />}
          </div>
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line has nothing else
          <hr key={row} className={styles.line} />
        ),
      )}
    </div>
  )
}

const roleOf = ({ checked, radio }: MenuItem) =>
  checked === undefined
    ? { role: 'menuitem' }
    : { role: radio ? 'menuitemradio' : 'menuitemcheckbox', 'aria-checked': checked }

function markOf({ checked, radio, icon }: MenuItem): ReactNode {
  if (checked) return radio ? <span className={styles.dot} /> : <Icon name="tick" size={14} />
  return icon && <Icon name={icon} />
}

interface MenuButtonProps extends Placement {
  items: readonly MenuEntry[]
  label: string
  icon?: IconName
  /** Only the icon. */
  compact?: boolean
  look?: 'plain' | 'quiet'
  size?: 'small' | 'medium' | 'large'
  disabled?: boolean
}

/** A button that opens a menu below itself. */
export function MenuButton({
  items,
  label,
  icon = 'more',
  compact,
  look,
  size,
  disabled,
  ...placement
}: MenuButtonProps) {
  const [anchor, setAnchor] = useState<Element | null>(null)
  const press = {
    disabled,
    size,
    'aria-haspopup': 'menu',
    'aria-expanded': !!anchor,
    onClick: ({ currentTarget }: MouseEvent) => setAnchor(anchor ? null : currentTarget),
  } as const
  return (
    <>
      {compact ? (
        <IconButton {...press} icon={icon} label={label} />
      ) : (
        <Button {...press} look={look} opens>
          {label}
        </Button>
      )}
      {anchor && (
        <Menu {...placement} anchor={anchor} items={items} label={label} onClose={() => setAnchor(null)} />
      )}
    </>
  )
}
