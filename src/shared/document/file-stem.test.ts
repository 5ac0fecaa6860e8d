import { expect, it } from 'vitest'
import { designDisplayName, fileStem, safeFileStem, suggestedFileStem } from './file-stem'

it.each([
  ['a/b:c', 'a b c'],
  ['Rose  . ..', 'Rose'],
  ['. .5 inch heart', '5 inch heart'],
  ['CON', 'CON_'],
  ['lpt9', 'lpt9_'],
  ['con.v2', 'con_.v2'],
  ['com10', 'com10'],
  ['<?>', ''],
  [`${'x'.repeat(119)}. y`, 'x'.repeat(119)],
  [`a${'🌸'.repeat(90)}`, `a${'🌸'.repeat(49)}`],
])('makes %j safe on every system', (name, stem) => {
  expect(safeFileStem(name)).toBe(stem)
})

it('takes the stem of a path of any system', () => {
  expect(['C:\\a.b\\rose.old.qndl', '/home/.hidden', 'rose'].map(fileStem)).toEqual([
    'rose.old',
    '.hidden',
    'rose',
  ])
})

it('calls a design by its name, else by its file', () => {
  expect(designDisplayName('Rose ', '/x/y.qndl')).toBe('Rose')
  expect(designDisplayName('Untitled', '/x/y.qndl')).toBe('y')
  expect(designDisplayName('Untitled', null)).toBeNull()
  expect(suggestedFileStem('???', '/x/y.qndl')).toBe('design')
})
