import { expect, it } from 'vitest'
import { type MenuEntry, menuKey, typedRow } from './menu-rows'

const more: MenuEntry[] = [{ label: 'Up', disabled: true }, { label: 'Left' }, { label: 'Right' }]
const menu: MenuEntry[] = [
  { label: 'Cut', disabled: true },
  null,
  { label: 'Copy' },
  { label: 'Turn', submenu: more },
  { label: 'Delete', accessKey: 'd' },
]

it.each([
  ['Down skips what can not be chosen', [-1], 'ArrowDown', { rows: [2] }],
  ['Up from nothing goes to the end', [-1], 'ArrowUp', { rows: [4] }],
  ['Down goes round the end', [4], 'ArrowDown', { rows: [2] }],
  ['Right enters a sub-menu', [3], 'ArrowRight', { rows: [3, 1] }],
  ['Enter enters a sub-menu', [3], 'Enter', { rows: [3, 1] }],
  ['keys stay in the sub-menu', [3, 1], 'ArrowDown', { rows: [3, 2] }],
  ['Left leaves the sub-menu', [3, 2], 'ArrowLeft', { rows: [3, -1] }],
  ['then the arrows are in the menu again', [3, -1], 'ArrowDown', { rows: [4] }],
  ['Right leads out where nothing opens', [3, 1], 'ArrowRight', { leave: 'next' }],
  ['Left leads out of the menu', [2], 'ArrowLeft', { leave: 'previous' }],
  ['Space chooses', [3, 2], ' ', { choose: more[2] }],
  ['Enter on nothing highlights the first', [-1], 'Enter', { rows: [2] }],
  ['Escape closes from anywhere', [3, 1], 'Escape', { leave: 'close' }],
  ['an access key chooses its item', [-1], 'D', { choose: menu[4] }],
  ['other letters are no commands', [2], 'x', null],
])('%s', (_, rows, key, move) => {
  expect(menuKey(menu, rows, key)).toEqual(move)
})

it('does nothing in a menu where nothing can be chosen', () => {
  expect(menuKey([null, menu[0]], [-1], 'ArrowDown')).toEqual({ rows: [-1] })
})

it.each([
  ['s', -1, 0],
  ['s', 0, 2],
  ['ss', 2, 3],
  ['sat', 3, 3],
  ['SP', 0, 2],
  ['x', 1, -1],
  ['ı', 0, 4],
])('typing "%s" on row %s leads to row %s', (typed, from, row) => {
  expect(typedRow(['Steil', null, 'Spiral', 'Satin', 'Inlay'], typed, from)).toBe(row)
})
