/*
 * Paints a mouth with pale lips, a shining spot and teeth, and varies the skin round it to see
 * when clearLips steps in and when it keeps out.
 */
import { expect, it } from 'vitest'
import { faceAreas } from '../faces/face-areas'
import { LIPS, MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { clearLips } from './clear-lips'

const FACE = { ...MIDDLE, height: 60, parts: PARTS }
const { lips, mouth } = faceAreas(PARTS)
const PALE = { x: LIPS.x, y: LIPS.y - 3 }
const SHINE = { x: LIPS.x, y: LIPS.y + 2 }
const CHIN = { x: LIPS.x, y: LIPS.y + 7 }

/** How much lighter lips, their shine, teeth and the skin below get. */
function changes(skin: number, redder = 9): number[] {
  const lightness = (x: number, y: number) => {
    // Teeth come first because the mouth lies within the lips; LIPS itself is a place on them.
    if (mouth(x, y) > 0) return 90
    if (lips(x, y) === 0) return skin
    return Math.abs(x - SHINE.x) < 2 && y > LIPS.y ? 76 : 66
  }
  const photo = rowsOf(60, (x, y) => ({
    L: lightness(x, y),
    a: lips(x, y) > 0 ? 16 + redder : 16,
    b: 16,
  }))
  const clear = clearLips(photo, [FACE])
  return [PALE, SHINE, LIPS, CHIN].map(({ x, y }) => colourAt(clear, x, y).L - colourAt(photo, x, y).L)
}

it('tells pale lips and the shine on them from skin, and leaves teeth and chin', () => {
  // Lips of 66 are 4 steps darker than this skin, so they get up to min(8, 12 - 4) = 8 darker.
  // Shine of 76 also loses half of its 10 steps above them, 13 in all.
  const [pale, shine, tooth, chin] = changes(70)
  expect(pale).toBeLessThan(-6)
  expect(shine).toBeLessThan(pale - 3)
  expect(tooth).toBeCloseTo(0, 1)
  expect(chin).toBeCloseTo(0, 1)
})

it('leaves lips that are clearly darker than skin, or lighter than a beard', () => {
  // At 82 lips are 16 steps darker already, more than SHOWS; at 40 they are 26 lighter, beyond
  // BEFORE_BEARD.
  for (const skin of [82, 40]) expect(changes(skin)[0]).toBeCloseTo(0, 1)
})

it('makes no moustache of what was taken for lips', () => {
  // The first pair differs too little from skin for SEEN; the second is less red than skin, beyond
  // the -2.5 in RED.
  for (const [skin, redder] of [
    [67, 1],
    [72, -3],
  ])
    expect(changes(skin, redder)[0]).toBeCloseTo(0, 1)
})
