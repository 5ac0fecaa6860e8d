// Flowerpots of curves, some 30 units high, and the soil in them. They stand on the line y = 0.
import { half, k, type Piece } from '../drawing'

interface PotShape {
  readonly high: number
  /** Half widths of the rim, of the body below it, and of the foot. */
  readonly rim: number
  readonly body?: number
  readonly foot?: number
  readonly rimDepth?: number
}

export const flowerpot = ({ high, rim, body = rim - 4, foot = 0.63 * rim, rimDepth = 8 }: PotShape): Piece =>
  half`0 ${-high}, ${rim} ${-high} c, ${rim} ${rimDepth - high} c, ${body} ${rimDepth - high} c, ${foot} 0 c, 0 0`

/** Soil that reaches to both sides at one height, bulges at the next, and is highest in the middle. */
export const mound = (
  [across, foot]: readonly [number, number],
  [bulge, side]: readonly [number, number],
  top: number,
): Piece => k`${-across} ${foot} c, ${-bulge} ${side}, 0 ${top}, ${bulge} ${side}, ${across} ${foot} c`
