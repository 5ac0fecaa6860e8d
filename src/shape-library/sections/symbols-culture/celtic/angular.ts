// Knots of straight bands.
import { k, ngon, type Piece, rope } from '../../../drawing'
import { between } from './knots'
import { panel } from './panels'

const woven = (strands: readonly Piece[], width = 4.6): Piece[] =>
  rope(strands, { width, ends: 'butt', isAngular: true })

const closed = (way: Piece): Piece => k`${way}, ${[way.nodes[0]]}`

export const shieldKnot = () => woven(panel('##/##', { half: 9, isAngular: true }))

export const squarePanel = () => woven(panel('###/###/###', { half: 11, isAngular: true }))

/** The star that joins every second corner of a heptagon. */
export const starKnot = () => {
  const { nodes } = ngon(7, 46)
  return woven([closed(k`${nodes.map((_, i) => nodes[(2 * i) % 7])}`)], 6.2)
}

export const plaitStrip = () =>
  woven(between(panel('######/######', { half: 9, isAngular: true }), -31.5, 31.5))

export const loopCross = () => woven(panel('.#./###/.#./.#.', { half: 12, isAngular: true }), 5)

export const solomonKnot = () => {
  const oblong = closed(k`-9 -40, 9 -40, 16 -33, 16 33, 9 40, -9 40, -16 33, -16 -33`)
  return woven([oblong, oblong.turned(90)], 5)
}
