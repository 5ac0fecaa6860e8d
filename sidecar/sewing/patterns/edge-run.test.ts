import { expect, it } from 'vitest'
import { sampleBlock } from '../../../bench/sewing/sample-shapes'
import { circleRing } from '../../../src/shared/geometry/ring'
import { fullestSpot } from '../fullest-hole'
import { seededNoise } from '../seeded-noise'
import { sewObject } from '../sew-object'

it.each(['spiral', 'concentricCircle'] as const)(
  'open rows of the type %s leave the cloth at a rough edge whole',
  (type) => {
    const noise = seededNoise(1)
    const points = circleRing({ x: 0, y: 0 }, 1, 700).map(({ x, y }, i) => {
      const radius = 220 + 30 * Math.sin(i / 20) + 8 * noise(i)
      return { x: x * radius, y: y * radius }
    })
    const shape = sampleBlock({ points }, type)
    const sewn = sewObject({ ...shape, sewAttributes: { ...shape.sewAttributes, density: 0.8 } })
    expect(fullestSpot(sewn.body, 15)).toBe(0)
  },
)
