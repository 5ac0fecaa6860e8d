import { expect, it } from 'vitest'
import { hexToLab, type Lab } from '../../../../src/shared/threads/colour'
import { rowsOf } from '../test-rows'
import { chosenThread } from './chosen-threads'
import { photoThreads } from './photo-threads'

const colours = {
  skin: '#d8a080',
  shade: '#b07858',
  lips: '#b85058',
  grey: '#a8a098',
  navy: '#182848',
  black: '#101010',
  lime: '#b8d820',
  green: '#58a038',
  teal: '#208888',
}
type Name = keyof typeof colours
const threads = Object.entries(colours).map(([code, rgb]) => ({ code, name: code, rgb }))
const labOf = (name: Name) => chosenThread({ code: name, name, rgb: colours[name] }).lab

/** The threads of a head before a wall in three gaudy colours that takes most of the photo. */
function sewn(hair: Name, thread_count: number, locked: readonly Name[] = []): string[] {
  const wall = ['lime', 'green', 'teal'] as const
  const isHead = (x: number, y: number) => Math.hypot((x - 30) / 12, (y - 30) / 16) < 1
  const isLips = (x: number, y: number) => Math.abs(x - 30) < 4 && Math.abs(y - 39) < 1.5
  const photo = rowsOf(60, (x, y) => {
    if (!isHead(x, y)) return labOf(wall[Math.floor(x / 20)])
    if (isLips(x, y)) return labOf('lips')
    return labOf(y < 20 ? hair : 'skin')
  })
  const cells = (isPart: (x: number, y: number) => boolean) =>
    Float32Array.from(photo.inside, (_, cell) =>
      isPart((cell % 60) + 0.5, Math.floor(cell / 60) + 0.5) ? 1 : 0,
    )
  const faces = cells((x, y) => isHead(x, y) && y >= 20)
  const people = {
    found: [],
    faces,
    features: cells(isLips),
    body: cells(isHead),
    person: cells(isHead),
    plain: cells(() => true),
  }
  const request = { chart: { id: 'few', threads }, excluded: [], locked, thread_count }
  return photoThreads(request, photo, people).map(({ code }) => code)
}

it.each(['grey', 'black'] as const)('has threads for skin, lips and %s hair before a gaudy wall', (hair) => {
  expect(sewn(hair, 5)).toEqual(expect.arrayContaining(['skin', 'lips', hair]))
})

it('keeps the threads that somebody chose, though people would need others', () => {
  const locked = ['navy', 'teal', 'green'] as const
  expect(sewn('grey', 4, locked)).toEqual(expect.arrayContaining([...locked, 'skin']))
})

const between = (from: string, to: string, share: number): Lab => {
  const [a, b] = [from, to].map(hexToLab)
  const mixed = (channel: keyof Lab) => a[channel] * (1 - share) + b[channel] * share
  return { L: mixed('L'), a: mixed('a'), b: mixed('b') }
}

it('has a white thread for milk, though buns and a pink wall have many shades', () => {
  const [white, ...shades] =
    '#e2e2e2 #e1c6d9 #fbcfe8 #d7a5b9 #bc86a0 #f2c994 #e5aa6e #d19b61 #c2793e #ad6327 #9f4e24'.split(' ')
  const photo = rowsOf(60, (x, y) => {
    const off = Math.hypot(x - 30, y - 25) / 16
    if (off < 1) return between('#f4c484', '#8d3b08', off)
    return x < 9 && y > 20 ? hexToLab(white) : between('#f0c8dc', '#c890a8', y / 60)
  })
  const threads = [white, ...shades].map((rgb) => ({ code: rgb, name: rgb, rgb }))
  const request = { chart: { id: 'few', threads }, excluded: [], locked: [], thread_count: 6 }
  expect(photoThreads(request, photo, null).map(({ code }) => code)).toContain(white)
})
