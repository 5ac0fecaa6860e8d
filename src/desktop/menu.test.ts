import { expect, it } from 'vitest'
import { acceleratorItems, menuItemAt, menuSnapshot, splitLabel } from './menu'

const click = () => {}
const menu = [
  {
    label: '&File',
    submenu: [
      { label: 'Open…', accelerator: 'CmdOrCtrl+O', click },
      { label: 'Hidden', visible: false, accelerator: 'CmdOrCtrl+H', click },
      { type: 'separator' as const },
      { label: 'Export', submenu: [{ label: 'As SVG', enabled: false, accelerator: 'F9', click }] },
      { label: 'Undo', accelerator: 'CmdOrCtrl+Z', registerAccelerator: false, click },
    ],
  },
]

it('counts hidden items in the paths of the others, and leaves them out', () => {
  const [file] = menuSnapshot(menu)
  expect(file).toMatchObject({ path: [0], type: 'submenu', label: 'File', mnemonic: 'f' })
  expect(file.submenu!.map(({ path, type }) => [path, type])).toEqual([
    [[0, 0], 'normal'],
    [[0, 2], 'separator'],
    [[0, 3], 'submenu'],
    [[0, 4], 'normal'],
  ])
})

it.each([
  ['Save &As', 'Save As', 'a'],
  ['Fish && Chips', 'Fish & Chips', null],
  ['&1 Fish && Chips', '1 Fish & Chips', '1'],
  ['Plain', 'Plain', null],
])('splits %s', (marked, label, mnemonic) => expect(splitLabel(marked)).toEqual({ label, mnemonic }))

it('finds only what can be chosen and still is what was shown', () => {
  expect(menuItemAt(menu, [0, 0], 'Open…')).toBe(menu[0].submenu[0])
  for (const [path, label] of [
    [[0, 0], 'Close'],
    [[0, 1], 'Hidden'],
    [[0, 3], 'Export'],
    [[0, 3, 0], 'As SVG'],
    [[0, 9], 'Open…'],
    [[], ''],
  ] as const)
    expect(menuItemAt(menu, [...path], label)).toBeNull()
})

it('answers accelerators that are registered and could be clicked', () => {
  expect(acceleratorItems(menu).map(({ accelerator }) => accelerator)).toEqual(['CmdOrCtrl+O'])
})
