import { expect, it } from 'vitest'
import { sewingQuality } from '../../../bench/sewing/quality'
import { sampleBlock } from '../../../bench/sewing/sample-shapes'
import { sewObject } from '../sew-object'
import { Thread } from '../thread'
import { sewCell } from './back-and-forth'

it('of rows that all but coincide only some are sewn', () => {
  const count = 40
  const space = {
    x: 0,
    y: 0,
    place(u: number, v: number) {
      this.x = u
      this.y = v / 10
    },
    ringInRows: () => new Float64Array(0),
  }
  const v = Float64Array.from({ length: count }, (_, row) => 2 * row)
  const ends = { from: new Float64Array(count), to: new Float64Array(count).fill(30) }
  const cell = { row: 0, spans: Int32Array.from(v, (_, row) => row), links: [] }
  const thread = new Thread()
  sewCell(thread, { space, v }, cell, 'first', true, { ends, foldedTurn: 8, edgeStitch: 20, leastApart: 1.5 })
  expect(thread.count).toBeGreaterThan(4)
  expect(thread.count).toBeLessThan(8)
})

it('what lies beneath a foot does not cut its inner corners', () => {
  const outline = [0, 0, 23, 0, 23, 88, 68, 88, 68, 108, -45, 108, -45, 88, 0, 88]
  const points = Array.from({ length: 8 }, (_, i) => ({ x: outline[2 * i], y: outline[2 * i + 1] }))
  const shape = sampleBlock({ points }, 'fill')
  expect(sewingQuality(shape, sewObject(shape)).outsideMm).toBeLessThan(0.4)
})

it('the arms of a cross have straight edges', () => {
  const [left, right, top, bottom] = [300, 400, 300, 420]
  const ring = [left, 0, right, 0, right, top, 900, top, 900, bottom, right, bottom]
  ring.push(right, 700, left, 700, left, bottom, 0, bottom, 0, top, left, top)
  const points = Array.from({ length: 12 }, (_, i) => ({ x: ring[2 * i], y: ring[2 * i + 1] }))
  const { body } = sewObject(sampleBlock({ points }, 'fill'))
  /** For each half centimetre of the arms where they begin and end. */
  const reach = new Map<number, readonly [number, number]>()
  for (let i = 0; i < body.length; i += 2) {
    const [x, y] = [body[i], body[i + 1]]
    if (x < 0 || x >= 900 || (x > left - 5 && x < right + 5)) continue
    const place = Math.floor(x / 50)
    const [from, to] = reach.get(place) ?? [y, y]
    reach.set(place, [Math.min(from, y), Math.max(to, y)])
  }
  expect(new Set([...reach.values()].map(String)).size).toBe(1)
})
