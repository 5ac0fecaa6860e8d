/*
 * Checks which colour of a picture is taken for the page, and what is done with the others. The
 * table gives backgroundColour measured colours and expects one hex or null. The later tests give
 * assignColorRoles similar lists and look at its roles, and at which shades are joined to a larger
 * colour, with the page ignored or sewn.
 */
import { expect, it } from 'vitest'
import { assignColorRoles, backgroundColour } from './colour-roles'

/**
 * Without the third number edge_share is undefined, which stands for a border that was not
 * measured; 0 says that the colour was measured and doesn't reach it.
 */
const color = (hex: string, percentage: number, edge_share?: number) => ({ hex, percentage, edge_share })
const [WHITE, RED, BLUE, BLACK, CREAM] = ['#ffffff', '#d02030', '#203080', '#000000', '#f5efdc']

// Each row has the end of the test's name, the colours and the expected page. Further measures are
// added just in the rows that need them. Many rows come in near pairs that keep one another in
// check: white with an edge share of 0.2 is the page with 4 corners, as round a badge, but not
// with 0, as in a cross. Neither size nor border decides alone: round the cream tile, white with 4
// percent and 0.45 of the border wins over cream with 70 percent and 0.55, since it has all four
// corners.
it.each([
  ['the colour round the artwork', [color(RED, 60, 0.1), color(WHITE, 40, 0.9)], WHITE],
  ['the larger of two that share the border', [color(CREAM, 40, 0.5), color(WHITE, 60, 0.5)], WHITE],
  ['the black that is all round', [color(BLACK, 80, 1), color(RED, 20, 0)], BLACK],
  [
    'none round a flag with stripes',
    [color(RED, 40, 0.4), color(BLACK, 30, 0.45), color(BLUE, 30, 0.15)],
    null,
  ],
  ['none round a flag with white stars', [color(BLUE, 90, 1), color(WHITE, 10, 0)], null],
  [
    'the white in the corners of a badge',
    [color(BLUE, 90, 0.8), { ...color(WHITE, 10, 0.2), corners: 4 }],
    WHITE,
  ],
  [
    'none round a flag with a white cross',
    [color(RED, 80, 0.8), { ...color(WHITE, 20, 0.2), corners: 0 }],
    null,
  ],
  [
    'none round a flag whose white saltire runs into the corners',
    [
      { ...color(WHITE, 41, 0.16), corners: 0, box_share: 0.42 },
      { ...color(RED, 36, 0.58), corners: 4 },
      color(BLUE, 23, 0.26),
    ],
    null,
  ],
  [
    'none round a flag with a white band along its top',
    [color(RED, 50, 0.5), { ...color(WHITE, 50, 0.5), corners: 2, box_share: 1 }],
    null,
  ],
  [
    'the white round a figure that reaches the lower edge',
    [color(RED, 40, 0.2), { ...color(WHITE, 60, 0.8), corners: 2, box_share: 0.72 }],
    WHITE,
  ],
  [
    'none where two colours and white run out of the picture',
    [
      { ...color(WHITE, 50, 0.5), corners: 2, sides: [0, 1, 2, 3] },
      { ...color(RED, 25, 0.25), sides: [0, 3] },
      { ...color(BLUE, 25, 0.25), sides: [1, 2] },
    ],
    null,
  ],
  [
    'the white round letters that were cut out closely',
    [
      { ...color(WHITE, 50, 0.5), corners: 2, sides: [0, 1, 2, 3] },
      { ...color(RED, 50, 0.5), sides: [0, 1, 2, 3] },
    ],
    WHITE,
  ],
  [
    'none round a flag whose white half has an emblem on it',
    [
      { ...color(WHITE, 35, 0.5), corners: 2, box_share: 0.69, sides: [0, 2, 3] },
      { ...color('#00ab39', 37, 0.5), corners: 2, box_share: 0.73, sides: [1, 2, 3] },
      color(RED, 28, 0),
    ],
    null,
  ],
  [
    'none round a flag whose last stripe is white',
    [
      { ...color(WHITE, 36, 0.45), corners: 2, box_share: 0.38, sides: [1, 2, 3] },
      { ...color(RED, 36, 0.29), corners: 1, sides: [0, 2, 3] },
      { ...color(BLUE, 28, 0.26), corners: 1, sides: [0, 2] },
    ],
    null,
  ],
  [
    'none round a flag with white between its waves',
    [
      { ...color(WHITE, 42, 0.54), corners: 4, box_share: 0.42, sides: [0, 1, 2, 3] },
      { ...color(BLUE, 39, 0.39), corners: 0, box_share: 0.35, sides: [2, 3] },
      { ...color(RED, 12, 0.07), corners: 0, box_share: 0.45, sides: [0, 2] },
    ],
    null,
  ],
  [
    'the white sky over a shop that runs out of the picture',
    [
      { ...color(WHITE, 37, 0.59), corners: 2, box_share: 0.46, sides: [0, 2, 3] },
      { ...color('#a2c2cc', 22, 0.32), corners: 1, box_share: 0.67, sides: [1, 2, 3] },
      { ...color('#9a515c', 14, 0.06), corners: 0, box_share: 0.17, sides: [1, 2] },
    ],
    WHITE,
  ],
  [
    'the white round a cream tile with round corners',
    [
      { ...color(CREAM, 70, 0.55), corners: 0, box_share: 0.8 },
      { ...color(WHITE, 4, 0.45), corners: 4, box_share: 0.04 },
      color(RED, 26, 0),
    ],
    WHITE,
  ],
  [
    'none where white has its part in the outline of what was cut out',
    [
      { ...color(RED, 30, 0), corners: 0, outline_share: 0.5 },
      { ...color(WHITE, 30, 0), corners: 0, outline_share: 0.5 },
    ],
    null,
  ],
  [
    'the paper between sky and meadow in the photo of a drawing',
    [
      { ...color('#f5f2eb', 58, 0.3), corners: 0, box_share: 0.89, sides: [2, 3], grainy: true as const },
      { ...color('#4aa94d', 24, 0.37), corners: 2, box_share: 1, sides: [1, 2, 3] },
      { ...color(BLUE, 18, 0.34), corners: 2, box_share: 1, sides: [0, 2, 3] },
    ],
    '#f5f2eb',
  ],
  [
    'none round a flag with a white emblem',
    [color(RED, 50, 0.5), color(BLACK, 44, 0.5), color(WHITE, 6, 0)],
    null,
  ],
  ['none where a white frame runs round clear ground', [color(WHITE, 25, 1), color(RED, 17, 0)], null],
  ['none when there is one colour', [color(WHITE, 100, 1)], null],
  ['the largest when the border was not measured', [color(RED, 40), color(WHITE, 60)], WHITE],
  ['none of a picture that was cut out', [color(RED, 40, 0), color(BLUE, 10, 0)], null],
  ['none of a picture with yellow that was cut out', [color(RED, 40, 0), color('#ffff00', 10, 0)], null],
  ['the white of a picture that was cut out', [color(RED, 40, 0), color(WHITE, 10, 0)], WHITE],
])('the page is %s', (_, colors, page) => {
  // No page has to be null; undefined would fail here.
  expect(backgroundColour(colors)).toBe(page)
})

