/*
 * Runs small charts through grouping by colour, filtering and searching, with the list of user
 * charts as the state that the tests share. A test installs a chart under the id mine and asks
 * threadFamilies for it; the list is emptied after each test, so no chart leaks into the next one.
 * Results are compared as short texts, a family's id followed by the codes of its threads, which
 * shows grouping and order at once.
 */
import { afterEach, expect, it } from 'vitest'
import { allThreadCharts, setUserThreadCharts } from './charts'
import { hexToRgb } from './colour'
import { filterThreadFamilies, searchedThread, threadFamilies } from './families'

afterEach(() => setUserThreadCharts([]))

const codes = (families = threadFamilies('mine')) =>
  families.map(({ id, swatches }) => [id, ...swatches.map(({ code }) => code)].join(' '))

function install(threads: Record<string, string>, ordered?: true) {
  // Object.entries puts keys that are whole numbers first and in rising order, so 9 comes before
  // 10 here however the test writes them.
  const entries = Object.entries(threads).map(([code, hex]) => ({
    code,
    name: `No ${code}`,
    ...hexToRgb(hex),
  }))
  setUserThreadCharts([{ id: 'mine', label: 'Mine', entries, ordered }])
}

it('gathers threads by colour, the pale ones first', () => {
  install({
    deep: '#600000',
    grey: '#808080',
    10: '#ff8080',
    9: '#ff8080',
    wine: '#800020',
    brown: '#5c3a1e',
    white: '#ffffff',
  })
  // Equally light threads go by code as text, hence 10 before 9. Wine has a hue of exactly 345,
  // where the reds begin.
  expect(codes()).toEqual(['neutrals white grey', 'reds 10 9 wine deep', 'oranges brown'])
  // In an ordered chart the chart's own order stays, so the deep red keeps its place before the
  // pale one.
  install({ deep: '#600000', pale: '#ff8080' }, true)
  expect(codes()).toEqual(['reds deep pale'])
  expect(threadFamilies('gone')).toEqual([])
})

it('finds threads by a part of their code or name', () => {
  install({ 1610: '#ff0000', 1902: '#00ff00' })
  expect(codes(filterThreadFamilies(threadFamilies('mine'), ' 61 '))).toEqual(['reds 1610'])
  expect(codes(filterThreadFamilies(threadFamilies('mine'), 'NO'))).toHaveLength(2)
  expect(filterThreadFamilies(threadFamilies('mine'), 'blue')).toEqual([])
})

it.each([
  ['marine', 'Marine Blue'],
  ['NAVY', 'Navy'],
  ['qua', 'Aquamarine'],
  ['schwarz', undefined],
  [' ', undefined],
])('means by %s the thread %s', (search, expected) => {
  // Aquamarine holds "marine" and comes first, as greens precede blues, yet Marine Blue has a word
  // that begins so. Old Navy is paler than Navy and listed before it, but loses to the exact name.
  const threads = { Aquamarine: '#7fffd4', 'Old Navy': '#8080ff', 'Marine Blue': '#2020a0', Navy: '#000080' }
  const entries = Object.entries(threads).map(([name, hex], code) => ({
    code: `${code}`,
    name,
    ...hexToRgb(hex),
  }))
  setUserThreadCharts([{ id: 'mine', label: 'Mine', entries }])
  expect(searchedThread(threadFamilies('mine'), search)?.name).toBe(expected)
})

it('has a family for every thread', () => {
  for (const { id, entries } of allThreadCharts()) {
    // Equal counts show that no thread is dropped or listed twice.
    expect(threadFamilies(id).flatMap(({ swatches }) => swatches)).toHaveLength(entries.length)
  }
})
