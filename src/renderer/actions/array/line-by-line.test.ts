import { expect, it } from 'vitest'
import { sampleShape, square } from '../../../shared/document/design-fixtures'
import type { Shape } from '../../../shared/document/shape'
import { lineByLine } from './line-by-line'

const shapes = [
  sampleShape({ id: 'ground', points: square(900) }),
  sampleShape({ id: 'place', haltAfter: 'layFabric' }),
  sampleShape({ id: 'rose' }),
  sampleShape({ id: 'leaf' }),
  sampleShape({ id: 'bud', color: '#ffffff' }),
  sampleShape({ id: 'cut', haltAfter: 'cutFabric' }),
  sampleShape({ id: 'edge' }),
]
const order = (dx: number, all: readonly Shape[] = shapes) => {
  const badge = ['place', 'rose', 'leaf', 'bud', 'cut', 'edge']
  const copy = { dx, dy: 0, turns: [], stamp: 2, newIds: badge.map((id) => `${id}2`) }
  return lineByLine(all, badge, [copy])?.join(' ')
}

it('sews the copy of an appliqué with it, and each thread once', () => {
  expect(order(150)).toBe('ground place place2 rose leaf rose2 leaf2 bud bud2 cut cut2 edge edge2')
})

it('sews a copy last that lies on the appliqué or on what came after it, and one without fabric', () => {
  expect(order(50)).toBeUndefined()
  expect(order(150, [...shapes, sampleShape({ id: 'later', points: square(20, 160, 40) })])).toBeUndefined()
  expect(
    order(
      150,
      shapes.filter(({ haltAfter }) => !haltAfter),
    ),
  ).toBeUndefined()
})
