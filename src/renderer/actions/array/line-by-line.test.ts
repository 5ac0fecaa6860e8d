import { expect, it } from 'vitest'
import { sampleShape, square } from '../../../shared/document/design-fixtures'
import type { Shape } from '../../../shared/document/shape'
import { lineByLine } from './line-by-line'

const badge = [
  sampleShape({ id: 'place', haltAfter: 'layFabric' }),
  sampleShape({ id: 'rose' }),
  sampleShape({ id: 'leaf' }),
  sampleShape({ id: 'bud', color: '#ffffff' }),
  sampleShape({ id: 'cut', haltAfter: 'cutFabric' }),
  sampleShape({ id: 'edge' }),
]
const order = (x: number, ...later: Shape[]) => {
  const copy = badge.map((shape) => ({ ...shape, id: `${shape.id}2`, points: square(100, x) }))
  const ground = sampleShape({ id: 'ground', points: square(900) })
  const motifs = [badge, copy].map((shapes) => shapes.map(({ id }) => id))
  return lineByLine([ground, ...badge, ...later, ...copy], motifs)?.join(' ')
}

it('sews the copy of an appliqué with it, and each thread once', () => {
  expect(order(150)).toBe('ground place place2 rose leaf rose2 leaf2 bud bud2 cut cut2 edge edge2')
})

it('sews a copy last that lies on the appliqué, or on what came after that', () => {
  expect(order(50)).toBeUndefined()
  expect(order(150, sampleShape({ id: 'later', points: square(20, 160, 40) }))).toBeUndefined()
})
