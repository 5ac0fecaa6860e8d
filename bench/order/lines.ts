// Designs of 256 lines in one colour, in the order in which chance drew them. The same every time.
import { defaultSewAttributes } from '../../src/shared/document/settings/sew-attributes'
import type { Shape } from '../../src/shared/document/shape'
import type { Point } from '../../src/shared/geometry/point'
import { seededChance } from '../../src/shared/sew-path/seeded-chance'

const COUNT = 256

const line = (points: Point[], i: number): Shape => ({
  id: `line-${i}`,
  type: 'runningPattern',
  points,
  closed: true,
  color: '#204080',
  sewAttributes: defaultSewAttributes('runningPattern'),
  borderAttributes: null,
  provenance: 'user',
})

/** The edges of a grid of 12 by 12 crossings, 8 mm apart. */
export function lattice(): Shape[] {
  const chance = seededChance(1)
  const crossings = Array.from({ length: 144 }, (_, i) => ({ x: (i % 12) * 80, y: Math.floor(i / 12) * 80 }))
  return crossings
    .flatMap(({ x, y }) => [
      ...(x < 880
        ? [
            [
              { x, y },
              { x: x + 80, y },
            ],
          ]
        : []),
      ...(y < 880
        ? [
            [
              { x, y },
              { x, y: y + 80 },
            ],
          ]
        : []),
    ])
    .map((points) => ({ points, turn: chance() }))
    .sort((a, b) => a.turn - b.turn)
    .slice(0, COUNT)
    .map(({ points }, i) => line(points, i))
}

/** 5 to 30 mm long, on 100 by 100 mm. */
export function strokes(): Shape[] {
  const chance = seededChance(1)
  return Array.from({ length: COUNT }, (_, i) => {
    const start = { x: chance() * 1000, y: chance() * 1000 }
    const length = 50 + chance() * 250
    const angle = chance() * 2 * Math.PI
    return line([start, { x: start.x + length * Math.cos(angle), y: start.y + length * Math.sin(angle) }], i)
  })
}
