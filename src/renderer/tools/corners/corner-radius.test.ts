/*
 * Checks which commands a dragged radius turns into, without sending them: `cornerRadiusSteps`
 * only builds the list.
 */
import { expect, it, vi } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import type { Shape } from '../../../shared/document/shape'
import { cornerRadiusSteps } from './corner-radius'

// Vitest lifts this above the imports, so modules that load the bridge get the fake one.
vi.mock('../../bridge', () => import('../../tool-kit/fake-bridge'))

const corner = (node: number) => ({ shapeId: 'shape-1', node })
const round = { shape: 'round', radiusMm: 4 }
// In the first row neither dragged corner is the picked one, so both fall under a single command
// for the object.
it.each<[string, Partial<Shape>, number[], number[], unknown[]]>([
  ['an object as a whole, once', {}, [0, 1], [2], [{ shapeIds: ['shape-1'], corners: round }]],
  [
    'a corner with a setting of its own',
    { cornersAt: [{ node: 1, shape: 'bevel', radiusMm: 2 }] },
    [1],
    [],
    [{ shapeId: 'shape-1', nodes: [1], corners: { shape: 'bevel', radiusMm: 4 } }],
  ],
  [
    'every picked corner when one of them is dragged',
    {},
    [2],
    [0, 2],
    [0, 2].map((node) => ({ shapeId: 'shape-1', nodes: [node], corners: round })),
  ],
])('sets the radius of %s', (_name, shape, dragged, picked, payloads) => {
  // The radius is 4 in every row. The bevel keeps its shape and goes from 2 to 4.
  const steps = cornerRadiusSteps([sampleShape(shape)], dragged.map(corner), picked.map(corner), 4)
  expect(steps.map((step) => step.payload)).toEqual(payloads)
})
