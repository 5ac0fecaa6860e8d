import type { DesignDocument } from '../../shared/document/design-document'
import { resolveMonogram } from '../../shared/monogram/resolved-monogram'
import type { MonogramSettings } from '../../shared/monogram/settings'
import { colouredSettings } from './coloured-settings'

type Placed = Pick<DesignDocument, 'shapes' | 'textObjects'>

/** The settings of a placed monogram as it stands in the design: replacing it would undo what was changed there. */
export const correctedSettings = (
  settings: MonogramSettings,
  groupId: string,
  design: Placed,
): MonogramSettings => colouredSettings(withCorrectedText(settings, groupId, design), groupId, design.shapes)

/**
 * With the one letter or name that was corrected since. Letters are sewn in another order than they are read in, so it is known
 * as the one text that is missing.
 */
function withCorrectedText(
  settings: MonogramSettings,
  groupId: string,
  { shapes, textObjects }: Placed,
): MonogramSettings {
  const { letters, initials, nameText } = resolveMonogram(settings)
  const words = new Set(
    shapes.flatMap((shape) => (shape.groupId === groupId ? (shape.textGroupId ?? []) : [])),
  )
  // A bold initial is no lettering.
  const typed = [...(letters.style === 'satin' ? initials : []), ...(nameText ? [nameText] : [])]
  const sewn = textObjects.flatMap(({ id, text }) => (words.has(id) ? text.normalize('NFC').trim() : []))
  const [gone, ...moreGone] = without(typed, sewn)
  const [come, ...moreCome] = without(sewn, typed)
  if (!gone || !come || moreGone.length || moreCome.length || sewn.length !== typed.length) return settings
  if (gone === nameText) return { ...settings, name: come }
  const isOneLetter = [...come].length === 1 && initials.filter((letter) => letter === gone).length === 1
  return isOneLetter
    ? { ...settings, initials: settings.initials.normalize('NFC').replace(gone, () => come) }
    : settings
}

/** What is left of some texts when each of the others takes one like it away. */
function without(texts: readonly string[], others: readonly string[]): string[] {
  const taken = [...others]
  return texts.filter((text) => {
    const at = taken.indexOf(text)
    if (at >= 0) taken.splice(at, 1)
    return at < 0
  })
}
