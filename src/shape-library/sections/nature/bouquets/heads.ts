// Flower heads of bouquets. Those seen from the front lie about their middle, the others stand on the origin.
import { around, fused, half, k, type Piece, spot } from '../../../drawing'
import { blossom, openRose, petal, spiral, stamen } from '../../../kits/blossoms'
import { gardenPen } from '../../../kits/pens'

/**
 * Both come from the garden pen, so holes in the flower heads follow its rules rather than those
 * of the drawing module.
 */
const { slot, dot } = gardenPen

/**
 * The groove keeps its width of 3.2 at every size, so below a radius of 17 the spiral is made
 * smaller and shorter to leave cloth between its turns. A radius of 16 gives 6.72 and 2.56 for its
 * two radii, while 22 gives 11.44 and 3.96.
 */
export const rose = (radius: number, first = -90): Piece =>
  openRose(radius, first).holed(
    slot(
      radius < 17
        ? spiral(0.42 * radius, 0.16 * radius, first, 0.95, 9)
        : spiral(0.52 * radius, 0.18 * radius, first, 1.05, 11),
      3.2,
    ),
  )

/**
 * The lower limits keep small petals from getting too thin. At a radius of 12, 0.17 * radius would
 * be 2.04 and is raised to 2.6, and the root goes from 1.44 to 2.1. Callers give such small
 * daisies 8 or 9 petals.
 */
export const daisy = (radius: number, first = -90, petals = 10): Piece =>
  blossom(
    petals,
    0.42 * radius,
    petal(0.42 * radius, radius, Math.max(2.6, 0.17 * radius), {
      widest: 0.7,
      root: Math.max(2.1, 0.12 * radius),
    }),
    first,
  ).holed(dot(0, 0, 0.2 * radius))

/**
 * The start of -45 sets the four petals on the diagonals. The factor 0.3 is passed to both blossom
 * and petal and should change in both.
 */
export const poppy = (radius: number, first = -45): Piece =>
  blossom(
    4,
    0.3 * radius,
    petal(0.3 * radius, radius, 0.47 * radius, { widest: 0.62, root: 0.38 * radius }),
    first,
  ).holed(dot(0, 0, 0.13 * radius))

export const cornflower = (radius: number, first = -90): Piece =>
  blossom(
    7,
    0.34 * radius,
    petal(0.34 * radius, radius, 0.22 * radius, {
      tip: 'square',
      widest: 0.82,
      root: 0.15 * radius,
      shoulder: 0.95,
    }),
    first,
  ).holed(dot(0, 0, 0.13 * radius))

/**
 * The six outer holes lie as far from each other as from the middle one, as on a hexagon. At a
 * radius of 28 that is 9.52, less two hole radii of 2.52, which leaves 4.48 of cloth between them.
 */
export const sunflower = (radius: number, first = -90): Piece =>
  blossom(
    14,
    0.6 * radius,
    petal(0.6 * radius, radius, 0.125 * radius, { tip: 'point', widest: 0.4, root: 0.1 * radius }),
    first,
  ).holed(
    dot(0, 0, 0.09 * radius),
    around(6, dot(0, 0, 0.09 * radius), { radius: 0.34 * radius, first: first + 30 }),
  )

/** A primrose with notched petals, or a plain blossom. */
export const fivePetals = (radius: number, first = -90, tip: 'notch' | 'round' = 'notch'): Piece => {
  // How far from the middle the petals part; passed on to both petal and blossom so that they
  // agree.
  const dip = (tip === 'notch' ? 0.46 : 0.34) * radius
  const drawn =
    tip === 'notch'
      ? petal(dip, radius, 0.48 * radius, { tip, widest: 0.64, root: 0.3 * radius, shoulder: 0.8 })
      : petal(dip, radius, 0.33 * radius, { widest: 0.62, root: 0.17 * radius })
  const flower = blossom(5, dip, drawn, first)
  // Below a radius of 12 the eye would be under 1.7 in radius, so it is left out.
  return radius < 12 ? flower : flower.holed(dot(0, 0, 0.14 * radius))
}

