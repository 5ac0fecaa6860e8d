import type { DesignDocument } from '../../shared/document/design-document'

const wordsWithLetters = ({ shapes }: DesignDocument) => new Set(shapes.map(({ textGroupId }) => textGroupId))

/** Lettering goes with the last of its letters, whichever command took that away: else it could be edited back to life. */
export function withoutEmptiedWords(before: DesignDocument, after: DesignDocument): DesignDocument {
  if (!after.textObjects.length || after.shapes === before.shapes) return after
  const [had, has] = [wordsWithLetters(before), wordsWithLetters(after)]
  const textObjects = after.textObjects.filter(({ id }) => has.has(id) || !had.has(id))
  return textObjects.length === after.textObjects.length ? after : { ...after, textObjects }
}
