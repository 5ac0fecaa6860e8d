import { expect, it } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { changedObjects } from './kept-picture'

const [a, b, c, d, moved] = ['a', 'b', 'c', 'd', 'b'].map((id) => sampleShape({ id }))

it.each([
  ['nothing', [a, b, c], [a, b, c], []],
  ['one that moved', [a, b, c], [a, moved, c], [b, moved]],
  ['one that is new', [a, b], [a, d, b], [d]],
  ['one that is gone', [a, b, c], [a, c], [b]],
  ['two that changed places', [a, b, c], [a, c, b], [b, c]],
  ['everything, when one came and others changed places', [a, b], [b, a, d], null],
])('paints anew %s', (_, before, now, changed) => {
  const found = changedObjects(before, now)
  expect(found && new Set(found)).toEqual(changed && new Set(changed))
})
