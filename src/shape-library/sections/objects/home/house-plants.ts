// Plants in pots.
import {
  bent,
  blade,
  dot,
  fused,
  grownTogether,
  k,
  layered,
  type Node,
  type Piece,
  type Profile,
  stroke,
  taper,
  twig,
} from '../../../drawing'

/**
 * The numbers are shares rather than lengths, so one profile serves blades of different sizes. The
 * second number of a pair peaks at 1: at 0.45 here, at 0.25 for SPATHE, 0.8 for FIDDLE and 0.3 for
 * IVY.
 */
const LANCE: Profile = k`0.04 0.5, 0.45 1, 0.7 0.86, 0.9 0.5`
const SPATHE: Profile = k`0.04 0.6, 0.25 1, 0.55 0.95, 0.8 0.6, 0.95 0.2`
const FIDDLE: Profile = k`0.04 0.4, 0.2 0.62, 0.38 0.62, 0.6 0.92, 0.8 1, 0.93 0.72`
const IVY: Profile = k`0.05 0.7, 0.3 1, 0.6 0.8, 0.9 0.3`

/** A pot with its rim apart; `top` and `foot` are the widths of its body. */
const pot = (high: number, top: number, foot: number): Piece[] => [
  k`${-top / 2 - 4} ${-high} c, ${top / 2 + 4} ${-high} c, ${top / 2 + 2} ${8 - high} c, ${-top / 2 - 2} ${8 - high} c`,
  k`${-top / 2} ${11.5 - high} c, ${top / 2} ${11.5 - high} c, ${foot / 2} 0 c, ${-foot / 2} 0 c`,
]

/** A rib of the tallest plant. */
const broad = (way: Iterable<Node>): Piece => stroke(3.4, way, 'butt')
/**
 * Differs from `broad` only in leaving the ends of the stroke at their default instead of asking
 * for 'butt'.
 */
const spadix = (way: Iterable<Node>): Piece => stroke(3.4, way)

/**
 * Leaves and flowers share one root at 0, -34, where the dot joins them. The pot's top is at -38,
 * so the root lies 4 below it and stays hidden behind the pot, which is listed first.
 */
export const peaceLily = () => {
  // The blade is bent before it is turned into place. The bend has the same sign as the angle and
  // grows with it, from -4 at -18 degrees to -12 at -64.
  const leaf = (degrees: number, length: number, bend: number) =>
    bent(blade(length, 8.4, LANCE, { stalk: 16, foot: 2, tip: 'round', rib: [0.14, 0.76] }), bend).at(
      0,
      -34,
      degrees,
    )
  const flower = (degrees: number, stalk: number) =>
    blade(24, 9, SPATHE, { stalk, foot: 2, sharpStalk: true, rib: [0.2, 0.62], slot: spadix }).at(
      0,
      -34,
      degrees,
    )
  const plant = grownTogether(dot(0, -34, 4), [
    leaf(-64, 40, -12),
    leaf(-40, 50, -6),
    leaf(36, 52, 6),
    leaf(62, 42, 12),
    leaf(-18, 40, -4),
    flower(-3, 62),
    flower(21, 48),
  ])
  return layered([pot(38, 48, 36), plant], { dropsCutHoles: true })
}

export const fiddleFig = () => {
  // Width follows length at 0.36, so a leaf of 45 is 16.2 wide and keeps its proportions when the
  // length changes.
  const leaf = (length: number) =>
    blade(length, 0.36 * length, FIDDLE, { stalk: 8, foot: 2.2, tip: 'round', rib: [0.1, 0.8], slot: broad })
  // The stem starts at 0, 0 and is moved up by 30 afterwards; with the pot 34 high, its foot ends
  // 4 below the top of the rim.
  const plant = twig(
    k`0 0, 1 -40, 0 -80`,
    taper(6, 5),
    [
      { at: 0.32, side: 1, lean: 84, leaf: leaf(45) },
      { at: 0.4, side: -1, lean: 84, leaf: leaf(45) },
      { at: 0.8, side: 1, lean: 58, leaf: leaf(48) },
      { at: 0.84, side: -1, lean: 58, leaf: leaf(48) },
    ],
    { top: leaf(46) },
  )
  return layered([pot(34, 42, 30), plant.at(0, -30)], { gap: 3.5, dropsCutHoles: true })
}

export const hangingPlanter = () => {
  const ivy = blade(14, 8, IVY, { stalk: 3, foot: 2.2, rib: false })
  // `places` are shares of the way along the vine. Sides alternate from -1, so 0.36 gets side -1
  // and 0.52 gets side 1; one more leaf ends the vine.
  const vine = (way: Piece, ...places: readonly number[]) =>
    twig(
      way,
      4.2,
      places.map((at, i) => ({ at, side: i % 2 ? 1 : -1, lean: 62, leaf: ivy })),
      { top: ivy },
    )
  const mound = k`-27 -54 c, -30 -63, -23 -70, -15 -66 c, -14 -78, -2 -80, 1 -71 c, 6 -79, 17 -75, 16 -66 c, 24 -69, 30 -62,
    27 -54 c`
  // Only the right cord is drawn, down to the bowl's corner; its mirror image gives the left one.
  const cord = stroke(4.2, k`0 -108, 34 -52`, 'round', 'butt')
  // The vines are fused with the mound and listed before the bowl, so they hang in front of it
  // without a gap at their roots. The cords come last, behind both.
  return [
    dot(0, -119.4, 7.4)
      .holed(dot(0, -119.4, 3.2))
      .detail(),
    layered(
      [
        fused(
          mound,
          vine(k`-20 -58, -31 -53, -35 -38, -34 -18, -35 6`, 0.36, 0.52, 0.68, 0.84),
          vine(k`20 -58, 32 -53, 36 -38, 35 -18`, 0.42, 0.6, 0.78),
        ),
        k`-34 -54 c, 34 -54 c, 32 -38, 18 -25, 0 -22, -18 -25, -32 -38`,
        fused(cord, cord.mirrored()),
      ],
      { gap: 3 },
    ),
  ]
}
