import { notice, request } from './operation'

/** One visible item of the application menu, as the window's title bar draws it. */
export interface MenuSnapshotItem {
  /** The item's place at each level; every item of a level counts, the hidden ones too. */
  path: number[]
  type: 'normal' | 'separator' | 'submenu' | 'checkbox' | 'radio'
  /** The text without the marker of its access letter. */
  label: string
  /** The access letter in lower case. */
  mnemonic: string | null
  /** Modifiers and key joined by "+", the key last. */
  accelerator: string | null
  enabled: boolean
  checked: boolean
  submenu: MenuSnapshotItem[] | null
}

export const titleBarOperations = {
  getMenu: request<() => MenuSnapshotItem[]>(),
  /** The label says which item was meant, should the menu have been rebuilt since the snapshot. */
  click: notice<(path: number[], label: string) => void>(),
  setColors: notice<(color: string, symbolColor: string) => void>(),
}
