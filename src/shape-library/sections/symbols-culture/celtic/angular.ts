// Knots of straight bands.
import { k, type Piece, rope, spot } from '../../../drawing'
import { between } from './knots'
import { panel } from './panels'

const woven = (strands: readonly Piece[], width = 4.6): Piece[] =>
  rope(strands, { width, gap: 2.1, ends: 'butt', isAngular: true })

/**
 * A strand closes by ending on the node it began with, so eight corners become nine nodes.
 */
const closed = (way: Piece): Piece => k`${way}, ${[way.nodes[0]]}`

/**
 * The knot is angular twice over: the panel lays out the strand with corners here, and woven asks
 * the rope for the same.
 */
export const shieldKnot = () => woven(panel('##/##', { half: 9, isAngular: true }))

export const squarePanel = () => woven(panel('###/###/###', { half: 11, isAngular: true }))

/** A star whose strand bends inwards on its way from each point to the second next. */
export const starKnot = () => {
  // Fourteen steps of 360 / 7 degrees make two full turns. Even steps lie on the points at radius
  // 46 and odd ones at 21, so the strand goes from -90 degrees in to -38.6 and out again to 12.9,
  // two sevenths of a turn on. As seven is odd, the two turns reach all seven points.
  const way = Array.from({ length: 14 }, (_, i) => spot(i % 2 ? 21 : 46, (i * 360) / 7 - 90))
  return woven([closed(k`${way}`)], 5.4)
}

/**
 * The cut opens the closed strands into runs that end squarely at x -31.5 and 31.5. A strand has
 * to reach outside those limits somewhere, because between starts from its first node out there
 * and gives nothing for one that lies wholly inside.
 */
export const plaitStrip = () =>
  woven(between(panel('######/######', { half: 9, isAngular: true }), -31.5, 31.5))

export const loopCross = () => woven(panel('.#./###/.#./.#.', { half: 12, isAngular: true }), 5)

export const solomonKnot = () => {
  const oblong = closed(k`-9 -40, 9 -40, 16 -33, 16 33, 9 40, -9 40, -16 33, -16 -33`)
  // The long sides at 16 from the middle cross those of the turned copy at four places, where the
  // two loops pass over and under each other.
  return woven([oblong, oblong.turned(90)], 5)
}