it('ignores the page, sews shades with one thread, and keeps greys apart', () => {
  const shade = '#c41f2d'
  // The colours are not given by size, so that the expected lists also show the order of the
  // result: the largest comes first.
  const colors = [color(WHITE, 50, 1), color('#e8e8e8', 10), color(shade, 5), color(RED, 35)]
  // The shade with 5 percent is joined to the red with 35, the larger of the two. The light grey
  // stays a thread of its own, though white is near to it.
  expect(assignColorRoles(colors)).toEqual([
    { hex: WHITE, role: 'ignore' },
    { hex: RED, role: 'fill' },
    { hex: '#e8e8e8', role: 'fill' },
    { hex: shade, role: 'fill', merge_into: RED },
  ])
  // White is now sewn like the rest. With the threshold at 20 the grey, at 10 percent, becomes an
  // outline, while the shade stays a fill at only 5: the call above joined it to red, which is a
  // fill.
  expect(assignColorRoles(colors, { backgroundIsIgnored: false, outlinePctThreshold: 20 })).toMatchObject([
    { role: 'fill' },
    { role: 'fill' },
    { role: 'outline' },
    { role: 'fill' },
  ])
})

it('keeps shades apart between which the picture has a sharp border', () => {
  // The second is nearer to the first than the third is: its red value is 12 lower, that of the
  // third 24. If nearness alone decided, it would be joined first.
  const [red, dark, darker] = [RED, '#c41f2d', '#b81d2a']
  // An empty fades_into says that the colour has no soft border with another. The same shade has
  // no such list in the test above, and is joined to the red there.
  const colors = [
    { ...color(red, 50), fades_into: [darker] },
    { ...color(dark, 30), fades_into: [] },
    { ...color(darker, 20), fades_into: [red] },
  ]
  // Naming merge_into as undefined matters, since a partial match would otherwise pass over a
  // colour that was joined to another.
  expect(assignColorRoles(colors, { backgroundIsIgnored: false })).toMatchObject([
    { hex: red, merge_into: undefined },
    { hex: dark, merge_into: undefined },
    { hex: darker, merge_into: red },
  ])
})

it('sews a softly shaded face in one colour, and the hair that fades into it in another', () => {
  // From the skin, the light shade is 25, 26 and 11 away in red, green and blue, and the hair 51,
  // 40 and 34. Both fade into it, so a soft border alone must not be enough to join them.
  const [skin, light, hair] = ['#9a6b6b', '#b38576', '#674349']
  const colors = [
    { ...color(skin, 50), fades_into: [light, hair] },
    { ...color(light, 30), fades_into: [skin] },
    { ...color(hair, 20), fades_into: [skin] },
  ]
  expect(assignColorRoles(colors, { backgroundIsIgnored: false })).toMatchObject([
    { hex: skin, merge_into: undefined },
    { hex: light, merge_into: skin },
    { hex: hair, merge_into: undefined },
  ])
})
