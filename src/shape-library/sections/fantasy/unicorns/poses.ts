// Unicorns: horses with a horn, and manes and tails that flow. They face right and stand on the line y = 0.
import { pointBetween } from '../../../../shared/geometry/point'
import { corner, fused, k, type Node, type Piece, slot, stroke, taper } from '../../../drawing'
import { placeOn, pointOff } from '../../../drawing/words/ways'
import {
  ARAB_HEAD,
  FOAL_HEAD,
  FORE,
  HEAD,
  type Head,
  HIND,
  headAt,
  leg,
  TOPLINE,
} from '../../../kits/animals/horse-rig'

/** Long locks that grow side by side along a crest, one to each tip. They hang a little and curl up at the end. */
function flowing(crest: Piece, tips: Piece): Node[] {
  // The crest is shared out evenly: with three tips, lock 0 takes the first third, lock 1 the
  // second and lock 2 the last. Tips must therefore be listed in the direction of the crest.
  const count = tips.nodes.length
  // The nodes go straight into a body's outline, so their order matters. No tips give no nodes.
  return tips.nodes.flatMap((tip, i) => {
    // A point part of the way from the crest to the tip, pushed sideways by a share of the lock's
    // length. For a lock that points 10 to the left, a bend of 0.16 moves it 1.6 down and a
    // negative bend moves it up.
    const edge = (root: number, share: number, bend: number) => {
      const { point } = placeOn(crest.nodes, root / count)
      return pointOff(pointBetween(point, tip, share), { x: tip.y - point.y, y: point.x - tip.x }, bend)
    }
    // Out along one edge, round the tip and back along the other. The notch between two locks lies
    // 0.3 of the way out, so they stay joined near the crest. The first lock has no notch, because
    // the body's outline leads into it.
    return [
      ...(i > 0 ? [corner(edge(i, 0.3, 0))] : []),
      edge(i, 0.6, 0.16),
      corner(tip),
      edge(i + 1, 0.6, -0.02),
      edge(i + 1, 0.3, -0.08),
    ]
  })
}

/**
 * The root is the horn's centre line in the head's own units and is scaled with it. The widths are
 * applied after placing and are not scaled, so a larger head needs larger ones.
 */
interface Horn {
  readonly root?: Piece
  readonly widths?: readonly [number, number]
}

/** The horn of a head that lies by its poll. */
const horn = (
  x: number,
  y: number,
  degrees: number,
  scale: number,
  { root = k`5.6 -2, 4.2 -20`, widths = [6, 3.3] }: Horn = {},
) => stroke(taper(...widths), root.at(x, y, degrees, scale), 'butt', 'round')

/** A body with its horn; the eye stays open. */
const horned = (body: Piece, spike: Piece, { eye }: Head): Piece => fused(body, spike).holed(eye)

/**
 * The horn repeats the place and turn given to headAt; move one without the other and it leaves
 * the brow.
 */
export function standing(): Piece {
  const head = headAt(HEAD, 37, -88.5, 50)
  // One closed outline, clockwise: under the head, down the chest, round the forelegs, along the
  // belly, round the hind legs and tail, then over the back and mane to the top of the head. Each
  // slice drops leg nodes that would lie inside the body or the neighbouring leg.
  const body = k`${head.under.nodes.slice(0, 6)}, 38 -70, 38.5 -63, 38 -55, 34 -47,
    ${leg(FORE, 21.5, -36).slice(0, 18)}, 16.8 -25, ${leg(FORE, 11.5, -36).slice(2, 19)}, 2 -33, -7 -34.5,
    ${leg(HIND, -12, -38).slice(1, 16)}, -23.3 -23.5, ${leg(HIND, -22, -38).slice(3, 19)}, -35 -46, -38 -50,
    -43 -44, -45 -32, -43 -20, -45 -10, -52 -3 c, -52 -9, -60 -10, -66 -16 c, -58 -20, -58 -32, -57 -44, -50 -56,
    -40 -62, ${TOPLINE}, ${flowing(k`15.5 -64.5, 20 -75, 26 -84, 34 -90`, k`1 -70, 2 -83, 12 -96`)}, ${head.top}`
  // The eye is cut after horn and body are fused, so neither can fill it.
  return horned(body, horn(37, -88.5, 50, 1.34), head)
}

