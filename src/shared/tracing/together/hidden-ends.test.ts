import { expect, it } from 'vitest'
import { boxRing } from '../../geometry/box'
import type { PlannedRegion } from '../regions/region-objects'
import { hiddenEndsCut } from './hidden-ends'

it('ends a fine line at the edge of what hides it, but not beneath its own colour', () => {
  const one = (entry: PlannedRegion['whole']['entry'], role: 'fill' | 'outline'): PlannedRegion => {
    const whole = { entry, sewn: { role, outline: entry.points ?? [] } }
    return { objects: [whole], whole }
  }
  const points = [
    { x: 0, y: 50 },
    { x: 150, y: 50 },
  ]
  const line = one({ type: 'runningPattern', color: '#92400e', points, closed: true }, 'outline')
  const disc = (color: string) =>
    one(
      {
        type: 'straightBlock',
        color,
        points: boxRing({ minX: 100, minY: 0, maxX: 200, maxY: 100 }),
        closed: true,
      },
      'fill',
    )
  const [cut] = hiddenEndsCut([line, disc('#fbc02d')])
  const { x } = cut.objects[0].entry.points!.at(-1)!
  // The square begins at x 100; an end before 90 would lose thread that is seen.
  expect(x).toBeGreaterThan(90)
  expect(x).toBeLessThanOrEqual(100)
  expect(hiddenEndsCut([line, disc('#92400e')])[0].objects).toEqual(line.objects)
  // Sewn last, the line lies on top and stays whole.
  expect(hiddenEndsCut([disc('#fbc02d'), line])[1].objects).toEqual(line.objects)
})
