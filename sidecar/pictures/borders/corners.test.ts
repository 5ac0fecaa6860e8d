import { expect, it } from 'vitest'
import { lineCorners } from './corners'
import { smoothLine } from './smooth-line'

it('ends a blunt stroke where it was drawn, however soft its corners are', () => {
  const places = [
    ...Array.from({ length: 60 }, (_, i) => ({ x: 0, y: i })),
    ...Array.from({ length: 7 }, (_, i) => ({ x: i, y: 60 })),
    ...Array.from({ length: 61 }, (_, i) => ({ x: 7, y: 60 - i })),
  ]
  for (const smoothing of [0, 2, 4]) {
    const corners = lineCorners(smoothLine(places, false, smoothing), false, 40, 10)
    expect(corners.length).toBeGreaterThan(0)
    expect(Math.max(...corners.map(({ place }) => place.y))).toBeLessThan(61)
  }
})
