// Two designs of 3,000 objects, the same ones every time.

import { seededNoise } from '../../sidecar/sewing/seeded-noise'
import { randomBlock, randomColumn } from '../../sidecar/sewing/sheet/random-objects'
import { sampleBorder, sampleLine } from '../../sidecar/sewing/sheet/sample-shapes'
import { type DesignDocument, emptyDocument } from '../../src/shared/document/design-document'
import { sampleShape } from '../../src/shared/document/design-fixtures'
import type { Shape } from '../../src/shared/document/shape'
import { pointsBox } from '../../src/shared/geometry/box'

const COLUMNS = 60
const LINES = 50
const COLOURS = ['#b22234', '#1f4e9c', '#2e7d32', '#f2b134', '#5d3a9b', '#8c5a2b', '#e06aa0', '#30363c']

/** What stands in turn beside each other: half of the objects are fills, a third satin, the rest lines. */
const makers: readonly ((seed: number) => Shape)[] = [
  (seed) => randomBlock(seed, 'fill'),
  randomColumn,
  (seed) => randomBlock(seed, 'satin'),
  (seed) => sampleBorder(randomBlock(seed, 'fill'), 'satin'),
  (seed) => randomBlock(seed, 'fill'),
  (seed) => sampleLine({ points: randomBlock(seed, 'fill').points }, seed % 2 ? 'running' : 'triple'),
  randomColumn,
  (seed) => sampleBorder(randomBlock(seed, 'fill'), 'satin'),
]

/** A design as one digitizes it, but large: 1,000,000 stitches. Neighbours overlap where they are wide. */
export function largeDesign(): DesignDocument {
  const pitch = 160
  const shapes = Array.from({ length: COLUMNS * LINES }, (_, i) => {
    const noise = seededNoise(i)
    const shape = makers[i % makers.length](i)
    const { minX, maxX, minY, maxY } = pointsBox(shape.points)!
    const dx = ((i % COLUMNS) + 0.5 + 0.3 * noise(90)) * pitch - (minX + maxX) / 2
    const dy = (Math.floor(i / COLUMNS) + 0.5 + 0.3 * noise(91)) * pitch - (minY + maxY) / 2
    const moved = (points: Shape['points']) => points.map(({ x, y }) => ({ x: x + dx, y: y + dy }))
    return {
      ...shape,
      id: `object-${i}`,
      color: COLOURS[Math.floor((i * COLOURS.length) / (COLUMNS * LINES))],
      points: moved(shape.points),
      ...(shape.holes && { holes: shape.holes.map(moved) }),
    }
  })
  return { ...emptyDocument(), hoopSize: { width: 990, height: 830 }, shapes }
}

/** Round objects so close that each is covered by half a dozen others. */
export const overlappingDesign = (): DesignDocument => ({
  ...emptyDocument(),
  hoopSize: { width: 500, height: 420 },
  shapes: Array.from({ length: COLUMNS * LINES }, (_, i) =>
    sampleShape({
      id: `object-${i}`,
      type: 'curvedBlock',
      points: Array.from({ length: 24 }, (_, k) => ({
        x: (i % COLUMNS) * 80 + 78 * Math.cos((k * Math.PI) / 12),
        y: Math.floor(i / COLUMNS) * 80 + 78 * Math.sin((k * Math.PI) / 12),
      })),
    }),
  ),
})
