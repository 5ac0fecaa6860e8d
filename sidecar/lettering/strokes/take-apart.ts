// Takes the outline of a letter apart into the strokes of which a digitizer would make it.
import { type Region, regionArea, regionRings } from '../../../src/shared/geometry/regions/region'
import { ringLength } from '../../../src/shared/geometry/ring'
import type { Stroke } from '../letter'
import { branchToCut } from './branches'
import { strokeCuts } from './cuts'
import { nodeRings } from './nodes'
import { pieceStroke } from './piece-stroke'
import { cutPieces, type Piece, ringParted } from './pieces'
import { pieceWays } from './ways'

/** Nodes lie so far apart, in stroke widths and in units. */
const NODES_APART = 0.11
const LEAST_APART = 7

/** How thick the strokes of an outline are, on the whole. */
export function strokeWidth(outline: readonly Region[]): number {
  const area = outline.reduce((sum, region) => sum + regionArea(region), 0)
  const edge = outline.reduce(
    (sum, region) => regionRings(region).reduce((length, ring) => length + ringLength(ring), sum),
    0,
  )
  return edge > 0 ? (2.3 * area) / edge : 0
}

export function letterStrokes(outline: readonly Region[]): Stroke[] {
  return outline.flatMap((region) => {
    const width = strokeWidth([region])
    const rings = nodeRings([region], Math.max(LEAST_APART, NODES_APART * width))
    return cutPieces(rings, strokeCuts(rings, width)).flatMap((piece) => strokesOf(piece, width, 0))
  })
}

const DEEPEST = 12

function strokesOf(piece: Piece, width: number, depth: number): Stroke[] {
  if (piece.length < 4) return []
  const ways = pieceWays(piece)
  const branch = depth < DEEPEST ? branchToCut(piece, ways, width) : null
  if (branch) {
    const parts = ringParted(piece, branch.from % piece.length, branch.to % piece.length)
    return parts.flatMap((part) => strokesOf(part, width, depth + 1))
  }
  const stroke = pieceStroke(piece, ways, width)
  return stroke ? [stroke] : []
}
