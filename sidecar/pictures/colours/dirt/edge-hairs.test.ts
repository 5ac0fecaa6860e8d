/*
 * Checks that thin strips and scraps in a third colour go to the areas beside them when they are
 * only the blend of an edge, and stay when they were drawn. Each test builds labels and seen
 * pixels apart from each other with striped, lets one of the three functions change the labels in
 * place, and looks for what is left of label 2. Labels are places in the list of colours that is
 * passed along, so their order must match.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { giveEdgeHairs, giveEdgeRows, giveEdgeScraps } from './edge-hairs'

const WIDTH = 80

/** Upright stripes, each in the colour that is seen there and with the label that it was given. */
function striped(stripes: readonly (readonly [width: number, label: number, seen: Channels])[]) {
  const labels = new Uint8Array(WIDTH * WIDTH)
  const pixels = new Uint8ClampedArray(4 * labels.length)
  for (let y = 0; y < WIDTH; y++) {
    let x = 0
    for (const [width, label, seen] of stripes) {
      // The end is fixed before x moves on, and x carries over to the next stripe, so the widths
      // of a row must add up to WIDTH.
      for (const end = x + width; x < end; x++) {
        labels[y * WIDTH + x] = label
        pixels.set(seen, 4 * (y * WIDTH + x))
      }
    }
  }
  return { labels, raster: { width: WIDTH, height: WIDTH, pixels } }
}

const labelAt = (labels: Uint8Array, x: number) => labels[40 * WIDTH + x]

const WHITE: Channels = [255, 255, 255]
const PURPLE: Channels = [99, 89, 148]
const SKIN: Channels = [255, 215, 194]
const ORANGE: Channels = [246, 127, 35]
const BROWN: Channels = [196, 120, 52]
const RED: Channels = [237, 76, 92]
const DARK_RED: Channels = [201, 71, 71]
const GREY: Channels = [148, 152, 155]

// The clean blend lies 0.47 of the way from PURPLE to WHITE, far from SKIN. Between the two reds,
// 176, 125, 130 lies about two thirds of the way from RED to GREY, so it has something of GREY and
// stays. In the compressed cases light decides: 230, 130, 49 is hardly darker than ORANGE, but
// 200, 122, 56 is nearly as dark as BROWN.
it.each([
  {
    what: 'a blend like skin',
    isExact: true,
    sides: [PURPLE, WHITE],
    own: SKIN,
    seen: [172, 167, 197],
    stays: false,
  },
  {
    what: 'a drawn line',
    isExact: true,
    sides: [PURPLE, WHITE],
    own: SKIN,
    seen: [250, 212, 192],
    stays: true,
  },
  {
    what: 'two edges with the page between them',
    isExact: true,
    sides: [RED, DARK_RED],
    own: GREY,
    seen: [232, 118, 126],
    stays: false,
  },
  {
    what: 'a drawn line that is thinner than a pixel',
    isExact: true,
    sides: [RED, DARK_RED],
    own: GREY,
    seen: [176, 125, 130],
    stays: true,
  },
  {
    what: 'a compressed blend',
    isExact: false,
    sides: [ORANGE, WHITE],
    own: BROWN,
    seen: [230, 130, 49],
    stays: false,
  },
  {
    what: 'a compressed line',
    isExact: false,
    sides: [ORANGE, WHITE],
    own: BROWN,
    seen: [200, 122, 56],
    stays: true,
  },
] as const)(
  'tells the hairs of edges from lines: $what',
  ({ isExact, sides: [left, right], own, seen, stays }) => {
    const { labels, raster } = striped([
      [40, 0, left],
      [1, 2, seen],
      [39, 1, right],
    ])
    // what touches the picture's edge is no small part
    for (const row of [0, WIDTH - 1]) labels[row * WIDTH + 40] = 0
    giveEdgeHairs(raster, labels, [left, right, own], isExact)
    expect(labelAt(labels, 40) === 2).toBe(stays)
  },
)

// In the shoe's edge only the first column is unlike the third colour, which makes half of the
// pixels blends. That is too few for MOSTLY, but enough for HALF, as both columns lie just on the
// way to white, at 0.37 and 0.62.
it.each([
  {
    what: 'the edge of a red shoe, half of it like skin',
    seen: [
      [174, 106, 94],
      [206, 165, 158],
    ],
    stays: false,
  },
  {
    what: 'a line in the colour of skin',
    seen: [
      [222, 184, 146],
      [224, 187, 149],
    ],
    stays: true,
  },
] as const)(
  'tells broader hairs of doubled drawings from lines: $what',
  ({ seen: [first, second], stays }) => {
    const { labels, raster } = striped([
      [40, 0, [127, 19, 1]],
      [1, 2, first],
      [1, 2, second],
      [38, 1, WHITE],
    ])
    for (const row of [0, WIDTH - 1]) labels.fill(0, row * WIDTH + 40, row * WIDTH + 42)
    giveEdgeHairs(raster, labels, [[127, 19, 1], WHITE, [224, 187, 149]], true)
    expect(labels.includes(2)).toBe(stays)
  },
)

it('gives the areas beside it a row that was taken for a third colour where details were drawn anew', () => {
  const { labels, raster } = striped([
    [40, 0, PURPLE],
    [1, 2, [103, 93, 151]],
    [1, 2, [232, 230, 238]],
    [38, 1, WHITE],
  ])
  // Rows 25 to 55 keep the strip: 31 rows of two pixels make 62. At full height it would have more
  // than the 80 pixels that giveEdgeRows takes for a small part here.
  for (let row = 0; row < WIDTH; row++)
    if (row < 25 || row > 55) labels.fill(0, row * WIDTH + 40, row * WIDTH + 42)
  giveEdgeRows(raster, labels, [PURPLE, WHITE, GREY])
  expect([40, 41].map((x) => labelAt(labels, x))).toEqual([0, 1])
})

it.each([
  { what: 'a blend like brown hair', seen: [101, 93, 49], stays: false },
  { what: 'a brown mole', seen: [114, 79, 61], stays: true },
] as const)('tells the scraps of clean edges from what was drawn: $what', ({ seen, stays }) => {
  const [yellow, outline, hair]: Channels[] = [
    [255, 229, 0],
    [69, 65, 60],
    [114, 79, 61],
  ]
  const { labels, raster } = striped([
    [40, 0, yellow],
    [40, 1, outline],
  ])
  // The scrap of 12 pixels lies across the edge at 40, so it touches both colours. The blend is
  // 0.83 of the way from yellow to the outline and goes to the outline; the mole is just the third
  // colour, so none of its pixels counts as a blend.
  for (let y = 40; y < 43; y++) {
    for (let x = 38; x < 42; x++) {
      labels[y * WIDTH + x] = 2
      raster.pixels.set(seen, 4 * (y * WIDTH + x))
    }
  }
  giveEdgeScraps(raster, labels, [yellow, outline, hair])
  expect(labels.includes(2)).toBe(stays)
})
