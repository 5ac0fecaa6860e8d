/*
 * Checks that a blend two pixels deep along the bottom goes to the areas above it, while a stripe
 * that runs into the border stays.
 */
import { expect, it } from 'vitest'
import { giveRimBlends } from './given-rim'

const [GREEN, BLUE, BLEND] = [0, 1, 2]

it('gives the blend along one side of a flag to the areas within, but no stripe that ends there', () => {
  const width = 60
  const size = { width, height: width }
  const labels = new Uint8Array(width * width).fill(GREEN)
  for (let y = 0; y < width; y++) labels.fill(BLUE, y * width + 40, y * width + 50)
  const drawn = labels.slice()
  // Covers the stripe's end too, so each column has to get its own colour back.
  labels.fill(BLEND, (width - 2) * width)
  expect(giveRimBlends(size, labels, false)).toBe(true)
  expect(labels).toEqual(drawn)
  // Nothing is left to give the second time.
  expect(giveRimBlends(size, labels, false)).toBe(false)
})
