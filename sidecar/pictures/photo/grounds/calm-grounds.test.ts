/*
 * Calms the ground of made-up portraits and compares places in the outcome with one another: those
 * of one wall or shirt must come out alike, and those of different ones clearly apart. Each photo
 * has something that misleads when only neighbouring colours are compared, such as a slow change
 * of light, a soft edge or a thin line.
 */
import { expect, it } from 'vitest'
import { portraitOf } from '../people/portrait'
import { MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { calmGrounds } from './calm-grounds'

const found = [{ ...MIDDLE, height: 40, parts: PARTS }]

it('gives a wall that grows darker one colour, and the shirt before it one of its own', () => {
  const photo = rowsOf(90, (x, y) => {
    if (Math.hypot((x - MIDDLE.x) / 18, (y - MIDDLE.y) / 24) < 1) return { L: 70, a: 14, b: 20 }
    if (Math.hypot((x - MIDDLE.x) / 24, (y - MIDDLE.y) / 28) < 1 && y < 32) return { L: 14, a: 1, b: 1 }
    const wall = { L: 90 - x / 6, a: 0, b: 0 }
    // The wall goes from 90 down to 75, so the shirt at its left, about 80, is lighter than the
    // wall at the far right. Lightness alone can't part them.
    return y > 62 && x > 8 && x < 62 ? { ...wall, L: wall.L - 8 } : wall
  })
  const { photo: calm } = calmGrounds(photo, portraitOf(photo, found)!)
  const at = (x: number, y: number) => colourAt(calm, x, y).L
  expect(at(80, 80)).toBeCloseTo(at(3, 3), 3)
  expect(at(50, 80)).toBeCloseTo(at(12, 70), 3)
  // They were 8 apart where they meet: the step between them has to grow.
  expect(at(80, 80) - at(50, 80)).toBeGreaterThan(12)
  expect(at(MIDDLE.x, MIDDLE.y)).toBeCloseTo(70, 1)
})

it('keeps a sleeve that fades into the wall, and leaves out a dark spot behind people', () => {
  const photo = rowsOf(90, (x, y) => {
    if (Math.hypot((x - MIDDLE.x) / 18, (y - MIDDLE.y) / 24) < 1) return { L: 70, a: 14, b: 20 }
    if (Math.hypot((x - MIDDLE.x) / 24, (y - MIDDLE.y) / 28) < 1 && y < 32) return { L: 14, a: 1, b: 1 }
    // A shirt in the light from one side: there only a thin line parts it from the wall.
    if (y > 64 && x > 10 && x < 70) return { L: x > 69 ? 80 : 60 + (x - 10) / 2, a: 0, b: 0 }
    const spot = Math.hypot(x - 80, y - 20)
    return { L: 92 - 40 * Math.max(0, 1 - spot / 5), a: 0, b: 0 }
  })
  const { photo: calm } = calmGrounds(photo, portraitOf(photo, found)!)
  const at = (x: number, y: number) => colourAt(calm, x, y).L
  // These were 88 and 75 in the photo, and the lighter one is nearer to the wall's 92 than to the
  // rest of the shirt.
  expect(at(66, 80)).toBeCloseTo(at(40, 80), 3)
  expect(at(80, 80) - at(66, 80)).toBeGreaterThan(12)
  expect(at(80, 20)).toBeCloseTo(at(80, 80), 3)
})

it('sets a black hat apart from a nearly black wall, also under a thin line', () => {
  const photo = rowsOf(90, (x, y) => {
    if (Math.hypot((x - MIDDLE.x) / 18, (y - MIDDLE.y) / 24) < 1) return { L: 70, a: 14, b: 20 }
    if (y < 1) return { L: 60, a: 0, b: 0 }
    return { L: Math.hypot((x - MIDDLE.x) / 26, (y - MIDDLE.y) / 27) < 1 ? 1 : 7, a: 0, b: 0 }
  })
  const { photo: calm, givesWay } = calmGrounds(photo, portraitOf(photo, found)!)
  expect(givesWay).toBe(true)
  // They were 6 apart. The hat, at 1, can hardly get darker, so the wall has to become lighter.
  expect(colourAt(calm, 80, 20).L - colourAt(calm, 9, 20).L).toBeGreaterThan(15)
})
