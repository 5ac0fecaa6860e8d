/*
 * Gives withWholeTones pictures of 100 by 100 pixels whose labels already break one even tone into
 * stripes of two colours. The pixels hold the true tone, the labels the broken finding, and the
 * result must give the whole area one colour. Which one depends on how much each colour fills the
 * area and how much of its border it has.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { FLAT } from '../pixels/pixel-kinds'
import { withWholeTones } from './one-tone'

/**
 * These are the places in COLOURS, so the two must keep the same order.
 */
const [WHITE, FACE, SHADE] = [0, 1, 2]
const COLOURS: Channels[] = [
  [255, 255, 255],
  [255, 200, 61],
  [237, 146, 2],
]

it('sews a neck that has a tone between two colours whole, and apart from the face above it', () => {
  const width = 100
  const labels = new Uint8Array(width * width).fill(WHITE)
  const pixels = new Uint8ClampedArray(4 * labels.length).fill(255)
  const neck: number[] = []
  // The neck has 20 by 10 pixels, just the 2% of the picture that an area may have at most. One
  // more row and it would be left as it was.
  for (let y = 20; y < 60; y++) {
    for (let x = 30; x < 50; x++) {
      const pixel = y * width + x
      const isNeck = y >= 50
      if (isNeck) neck.push(pixel)
      labels[pixel] = isNeck && x % 5 < 2 ? SHADE : FACE
      pixels.set(isNeck ? [250, 179, 0] : COLOURS[FACE], 4 * pixel)
    }
  }
  const whole = withWholeTones(
    { width, height: width, pixels },
    new Uint8Array(labels.length).fill(FLAT),
    labels,
    COLOURS,
  )
  // The face fills 120 of the 200 pixels, but also has 20 of the 60 border edges, more than a
  // quarter, and the shade has none. The face would hide the neck, so the shade with its 80 pixels
  // gets it.
  expect(new Set(neck.map((pixel) => whole[pixel]))).toEqual(new Set([SHADE]))
  expect(whole[30 * width + 40]).toBe(FACE)
})

it('never leaves a drawn strip bare because part of it looks like a soft edge to the page', () => {
  const width = 100
  const labels = new Uint8Array(width * width).fill(WHITE)
  const pixels = new Uint8ClampedArray(4 * labels.length).fill(255)
  for (let y = 20; y < 60; y++) {
    for (let x = 30; x < 50; x++) {
      const pixel = y * width + x
      const isStrip = y >= 50
      labels[pixel] = isStrip && x % 5 < 2 ? WHITE : FACE
      pixels.set(isStrip ? [250, 179, 0] : COLOURS[FACE], 4 * pixel)
    }
  }
  const whole = withWholeTones(
    { width, height: width, pixels },
    new Uint8Array(labels.length).fill(FLAT),
    labels,
    COLOURS,
  )
  // Here white has 40 border edges and the face 20, so the face doesn't count as hidden and keeps
  // the strip it mostly fills.
  expect(new Set(whole.subarray(55 * width + 30, 55 * width + 50))).toEqual(new Set([FACE]))
})

it('shows a blush on a cheek, though part of it has the colour of the face', () => {
  const width = 100
  const labels = new Uint8Array(width * width).fill(FACE)
  const pixels = new Uint8ClampedArray(4 * labels.length).fill(255)
  for (let pixel = 0; pixel < labels.length; pixel++) pixels.set(COLOURS[FACE], 4 * pixel)
  const blush: number[] = []
  for (let y = 40; y < 50; y++) {
    for (let x = 30; x < 50; x++) {
      const pixel = y * width + x
      // what is surely in one of the two colours is no part of the tone between them
      const isSure = x % 10 < 2 && y % 4 < 2
      if (!isSure) blush.push(pixel)
      labels[pixel] = isSure || x % 5 < 3 ? SHADE : FACE
      pixels.set(isSure ? COLOURS[SHADE] : [250, 179, 0], 4 * pixel)
    }
  }
  const whole = withWholeTones(
    { width, height: width, pixels },
    new Uint8Array(labels.length).fill(FLAT),
    labels,
    COLOURS,
  )
  // The shade fills 96 of the 176 pixels. It touches the sure spots along 34 edges, but the face
  // has 46, so the shade stays.
  expect(new Set(blush.map((pixel) => whole[pixel]))).toEqual(new Set([SHADE]))
})
