// The designs that come with the application are English files. Whoever opens one reads it in the language of the window.
import { starters } from '../../locales/en/starters'
import type { DesignDocument } from '../../shared/document/design-document'
import { mainT } from '../localisation'

const keyOf = (texts: Readonly<Record<string, string>>, text?: string | null) =>
  Object.keys(texts).find((key) => texts[key] === text)

/** What one of them is called, by the name of its file. */
export function nameInUsersWords(fileStem: string): string {
  const known = keyOf(starters.names, fileStem.normalize())
  return known ? mainT(`starters.names.${known}`) : fileStem
}

/** A design of ours is known by its notes. What the user has named since keeps its name. */
export function inUsersWords<Design extends Pick<DesignDocument, 'name' | 'notes' | 'shapes'>>(
  design: Design,
): Design {
  const { name, notes, shapes } = design
  const known = keyOf(starters.notes, notes?.text)
  if (!notes || !known) return design
  return {
    ...design,
    name: keyOf(starters.names, name) === known ? mainT(`starters.names.${known}`) : name,
    notes: { ...notes, text: mainT(`starters.notes.${known}`) },
    shapes: shapes.map((shape) => (shape.name ? { ...shape, name: objectName(shape.name) } : shape)),
  }
}

/** "Leaf", or "Leaf 12" where there are several. */
function objectName(name: string): string {
  const [, word, number] = /^(.*?)(?: (\d+))?$/.exec(name)!
  const known = keyOf(starters.objects, word)
  return known ? [mainT(`starters.objects.${known}`), number].filter(Boolean).join(' ') : name
}
