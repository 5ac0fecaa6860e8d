import type { DesignDocument } from '../../shared/document/design-document'
import { sameRecord } from '../../shared/document/edits/same-record'
import { wholeWordIds } from '../../shared/document/edits/words'
import type { Shape } from '../../shared/document/shape'
import type { TextObject } from '../../shared/document/text-object'

export interface WholeWord {
  readonly word: TextObject
  readonly letters: readonly Shape[]
}

/** The words all of whose letters are listed, in the order of the design. */
export function wholeWords({ shapes, textObjects }: DesignDocument, ids: Iterable<string>): WholeWord[] {
  const whole = new Set(wholeWordIds(shapes, ids))
  return textObjects
    .filter(({ id }) => whole.has(id))
    .map((word) => ({ word, letters: shapes.filter(({ textGroupId }) => textGroupId === word.id) }))
}

/** Whether the words are as they were, after a wait for the engine. */
export const wordsUnchanged = ({ textObjects }: DesignDocument, words: readonly WholeWord[]): boolean =>
  words.every(({ word }) =>
    sameRecord(
      textObjects.find(({ id }) => id === word.id),
      word,
    ),
  )
