import { expect, it } from 'vitest'
import { lostLip } from './lower-lip'
import { LIPS, PARTS } from './test-face'
import { rowsOf } from './test-rows'

const photo = rowsOf(60, () => ({ L: 75, a: 17, b: 18 }))
const cellAt = (x: number, y: number) => y * 60 + x
const lip = [...photo.inside.keys()].filter((cell) => {
  const [x, y] = [(cell % 60) + 0.5, Math.floor(cell / 60) + 0.5]
  return y > LIPS.y && Math.hypot((x - LIPS.x) / 7, (y - LIPS.y) / 4) < 1
})

/** What is told when light has taken the lip up to there. */
function lostUpTo(x: number): number[] {
  const seen = lip.filter((cell) => cell % 60 >= x)
  const free = [...photo.inside.keys()].filter((cell) => !seen.includes(cell))
  return lostLip(photo, seen, free, PARTS)
}

it.each([
  ['the middle of the lost half', 27, 43, true],
  ['its end', 24, 42, true],
  ['skin beside it', 21, 42, false],
  ['skin below it', 27, 46, false],
])('tells a lip by its other half: %s', (_, x, y, isLip) => {
  expect(lostUpTo(29).includes(cellAt(x, y))).toBe(isLip)
})

it('leaves lips as they are that are known on both sides', () => {
  expect(lostUpTo(24)).toEqual([])
})
