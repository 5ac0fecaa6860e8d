/*
 * Checks the choice of places in a thread table, with PEC_THREADS as the table. nearestPlaces
 * gives positions, which the tests turn into names through the rows or compare with each other.
 * shownOtherwise gets the rows themselves, because it needs their names.
 */
import { expect, it } from 'vitest'
import { PEC_THREADS } from '../../src/shared/threads/machine-palettes'
import { nearestPlaces, shownOtherwise, threadTable } from './thread-table'

const table = threadTable(PEC_THREADS)
const threadsOf = (...colours: string[]) => colours.map((color) => ({ color }))

it.each([
  ['#ff0000', 'Red'],
  ['#c8102e', 'Red'],
  ['#14213d', 'Prussian Blue'],
  ['#002868', 'Prussian Blue'],
  ['#c9cacd', 'Silver'],
  ['#6e1f2e', 'Amber Red'],
  ['#5d4432', 'Dark Brown'],
])('shows %s as %s', (color, name) => {
  const [place] = nearestPlaces(threadsOf(color), table)
  expect(PEC_THREADS[place][1]).toBe(name)
})

it('shows each thread as itself wherever it comes back, and no two alike while there is room', () => {
  const navies = ['#14213d', '#1f2a44', '#002868', '#0a2342']
  const places = nearestPlaces(threadsOf(...navies, ...navies), table)
  expect(new Set(places).size).toBe(4)
  expect(places.slice(4)).toEqual(places.slice(0, 4))
  // Four colours for three places, so only neighbours can be kept apart. The last place is
  // compared with undefined and passes.
  const three = nearestPlaces(threadsOf(...navies, ...navies), table.slice(0, 3))
  expect(three.every((place, i) => place !== three[i + 1])).toBe(true)
})

it('names the threads that are shown as another colour', () => {
  const threads = [
    { color: '#ed171f', name: 'Signal' },
    { color: '#14213d', code: '77', name: 'Midnight' },
    { color: '#14213d' },
    { color: '#6e1f2e' },
    { color: '#757f3f', name: 'Olive' },
    { color: '#c26b50', name: 'Salmon' },
    { color: '#7a4a24', standsIn: true as const },
  ]
  expect(shownOtherwise(threads, PEC_THREADS)).toEqual([
    'Midnight → Prussian Blue',
    '#6e1f2e → Amber Red',
    'Olive → Russet Brown',
    'Salmon → Clay Brown',
  ])
})
