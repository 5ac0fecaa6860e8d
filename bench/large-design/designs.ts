// Designs of 3,000 objects, the same ones every time.
import { seededNoise } from '../../sidecar/sewing/seeded-noise'
import { type DesignDocument, emptyDocument } from '../../src/shared/document/design-document'
import { sampleShape } from '../../src/shared/document/design-fixtures'
import type { Shape } from '../../src/shared/document/shape'
import { boxHeight, boxWidth, pointsBox } from '../../src/shared/geometry/box'
import { randomBlock, randomColumn } from '../sewing/random-objects'
import { sampleBorder, sampleLine } from '../sewing/sample-shapes'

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

const manyObjects = () => Array.from({ length: COLUMNS * LINES }, (_, i) => makers[i % makers.length](i))

const moved = (shape: Shape, dx: number, dy: number, i: number): Shape => {
  const move = (points: Shape['points']) => points.map(({ x, y }) => ({ x: x + dx, y: y + dy }))
  return {
    ...shape,
    id: `object-${i}`,
    color: COLOURS[Math.floor((i * COLOURS.length) / (COLUMNS * LINES))],
    points: move(shape.points),
    ...(shape.holes && { holes: shape.holes.map(move) }),
  }
}

/** So much smaller, the objects have a million stitches together when none covers another. */
const SEPARATE_SIZE = 0.915
/** Between them, with room for the borders that reach beyond the outlines. */
const GAP = 30
/** No machine goes further than a metre from the origin. */
const ROW_LENGTH = 10_000

/** Row after row of objects, none of which touches another: 1,000,000 stitches. */
export function separateDesign(): DesignDocument {
  const objects = manyObjects().map((shape) => {
    const smaller = (points: Shape['points']) =>
      points.map(({ x, y }) => ({ x: x * SEPARATE_SIZE, y: y * SEPARATE_SIZE }))
    return {
      ...shape,
      points: smaller(shape.points),
      ...(shape.holes && { holes: shape.holes.map(smaller) }),
    }
  })
  const boxes = objects.map(({ points }) => pointsBox(points)!)
  const shapes: Shape[] = []
  let [x, y] = [0, -ROW_LENGTH / 2]
  // The lowest first, so that rows lie close together.
  for (const i of [...boxes.keys()].sort((a, b) => boxHeight(boxes[a]) - boxHeight(boxes[b]))) {
    const width = boxWidth(boxes[i]) + GAP
    if (x + width > ROW_LENGTH) [x, y] = [0, y + boxHeight(boxes[i]) + GAP]
    shapes[i] = moved(objects[i], x - boxes[i].minX, y - boxes[i].minY, i)
    x += width
  }
  return { ...emptyDocument(), hoopSize: { width: 990, height: 990 }, shapes }
}

/** The same objects closer together: neighbours overlap where they are wide. */
export function crowdedDesign(): DesignDocument {
  const pitch = 160
  const shapes = manyObjects().map((shape, i) => {
    const noise = seededNoise(i)
    const { minX, maxX, minY, maxY } = pointsBox(shape.points)!
    const dx = ((i % COLUMNS) + 0.5 + 0.3 * noise(90)) * pitch - (minX + maxX) / 2
    const dy = (Math.floor(i / COLUMNS) + 0.5 + 0.3 * noise(91)) * pitch - (minY + maxY) / 2
    return moved(shape, dx, dy, i)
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

/** More than anybody draws by hand: 60,000 small leaves, as a traced picture may have them. */
export function hugeDesign(): DesignDocument {
  const across = 300
  const shapes = Array.from({ length: 60_000 }, (_, i) =>
    sampleShape({
      id: `object-${i}`,
      type: 'curvedBlock',
      color: COLOURS[Math.floor((i * COLOURS.length) / 60_000)],
      points: Array.from({ length: 24 }, (_, k) => ({
        x: (i % across) * 30 + (8 + 4 * seededNoise(i)(k)) * Math.cos((k * Math.PI) / 12),
        y: Math.floor(i / across) * 30 + (8 + 4 * seededNoise(i)(k)) * Math.sin((k * Math.PI) / 12),
      })),
    }),
  )
  return { ...emptyDocument(), hoopSize: { width: 990, height: 990 }, shapes }
}
