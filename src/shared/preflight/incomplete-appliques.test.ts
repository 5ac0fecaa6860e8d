import { expect, it } from 'vitest'
import { sampleShape, square } from '../document/design-fixtures'
import { defaultAppliqueAttributes } from '../document/settings/applique-attributes'
import type { Shape } from '../document/shape'
import { incompleteAppliques } from './incomplete-appliques'

const ring = [
  { x: 0, y: 0 },
  { x: 1000, y: 0 },
  { x: 0, y: 1000 },
]
const hole = square(100, 100, 100)
const place = sampleShape({ id: 'smart-placement-1-0', points: ring, haltAfter: 'layCutFabric' })
const patch = sampleShape({ points: ring, holes: [hole], appliqueAttributes: defaultAppliqueAttributes() })

it.each<[string, Shape, Shape, boolean]>([
  ['under fabric that is laid on a line', sampleShape({ points: square(50, 300, 300) }), place, true],
  ['under the fabric of an area', sampleShape({ points: square(50, 300, 300) }), patch, true],
  ['beside a slanting edge', sampleShape({ points: square(50, 800, 800) }), place, false],
  ['in a hole of the fabric', sampleShape({ points: square(50, 120, 120) }), patch, false],
])('tells what is buried %s', (_, shape, fabric, isBuried) => {
  expect(incompleteAppliques([shape, fabric]).buried).toEqual(isBuried ? [shape] : [])
  expect(incompleteAppliques([fabric, shape]).buried).toEqual([])
})
