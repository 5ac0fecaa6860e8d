// A pattern paints the same tile again and again on what it fills.
import { Path2D } from '@napi-rs/canvas'
import { type Box, boxContainsBox, boxExpanded, boxHeight, boxWidth } from '../../../src/shared/geometry/box'
import {
  boxTransformed,
  type Transform,
  transformInverse,
  transformMove,
  transformScale,
  transformSequence,
} from '../../../src/shared/geometry/transform'
import type { DrawingFile } from './drawing-file'
import { type Clip, edgeClip, type Figure, pathClip } from './figure'
import { lengthOf, shareOf } from './lengths'
import { figureBox } from './page-edge'
import { serverOf } from './paints'
import type { Place } from './place'
import type { Reading } from './reading'
import { plainStyle } from './styles'
import { portTransform, transformOf, type Viewport, viewBoxOf } from './transforms'
import type { Element } from './xml-tree'

/** More shapes are a texture that thread can't show. */
const MOST_SHAPES = 3000
/** So are smaller tiles, as a share of the page: two millimetres of a usual design. */
const SMALLEST_TILE = 0.025

/** What a pattern paints within a path. */
export function tilesIn(path: Path2D, place: Place, reading: Reading): Figure[] {
  const { style, transform } = place
  const pattern = reading.helper(style.fill, 'pattern')
  // The helper answers nothing for a pattern that is still being read, so one whose content is
  // filled with itself stops here.
  if (!pattern) return []
  const [minX, minY, maxX, maxY] = path.computeTightBounds()
  const tiles = patternTiles(pattern, { minX, minY, maxX, maxY }, reading.drawing)
  const { width, height } = reading.page.within
  // The square root of the determinant is the mean enlargement: 2 across and 8 down give 4, so a
  // tile 10 long counts as 40. On a page of 1000 the least is 25.
  const scale = Math.sqrt(Math.abs(transform.a * transform.d - transform.b * transform.c))
  const smallest = SMALLEST_TILE * Math.max(width, height)
  if (!tiles || Math.max(tiles.port.width, tiles.port.height) * scale < smallest) {
    reading.leftOut.add('drawingPatterns')
    return []
  }
  const { content, port, places, inner } = tiles
  // As a clip, the shape must follow its own fill rule, or its holes would be painted too.
  const shape = pathClip(path, transform, { ...plainStyle, 'clip-rule': style['fill-rule'] })
  const clips = [...place.clips, shape]
  const opacity = place.opacity * shareOf(style['fill-opacity'])
  const own = { ...place, style: reading.drawing.ownStyle(pattern), opacity, within: port }
  const onPage = places.map((tile) => transformSequence(tile, transform))
  // All tiles are read within one call, so the pattern stays open until the last of them is done.
  const drawn = reading.inside(pattern, own, (inside) =>
    onPage.map((tile) => {
      // The tile's edge comes last and adds exactly one clip, which acrossTiles counts on.
      const laid = { transform: transformSequence(inner, tile), clips: [...clips, edgeClip(port, tile)] }
      return reading.figuresOf(content, { ...inside, ...laid }, reading)
    }),
  )
  return acrossTiles(drawn, onPage[0], port, clips)
}

const countOf = (elements: readonly Element[]): number =>
  elements.reduce((sum, { children }) => sum + 1 + countOf(children), 0)

/** `filled` is the box of the shape. Null for a pattern that can't be drawn. */
function patternTiles(pattern: Element, filled: Box, drawing: DrawingFile) {
  const { chain, attributes } = serverOf(pattern, drawing)
  const content = chain.find(({ children }) => children.length > 0)?.children ?? []
  const isInShares = attributes.get('patternUnits') !== 'userSpaceOnUse'
  const [wide, tall] = [boxWidth(filled), boxHeight(filled)]
  // In shares, a width of 0.25 on a shape 200 wide makes 50.
  const length = (name: string, whole: number) =>
    (lengthOf(attributes.get(name), isInShares ? 1 : whole) ?? 0) * (isInShares ? whole : 1)
  const port = { x: 0, y: 0, width: length('width', wide), height: length('height', tall) }
  // Written as a negation, this also refuses NaN. The grid is divided by these sizes.
  if (!(port.width > 0 && port.height > 0)) return null

  const turned = transformOf(attributes.get('patternTransform'))
  const back = transformInverse(turned)
  // The shape's box goes back to where the tiles stand upright. For a turned pattern it grows, and
  // the shape's clip cuts off the surplus tiles.
  const reach = back && boxTransformed(filled, back)
  if (!reach) return null
  const left = length('x', wide) + (isInShares ? filled.minX : 0)
  const top = length('y', tall) + (isInShares ? filled.minY : 0)
  const columns = tileNumbers(reach.minX - left, reach.maxX - left, port.width)
  const rows = tileNumbers(reach.minY - top, reach.maxY - top, port.height)
  // Checked before the places are laid out: 20 columns, 15 rows and 10 elements just pass with
  // 3000.
  if (!(columns.count * rows.count * countOf(content) <= MOST_SHAPES)) return null

  // A viewBox outweighs patternContentUnits.
  const isInOwnUnits =
    viewBoxOf(attributes.get('viewBox')) || attributes.get('patternContentUnits') !== 'objectBoundingBox'
  const inner = isInOwnUnits ? portTransform(port, attributes) : transformScale(wide, tall)
  // Row by row: with 4 columns, tile 5 is in column 1 of row 1, both counted from 0.
  const places = Array.from({ length: columns.count * rows.count }, (_, i) => {
    const x = left + (columns.first + (i % columns.count)) * port.width
    const y = top + (rows.first + Math.floor(i / columns.count)) * port.height
    return transformSequence(transformMove(x, y), turned)
  })
  return { content, port, places, inner }
}

function tileNumbers(from: number, to: number, size: number) {
  // From 10 to 95 with tiles of 30 gives first 0 and count 4. The tiny allowance keeps a rounding
  // error at an edge from adding a tile.
  const first = Math.floor(from / size + 1e-6)
  return { first, count: Math.max(1, Math.ceil(to / size - 1e-6) - first) }
}

/** What stays within its tile is one figure with its like on all others: a clear stripe then runs across them as a whole. `clips` are those of the filled shape. */
function acrossTiles(tiles: readonly Figure[][], first: Transform, port: Viewport, clips: readonly Clip[]) {
  const intoTile = transformInverse(first)
  const edge = boxExpanded({ minX: 0, minY: 0, maxX: port.width, maxY: port.height }, port.width / 1000)
  return tiles[0].flatMap((figure, i) => {
    // Copies are matched by their index, so every tile must yield the same figures in the same
    // order.
    const alike = tiles.map((figures) => figures[i])
    const home = transformInverse(figure.transform)
    const box = intoTile && figureBox({ ...figure, transform: transformSequence(figure.transform, intoTile) })
    // A figure with a clip of its own has more clips than this and stays separate in each tile.
    const isWhole = box && boxContainsBox(edge, box) && figure.clips.length === clips.length + 1
    if (!home || !isWhole || figure.fill?.gradient) return alike
    const path = new Path2D()
    // Each copy goes to the page and back into the first one's units, as the joined figure keeps
    // the first one's transform.
    for (const other of alike) path.addPath(other.path, transformSequence(other.transform, home))
    // The tile's edge is dropped from the clips, or only the first copy would show.
    return { ...figure, path, clips }
  })
}
