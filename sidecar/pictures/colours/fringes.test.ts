/*
 * Paints small label maps by hand and checks which narrow strips giveFringes hands to a neighbour
 * and which it leaves. It changes the labels in place, so the tests compare the same array
 * afterwards. Each case sets a strip that is a mere edge against something that must stay, or
 * wants its colour gone altogether.
 */
import { expect, it } from 'vitest'
import { giveFringes } from './fringes'

const [ORANGE, WHITE, CREAM] = [0, 1, 2]

it('gives the tinged edge of a white area back to it, and leaves lines and areas of that colour alone', () => {
  const width = 60
  const labels = new Uint8Array(width * width).fill(ORANGE)
  const box = (label: number, x: number, y: number, wide: number, tall: number) => {
    for (let row = y; row < y + tall; row++) labels.fill(label, row * width + x, row * width + x + wide)
  }
  box(WHITE, 10, 10, 20, 20)
  box(CREAM, 30, 10, 3, 20)
  box(CREAM, 10, 30, 20, 12)
  box(CREAM, 45, 5, 3, 50)
  // Copied before the call, since labels change; only the strip at columns 30 to 32 is expected to
  // turn white.
  const expected = labels.slice()
  for (let row = 10; row < 30; row++) expected.fill(WHITE, row * width + 30, row * width + 33)
  // The raster has no levels here, so labels and palette alone must decide.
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
  for (const x of [10, 13, 40, 43]) box(WHITE, x)
  // Both strips have the dark label, the same width and white on their left; only their levels
  // differ. This one is about 60% of the way from red to dark (35 of 58 levels of red), the next
  // is fully dark.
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
  labels.fill(LILAC, 40 * width, 44 * width)
  // Labelled lilac, but the levels are a pale green, some 87% of the way from the meadow to white
  // in red and 93% in blue.
  for (let pixel = 40 * width; pixel < 44 * width; pixel++) pixels.set([221, 255, 244], 4 * pixel)
  giveFringes({ width, height: width, pixels }, labels, colours)
  expect(labels).not.toContain(LILAC)
})
