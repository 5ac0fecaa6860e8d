// Strips that finish an edge: scallops, waves and trims.
import { behind, box, dot, fused, k, type Node, type Piece, row, slot, stroke } from '../../../drawing'

/** The lower edge of a scallop from right to left, without its corners. */
const scallop = (across: number, down: number, angles = [30, 60, 90, 120, 150]): Piece =>
  k`${angles.map((degrees) => {
    const turn = (degrees * Math.PI) / 180
    return { x: across * Math.cos(turn), y: down * Math.sin(turn) }
  })}`

/**
 * Builds a closed strip: along the top at y = 0, then back along the scallops from right to left.
 * The deepest point is edge plus the curve's own depth.
 */
const scalloped = (count: number, pitch: number, edge: number, curve: Piece): Piece => {
  // Runs from right to left to match the direction of the curve: 4 scallops at a pitch of 24 give
  // 84, 60, 36, 12.
  const middles = Array.from({ length: count }, (_, i) => (count - i - 0.5) * pitch)
  // Each scallop adds the corner on its right, here 96, 72, 48 and 24; the closing line adds the
  // last one at x = 0.
  const lower = middles.flatMap((x) => [...k`${x + pitch / 2} ${edge} c, ${curve.at(x, edge)}`])
  return k`0 0 c, ${count * pitch} 0 c, ${lower}, 0 ${edge} c`
}

export const scallopEdge = () => scalloped(4, 24, 11, scallop(12, 13))

export const doubleScallop = () => {
  const upper = scalloped(5, 22, 8, scallop(11, 10))
  // One scallop more than the upper row and shifted by half a pitch, so its scallops hang below
  // the upper row's corners. It reaches from -11 to 121 and is then cut upright to 0 and 110.
  const whole = scalloped(6, 22, 21, scallop(11, 10)).at(-11, 4)
  const lower = behind(whole, [box(-99, -9, 0, 99), box(110, -9, 199, 99)], { gap: 0 })
  return [upper, lower.flatMap((piece) => behind(piece, [upper], { gap: 2.6 }))]
}

export const laceEdge = () =>
  scalloped(4, 26, 10, scallop(13, 14, [25, 55, 90, 125, 155])).holed(
    row(8, 13, dot(6.5, 4.6, 1.8)),
    row(4, 26, dot(13, 16.5, 2.4)),
    row(4, 26, dot(6.6, 13.6, 1.7)),
    row(4, 26, dot(19.4, 13.6, 1.7)),
  )

export const ricRac = () => {
  // 32 steps of 3.5 make 112, and 8 steps make one wave, so four whole waves fit and both ends lie
  // at the same height. The end points are corners to keep the cut square.
  const edge = (aside: number): Node[] =>
    Array.from({ length: 33 }, (_, i) => ({
      x: 3.5 * i,
      y: aside - 11 * Math.sin((2 * Math.PI * i) / 8),
      ...((i === 0 || i === 32) && { corner: true }),
    }))
  return k`${edge(-4.8)}, ${edge(4.8).reverse()}`
}

export const breakingWaves = () => {
  const wave = k`0 -8 c, 6 -11, 12 -16, 17.5 -22, 24 -25.5, 28.6 -23, 30 -17.5 c, 27 -18.6, 24 -16.6,
    23.4 -12.4, 26 -9.6`
  return k`0 5 c, ${row(4, 30, wave).flatMap(({ nodes }) => nodes)}, 120 -8 c, 120 5 c`.holed(
    row(4, 30, slot(k`8 -6, 13 -10.5, 18 -16.5`, 2.4)),
  )
}

export const runningDog = () => {
  const scroll = Array.from({ length: 24 }, (_, i) => {
    // The radius shrinks from 13 to 4 over one full turn. The first two points are lowered by 3 so
    // that the scroll sinks into the bar and fuses with it.
    const degrees = 108 + 18 * i
    const radius = 13 - (9 * (degrees - 108)) / 360
    const turn = (degrees * Math.PI) / 180
    return { x: 14 + radius * Math.cos(turn), y: -12 + radius * Math.sin(turn) + (degrees < 140 ? 3 : 0) }
  })
  return fused(box(0, 0, 112, 6), row(4, 28, stroke(4.4, scroll, 'butt', 'round')))
}
