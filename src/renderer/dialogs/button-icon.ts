import { dialogs } from '../../locales/en/dialog-buttons'
import type { IconName } from '../icons'
import { t } from '../localisation'

/** The icon of a dialog's button, by what its English label says. Other words get an arrow that goes on. */
const ICONS: readonly [RegExp, IconName][] = [
  [/^ok$/, 'tick'],
  [/discard|delete|remove|don['’]?t/, 'bin'],
  [/cancel|not now|later|no\b|back|stay/, 'turnBack'],
  [/recover|restore|reopen/, 'again'],
  [/save|keep/, 'disk'],
  [/export|file|folder|open/, 'folder'],
]

/** "No guardar" means "Don't Save": it throws work away, and is no way back. */
function inEnglish(label: string): string {
  const found = Object.entries(dialogs).find(([key]) => t(`dialogs.${key}`) === label)
  return found?.[1] ?? label
}

export const buttonIcon = (label: string): IconName =>
  ICONS.find(([words]) => words.test(inEnglish(label).toLowerCase()))?.[1] ?? 'arrowRight'
