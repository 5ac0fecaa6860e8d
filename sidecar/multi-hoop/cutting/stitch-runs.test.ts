import { expect, it } from 'vitest'
import type { Pair } from '../../../src/shared/geometry/point'
import { joinedSegments } from './stitch-runs'

const line: Pair[] = Array.from({ length: 10 }, (_, i) => [200 - i * 20, 4])
/** Rows that come down to where the line before them ended. */
const rows: Pair[] = Array.from({ length: 40 }, (_, i) => [i % 2 ? 20 : 60, 160 - i * 4])

it('turns a line round to go on without a cut, but no rows: they would lie on each other the wrong way', () => {
  const before = { points: [[-20, 0] as const, [18, 2] as const], tieEnd: true }
  const joined = (points: Pair[]) =>
    joinedSegments(
      [before, { points, tieStart: true, tieEnd: true }],
      (a, b) => Math.hypot(a[0] - b[0], a[1] - b[1]) < 30,
    )
  expect(joined(line)).toHaveLength(1)
  expect(joined(rows)).toHaveLength(2)
})
