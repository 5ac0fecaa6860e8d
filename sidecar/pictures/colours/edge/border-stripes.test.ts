/*
 * Runs endAtBorder on labels of two colours: a stripe has to reach the border, a disc has to stay
 * as it was.
 */
import { expect, it } from 'vitest'
import { endAtBorder } from './border-stripes'

const SIDE = 100

/** A picture of one colour with another on it. */
const picture = (isDrawn: (x: number, y: number) => boolean) =>
  Uint8Array.from({ length: SIDE * SIDE }, (_, pixel) =>
    Number(isDrawn(pixel % SIDE, Math.floor(pixel / SIDE))),
  )

const ended = (labels: Uint8Array) => {
  // The labels are changed in place, and the disc is compared with itself afterwards.
  const own = labels.slice()
  endAtBorder({ width: SIDE, height: SIDE }, own, 2)
  return own
}

it('lets a stripe that ends just before the picture does go on to its border', () => {
  const isStripe = (y: number) => y >= 40 && y < 60
  expect(ended(picture((x, y) => x >= 2 && isStripe(y)))).toEqual(picture((_, y) => isStripe(y)))
})

it.each([0, 2])('leaves a round area round that lies %d pixels from the border', (gap) => {
  // Without a gap the disc has one pixel in column 0 but 25 in column 2.
  const disc = picture((x, y) => Math.hypot(x - 40 - gap, y - 50) <= 40)
  expect(ended(disc)).toEqual(disc)
})
