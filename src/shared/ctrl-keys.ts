// The keys that are pressed with Ctrl, or Cmd on a Mac. Menus, settings and texts name them from here; a text writes
// "Ctrl+{{key.save}}".

export const CTRL_KEYS = {
  /** With Shift: what to begin with can be chosen. */
  new: 'N',
  open: 'O',
  /** With Shift: under another name. */
  save: 'S',
  import: 'I',
  export: 'E',
  /** With Shift: all designs. */
  close: 'W',
  settings: ',',
  /** With Shift: redo. */
  undo: 'Z',
  redo: 'Y',
  cut: 'X',
  copy: 'C',
  paste: 'V',
  duplicate: 'D',
  selectAll: 'A',
  /** With Shift: ungroup. */
  group: 'G',
  fitToView: '0',
  zoomIn: '=',
  zoomOut: '-',
} as const

type CtrlCommand = keyof typeof CTRL_KEYS

/** "CmdOrCtrl+S", as menus and buttons take it. */
export const ctrlKey = (command: CtrlCommand): string => `CmdOrCtrl+${CTRL_KEYS[command]}`
export const ctrlShiftKey = (command: CtrlCommand): string => `CmdOrCtrl+Shift+${CTRL_KEYS[command]}`
