/*
 * Paints a line of 80 by 3 pixels into a label map of 100 by 100, runs giveLineColours on it in
 * place and looks at which labels are left in the line.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { giveLineColours } from './line-colours'

const [BRICK, WALL, JOINT, CREAM] = [0, 1, 2, 3]
const COLOURS: Channels[] = [
  [142, 124, 89],
  [182, 153, 102],
  [218, 179, 113],
  [232, 204, 158],
]
const SEEN: Channels = [189, 167, 117]
const WIDTH = 100

it('gives the joint of a wall, which compression has left in three colours, the one that it was drawn in', () => {
  // Stripes two pixels wide give each colour about a third of the line, between the shares of 0.1
  // and 0.6 that drawnColour asks for.
  const { labels, line } = wall((x) => [WALL, JOINT, CREAM][(x >> 1) % 3])
  expect(new Set(line.map((pixel) => labels[pixel]))).toEqual(new Set([JOINT]))
  expect(labels.filter((label) => label === BRICK)).toHaveLength(labels.length - line.length)
})

it('leaves two stripes that lie side by side on two grounds as they are', () => {
  const { labels, line } = wall((_, y) => (y === 50 ? WALL : JOINT), CREAM)
  expect(new Set(line.map((pixel) => labels[pixel]))).toEqual(new Set([WALL, JOINT]))
})

/** With a line from side to side, three pixels thick. */
function wall(colourAt: (x: number, y: number) => number, below = BRICK) {
  const labels = new Uint8Array(WIDTH * WIDTH).fill(BRICK).fill(below, 53 * WIDTH)
  const pixels = new Uint8ClampedArray(4 * labels.length)
  const line: number[] = []
  for (let y = 50; y < 53; y++) {
    for (let x = 10; x < 90; x++) {
      const pixel = y * WIDTH + x
      line.push(pixel)
      labels[pixel] = colourAt(x, y)
      pixels.set(SEEN, 4 * pixel)
    }
  }
  giveLineColours({ width: WIDTH, height: WIDTH, pixels }, labels, COLOURS)
  return { labels, line }
}
