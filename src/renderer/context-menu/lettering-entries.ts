/*
 * Offers to edit the selected word, or else to put lettering on a single selected line. The
 * results are lists, empty when nothing applies, so a menu can spread them in without a check.
 */
import { takesLettering } from '../../shared/lettering/takes-lettering'
import { putLetteringOnLine } from '../lettering/put-on-line'
import { selectedWord } from '../lettering/word/chosen-word'
import { t } from '../localisation'
import { editWordOf } from '../tools/text-place/show-lettering'
import type { MenuItem } from '../ui'
import type { Situation } from './situation'

type Words = Pick<Situation, 'shapes' | 'textObjects' | 'selection'>

export function wordEntries({ shapes, textObjects, selection }: Words): MenuItem[] {
  if (!selectedWord(textObjects, shapes, selection)) return []
  const label = t('app.canvasArea.editText')
  return [{ label, hint: t('app.canvasArea.textTab'), onChoose: () => editWordOf(selection[0]) }]
}

/** What can be done with a word, and with a line that could carry one. */
export function letteringEntries({ shapes, textObjects, selection }: Words): MenuItem[] {
  // A word ends the search here, so the two entries never appear together.
  const word = wordEntries({ shapes, textObjects, selection })
  if (word.length) return word
  const [first, ...others] = selection
  // False for several selected objects and undefined for an id that isn't among the shapes; both
  // lead to an empty list.
  const line = !others.length && shapes.find(({ id }) => id === first)
  if (!line || !takesLettering(line)) return []
  const label = t('app.canvasArea.putLetteringLine')
  return [{ label, hint: t('app.dockToolName.text'), onChoose: () => void putLetteringOnLine(first) }]
}
