import { expect, it } from 'vitest'
import { hexToRgb } from '../../../src/shared/threads/colour'
import type { Channels } from './colour-distance'
import { colourJoins } from './fewer-colours'

it.each([
  [
    'pale',
    '#ffffff 7659, #444444 1305, #fadcbc 244, #757575 235, #312d2d 154, #000000 137, #00e676 118, #e0e0e0 108, #dba689 26, #c17b47 14',
  ],
  [
    'yellow',
    '#ffffff 7663, #434343 1303, #fbc219 242, #767676 234, #6d4b42 150, #000000 141, #01e576 117, #dfdfdf 107, #e59301 28, #c17a4b 15',
  ],
])('a small figure in eight colours keeps the eyes in its %s face', (_, text) => {
  const drawn = text.split(', ').map((entry) => entry.split(' '))
  const colours = drawn.map(([hex]): Channels => {
    const { r, g, b } = hexToRgb(hex)
    return [r, g, b]
  })
  const joins = colourJoins(
    colours,
    drawn.map(([, area]) => Number(area)),
    0,
  ).slice(0, 2)
  const [skin, eyes] = [2, 9]
  const stands = joins.reduce((colour, { from, into }) => (colour === from ? into : colour), eyes)
  expect(stands).not.toBe(skin)
})
