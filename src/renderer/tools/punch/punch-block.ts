import type { DirectionLine } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import type { ToolClick } from '../../tool-kit/clicked-path'

export interface PunchBlock {
  type: 'straightBlock' | 'curvedBlock'
  points: Point[]
  /** The stitches run from each click to the one across. */
  directionLines: DirectionLine[]
  cornerNodes?: number[]
  cornersExplicit?: true
}

/** Side A and side B of a block lie in its clicks by turns; a last click without a partner is left out. */
export const punchPairs = (clicks: readonly ToolClick[]): number => Math.floor(clicks.length / 2)

/** The block runs down side A and back up side B; null until there are two pairs. */
export function punchBlock(clicks: readonly ToolClick[]): PunchBlock | null {
  const count = punchPairs(clicks)
  if (count < 2) return null
  const sideA = Array.from({ length: count }, (_, pair) => clicks[2 * pair])
  const sideB = Array.from({ length: count }, (_, pair) => clicks[2 * pair + 1])
  const points = [...sideA, ...sideB.toReversed()].map(({ p }) => p)
  const directionLines = sideA.map(({ p }, pair) => ({ a: p, b: sideB[pair].p }))
  if (!sideA.some(({ curved }) => curved)) return { type: 'straightBlock', points, directionLines }

  const corners = sideA.flatMap(({ curved }, pair) =>
    pair === 0 || pair === count - 1 || !curved ? [pair, points.length - 1 - pair] : [],
  )
  const cornerNodes = corners.sort((a, b) => a - b)
  return { type: 'curvedBlock', points, directionLines, cornerNodes, cornersExplicit: true }
}
