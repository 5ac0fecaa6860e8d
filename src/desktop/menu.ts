/** An entry of the application menu, as data. `click` runs for a chosen item and for its accelerator. */
export interface MenuEntry {
  type?: 'normal' | 'separator' | 'checkbox' | 'radio'
  /** "&" stands before the access letter. */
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