/**
 * The numbers in brackets bend a single leg; one without them keeps its default stance, as the
 * second foreleg does here.
 */
export function prancing(): Piece {
  const head = headAt(HEAD, 35, -94, 56)
  // The slices suit these bends. After changing one, check where the leg joins its neighbours,
  // since other nodes may then show.
  const body = k`${head.under.nodes.slice(0, 6)}, 40 -72, 40 -64, 38.5 -55, 33 -46,
    ${leg(FORE, 21.5, -36, [-62, 90, 25]).slice(0, 19)}, ${leg(FORE, 9.5, -36).slice(1, 19)}, 0 -33, -7 -34.5,
    ${leg(HIND, -11, -38, [-34, 6, 14]).slice(1, 17)}, ${leg(HIND, -22, -38, [8, 6, -14]).slice(2, 19)},
    -36 -47, -40 -53, -48 -52, -56 -42, -60 -28, -68 -20 c, -67 -28, -74 -32, -80 -31 c, -74 -40, -70 -54, -60 -64,
    -48 -66, -38 -63, ${TOPLINE}, ${flowing(k`15.5 -64.5, 19 -77, 25 -88, 33 -95`, k`-3 -71, 0 -86, 8 -99`)},
    ${head.top}`
  return horned(body, horn(35, -94, 56, 1.34), head)
}

/**
 * The outline runs in the same order as when standing, with the legs stretched and the tail
 * streaming behind.
 */
export function galloping(): Piece {
  // This head has its own scale, 1.32, which the horn below has to repeat.
  const head = headAt(HEAD, 46, -80, 36, 1.32)
  const body = k`${head.under.nodes.slice(0, 6)}, 47 -62, 42 -57, 38 -51, 32 -44,
    ${leg(FORE, 21.5, -36, [-58, 10, 5]).slice(0, 19)}, ${leg(FORE, 16, -37, [-30, 100, 30]).slice(2, 18)},
    4 -33, -6 -35, ${leg(HIND, -14, -38, [-30, -12, 6]).slice(2, 17)},
    ${leg(HIND, -22, -38, [46, 5, 26]).slice(4, 19)}, -35 -51, -44 -51, -56 -46, -68 -46, -78 -54 c, -74 -56,
    -80 -62, -88 -64 c, -78 -68, -66 -62, -56 -62, -46 -65, -37 -63.4, ${TOPLINE},
    ${flowing(k`15.5 -64.5, 25 -72, 34 -78.5, 43 -81`, k`-6 -74, 3 -87, 17 -96`)}, ${head.top}`
  return horned(body, horn(46, -80, 36, 1.32, { widths: [6.6, 4] }), head)
}

/**
 * Only the forehand is tilted; the hind legs, tail and head are given where they finally stand.
 */
export function rearing(): Piece {
  const head = headAt(HEAD, 3, -117, 44)
  // Turns about -22 -38, where a hind leg joins, so the hindquarters stay put. The withers at 15.5
  // -64.5 land near -16.6 -83.6, which is why the mane's crest starts close by at -14.6 -84.
  const lifted = (piece: Piece) => piece.turned(-48, -22, -38)
  // Written in the level position, so that the usual leg places can be used, and then turned as a
  // whole.
  const forehand = lifted(
    k`36 -52, 32 -45, ${leg(FORE, 21.5, -36, [-70, 84, 25]).slice(0, 19)},
      ${leg(FORE, 17, -37, [-14, 92, 25]).slice(2, 18)}, 4 -33, -6 -34`,
  )
  // The back is turned by the same lift, without its first node.
  const body = k`${head.under.nodes.slice(0, 6)}, 2 -98, 4 -92, ${forehand},
    ${leg(HIND, -10, -36, [-4, -30, 34]).slice(3, 17)}, ${leg(HIND, -22, -38, [2, -6, 4]).slice(3, 18)},
    -37 -37, -43 -37, -49 -28, -52 -14, -60 -3 c, -61 -10, -68 -12, -76 -11 c, -70 -20, -66 -34, -58 -46, -48 -53,
    ${lifted(TOPLINE).nodes.slice(1)}, ${flowing(
      k`-14.6 -84, -13 -97, -8 -109, 0 -118`,
      k`-40 -84, -38 -101, -28 -116`,
    )}, ${head.top}`
  return horned(body, horn(3, -117, 44, 1.34), head)
}

