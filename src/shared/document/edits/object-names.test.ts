/*
 * Checks the names that objects get in lists and messages, with one design that holds a case of
 * each kind of name. The shapes get their place in the list as id, so the expected names stand in
 * the same order as the shapes.
 */
import { afterEach, expect, it } from 'vitest'
import { points } from '../../geometry/point-fixtures'
import { registerSharedI18n } from '../../localisation'
import { sampleShape, sampleText } from '../design-fixtures'
import type { Shape } from '../shape'
import { objectNames } from './object-names'

// The translator is registered for the whole module and outlives a test, so one that knows no key
// is put back.
afterEach(() => registerSharedI18n(String, () => false))

it('names objects by their row, in which the letters of a word count once', () => {
  const kinds = 'app.toolLabel.'
  const isKind = (key: string) => key.startsWith(kinds)
  registerSharedI18n((key) => key.replace(kinds, 'a '), isKind)
  const border = { sewAttributes: { ...sampleShape().sewAttributes, sewType: 'notSewn' } } as const
  const shapes: Partial<Shape>[] = [
    { name: 'Leaf' },
    { textGroupId: 'text-1', glyphIndex: 0 },
    { textGroupId: 'text-1', glyphIndex: 2 },
    { textGroupId: 'gone' },
    { type: 'curvedBlock', groupId: 'pair' },
    {
      groupId: 'pair',
      ...border,
      borderAttributes: { enabled: true, sewType: 'satin', density: 1, pullCompensation: 0 },
    },
    { type: 'satinColumn', name: '' },
    { textGroupId: 'monogram', glyphIndex: 0 },
    { type: 'curvedBlock', points: points(0, 0, 9, 0, 9, 9), cornersExplicit: true, cornerNodes: [0, 1, 2] },
  ]
  const names = objectNames(
    shapes.map((shape, i) => sampleShape({ ...shape, id: String(i) })),
    [sampleText({ text: 'A\r\nbc' }), sampleText({ id: 'monogram', text: 'M' })],
  )
  // Row numbers fall behind the list because both letters of "A bc" share row 2: the shape at
  // place 4 is in row 4, not 5. The letter index skips the line break, so 2 is the "c" of "Abc".
  expect(shapes.map((_, i) => names.get(String(i)))).toEqual([
    '"Leaf"',
    'the "A" of "A bc"',
    'the "c" of "A bc"',
    'a letter of "(text)"',
    'a closedCurve (row 4)',
    'Border (row 5)',
    'a satinColumn (row 6)',
    '"M"',
    'a closedStraightLine (row 8)',
  ])
})
