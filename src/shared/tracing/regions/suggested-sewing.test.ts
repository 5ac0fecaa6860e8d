import { expect, it } from 'vitest'
import { sampleShape } from '../../document/design-fixtures'
import { circleRing } from '../../geometry/ring'
import { troublesOf } from '../../preflight/troubles'
import { areaSewing } from './suggested-sewing'

it('sews a dot as satin that holds its thread, however small it was drawn', () => {
  for (const radius of [3.4, 3.8, 5, 7]) {
    const points = circleRing({ x: 500, y: 500 }, radius, 12)
    const sewAttributes = areaSewing(points)
    expect(sewAttributes.sewType).toBe('satin')
    expect([...troublesOf(sampleShape({ type: 'straightBlock', points, sewAttributes }))]).toEqual([])
  }
})
