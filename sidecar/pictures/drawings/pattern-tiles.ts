// Where the tiles of a pattern lie on what it fills.
import { Path2D } from '@napi-rs/canvas'
import {
  type Box,
  boxContainsBox,
  boxExpanded,
  boxHeight,
  boxRing,
  boxWidth,
  pointsBox,
} from '../../../src/shared/geometry/box'
import {
  pointsTransformed,
  type Transform,
  transformInverse,
  transformMove,
  transformScale,
  transformSequence,
} from '../../../src/shared/geometry/transform'
import type { DrawingFile } from './drawing-file'
import type { Clip, Figure } from './drawn-figures'
import { lengthOf } from './lengths'
import { figureBox } from './page-edge'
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

export interface DrawnTile {
  readonly figures: readonly Figure[]
  /** From its own units to those of the drawing. */
  readonly transform: Transform
}

/** What stays within its tile is one figure with its like on all others: a clear stripe then runs across them as a whole. `clips` are those of the filled shape. */
export function acrossTiles(tiles: readonly DrawnTile[], port: Viewport, clips: readonly Clip[]): Figure[] {
  const [{ figures, transform }] = tiles
  const intoTile = transformInverse(transform)
  const edge = boxExpanded({ minX: 0, minY: 0, maxX: port.width, maxY: port.height }, port.width / 1000)
  return figures.flatMap((figure, i) => {
    const alike = tiles.map((tile) => tile.figures[i])
    const home = transformInverse(figure.transform)
    const box = intoTile && figureBox({ ...figure, transform: transformSequence(figure.transform, intoTile) })
    const isWhole = box && boxContainsBox(edge, box) && figure.clips.length === clips.length + 1
    if (!home || !isWhole || figure.fill?.gradient) return alike
    const path = new Path2D()
    for (const other of alike) path.addPath(other.path, transformSequence(other.transform, home))
    return { ...figure, path, clips }
  })
}
