/*
 * Bends a satin column into a half ring and checks both outcomes of cutting it: pieces that all
 * hold rows, or null for the region.
 */
import { expect, it } from 'vitest'
import type { Point } from '../../geometry/point'
import type { PlannedObject } from '../regions/region-objects'
import { bandsInRows } from './bands-in-rows'
import { ringHoldsRows } from './planned-parts'

it('sews a bent band in pieces whose rows are long enough, but none with a line', () => {
  const arc = (radius: number): Point[] =>
    Array.from({ length: 25 }, (_, i) => ({
      x: radius * Math.cos((i * Math.PI) / 24),
      y: radius * Math.sin((i * Math.PI) / 24),
    }))
  const column = (width: number): PlannedObject => {
    const [railA, railB] = [arc(300), arc(300 - width)]
    return {
      entry: { type: 'satinColumn', color: '#6c4c3f', railA, railB, closed: true },
      sewn: { role: 'column', outline: [...railA, ...railB.toReversed()] },
    }
  }
  const [band, line] = [column(22), column(4)]
  // If the whole band held rows, it would come back as one piece and no cut would be tested.
  expect(ringHoldsRows(band.sewn.outline)).toBe(false)
  const { objects } = bandsInRows({ objects: [band], whole: band })!
  expect(objects.length).toBeGreaterThan(1)
  expect(objects.every(({ sewn }) => ringHoldsRows(sewn.outline))).toBe(true)
  // One failing column is enough for null. Halving takes 25 places down to 4 or 5, whose half, 2,
  // allows no further cut.
  expect(bandsInRows({ objects: [band, line], whole: band })).toBeNull()
})
