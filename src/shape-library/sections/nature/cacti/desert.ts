// Cacti that grow in the open.
import { arc, behind, fused, half, k, layered, type Piece, placed, spot, stroke } from '../../../drawing'
import { spinyArc } from '../../../kits/foliage'
import { cactusPen } from '../../../kits/pens'
import { mound } from '../../../kits/pots'
import { pad } from './leaves'
import { spinyEdge } from './potted'

const { slot, dot } = cactusPen
const RIB = 3.4

/**
 * The middle node is fixed at y -50, so `foot` has to lie below that height and `top` above it, or
 * the line doubles back on itself.
 */
const column = (x: number, foot: number, top: number, width: number): Piece =>
  stroke(width, k`${x} ${foot}, ${x} -50, ${x} ${top}`, 'butt', 'round')

/** An arm that leaves the trunk at a height, reaches out to one side and turns up. */
const arm = (x: number, y: number, reach: number, top: number, width: number, trunk = 0): Piece =>
  stroke(
    width,
    k`${trunk + 0.4 * (x - trunk)} ${y}, ${x + 0.45 * reach} ${y - 1}, ${x + 0.78 * reach} ${y - 5},
      ${x + reach} ${y - 14}, ${x + reach} ${top}`,
  )
/**
 * The rib leans by 2.4 units from foot to top. For (-27, -76, -94) it runs from (-28.2, -76)
 * through (-27, -85) to (-25.8, -94).
 */
const armRib = (x: number, foot: number, top: number): Piece =>
  slot(k`${x - 1.2} ${foot}, ${x} ${(foot + top) / 2}, ${x + 1.2} ${top}`, RIB)

/**
 * An arm turns up at `x + reach`, and its rib has to use that same x: -9 - 18 gives -27 and 9 + 24
 * gives 33. With the trunk at 0 the first arm starts at 0.4 * -9 = -3.6, well inside the trunk, so
 * the two fuse without a seam.
 */
export const saguaro = () =>
  fused(
    mound([34, 2], [22, -3.5], -6),
    column(0, -1, -112, 18),
    arm(-9, -62, -18, -98, 13),
    arm(9, -46, 24, -84, 13),
    arm(9, -90, 8, -112, 10),
  ).holed(
    slot(k`-4 -14, -4.1 -60, -3.9 -100`, RIB),
    slot(k`4 -14, 4.1 -60, 3.9 -100`, RIB),
    armRib(-27, -76, -94),
    armRib(33, -62, -80),
  )

export const saguaroDesert = () => {
  const dunes = k`-62 10 c, -62 -1 c, -48 -5, -30 -2, -14 -3, 4 -1.5, 24 -3, 44 -6, 62 -2 c, 62 10 c`
  // The trunk stands at x -26, so both arms get -26 as their last argument. Left at the default 0,
  // they would start from the wrong place. Their ribs follow the same sum as in `saguaro`: -34.5 -
  // 16 = -50.5 and -17.5 + 18 = 0.5.
  const cactus = fused(
    dunes,
    column(-26, 1, -104, 17),
    arm(-34.5, -58, -16, -88, 12.5, -26),
    arm(-17.5, -42, 18, -78, 12.5, -26),
  ).holed(slot(k`-28 -18, -26 -60, -24 -100`, RIB), armRib(-50.5, -70, -84), armRib(0.5, -56, -74))
  const [x, y] = [36, -16]
  // Angles grow clockwise on the page because y points down, so 150 to 390 passes over the top at
  // 270. Both ends of the arc lie at y -4, and the two corners at y 4 carry the shape down behind
  // the dunes, where the cactus layer cuts it.
  const sun = k`${arc(24, 150, 390, 14, x, y)}, 56 4 c, 16 4 c`
  // Each ray is a triangle with its base at radius 30, 6 units clear of the disc, and its tip at
  // 44. It spans 18 degrees, and with centres 28 degrees apart 10 degrees stay free between
  // neighbours.
  const ray = (degrees: number) =>
    k`${[spot(30, degrees - 9, x, y), spot(44, degrees, x, y), spot(30, degrees + 9, x, y)]}`.cornered()
  return layered([cactus, [sun, ...[246, 274, 302, 330, 358].map(ray)]], { gap: 3 })
}

