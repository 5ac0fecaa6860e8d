import { expect, it } from 'vitest'
import { BORDER_STEPS } from './borders/steps'
import { COLOUR_STEPS } from './colours/steps'

it.each([
  ['colours', COLOUR_STEPS],
  ['borders', BORDER_STEPS],
])('takes the steps to %s after all that they need', (_, steps) => {
  const names = steps.map(({ name }) => name)
  expect(new Set(names).size).toBe(names.length)
  for (const [turn, { name, after = {} }] of steps.entries())
    expect(names.slice(0, turn), name).toEqual(expect.arrayContaining(Object.keys(after)))
})
