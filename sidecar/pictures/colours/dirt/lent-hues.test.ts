/*
 * Checks which drawn colour giveLentHues finds for a strip whose hue was changed by its
 * surroundings, and when it leaves the strip alone. The table puts one strange colour between
 * chosen neighbours and reads a single label afterwards. The last test paints real pixel levels as
 * well, since these are what show that a colour was drawn.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { giveLentHues } from './lent-hues'

const [WHITE, RED, BLUE, GREY, ORANGE, LIME, DARK, STRANGE] = [0, 1, 2, 3, 4, 5, 6, 7]
/**
 * STRANGE has no entry here: the test appends the case's own colour at index 7.
 */
const COLOURS: Channels[] = [
  [255, 255, 255],
  [239, 73, 95],
  [66, 142, 194],
  [163, 161, 156],
  [236, 145, 52],
  [202, 231, 88],
  [62, 67, 71],
]

it.each([
  {
    what: 'a red strip above a crescent back to the red',
    seen: [149, 112, 159],
    around: [BLUE, RED, WHITE],
    is: RED,
  },
  {
    what: 'a piece of a grey rod on orange wheels back to the grey',
    seen: [181, 156, 116],
    around: [ORANGE, GREY, ORANGE],
    is: GREY,
  },
  {
    what: 'a greenish line on a lime fish back to the blue',
    seen: [71, 141, 132],
    around: [LIME, LIME, LIME],
    is: BLUE,
  },
  { what: 'a darker line nobody', seen: [105, 70, 110], around: [BLUE, RED, WHITE], is: STRANGE },
  { what: 'a shadow half as light nobody', seen: [149, 106, 61], around: [ORANGE, DARK, WHITE], is: STRANGE },
  { what: 'an area nobody', seen: [149, 112, 159], around: [BLUE, RED, WHITE], is: STRANGE, tall: 40 },
])('gives $what', ({ seen, around: [above, beside, below], is, tall = 6 }) => {
  const width = 320
  const labels = new Uint8Array(width * width).fill(beside)
  const rows = (label: number, from: number, to: number) => labels.fill(label, from * width, to * width)
  rows(above, 0, 80)
  // Blue is in the picture even where no neighbour is blue. The lime case needs this, as its
  // answer comes from the colours of the whole picture and not from the strip's border.
  rows(BLUE, 0, 10)
  rows(below, 80 + tall, width)
  // At 6 rows this is 240 pixels, under the 1% of the picture (1024) that MOST_SHARE allows; at 40
  // rows it is 1600 and is left alone.
  for (let y = 80; y < 80 + tall; y++) labels.fill(STRANGE, y * width + 60, y * width + 100)
  // The strip is just broad enough for isEven to be asked (480 > 5 * 92). Black pixels are far
  // from its colour, so it does not pass as drawn.
  const raster = { width, height: width, pixels: new Uint8ClampedArray(4 * labels.length) }
  giveLentHues(raster, labels, [...COLOURS, [seen[0], seen[1], seen[2]]])
  expect(labels[83 * width + 80]).toBe(is)
})

it('leaves brown ground between a green palm and a red cross as it was drawn', () => {
  const width = 320
  const colours: Channels[] = [
    [196, 52, 45],
    [44, 141, 80],
    [255, 255, 255],
    [146, 78, 57],
  ]
  const labels = new Uint8Array(width * width)
  const pixels = new Uint8ClampedArray(4 * labels.length)
  const paint = (label: number, [x, y, wide, tall]: readonly number[]) => {
    for (let row = y; row < y + tall; row++) {
      for (let at = row * width + x; at < row * width + x + wide; at++) {
        labels[at] = label
        pixels.set(colours[label], 4 * at)
      }
    }
  }
  paint(1, [40, 40, 60, 30])
  paint(2, [90, 70, 50, 50])
  // 400 pixels on a border of 100 are broad enough for isEven, and their levels match the brown
  // exactly. So it is kept before its neighbours are tried as a mixture.
  paint(3, [50, 70, 40, 10])
  const expected = labels.slice()
  giveLentHues({ width, height: width, pixels }, labels, colours)
  expect(labels).toEqual(expected)
})
