import { expect, it } from 'vitest'
import { sampleColumn } from '../../../bench/sewing/sample-shapes'
import { angleVector } from '../../../src/shared/geometry/angle'
import { sewObject } from '../sew-object'

it('stitches that turn about a point lie close enough at their outer ends to hide the cloth', () => {
  const turns = Array.from({ length: 10 }, (_, i) => i * 10)
  const rails = [2, 60].map((radius) => turns.map((degrees) => angleVector(degrees, radius)))
  const { body, underSewn } = sewObject(sampleColumn({ points: rails.flat(), railSplit: turns.length }))
  let outer = 0
  for (let i = 2 * underSewn; i < body.length; i += 2) if (Math.hypot(body[i], body[i + 1]) > 55) outer++
  const edge = (60 * Math.PI) / 2
  expect(edge / outer).toBeLessThan(3.2)
})
