import { expect, it } from 'vitest'
import { rimColour } from './rim'

it.each([
  ['navy on a dark canvas', ['#14213d'], '#17181b', /^rgba\(255/],
  ['white on a light one', ['#ffffff'], '#f3f2ef', /^rgba\(24/],
  ['white whose edge is grey', ['#ffffff', '#9e9e9e'], '#f3f2ef', undefined],
  ['red anywhere', ['#d02030'], '#17181b', undefined],
])('sets off what would vanish: %s', (_, colours, ground, rim) => {
  const found = rimColour(colours, ground)
  if (rim) expect(found).toMatch(rim)
  else expect(found).toBeUndefined()
})