/**
 * No legs from the rig here: the folded ones are part of the outline and rest on y = 0.
 */
export function lying(): Piece {
  const head = headAt(HEAD, 34, -64, 52)
  const body = k`${head.under.nodes.slice(0, 6)}, 36 -46, 37 -38, 37 -30, 34 -22, 33 -15, 42 -12, 52 -8, 60 -7,
    63 0 c, 55 0 c, 44 -3, 30 0, 10 0, 2 -4, -2 0 c, -30 0, -42 -1, -54 0, -66 0, -78 -6 c, -72 -8, -72 -14, -76 -20 c,
    -64 -14, -54 -16, -48 -22, -46 -29, -40 -36, -32 -38, -20 -38, -4 -36, 6 -37, 13 -40.5, ${flowing(
      k`13 -40.5, 18 -50, 24 -59, 31 -66`,
      k`-4 -40, -2 -53, 6 -66`,
    )}, ${head.top}`
  // The slot marks the folded hind leg within the body, as the outline alone cannot show it.
  return horned(body, horn(34, -64, 52, 1.34), head).holed(slot(k`-8 -6, -14 -18, -26 -24, -36 -20`, 3))
}

/** A large head on slender legs, and a horn that has only begun to grow. */
export function foal(): Piece {
  const head = headAt(FOAL_HEAD, 12, -80, 6, 1.36)
  const body = k`${head.under}, 17 -56, 18 -46, ${leg(FORE, 13, -36, [-10, 2, 8]).slice(2, 18)}, 8 -28,
    ${leg(FORE, 1, -36, [8, 0, -8]).slice(2, 19)}, -5 -33, -11 -34, ${leg(HIND, -13, -38, [-12, 4, 8]).slice(
      3,
      17,
    )}, -23 -23,
    ${leg(HIND, -23, -38, [6, 0, -6]).slice(3, 19)}, -35 -46, -39 -50, -44 -50, -50 -42, -54 -32, -64 -26 c, -63 -34,
    -73 -38 c, -66 -48, -58 -60, -46 -65, -36 -62, -24 -59, -12 -59, -4 -62,
    ${flowing(k`-4 -62, -2 -72, 3 -80, 10 -86`, k`-22 -68, -24 -82, -17 -98`)}, ${head.top}`
  // This root leans forward and, once scaled, is about 22.5 long against some 24 for the grown
  // unicorn standing.
  return horned(body, horn(12, -80, 6, 1.36, { root: k`8.4 -3, 12.6 -19`, widths: [7, 3.4] }), head)
}

/**
 * The poll is at the origin and the neck runs down to y = 77, so this one does not stand on the
 * line y = 0.
 */
export function bust(): Piece {
  const head = headAt(ARAB_HEAD, 0, 0, 42, 2.4)
  const body = k`${head.under}, -6 34, -3 47, 5 60, 14 72 c, -4 77, -24 76, -42 70 c, ${flowing(
    k`-42 70, -40 46, -31 22, -18 5, -4 -3`,
    k`-72 68, -74 44, -66 20, -52 0, -34 -15`,
  )}, ${head.top}`
  const spike = horn(0, 0, 42, 2.4, { root: k`8 -3, 5.4 -23`, widths: [11.5, 4] })
  // Given in the head's units and placed exactly like the horn, so that they stay on it. Their
  // width is not scaled.
  const grooves = [k`6.2 -7.7, 8.5 -8.9`, k`5.8 -12, 7.7 -13`].map((way) => slot(way.at(0, 0, 42, 2.4), 2.6))
  // These are already in final coordinates and need no placing.
  const strands = [k`-10 11, -22 17, -34 25`, k`-22 33, -32 40, -42 50`].map((way) => slot(way, 3))
  return horned(body, spike, head).holed(head.nostril, grooves, strands)
}
