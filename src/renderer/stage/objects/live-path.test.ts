/*
 * Checks that areMarksMade spreads the making of paths over frames, against a clock that stands
 * still until a path calls moveTo.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { areMarksMade } from './live-path'

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

it('makes the marks of many objects over several frames', () => {
  let now = 0
  vi.spyOn(performance, 'now').mockImplementation(() => now)
  vi.stubGlobal(
    'Path2D',
    class {
      moveTo() {
        now += 30
      }
      lineTo() {}
      closePath() {}
    },
  )
  const shapes = ['a', 'b', 'c', 'd', 'e'].map((id) => sampleShape({ id }))
  // With one moveTo a path, the clock stops at 60, 120, then 150, within the third limit of 160.
  const frame = () => areMarksMade(shapes, now + 40)
  expect([frame(), frame(), frame(), frame()]).toEqual([false, false, true, true])
})
