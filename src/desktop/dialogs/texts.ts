import { desktop as english } from '../../locales/en/desktop'
import { filledText, sharedT, type TextValues } from '../../shared/localisation'

export type DesktopText = keyof typeof english

/** The words of the desktop's own dialogs, in the language that runs when a dialog opens. */
export const desktopText = (name: DesktopText, values: TextValues = {}): string =>
  sharedT(`desktop.${name}`, values) ?? filledText(english[name], values)

/** What the page needs to draw a file dialog. */
export const fileDialogTexts = (): Record<string, string> =>
  Object.fromEntries((Object.keys(english) as DesktopText[]).map((name) => [name, desktopText(name)]))
