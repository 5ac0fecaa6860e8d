/*
 * Checks the pure helpers of the tab strip without rendering anything: where a dragged tab lands,
 * how a name is split and compared, and which keys end the typing.
 */
import { expect, it } from 'vitest'
import { dropGap, placeInGap } from './tab-drop'
import { endsTyping, nameParts, renameOutcome, renameStartText } from './tab-name'

// The columns are the tab's old place, the pointer's x and the expected new place, null for no
// move.
it.each([
  ['the first behind the last', 0, 260, 2],
  ['the last before the first', 2, 20, 0],
  ['the first between the others', 0, 160, 1],
  ['into the gap behind itself', 0, 60, null],
  ['into the gap before itself', 1, 60, null],
])('drops %s', (_name, from, x, place) => {
  // Three tabs with these middles: x 260 lies past all of them, so gap 3 from place 0 becomes
  // place 2.
  const gap = dropGap([50, 150, 250], x, from)
  expect(gap === null ? null : placeInGap(gap, from)).toBe(place)
})

it('offers a design the name it shows, and sends a name only when it is another', () => {
  expect(renameStartText('Rose.QNDL')).toBe('Rose')
  expect(renameOutcome('Rose', ' Rose\t')).toBeNull()
  expect(renameOutcome('Rose', ' Rose   and  Garden')).toBe('Rose and Garden')
  expect(renameOutcome('Rose', '')).toBe('')
})

it('leaves the field its own keys, and ends the typing at a command', () => {
  // "@" is sent with Alt held as well, as AltGr may report it, and must count as typing.
  const ctrl = (key: string) =>
    endsTyping({ key, keyCode: 0, ctrlKey: true, metaKey: false, altKey: key === '@' })
  expect(['A', 'z', 'ArrowLeft', 'Shift', '@', 's', 'Tab'].map(ctrl)).toEqual([
    false,
    false,
    false,
    false,
    false,
    true,
    true,
  ])
})

// "1926" stays whole because a number is split off only behind a character that is no digit.
it.each([
  ['Untitled 12', 'Untitled', ' 12'],
  ['Tile (2)', 'Tile', ' (2)'],
  ['Rose', 'Rose', ''],
  ['1926', '1926', ''],
])('keeps the number of %s when the tab is narrow', (title, ...parts) => {
  expect(nameParts(title)).toEqual(parts)
})
