/*
 * Runs a drawn head through calmGrounds and then fineOutline, and checks that cells beside it end
 * as hair or wall.
 */
import { expect, it } from 'vitest'
import { portraitOf } from '../people/portrait'
import { MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { calmGrounds } from './calm-grounds'
import { fineOutline } from './fine-outline'

const found = [{ ...MIDDLE, height: 40, parts: PARTS }]

it('leaves no half-clear fringe between hair and a wall', () => {
  const photo = rowsOf(90, (x, y) => {
    if (Math.hypot((x - MIDDLE.x) / 18, (y - MIDDLE.y) / 24) < 1) return { L: 70, a: 14, b: 20 }
    // Hair of L 50 reaches 24.5 from the middle and the wall's 90 begins at 27.5; at 26 the mix is
    // 70.
    const beyond = Math.hypot(x - MIDDLE.x, y - MIDDLE.y) - 26
    return { L: 50 + 40 * Math.max(0, Math.min(1, beyond / 3 + 0.5)), a: 0, b: 0 }
  })
  const portrait = portraitOf(photo, found)!
  const { photo: calm } = fineOutline(photo, portrait, calmGrounds(photo, portrait))
  const besideHead = Array.from(
    { length: 400 },
    (_, i) => colourAt(calm, 50 + (i % 20), 20 + Math.floor(i / 20)).L,
  )
  // The face's own L of 70 would fail this too, so the sampled block must stay clear of it.
  expect(besideHead.filter((L) => L > 65 && L < 85)).toEqual([])
})
