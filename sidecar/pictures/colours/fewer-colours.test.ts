/*
 * Checks which colours of small figures are given up first, and what takes their place. Each case
 * is a list of colours with their areas, which joinsOf turns into the full order of joins. A
 * picture with fewer colours uses the first joins alone, so the tests cut that list to the number
 * they need.
 */
import { expect, it } from 'vitest'
import { hexToRgb } from '../../../src/shared/threads/colour'
import { colourJoins } from './fewer-colours'
import type { Channels } from './pixels/colour-distance'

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
  const joins = joinsOf(text).joins.slice(0, 2)
  const [skin, eyes] = [2, 9]
  // Ten colours become eight by two joins. Joins come in order, so one pass follows the eyes
  // through both, even where what took them in is itself given up next.
  const stands = joins.reduce((colour, { from, into }) => (colour === from ? into : colour), eyes)
  expect(stands).not.toBe(skin)
})

it.each([
  {
    what: 'brown eyes from turning red',
    text: '#ffffff 5176, #433b6b 1468, #eebfaa 977, #8d65c5 834, #321b41 487, #635994 228, #00d1ed 209, #e6e6e6 166, #f92f60 150, #e4b29a 141, #fff9ba 59, #d19479 42, #990838 27, #7d4533 22, #000000 14',
    kept: '#7d4533',
  },
  {
    what: 'a white coat from the white page',
    text: '#ffffff 5851, #f3f3f3 1110, #e5e5e5 888, #ffca3c 732, #f2a01b 777, #02a6ed 209, #b5f4fc 90, #c4ef40 93, #d66f34 56, #8a9abc 89, #9c0542 35, #00020c 23, #94a394 46',
    kept: '#f3f3f3',
  },
])('twelve colours keep $what', ({ text, kept }) => {
  const { hexes, joins } = joinsOf(text)
  // Fifteen colours need three joins to become twelve, and thirteen need one.
  expect(joins.slice(0, hexes.length - 12).map(({ from }) => hexes[from])).not.toContain(kept)
})

it('lets brown eyes that give way turn dark, not red', () => {
  const { hexes, joins } = joinsOf('#ffffff 4580, #ffc83d 149, #212121 94, #9d1039 2, #7d4533 1')
  const eyes = joins.find(({ from }) => hexes[from] === '#7d4533')
  // The smallest area gives way sooner or later, so a join is found; without one, index 0 is white
  // and the test fails.
  expect(hexes[eyes?.into ?? 0]).toBe('#212121')
})

function joinsOf(text: string) {
  const drawn = text.split(', ').map((entry) => entry.split(' '))
  const colours = drawn.map(([hex]): Channels => {
    const { r, g, b } = hexToRgb(hex)
    return [r, g, b]
  })
  const areas = drawn.map(([, area]) => Number(area))
  // The first colour listed is the ground, so each text has to begin with the page's white. With
  // no borders, nothing counts as lying inside another colour, and costs rest on colours, areas
  // and the ground.
  return { hexes: drawn.map(([hex]) => hex), joins: colourJoins(colours, areas, 0, []) }
}
