import { expect, it } from 'vitest'
import { inWrittenOrder } from './written-order'

const [alef, bet, gimel, dot] = ['\u05d0', '\u05d1', '\u05d2', '\u05bc']

it.each([
  ['letters that run to the right', 'Zoë & Al (2)', 'Zoë & Al (2)'],
  ['letters that run to the left', alef + bet + gimel, gimel + bet + alef],
  ['a number among them', `${alef}${bet} 12`, `12 ${bet}${alef}`],
  ['a name among others, with brackets', `Al ${alef}${bet} (${gimel})`, `Al (${gimel}) ${bet}${alef}`],
  ['an accent', alef + bet + dot, bet + dot + alef],
])('%s', (_, text, written) => {
  expect(inWrittenOrder(text)).toBe(written)
})
