import type { MenuSnapshotItem } from '../bridge/title-bar'

/** An entry of the application menu, as data. `click` runs for a chosen item and for its accelerator. */
export interface MenuEntry {
  type?: 'normal' | 'separator' | 'checkbox' | 'radio'
  /** "&" stands before the access letter, "&&" for a "&" that shows. */
  label?: string
  /** Modifiers and key joined by "+", the key last, such as "CmdOrCtrl+Shift+S". */
  accelerator?: string
  /** False: the accelerator is only shown; the window handles the key itself. */
  registerAccelerator?: boolean
  enabled?: boolean
  visible?: boolean
  checked?: boolean
  submenu?: MenuEntry[]
  click?: () => void
}

/** The visible items of one level, each with its path; hidden items count in it. */
export function menuSnapshot(entries: MenuEntry[], parent: number[] = []): MenuSnapshotItem[] {
  return entries.flatMap((entry, index) => {
    if (entry.visible === false) return []
    const path = [...parent, index]
    return [
      {
        path,
        type: entry.submenu ? 'submenu' : (entry.type ?? 'normal'),
        ...splitLabel(entry.label ?? ''),
        accelerator: entry.accelerator ?? null,
        enabled: entry.enabled !== false,
        checked: entry.checked === true,
        submenu: entry.submenu ? menuSnapshot(entry.submenu, path) : null,
      },
    ]
  })
}

/** "&File" is shown as "File" and opened with F; "Fish && Chips" has no access letter. */
export function splitLabel(marked: string): { label: string; mnemonic: string | null } {
  let mnemonic: string | null = null
  const label = marked.replace(/&(.?)/gs, (_, letter: string) => {
    if (letter !== '&' && letter.trim()) mnemonic ??= letter.toLowerCase()
    return letter
  })
  return { label, mnemonic }
}

/** The item at a path, if it can be chosen and still is the one of that label. */
export function menuItemAt(entries: MenuEntry[], path: number[], label: string): MenuEntry | null {
  let level: MenuEntry[] | undefined = entries
  let entry: MenuEntry | undefined
  for (const index of path) {
    entry = level?.[index]
    level = entry?.submenu
  }
  return entry && canChoose(entry) && splitLabel(entry.label ?? '').label === label ? entry : null
}

/** The items whose accelerator the menu answers, from the top. */
export const acceleratorItems = (entries: MenuEntry[]): MenuEntry[] =>
  entries.flatMap((entry) => {
    if (entry.visible === false || entry.enabled === false) return []
    if (entry.submenu) return acceleratorItems(entry.submenu)
    return entry.accelerator && entry.registerAccelerator !== false && canChoose(entry) ? [entry] : []
  })

const canChoose = (entry: MenuEntry) =>
  entry.enabled !== false && entry.visible !== false && !entry.submenu && entry.type !== 'separator'