const cup = half`0 -19.5, 3 -15.5, 4.5 -10.5 c, 7.5 -15.5, 10.5 -17.5, 12 -13, 11.5 -5, 9 2, 6 7 c, 0 7`

export const barrel = () => {
  // Left and right use mirrored angles: 540 - 128 = 412 and 540 - 256 = 284. The 28 degrees left
  // open round the top at 270 are where the middle cup sits.
  const side = (from: number, to: number) =>
    spinyArc(38, 31, from, to, { count: 4, height: 3, halfWidth: 3 }).at(0, -31)
  // At each height this takes the half width of the ellipse and multiplies it by `share`, so the
  // ribs bulge with the body. For 0.66 that gives x of about 19.8 at y -50 and 25.1 at y -30.
  // Heights must stay between -62 and 0, or the square root yields NaN.
  const rib = (share: number) =>
    slot([-50, -40, -30, -20, -10].map((y) => ({ x: share * 38 * Math.sqrt(1 - ((y + 31) / 31) ** 2), y })))
  return fused(
    k`-24 0 c, ${side(128, 256)}, ${side(284, 412)}, 24 0 c`,
    cup.at(-23, -55, -34),
    cup.at(0, -60),
    cup.at(23, -55, 34),
  ).holed([-0.66, -0.26, 0.26, 0.66].map(rib))
}

/**
 * Positions are shares of the pad's half width and length, so the dots spread with the pad while
 * their own size stays fixed. On a pad of 52 by 21 the first lands at (-8.82, -19.76).
 */
const areoles = (length: number, half: number) =>
  k`${-0.42 * half} ${-0.38 * length}, ${0.4 * half} ${-0.42 * length}, 0 ${-0.6 * length},
    ${-0.45 * half} ${-0.74 * length}, ${0.43 * half} ${-0.78 * length}`

export const pricklyPear = () => {
  const tuna = half`0 -13.4, 1.6 -12.6, 4.6 -14 c, 5.4 -10, 4.6 -4, 2.6 0 c, 0 0`
  const pads = [
    [0, 2, 0, 52, 21],
    [-10, -44, -32, 44, 17],
    [11, -45, 27, 46, 18],
    [34, -83, 8, 34, 14],
  ] as const
  // Each row holds the index of a pad in `pads`, a share of its half width, a share of its length
  // and a turn. Reordering `pads` would move the fruits to other pads.
  const fruits = [
    [1, -0.42, 0.9, -28],
    [1, 0.36, 0.93, 18],
    [3, -0.4, 0.9, -26],
    [3, 0.42, 0.89, 30],
  ] as const
  const grown = pads.map(([x, y, degrees, length, half]) =>
    pad(length, half)
      .holed(placed(dot(0, 0, 1.6), areoles(length, half)))
      .at(x, y, degrees),
  )
  // The pads are fused as whole outlines and the holes are cut afterwards, so a dot survives where
  // a neighbouring pad overlaps it. The holes come from pads that are already placed and need no
  // further move.
  return fused(
    grown.map((piece) => piece.whole()),
    fruits.map(([of, across, up, degrees]) => {
      // A fruit is first placed in the upright pad's own frame, then carried along by the pad's
      // placing. The first row gives (-0.42 * 17, -0.9 * 44) = (-7.14, -39.6) before the turn of
      // -32 and the move to (-10, -44).
      const [x, y, turn, length, half] = pads[of]
      return tuna.at(across * half, -up * length, degrees, 1.25).at(x, y, turn)
    }),
  ).holed(grown.flatMap(({ holes }) => holes))
}

