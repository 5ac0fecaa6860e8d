import { expect, it } from 'vitest'
import type { DesignDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { Shape } from '../../shared/document/shape'
import { defaultMonogramSettings } from '../../shared/monogram/settings'
import { correctedSettings } from './corrected-settings'

const placed = (texts: readonly string[]) =>
  ({
    shapes: texts.map((_, i) => sampleShape({ groupId: 'mono', textGroupId: `word-${i}` })),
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

it('a name that was corrected under a bold initial stays corrected', () => {
  const settings = { ...defaultMonogramSettings('nameAcross'), initials: 'A', name: 'Anna' }
  expect(correctedSettings(settings, 'mono', placed(['Anne']))).toMatchObject({ initials: 'A', name: 'Anne' })
})

it('a monogram is edited in the threads that its parts were given in the design', () => {
  const settings = { ...defaultMonogramSettings('archedName'), initials: 'A', name: 'Anna' }
  const matched = (matchedFrom: string) => ({ chart: 'c', code: '1', name: 'n', rgb: '#aa0000', matchedFrom })
  const part = (more: object) => sampleShape({ groupId: 'mono', color: '#aa0000', ...more })
  const edge = { sewAttributes: { ...part({}).sewAttributes, sewType: 'notSewn' as const } }
  const colours = (...shapes: Shape[]) =>
    correctedSettings(settings, 'mono', { shapes, textObjects: [] }).colors

  // Only the nearest thread to what the template says.
  expect(colours(part({ ...edge, thread: matched('#c9a227') }))).toEqual({})
  expect(
    colours(
      part({ ...edge, color: '#00AA00' }),
      part({ textGroupId: 'mono-t1' }),
      part({ textGroupId: 'mono-n2', color: '#0000aa' }),
      part({ textGroupId: 'mono-n2', color: '#0000bb' }),
      part({ name: 'Something else', color: '#123456' }),
      part({ id: 'mono-leaf9', color: '#bb00bb' }),
      part({ name: 'Monogram diamond', color: '#bb00bb' }),
    ),
  ).toEqual({ frame: '#00aa00', letters: '#aa0000', ornament: '#bb00bb' })
})
