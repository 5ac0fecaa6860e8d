/*
 * Turns known curves into the steps of hard pixels and measures how near `withoutStairs` comes to
 * them; a square shows that corners stay.
 */
import { expect, it } from 'vitest'
import type { Point } from '../../../../src/shared/geometry/point'
import { withoutStairs } from './stairs'

/** The middles of pixel edges along a line that hard pixels show. */
function stairs(heightAt: (x: number) => number): Point[] {
  const places: Point[] = []
  for (let x = 0, y = Math.round(heightAt(0.5)); x < 160; x++) {
    const next = Math.round(heightAt(x + 0.5))
    // The middle of an upright edge lies between two rows: from 3 to 4 it is 3.5.
    for (; y !== next; y += Math.sign(next - y)) places.push({ x, y: (y + y + Math.sign(next - y)) / 2 })
    places.push({ x: x + 0.5, y })
  }
  return places
}

it.each<[string, (x: number) => number]>([
  ['a slope', (x) => 3.2 + x / 17],
  ['the top of a circle', (x) => 300.3 - Math.sqrt(300 ** 2 - (x - 80) ** 2)],
])('levels the stairs of %s', (_, heightAt) => {
  // Near the ends of an open line only short reaches fit, so 20 pixels there aren't judged.
  const middle = withoutStairs(stairs(heightAt), false, 1).filter(({ x }) => x > 20 && x < 140)
  expect(Math.max(...middle.map(({ x, y }) => Math.abs(y - heightAt(x))))).toBeLessThan(0.25)
})

it('leaves a square as it is', () => {
  const side = Array.from({ length: 30 }, (_, i) => i + 0.5)
  const square = [
    ...side.map((x) => ({ x, y: 0 })),
    ...side.map((y) => ({ x: 30, y })),
    ...side.map((x) => ({ x: 30 - x, y: 30 })),
    ...side.map((y) => ({ x: 0, y: 30 - y })),
  ]
  // A reach across a corner is skipped, and along a side the bend is the side itself.
  expect(withoutStairs(square, true, 1)).toEqual(square)
})