/** Its outer petals, and the inner ones before them. */
export const peony = (radius: number, first = -90): Piece[] => [
  blossom(
    8,
    0.8 * radius,
    petal(0.76 * radius, radius, 0.32 * radius, { widest: 0.5, root: 0.31 * radius }),
    first,
  ),
  blossom(
    5,
    0.34 * radius,
    petal(0.3 * radius, 0.48 * radius, 0.25 * radius, { widest: 0.5, root: 0.22 * radius }),
    first + 36,
  ).holed(dot(0, 0, 0.12 * radius)),
]

/** Every tip leans to one side; three stamens lie between the petals. */
export const lily = (radius: number, first = -90): Piece => {
  // Drawn for a radius of 64 and scaled from there; the 14 in the core below is on the same scale.
  // The tip at 64 4 lies off the axis, which gives the lean.
  const leaf = k`21 -5, 34 -10.6, 46 -11.4, 57 -6, 64 4 c, 55 10, 44 12, 32 10, 21 5`.scaled(radius / 64)
  const way = k`${[spot(0.22 * radius, 2), spot(0.42 * radius, 1), spot(0.6 * radius, 1)]}`
  // The stamens are holes cut from the flower, not pieces laid upon it.
  return blossom(6, (14 * radius) / 64, leaf, first).holed(around(3, stamen(way, 2.4, 4.2), { first }))
}

/**
 * Full size is 99 high and 74 wide with the foot on the origin, so a scale of 0.3 stands about 30
 * high.
 */
export const tulip = (scale: number): Piece =>
  k`-6 0, -22 -8, -34 -26, -37 -50, -34 -74, -30 -91, -22 -84, -15 -74 c, -9 -88, 0 -99 c, 9 -88, 15 -74 c, 22 -84, 30 -91,
    34 -74, 37 -50, 34 -26, 22 -8, 6 0`.scaled(scale)

/** A rose that opens, from the side. */
export const roseCup = (scale: number): Piece =>
  fused(
    k`0 2, -12 -2, -24 -10, -31 -24, -34 -38, -34 -49, -27 -50.6, -20 -47 c, -19 -58, -10 -67, 0 -69, 10 -67, 19 -58, 20 -47 c,
      27 -50.6, 34 -49, 34 -38, 31 -24, 24 -10, 12 -2`,
    half`0 -4, 10 -3, 17 3, 23 11 c, 13 10.6, 6 11, 0 13`,
  )
    .holed(
      slot(k`-23 -38, -13 -30.6, 0 -28, 13 -30.6, 23 -38`, 3),
      slot(k`-12 -50, -8 -58, 0 -61, 7 -57, 8 -49`, 3),
    )
    .scaled(scale)

/** An ear of wheat or a spike of lavender. */
export const ear = (length: number, halfWidth: number, grains: number): Piece => {
  // The grains take up 0.74 of the length above a foot of 0.1, leaving 0.16 for the tip.
  const step = (0.74 * length) / grains
  // Built from the foot upwards. For ear(36, 5.2, 4) the step is 6.66, and the lowest grain is 5.2
  // wide at -6.93 and narrows to 2.6 at -3.6.
  const side = Array.from({ length: grains }, (_, i) => {
    const width = halfWidth * (1 - (0.3 * i) / grains)
    const foot = 0.1 * length + i * step
    return k`${width} ${-foot - 0.5 * step}, ${0.5 * width} ${-foot} c`
  })
  // The outline runs from tip to foot, so the grains are reversed; the two points within a grain
  // already run downwards.
  return half`0 ${-length} c, ${side.reverse().flatMap((each) => [...each])}, ${0.45 * halfWidth} 0, 0 0`
}

/** A mophead: a ball of florets. */
export const hydrangea = (radius: number): Piece => {
  const floret = blossom(4, 0.08 * radius, k`0.17 -0.09, 0.25 0, 0.17 0.09`.scaled(radius), 20)
  // Florets are cut as holes. At a radius of 31 the ring lies 17.67 out and each floret reaches
  // 7.75, so ring and middle one keep apart.
  return blossom(11, 0.88 * radius, k`0.93 -0.16, 1 0, 0.93 0.16`.scaled(radius)).holed(
    floret,
    around(5, floret, { radius: 0.57 * radius, first: -54 }),
  )
}
