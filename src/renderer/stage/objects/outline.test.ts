/*
 * Checks both answers of stitchMark on shapes that differ only in their needle points.
 */
import { expect, it } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import type { Point } from '../../../shared/geometry/point'
import { stitchMark } from './outline'

const stitches = (points: Point[]) =>
  stitchMark(sampleShape({ type: 'runningPattern', closed: true, manualStitches: true, points }))

it('marks imported stitches round the area that they fill, and along the line that they make', () => {
  // The zigzag is about 160,000 long and its four-cornered hull about 8,100 round, far beyond
  // twice.
  const satin = Array.from({ length: 4000 }, (_, i) => ({ x: i, y: i % 2 ? 40 : 0 }))
  const round = stitches(satin)
  expect(round.isClosed).toBe(true)
  expect(round.line.length).toBeLessThan(10)

  // About 65 long against a hull of 124: the line stays, open despite the closed flag.
  const bend = [0, 20, 40, 60].map((x) => ({ x, y: x === 20 ? 10 : 0 }))
  expect(stitches(bend)).toEqual({ line: bend, isClosed: false })
})
