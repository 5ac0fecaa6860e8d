/*
 * Checks that thin strips of a third colour along an edge go back to the areas beside them, while
 * drawn lines and whole areas keep theirs. The cases build a map with one colour index per pixel,
 * let giveFringes or givePaleTails rewrite it in place, and compare the result. Labels and pixel
 * levels are set separately, so a strip can bear one label while its pixels show a mixture.
 */
import { expect, it } from 'vitest'
import { giveFringes, givePaleTails } from './fringes'

const [ORANGE, WHITE, CREAM] = [0, 1, 2]

it('gives the tinged edge of a white area back to it, and leaves lines and areas of that colour alone', () => {
  const width = 60
  const labels = new Uint8Array(width * width).fill(ORANGE)
  const box = (label: number, x: number, y: number, wide: number, tall: number) => {
    for (let row = y; row < y + tall; row++) labels.fill(label, row * width + x, row * width + x + wide)
  }
  box(WHITE, 10, 10, 20, 20)
  // Three strips of one cream: this one lies between white and orange and must turn white. The
  // next is 12 pixels tall, so it holds a 5-pixel square and counts as an area. The last has
  // orange on both sides, so there is no second colour for it to be a mixture with.
  box(CREAM, 30, 10, 3, 20)
  box(CREAM, 10, 30, 20, 12)
  box(CREAM, 45, 5, 3, 50)
  const expected = labels.slice()
  for (let row = 10; row < 30; row++) expected.fill(WHITE, row * width + 30, row * width + 33)
  giveFringes({ width, height: width, pixels: new Uint8ClampedArray() }, labels, [
    [252, 140, 4],
    [255, 255, 255],
    [253, 241, 225],
  ])
  expect(labels).toEqual(expected)
})

it('gives back what a white letter darkens beside it, and leaves a true dark line', () => {
  const [RED, WHITE, DARK] = [0, 1, 2]
  const colours: [number, number, number][] = [
    [200, 37, 60],
    [255, 255, 255],
    [142, 22, 38],
  ]
  const width = 60
  const labels = new Uint8Array(width * width).fill(RED)
  const pixels = new Uint8ClampedArray(4 * width * width)
  const box = (label: number, x: number, colour = colours[label]) => {
    for (let y = 10; y < 50; y++) {
      for (let at = y * width + x; at < y * width + x + 3; at++) {
        labels[at] = label
        pixels.set(colour, 4 * at)
      }
    }
  }
  // Two boxes of 3 make a letter 6 pixels wide, enough to hold the 5-pixel square that makes it an
  // area.
  for (const x of [10, 13, 40, 43]) box(WHITE, x)
  // Labelled dark, but its red level is (200 - 165) / (200 - 142), or 0.6, of the way from red to
  // dark. That is under TRUE_COLOUR, so it goes back to red; the strip at 46 has the full colour
  // and stays.
  box(DARK, 16, [165, 28, 46])
  box(DARK, 46)
  giveFringes({ width, height: width, pixels }, labels, colours)
  const row = labels.slice(30 * width, 31 * width)
  expect([...row.slice(16, 19), ...row.slice(46, 49)]).toEqual([RED, RED, RED, DARK, DARK, DARK])
})

it('parts the broad soft edge between a meadow and the page, and sews no lilac there', () => {
  const [GREEN, WHITE, LILAC] = [0, 1, 2]
  const colours: [number, number, number][] = [
    [0, 211, 105],
    [255, 255, 255],
    [205, 198, 216],
  ]
  const width = 90
  const labels = new Uint8Array(width * width).fill(WHITE)
  const pixels = new Uint8ClampedArray(4 * width * width).fill(255)
  labels.fill(GREEN, 0, 40 * width)
  // Four rows give 360 pixels on a border of 180, so the strip is 2 * 360 / 180 = 4 wide: too
  // broad for HAIR at 2.5, but within SOFT_WIDTH at 4.5.
  labels.fill(LILAC, 40 * width, 44 * width)
  for (let pixel = 40 * width; pixel < 44 * width; pixel++) pixels.set([221, 255, 244], 4 * pixel)
  giveFringes({ width, height: width, pixels }, labels, colours)
  expect(labels).not.toContain(LILAC)
})

it('sews no skin along the bottom of a sleeve and a jumper, where their orange meets the page', () => {
  const [WHITE, ORANGE, RED, SKIN] = [0, 1, 2, 3]
  const colours: [number, number, number][] = [
    [255, 255, 255],
    [255, 129, 0],
    [255, 103, 36],
    [244, 198, 173],
  ]
  const width = 90
  const labels = new Uint8Array(width * width).fill(WHITE)
  const pixels = new Uint8ClampedArray(4 * width * width).fill(255)
  labels.fill(ORANGE, 0, 40 * width)
  for (let y = 0; y < 40; y++) labels.fill(RED, y * width + 45, (y + 1) * width)
  // Orange, red and white have 45, 45 and 90 of the 180 border edges. These are three sides, so
  // isBlend, which wants exactly two, refuses the strip.
  labels.fill(SKIN, 40 * width, 41 * width)
  for (let x = 0; x < width; x++) pixels.set(x < 45 ? [248, 201, 129] : [250, 190, 160], 4 * (40 * width + x))
  giveFringes({ width, height: width, pixels }, labels, colours)
  expect(labels).not.toContain(SKIN)
})

it('ends a pale strap where it ends, and leaves no hair of it on the page', () => {
  const [WHITE, PALE] = [0, 1]
  const width = 60
  const labels = new Uint8Array(width * width).fill(WHITE)
  for (let y = 20; y < 40; y++) labels.fill(PALE, y * width + 10, y * width + 40)
  // Copied before the hair is added, so the strap itself has to survive whole.
  const expected = labels.slice()
  for (let y = 40; y < 50; y++) labels[y * width + 38] = PALE
  const raster = { width, height: width, pixels: new Uint8ClampedArray(4 * width * width) }
  givePaleTails(
    raster,
    labels,
    [
      [255, 255, 255],
      [242, 243, 244],
    ],
    WHITE,
  )
  expect(labels).toEqual(expected)
})
