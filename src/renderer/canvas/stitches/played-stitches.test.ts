/*
 * Pins the needle point at which an appliqué's fabric counts as laid, with and without a halt for
 * it.
 */
import { expect, it } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { defaultAppliqueAttributes } from '../../../shared/document/settings/applique-attributes'
import { awaitedFabrics } from './played-stitches'

it('lays the fabric of an appliqué after the halt for it, or before when there is none', () => {
  const steps = [0, 50, 80].map((start) => ({ color: '#ff0000', start, count: 30 }))
  const runs = [{ shapeId: 'patch', color: '#ff0000', start: 50, count: 200 }]
  const awaited = (emitStop: boolean) => {
    const appliqueAttributes = { ...defaultAppliqueAttributes(), emitStop }
    const patch = sampleShape({ id: 'patch', appliqueAttributes })
    return [50, 51, 80, 81].filter((sewn) => awaitedFabrics({ runs, steps }, [patch], sewn).length)
  }
  // The step at 50 opens the run itself, so the halt is the one at 80; the fabric is still awaited
  // at exactly 80.
  expect(awaited(true)).toEqual([50, 51, 80])
  expect(awaited(false)).toEqual([50])
})
