import type { TextObject } from '../document/text-object'
import { inWrittenOrder, writtenLetters } from '../localisation/written-order'

/** As their letters stand from left to right. Vertical lettering has one letter a line, with the accents that stand over it. */
export function textLines({ text, direction }: Pick<TextObject, 'text' | 'direction'>): string[] {
  const lines = text.split(/\r?\n/)
  if (direction !== 'vertical') return lines.map((line) => inWrittenOrder(line))
  return lines.flatMap(writtenLetters)
}
