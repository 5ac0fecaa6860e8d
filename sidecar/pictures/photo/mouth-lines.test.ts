/*
 * Runs mouthLine over a drawn face whose one dark band lies below the marks, once with the mouth
 * inside the photo and once reaching out of it.
 */
import { expect, it } from 'vitest'
import { lightOfLab } from './lab-of-light'
import { mouthLine } from './mouth-lines'
import { LIPS, PARTS } from './test-face'
import { rowsOf } from './test-rows'

/** Lips meet a little below their marks. */
const MEET = LIPS.y + 0.75
const PIXEL_MM = 0.25
/**
 * The band is 35 steps darker, while lying 0.75 mm off the marks costs only 45 / width steps, so
 * the line moves onto it.
 */
const colour = (y: number) => ({ L: Math.abs(y - MEET) < 0.3 ? 25 : 60, a: 20, b: 10 })

function line(size: number) {
  const width = size / PIXEL_MM
  const light = new Float32Array(width * width * 4).fill(1)
  for (let i = 0; i < width * width; i++) {
    light.set(lightOfLab(colour((Math.floor(i / width) + 0.5) * PIXEL_MM)), i * 4)
  }
  return mouthLine(
    { width, height: width, light },
    PIXEL_MM,
    rowsOf(size, (_, y) => colour(y)),
    PARTS,
  )
}

it('runs where lips meet, from corner to corner', () => {
  const path = line(60)?.path ?? []
  expect(path.every(({ y }) => Math.abs(y - MEET) < 0.4)).toBe(true)
  expect(path[path.length - 1].x - path[0].x).toBeGreaterThan(8)
})

it('never leaves the photo', () => {
  expect(line(32)).toBeNull()
})
