// What a menu holds, and how keys move through it and its sub-menus.
import { plainLetters } from '../../../shared/localisation/plain-letters'
import type { IconName } from '../../icons'

export interface MenuItem {
  label: string
  icon?: IconName
  /** The item's keys as an accelerator, such as "CmdOrCtrl+D". */
  keys?: string | null
  /** The key that chooses it while its menu is open, in lower case. */
  accessKey?: string | null
  /** A short text in the place of the keys. */
  hint?: string
  checked?: boolean
  /** One of several that exclude each other: marked with a dot in place of a tick. */
  radio?: boolean
  disabled?: boolean
  /** What it does destroys something. */
  danger?: boolean
  /** A caption over the items that follow. */
  heading?: boolean
  submenu?: readonly MenuEntry[] | null
  onChoose?: () => void
}

/** Null is a dividing line. */
export type MenuEntry = MenuItem | null

/**
 * The highlighted row of each open level, -1 for none. A highlighted item with a sub-menu shows it; the keys are in
 * the sub-menu once a row is highlighted there.
 */
export type MenuRows = readonly number[]

export const isSelectable = (entry: MenuEntry | undefined): entry is MenuItem =>
  !!entry && !entry.disabled && !entry.heading

/** The entries of every level that is shown. */
export function shownLevels(entries: readonly MenuEntry[], rows: MenuRows): (readonly MenuEntry[])[] {
  const highlighted = entries[rows[0]]
  const submenu = isSelectable(highlighted) && highlighted.submenu
  return submenu ? [entries, ...shownLevels(submenu, rows.slice(1))] : [entries]
}

/** The next selectable row, round the ends; -1 when there is none. */
export function stepRow(entries: readonly MenuEntry[], from: number, step: 1 | -1): number {
  const count = entries.length
  const start = from < 0 && step < 0 ? count : from
  for (let distance = 1; distance <= count; distance++) {
    const row = (start + step * distance + 2 * count) % count
    if (isSelectable(entries[row])) return row
  }
  return -1
}

export const firstRow = (entries: readonly MenuEntry[]): number => stepRow(entries, -1, 1)

export type MenuMove =
  | { rows: MenuRows }
  | { choose: MenuItem }
  /** The key leads out of the menu: to the one beside it, or closes it. */
  | { leave: 'next' | 'previous' | 'close' }

/** The level that has the keys: the deepest with a highlighted row. */
const keyLevel = (rows: MenuRows) =>
  Math.max(
    0,
    rows.findLastIndex((row) => row >= 0),
  )

/** What a key does in an open menu; null for a key that does nothing. */
export function menuKey(entries: readonly MenuEntry[], rows: MenuRows, key: string): MenuMove | null {
  const levels = shownLevels(entries, rows)
  const level = keyLevel(rows)
  const row = rows[level]
  const highlighted = levels[level][row]
  const at = (next: number, depth = level): MenuMove => ({ rows: [...rows.slice(0, depth), next] })
  const submenu = levels[level + 1]

  switch (key) {
    case 'ArrowDown':
      return at(stepRow(levels[level], row, 1))
    case 'ArrowUp':
      return at(stepRow(levels[level], row, -1))
    case 'Home':
      return at(firstRow(levels[level]))
    case 'End':
      return at(stepRow(levels[level], -1, -1))
    case 'ArrowRight':
      return submenu ? at(firstRow(submenu), level + 1) : { leave: 'next' }
    case 'ArrowLeft':
      return level > 0 ? at(-1) : { leave: 'previous' }
    case 'Enter':
    case ' ':
      if (submenu) return at(firstRow(submenu), level + 1)
      return isSelectable(highlighted) ? { choose: highlighted } : at(firstRow(levels[level]))
    case 'Escape':
    case 'Tab':
    case 'Alt':
      return { leave: 'close' }
  }
  const named = levels[level].find((entry) => isSelectable(entry) && entry.accessKey === key.toLowerCase())
  return named ? { choose: named } : null
}

/** Typed letters highlight the item that begins with them. */
export function menuTyped(entries: readonly MenuEntry[], rows: MenuRows, typed: string): MenuMove | null {
  const level = keyLevel(rows)
  const labels = shownLevels(entries, rows)[level].map((entry) => (isSelectable(entry) ? entry.label : null))
  const row = typedRow(labels, typed, rows[level])
  return row < 0 ? null : { rows: [...rows.slice(0, level), row] }
}

/**
 * The row that typed letters lead to: the next one that begins with them. One letter, again and again, goes from one
 * to the next.
 */
export function typedRow(labels: readonly (string | null)[], typed: string, from: number): number {
  const letters = plainLetters(typed)
  const isRepeat = letters.length > 1 && [...letters].every((letter) => letter === letters[0])
  const wanted = isRepeat ? letters[0] : letters
  const start = wanted.length === 1 ? from + 1 : Math.max(from, 0)
  for (let distance = 0; distance < labels.length; distance++) {
    const row = (start + distance) % labels.length
    if (plainLetters(labels[row] ?? '').startsWith(wanted)) return row
  }
  return -1
}
