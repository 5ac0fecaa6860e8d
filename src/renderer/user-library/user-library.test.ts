import { describe, expect, it } from 'vitest'
import type { LibraryFile } from '../../bridge/user-library'
import { fileSize } from '../../shared/localisation'
import '../localisation'
import { cardAfterKey, cardBox, cardLayout, cardsBetween, cardsTouched } from './cards/card-layout'
import { enter, goBack, goForward, segments, TOP } from './places'
import { aimAtFolder, NONE, onlyFile, pressFile, toggleFolder, withoutGone, withTouched } from './selection'
import { matching } from './shown-files'

describe('the way through folders', () => {
  it('leads back, forward again, and up where nothing was before', () => {
    const there = enter(enter(TOP, 'a'), 'a/b')
    const back = goBack(there)!
    expect(back.at).toBe('a')
    expect(goForward(back)).toEqual(there)
    expect(enter(back, 'c').forward).toEqual([])
    expect(goBack({ ...TOP, at: 'a/b' })?.at).toBe('a')
    expect([goBack(TOP), goForward(there)]).toEqual([null, null])
  })

  it('reads the paths of every system', () => {
    expect([segments('a\\b/'), segments('')]).toEqual([['a', 'b'], []])
  })
})

describe('choosing files', () => {
  const shown = ['1', '2', '3', '4']
  const plain = { ctrlKey: false, metaKey: false, shiftKey: false }
  const shift = { ...plain, shiftKey: true }
  const ctrl = { ...plain, ctrlKey: true }

  it.each([
    ['one alone', onlyFile('1'), '3', plain, ['3']],
    ['one more', onlyFile('1'), '3', ctrl, ['1', '3']],
    ['one less', onlyFile('1'), '1', ctrl, []],
    ['all up to the first', onlyFile('3'), '1', shift, ['1', '2', '3']],
    ['one alone, with none to reach from', NONE, '3', shift, ['3']],
  ] as const)('takes %s', (_, before, path, keys, files) => {
    const folders = new Set(['f'])
    expect(pressFile({ ...before, folders }, path, keys, shown)).toEqual({
      files: new Set(files),
      folders: new Set(),
      primary: path,
    })
  })

  it('keeps the folders that are chosen together, and what a rectangle adds to', () => {
    const both = toggleFolder(toggleFolder(onlyFile('1'), 'a'), 'b')
    expect(aimAtFolder(both, 'a')).toEqual({ ...NONE, folders: new Set(['a', 'b']) })
    expect(aimAtFolder(both, 'c')).toEqual({ ...NONE, folders: new Set(['c']) })
    expect(withTouched(both, true, ['2'], []).files).toEqual(new Set(['1', '2']))
    expect(withTouched(both, false, ['2'], [])).toEqual({ ...NONE, files: new Set(['2']), primary: '1' })
  })

  it('forgets what another program took out of the folder', () => {
    const three = { ...onlyFile('1'), files: new Set(['1', '2', '3']) }
    expect(withoutGone(three, new Map([['2', 0]]))).toEqual({ ...three, files: new Set(['2']) })
  })
})

it('finds a file that a Mac has named', () => {
  const file = { name: 'Möwe'.normalize('NFD'), folder: '' } as LibraryFile
  expect(matching([file], ' möw')).toEqual([file])
})

it('draws, touches and reaches the same cards that stand in a place', () => {
  const nameWidths = Array.from({ length: 100 }, (_, index) => (index % 7 ? 60 : 300))
  const layout = cardLayout(500, 148, false, nameWidths)
  expect(layout.columns).toBe(3)
  const [from, to] = cardsBetween(layout, 1000, 1500)
  const isInSight = (index: number) => {
    const { minY, maxY } = cardBox(layout, index)
    return maxY > 1000 && minY < 1500
  }
  const inSight = Array.from({ length: 100 }, (_, index) => index).filter(isInSight)
  expect([from <= inSight[0], to > inSight.at(-1)!]).toEqual([true, true])
  const second = cardBox(layout, 1)
  expect(cardsTouched(layout, 100, { ...second, minX: 0, maxY: second.maxY + 20 })).toEqual([0, 1, 3, 4])
  expect(cardsTouched(layout, 2, { minX: 0, minY: 0, maxX: 500, maxY: 9999 })).toEqual([0, 1])
  expect(['ArrowDown', 'ArrowLeft', 'End', 'a'].map((key) => cardAfterKey(layout, 10, 0, key))).toEqual([
    3,
    0,
    9,
    null,
  ])
})

it('writes the sizes of files', () => {
  expect([999, 1024, 1.5 * 1024 ** 2].map(fileSize)).toEqual(['999 B', '1.0 KB', '1.5 MB'])
})
