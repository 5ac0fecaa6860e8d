/*
 * Paints eyes on a made-up grey picture whose lightness depends only on the distance and direction
 * from one eye, then reads three places back. One case needs the painting to change all three
 * places, the other needs it to leave them alone.
 */
import { expect, it } from 'vitest'
import { faceView } from './face-view'
import { lightOfLab } from './lab-of-light'
import { paintEyes } from './painted-eyes'
import { EYES, PARTS } from './test-face'

const PIXEL_MM = 0.2
const PIXELS = 300
const SKIN = 75

/** How light the left eye's middle, its white and the skin below it are, when painted from this lightness of each place. */
function painted(lightness: (right: number, down: number) => number): number[] {
  const light = new Float32Array(PIXELS ** 2 * 4).fill(1)
  for (let i = 0; i < PIXELS ** 2; i++) {
    const [x, y] = [((i % PIXELS) + 0.5) * PIXEL_MM, (Math.floor(i / PIXELS) + 0.5) * PIXEL_MM]
    light.set(lightOfLab({ L: lightness(x - EYES[0].x, y - EYES[0].y), a: 0, b: 0 }), i * 4)
  }
  const view = faceView({ width: PIXELS, height: PIXELS, light }, PIXEL_MM, PARTS)
  paintEyes(view)
  const [left] = view.lids
  // Offsets are in millimetres, and 1 / 0.2 makes 5 pixels of each: 3 mm down is 15 rows.
  const [middle, mm] = [{ x: (left[0].x + left[3].x) / 2, y: left[0].y }, 1 / PIXEL_MM]
  return [
    [0, 0],
    [-2, 0],
    [0, 3],
  ].map(
    ([right, down]) =>
      view.L[Math.round(middle.y + down * mm) * view.width + Math.round(middle.x + right * mm)],
  )
}

it('an eye with a glint has a dark pupil and light whites, and no dark socket', () => {
  // The first match wins, from the glint outwards. The places read start at 95, 62 and 55, so each
  // has to cross its limit below.
  const [pupil, white, socket] = painted((right, down) => {
    const off = Math.hypot(right, down)
    if (off < 0.4) return 95
    if (off < 1.3) return 40
    if (Math.hypot(right / 3, down / 1.5) < 1) return 62
    return off < 5 ? 55 : SKIN
  })
  expect(pupil).toBeLessThan(40)
  expect(white).toBeGreaterThan(68)
  expect(socket).toBeGreaterThan(60)
})

it('dark glasses stay dark', () => {
  // All three places lie within the 5 mm, where iris and white are equally dark, so no eye is
  // told. Each may move by less than 0.5.
  for (const lightness of painted((right, down) => (Math.hypot(right, down) < 5 ? 15 : SKIN)))
    expect(lightness).toBeCloseTo(15, 0)
})
