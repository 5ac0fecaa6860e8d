// Ribbons that bear a name: a front, its ends folded back, and swallow tails behind it.
import { radians } from '../../shared/geometry/angle'
import { band, both, box, fused, k, layered, type Node, type Piece, slot, together } from '../drawing'

interface Ribbon {
  /** Half the width and height of the front. */
  readonly across?: number
  readonly down?: number
  /** How far the tails stand out past the front, how much lower than it they lie, and how deep they are notched. */
  readonly tail?: number
  readonly drop?: number
  readonly notch?: number
  /** By how many degrees the tails hang down from their folds. */
  readonly hang?: number
  /** By how many degrees the front bends, its middle up; with a negative number down. */
  readonly arch?: number
  /** The front rises to a corner in its middle, so high. */
  readonly peak?: number
  /** The front is only an edge, so wide: a name stands inside. */
  readonly edge?: number
}

/** How far behind the front its ends are folded. */
const FOLD = 16
/** Between the front, the folds and the tails. */
const GAP = 2.8

/** About the middle of its front. */
export function bannerRibbon({
  across = 46,
  down = 17,
  tail = 18,
  drop = 12,
  notch = 10,
  hang = 0,
  arch = 0,
  peak = 0,
  edge,
}: Ribbon = {}): Piece[] {
  const bent = (piece: Piece) => {
    if (arch) return arched(piece, across / radians(arch / 2))
    return piece.moved(({ x, y }) => ({ x, y: y - peak * (1 - Math.abs(x) / across) }))
  }
  const [inner, outer] = [across - FOLD, across + tail]
  const side = drop < 0 ? -down : down
  const front = bent(k`${level(-across, across, -down)}, ${level(across, -across, down)}`)
  const back = bent(k`${inner} ${side} c, ${across} ${side} c, ${inner} ${side + drop} c`)
  const swallowTail = bent(
    k`${level(inner, outer, drop - down)}, ${outer - notch} ${drop} c, ${level(outer, inner, drop + down)}`.turned(
      hang,
      inner,
      drop + down,
    ),
  )
  return layered([edge ? band(edge, fused(front)) : front, both(back), both(swallowTail)], {
    gap: GAP,
    least: 8,
  })
}

/** A ribbon lies across the lower part of a badge. */
export const ribboned = (badge: readonly Piece[], y: number, ribbon: Ribbon = {}): Piece[] =>
  layered(
    [together(bannerRibbon({ across: 44, down: 10, drop: 8, tail: 15, notch: 8, ...ribbon }), 0, y), badge],
    { gap: GAP },
  )

/** A parchment between its two rolled ends; one sees into them from above. */
export const parchment = (across: number, down: number, edge?: number): Piece[] => {
  const end = down + 7
  const roll =
    k`-8 ${-end} c, -4 ${-end - 2}, 0 ${-end - 2.6}, 4 ${-end - 2}, 8 ${-end} c, 8 ${end} c, 4 ${end + 2},
    0 ${end + 2.6}, -4 ${end + 2}, -8 ${end} c`.holed(
      slot(k`-4.6 ${4 - end}, 0 ${5.2 - end}, 4.6 ${4 - end}`),
    )
  const sheet = box(-across, -down, across, down).straight()
  return [edge ? band(edge, sheet) : sheet, ...both(roll.at(across + 11, 0))]
}

/** A level edge, with nodes between its corners by which it can bend. */
const level = (from: number, to: number, y: number): Node[] =>
  Array.from({ length: 9 }, (_, i) => {
    const x = from + ((to - from) * i) / 8
    return { x, y, ...((i % 8 === 0 || x === 0) && { corner: true }) }
  })

/** Bends what lies along the level axis round a circle below it, or above with a negative radius. */
const arched = (piece: Piece, radius: number): Piece =>
  piece.moved(({ x, y }) => ({
    x: (radius - y) * Math.sin(x / radius),
    y: radius - (radius - y) * Math.cos(x / radius),
  }))
