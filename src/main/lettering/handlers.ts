import type { letteringOperations } from '../../bridge/lettering'
import type { Handlers } from '../../bridge/operation'

const notYet = () => ({ ok: false, error: 'Lettering is still being built.' }) as const

export const letteringHandlers: Handlers<typeof letteringOperations> = {
  previewText: notYet,
  addText: notYet,
  editText: notYet,
  putTextOnLine: notYet,
  enumerateFonts: () => ({ fonts: [] }),
  linkTextFont: () => ({ kind: 'here' }),
  measureCapHeight: () => null,
}
