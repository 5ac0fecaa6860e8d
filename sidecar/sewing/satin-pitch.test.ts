import { expect, it } from 'vitest'
import { sampleBlock } from '../../bench/sewing/sample-shapes'
import { boxRing } from '../../src/shared/geometry/box'
import { THREAD_COVER } from '../../src/shared/threads/thread-width'
import { sewObject } from './sew-object'

it('leaves no notch in the edges of a satin', () => {
  const bar = sampleBlock({ points: boxRing({ minX: 0, minY: 0, maxX: 400, maxY: 50 }) }, 'satin')
  const { body } = sewObject({ ...bar, sewAttributes: { ...bar.sewAttributes, direction: 90, density: 3 } })
  const edge = Array.from(body).filter((_, i) => i % 2 === 0 && body[i + 1] < 0)
  const gaps = edge.slice(1).map((x, i) => Math.abs(x - edge[i]))
  expect(gaps.length).toBeGreaterThan(90)
  expect(Math.max(...gaps)).toBe(THREAD_COVER)
})
