import { expect, it } from 'vitest'
import { sampleShape } from '../document/design-fixtures'
import { rebuiltGroupId } from '../machine-files/rebuilt-group'
import { expandSelection, letteringSets } from './lettering-sets'

it.each([
  { what: 'a group of drawn letters', more: { groupId: 'g' }, isWord: true },
  { what: 'a branch', more: { groupId: 'g', branch: true }, isWord: false },
  { what: 'a rebuilt machine file', more: { groupId: rebuiltGroupId(1) }, isWord: false },
  { what: 'words in a branch', more: { groupId: 'g', branch: true, textGroupId: 't' }, isWord: true },
] as const)('$what is selected whole, and a word: $isWord', ({ more, isWord }) => {
  const shapes = ['a', 'b'].map((id) => sampleShape({ id, ...more }))
  expect(expandSelection(['a'], shapes)).toEqual(shapes)
  expect([...letteringSets(shapes).values()]).toEqual(isWord ? [shapes] : [])
})