export const organPipe = () => {
  const stems = [
    stroke(12, k`-4 -4, -4 -60, -3 -118`),
    stroke(11, k`-8 -6, -16 -12, -22 -24, -25 -44, -25 -92`),
    stroke(10, k`-12 -4, -28 -8, -38 -17, -42 -32, -42 -64`),
    stroke(9, k`-16 -3, -44 -5, -52 -11, -56 -21, -56 -40`),
    stroke(11.5, k`2 -6, 10 -12, 15.5 -25, 18 -46, 18 -102`),
    stroke(10, k`6 -4, 22 -9, 31 -19, 35 -36, 35 -80`),
    stroke(9, k`10 -3, 36 -6, 45 -12.5, 50 -24, 50 -50`),
  ]
  // Only the four tallest stems get a rib. Each slot ends below its stem's top, so it stays a
  // closed window.
  return fused(k`-64 1 c, -50 -4, -25 -7.5, 0 -8.5, 25 -7.5, 50 -4, 64 1 c`, stems).holed(
    slot(k`-4 -18, -4 -60, -3.2 -109`, RIB),
    slot(k`-23 -36, -25 -58, -25 -83`, RIB),
    slot(k`16 -37, 18 -64, 18 -92`, RIB),
    slot(k`34 -38, 35 -54, 35 -71`, RIB),
  )
}

/** An open flower with broad petals. */
const openBloom = (): Piece => {
  const petals = Array.from({ length: 5 }, (_, i) => {
    // The five petals point at -162, -126, -90, -54 and -18 degrees, a fan centred on straight up.
    const degrees = 36 * i - 162
    const on = (distance: number, turn: number) => spot(distance, degrees + turn, 0, -10)
    // A notch lies 18 degrees before its petal, halfway to the previous one. The first petal has
    // none, because the outline reaches it from the cup's corner at (-15, -4).
    const notch = i > 0 ? [{ ...on(14, -18), corner: true as const }] : []
    return [...notch, on(21, -13), on(25.5, 0), on(21, 13)]
  })
  return k`-6 0 c, -10 -3, -15 -4 c, ${petals.flat()}, 15 -4 c, 10 -3, 6 0 c`
}

export const inBloom = () => {
  const stem = (x: number, half: number, high: number, spines: number) => {
    // The spines stop where the dome begins. A half width of 17 and a height of 66 put the
    // shoulder at 17.85 - 66 = -48.15.
    const [foot, shoulder] = [-9, 1.05 * half - high]
    const up = spinyEdge({ x: -half, y: foot }, { x: -half, y: shoulder }, spines, 3.4, 4)
    return k`${-half} 2 c, ${up}, ${-half} ${shoulder}, ${-0.72 * half} ${0.3 * half - high}, 0 ${-high},
      ${0.72 * half} ${0.3 * half - high}, ${half} ${shoulder}, ${up.mirrored()}, ${half} 2 c`.at(x, 0)
  }
  const stems = fused(
    mound([58, 4], [42, -4], -6),
    stem(0, 17, 66, 4),
    stem(-37, 12, 40, 2),
    stem(37, 12, 32, 2),
  ).holed(
    slot(k`-6 -10, -6.4 -32, -5.4 -50`, RIB),
    slot(k`6 -10, 6.4 -32, 5.4 -50`, RIB),
    slot(k`-37 -10, -37 -28`, RIB),
    slot(k`37 -10, 37 -21`, RIB),
  )
  // Each flower's foot is sunk 4 or 5 units below the top of its stem (-61 against -66), so the
  // stem, cut back behind it, follows the shape of the cup.
  const flowers = [
    openBloom().at(0, -61, 0, 1.1),
    openBloom().at(-37, -36, 0, 0.78),
    openBloom().at(37, -28, 0, 0.78),
  ]
  return [...flowers, ...behind(stems, flowers, { gap: 3 })]
}
