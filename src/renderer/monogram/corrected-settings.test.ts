import { expect, it } from 'vitest'
import type { DesignDocument } from '../../shared/document/design-document'
import { defaultMonogramSettings } from '../../shared/monogram/settings'
import { correctedSettings } from './corrected-settings'

const placed = (texts: readonly string[]) =>
  ({
    shapes: texts.map((_, i) => ({ groupId: 'mono', textGroupId: `word-${i}` })),
    textObjects: texts.map((text, i) => ({ id: `word-${i}`, text })),
  }) as unknown as DesignDocument

it.each([
  ['as it was placed', 'ABC', ['A', 'C', 'B'], 'ABC'],
  ['with another letter', 'ABC', ['A', 'C', 'X'], 'AXC'],
  ['with one of two like letters changed', 'AAC', ['A', 'C', 'X'], 'AAC'],
  ['with a letter deleted', 'ABC', ['A', 'C'], 'ABC'],
  ['with a word for a letter', 'ABC', ['A', 'C', 'Bo'], 'ABC'],
])('a monogram %s is edited with its letters', (_, initials, texts, expected) => {
  const settings = { ...defaultMonogramSettings('ring'), initials, name: '' }
  expect(correctedSettings(settings, 'mono', placed(texts)).initials).toBe(expected)
})
