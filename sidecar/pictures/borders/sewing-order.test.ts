import { expect, it } from 'vitest'
import { ringArea } from '../../../src/shared/geometry/ring'
import type { TracedRegion } from '../../../src/shared/tracing/traced/traced-picture'
import { inSewingOrder } from './sewing-order'

it('sews areas of one thread together, and a stroke after what is much broader', () => {
  const area = (hex: string, width: number, height: number): TracedRegion => {
    const points = [
      { x: 0, y: 0 },
      { x: width, y: 0 },
      { x: width, y: height },
      { x: 0, y: height },
    ]
    return { hex, points, role: 'fill', area: ringArea(points) }
  }
  const [red, blue] = ['#ff0000', '#0000ff']
  const shapes = [
    area(red, 8, 200),
    area(blue, 85, 85),
    area(red, 90, 90),
    area(blue, 95, 95),
    area(red, 99, 99),
  ]
  const ordered = inSewingOrder(shapes)
  expect(ordered.map(({ hex, points }) => `${hex} ${points[2].x}`)).toEqual([
    `${red} 99`,
    `${red} 90`,
    `${blue} 95`,
    `${blue} 85`,
    `${red} 8`,
  ])
})
