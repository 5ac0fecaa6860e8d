import { expect, test } from 'vitest'
import { typeAheadIndex } from './type-ahead'

const LINES = ['Running', 'Triple', 'Zigzag', 'Motif', 'Stem', 'Chain', 'Steil']

test.each([
  ['a letter goes to the next name with it', 's', 0, true, 'Stem'],
  ['again after a pause, to the one after that', 's', 4, true, 'Steil'],
  ['and round', 's', 6, true, 'Stem'],
  ['letters in a row stay while they fit', 'ste', 4, false, 'Stem'],
  ['and go on when they no longer do', 'stei', 4, false, 'Steil'],
  ['what fits nothing changes nothing', 'ss', 4, false, 'Stem'],
  ['capitals count like small letters', 'MO', -1, false, 'Motif'],
])('%s', (_, typed, active, isFresh, expected) => {
  expect(LINES[typeAheadIndex(LINES, typed, active, isFresh)]).toBe(expected)
})
