import type { IconName } from '../icons'

/** The icon of a dialog's button, by what its English label says. Other words get an arrow that goes on. */
const ICONS: readonly [RegExp, IconName][] = [
  [/discard|delete|remove|don['’]?t/, 'bin'],
  [/cancel|not now|later|no\b|back|stay/, 'turnBack'],
  [/recover|restore|reopen/, 'again'],
  [/save|keep/, 'disk'],
  [/export|file|folder|open/, 'folder'],
]

export const buttonIcon = (label: string): IconName =>
  ICONS.find(([words]) => words.test(label.toLowerCase()))?.[1] ?? 'arrowRight'
