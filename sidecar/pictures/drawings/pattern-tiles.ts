// Where the tiles of a pattern lie on what it fills.
import { type Box, boxHeight, boxRing, boxWidth, pointsBox } from '../../../src/shared/geometry/box'
import {
  pointsTransformed,
  type Transform,
  transformInverse,
  transformMove,
  transformScale,
  transformSequence,
} from '../../../src/shared/geometry/transform'
import type { DrawingFile } from './drawing-file'
import { lengthOf } from './lengths'
import { serverChain } from './paints'
import { transformOf, type Viewport, viewBoxOf, viewBoxTransform } from './transforms'
import type { Element } from './xml-tree'

export interface PatternTiles {
  /** What is drawn on each of them. */
  readonly content: readonly Element[]
  /** Of a tile, in its own units. */
  readonly port: Viewport
  /** From a tile's own units to those of the filled shape. */
  readonly places: readonly Transform[]
  /** From the units of the content to those of its tile. */
  readonly inner: Transform
}

/** More shapes are a texture that thread can't show. */
const MOST_SHAPES = 3000

const countOf = (elements: readonly Element[]): number =>
  elements.reduce((sum, { children }) => sum + 1 + countOf(children), 0)

/** `filled` is the box of the shape. Null for a pattern that can't be drawn. */
export function patternTiles(pattern: Element, filled: Box, drawing: DrawingFile): PatternTiles | null {
  const chain = serverChain(pattern, drawing)
  const attribute = (name: string) =>
    chain.find(({ attributes }) => attributes.has(name))?.attributes.get(name)
  const content = chain.find(({ children }) => children.length > 0)?.children ?? []
  const isInShares = attribute('patternUnits') !== 'userSpaceOnUse'
  const [wide, tall] = [boxWidth(filled), boxHeight(filled)]
  const length = (name: string, whole: number) =>
    (lengthOf(attribute(name), isInShares ? 1 : whole) ?? 0) * (isInShares ? whole : 1)
  const [width, height] = [length('width', wide), length('height', tall)]
  if (!(width > 0 && height > 0)) return null

  const turned = transformOf(attribute('patternTransform'))
  const back = transformInverse(turned)
  const reach = back && pointsBox(pointsTransformed(boxRing(filled), back))
  if (!reach) return null
  const left = length('x', wide) + (isInShares ? filled.minX : 0)
  const top = length('y', tall) + (isInShares ? filled.minY : 0)
  const steps = (from: number, to: number, start: number, size: number) => {
    const first = Math.floor((from - start) / size + 1e-6)
    return { first, count: Math.max(1, Math.ceil((to - start) / size - 1e-6) - first) }
  }
  const columns = steps(reach.minX, reach.maxX, left, width)
  const rows = steps(reach.minY, reach.maxY, top, height)
  if (!(columns.count * rows.count * countOf(content) <= MOST_SHAPES)) return null

  const port = { x: 0, y: 0, width, height }
  const view = viewBoxOf(attribute('viewBox'))
  const isContentInShares = attribute('patternContentUnits') === 'objectBoundingBox'
  const inner = view
    ? viewBoxTransform(view, port, attribute('preserveAspectRatio'))
    : isContentInShares
      ? transformScale(wide, tall)
      : transformMove(0, 0)
  const places = Array.from({ length: columns.count * rows.count }, (_, i) => {
    const column = columns.first + (i % columns.count)
    const row = rows.first + Math.floor(i / columns.count)
    return transformSequence(transformMove(left + column * width, top + row * height), turned)
  })
  return { content, port, places, inner }
}
