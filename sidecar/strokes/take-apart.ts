// Takes an area apart into the strokes of which a digitizer would make it: a letter, a part of a picture, or a column.
import { type Region, regionArea, regionRings } from '../../src/shared/geometry/regions/region'
import { regionsRings } from '../../src/shared/geometry/regions/region-operations'
import { ringLength } from '../../src/shared/geometry/ring'
import { neckToCut } from './balls'
import { branchToCut } from './branches'
import { withoutJags } from './clean-outline'
import { continuedStrokes } from './continued'
import { strokeCuts } from './cuts'
import { dotStroke, isRoundDot } from './dot'
import { nodeRings } from './nodes'
import { pieceStroke } from './piece-stroke'
import { cutPieces, type Piece, ringParted } from './pieces'
import type { Stroke } from './stroke'
import { pieceWays } from './ways'

/** Nodes lie so far apart, in stroke widths and in units. */
const NODES_APART = 0.11
const LEAST_APART = 7
/** A hairline of great length has no more nodes than this. */
const MOST_NODES = 2000

/** The area of a stroke is half its edge times its width, less what its ends and corners take. */
const WIDTH_OF_AREA = 2.3

export function areaStrokes(outline: readonly Region[]): Stroke[] {
  return outline.flatMap((region) => {
    const edge = regionRings(region).reduce((length, ring) => length + ringLength(ring), 0)
    const width = (WIDTH_OF_AREA * regionArea(region)) / edge
    const even = regionsRings([region]).map((ring) => withoutJags(ring, width))
    const rings = nodeRings(even, Math.max(LEAST_APART, NODES_APART * width, edge / MOST_NODES))
    const pieces = cutPieces(rings, strokeCuts(rings, width))
    return continuedStrokes(pieces.flatMap((piece) => strokesOf(piece, width, 0)))
  })
}

const DEEPEST = 12

function strokesOf(piece: Piece, width: number, depth: number): Stroke[] {
  if (piece.length < 4) return []
  const isWhole = !piece.some(({ cut }) => cut)
  const dot = isWhole || isRoundDot(piece) ? dotStroke(piece) : null
  if (dot) return [dot]
  const ways = pieceWays(piece)
  const cut = depth < DEEPEST ? (branchToCut(piece, ways, width) ?? neckToCut(piece, ways)) : null
  if (cut) {
    const parts = ringParted(piece, cut.from % piece.length, cut.to % piece.length)
    return parts.flatMap((part) => strokesOf(part, width, depth + 1))
  }
  const stroke = pieceStroke(piece, ways, width) ?? dotStroke(piece)
  return stroke ? [stroke] : []
}
