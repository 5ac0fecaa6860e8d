import type { Shape } from '../../../shared/document/shape'

/** The objects that a word is sewn as. */
export const lettersOf = (shapes: readonly Shape[], textId: string): string[] =>
  shapes.flatMap(({ id, textGroupId }) => (textGroupId === textId ? [id] : []))
