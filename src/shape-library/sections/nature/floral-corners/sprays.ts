// Sprays are put together from twigs whose leaves and stalks grow into one piece, and blooms that lie over it.
import { fused, k, type Node, onTwig, type Piece, smoothed, stacked, twig } from '../../../drawing'

export interface Spray {
  readonly greens: readonly Piece[]
  readonly blooms?: readonly Piece[]
}

interface Growth {
  readonly at: number
  readonly side: 1 | -1
  readonly lean: number
  readonly leaf: Piece
  readonly bend: number
  readonly bloom?: Piece
}

/** From the middle of a twig, where leaves have their feet, to its edge. */
const TO_EDGE = 1.7

/**
 * Where a leaf grows on its twig, and by how many degrees it leans off: to the left of someone who walks up, or to the
 * right by a negative number.
 */
export const on = (at: number, lean: number, leaf: Piece, bend = 0): Growth => ({
  at,
  side: lean < 0 ? -1 : 1,
  lean: Math.abs(lean),
  leaf: leaf.moved(({ x, y }) => ({ x, y: y < 0 ? y - TO_EDGE : y })),
  bend,
})

/** A bloom on a stalk of its own. */
export const bloomOn = (at: number, lean: number, stalk: number, bloom: Piece): Growth => ({
  ...on(
    at,
    lean,
    k`-1.5 0 c, -1.5 ${-0.6 * stalk}, -1.3 ${-stalk - 1} c, 1.3 ${-stalk - 1} c, 1.5 ${-0.6 * stalk}, 1.5 0 c`,
  ),
  bloom: bloom.at(0, -stalk - TO_EDGE),
})

/** A twig with all that grows on it. */
export const sprig = (
  way: Iterable<Node>,
  width: Parameters<typeof twig>[1],
  growths: readonly Growth[],
  top?: Piece | 'butt',
): Spray => ({
  greens: [twig(way, width, growths, { top })],
  blooms: growths.flatMap(({ bloom, ...place }) => (bloom ? [onTwig(way, { ...place, leaf: bloom })] : [])),
})

const each = ({ greens, blooms = [] }: Spray, change: (piece: Piece) => Piece): Spray => ({
  greens: greens.map(change),
  blooms: blooms.map(change),
})

/** Sprays with their mirror images to the left. */
export const bothSides = (...sprays: readonly Spray[]): Spray[] =>
  sprays.flatMap((spray) => [spray, each(spray, (piece) => piece.mirrored())])

/** An arm along the upper edge, and its mirror image down the left one. */
export const bothEdges = (arm: Spray): Spray[] => [arm, each(arm, (piece) => piece.flipped().turned(90))]

interface Arrangement {
  readonly turned?: number
}

/** The greens as one piece, with the blooms before them. */
export function arranged(sprays: readonly Spray[], { turned = 0 }: Arrangement = {}): Piece[] {
  const blooms = sprays.flatMap((spray) => spray.blooms ?? [])
  const greens = smoothed(fused(sprays.flatMap((spray) => spray.greens)), 0.5)
  return stacked([greens, ...blooms], { opening: 1.1, least: 90 }).map((piece) => piece.turned(turned))
}
