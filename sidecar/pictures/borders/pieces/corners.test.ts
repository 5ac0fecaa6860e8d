import { expect, it } from 'vitest'
import { smoothLine } from '../../../../src/shared/tracing/lines/smooth-line'
import { lineCorners } from './corners'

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

it('finds no corner where a stroke ends round', () => {
  for (const radius of [3.5, 6, 8]) {
    const places = [
      ...Array.from({ length: 60 }, (_, i) => ({ x: -radius, y: i })),
      ...Array.from({ length: 3 * radius }, (_, i) => {
        const angle = Math.PI * (1 - i / (3 * radius))
        return { x: radius * Math.cos(angle), y: 60 + radius * Math.sin(angle) }
      }),
      ...Array.from({ length: 61 }, (_, i) => ({ x: radius, y: 60 - i })),
    ]
    expect(lineCorners(smoothLine(places, false, 0), false, 40, 10)).toEqual([])
  }
})
