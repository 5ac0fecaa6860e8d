// What bees make and live in: honey, combs, hives; and what the beekeeper needs.
import { box, dot, each, fused, half, k, limb, type Piece, slot } from '../../../drawing'
import { comb, rowsOfCells } from '../../../kits/honeycomb'
import { strawCoils } from '../../../kits/skep'
import { smallBee, stripe } from './figures'

/** The joints between the coils of straw, on the right side from the top down. */
const JOINTS = k`19.5 -79 c, 29 -67 c, 36.5 -54 c, 41.5 -40 c, 44.5 -26 c, 46 -13 c, 46.5 0 c`.nodes

/** A hive of straw on its board. */
export const skep = (seam = 3.4): Piece => {
  // Only the first five of the seven joints get a seam. The next would lie at -13, just above the
  // doorway, whose top is at -10; the coils of the outline still use all seven.
  const seams = JOINTS.slice(0, 5).map(({ x, y }) => {
    // Stopping 7 before the edge leaves straw at both sides, so no seam cuts the hive in two.
    const end = x - 7
    // Wider seams sag and tilt more. For the joint at 36.5 -54 the end is 29.5, the sag about 2.5
    // and the rise about 2.7: the seam goes from y = -51.3 on the left through -51.5 in the middle
    // to -56.7 on the right, like a turn of a spiral.
    const [sag, rise] = [1.6 + 0.03 * end, 0.09 * end]
    return stripe(
      k`${-end} ${y + rise}, ${-end / 2} ${y + 0.75 * sag + rise / 2}, 0 ${y + sag},
        ${end / 2} ${y + 0.75 * sag - rise / 2}, ${end} ${y - rise}`,
      seam,
    )
  })
  // The doorway is written from 9 to -9, both sides in full, and stands on y = 0, the top of the
  // board.
  return half`0 -88, 8.5 -87.4, 15 -84.6, 18.6 -81, ${strawCoils(JOINTS)}, 48 -0.8, 51 0, 56 0 c, 58.5 2.75,
    56 5.5 c, 0 5.5 c`.holed(seams, k`9 0 c, 8.6 -5, 5.6 -8.8, 0 -10, -5.6 -8.8, -8.6 -5, -9 0 c`)
}

/**
 * One wavy line parts the honey from the pot. It is uneven, so it is written from left to right
 * instead of being mirrored, and it ends about 6 inside the walls, where honey and pot stay
 * joined.
 */
export const honeyPot = (): Piece =>
  half`0 -62, 25 -62 c, 28 -57.5, 25 -53 c, 21.5 -52 c, 30 -44.6, 37.6 -33, 41 -18, 38.6 -4, 32 4, 26 7.5 c,
    0 7.5 c`.holed(
    slot(
      k`-31.5 -33.4, -27.6 -31, -25.4 -26, -24 -19.4, -21.8 -15.4, -19 -14.5, -16.2 -15.4, -14.2 -19.4,
        -12.6 -25.4, -9.4 -28.8, -6 -27, -3.6 -20, -1.6 -11.6, 0.6 -8.2, 3.5 -7.5, 6.4 -8.2, 8.6 -11.8,
        10.4 -20, 13.4 -27.6, 17.4 -29.4, 21 -25.6, 23.4 -22, 26.5 -21, 29.4 -23, 31.2 -33`,
      2.6,
    ),
  )

/** What hangs from a place down to a length, and how thick it is. */
const drip = (x: number, y: number, length: number, width: number): Piece =>
  half`0 -4, ${0.72 * width} -4 c, ${0.72 * width} 0 c, ${0.37 * width} ${0.3 * length},
    ${0.34 * width} ${0.62 * length}, ${0.6 * width} ${0.9 * length}, ${0.5 * width} ${length + 0.35 * width},
    0 ${length + 0.62 * width}`.at(x, y)

export const drippingComb = (): Piece => {
  // First and last cell of each row: 3, 4, 5 and 3 cells, 15 in all.
  const cells = rowsOfCells([
    [1, 3],
    [0, 3],
    [0, 4],
    [1, 3],
  ])
  const { outline, windows } = comb(cells, 10.5, -40.92, -36)
  // Counted row by row from 0, these are the first cell of the second row and the third cell of
  // the third. Other rows above would shift the numbers to other cells.
  const isCapped = (i: number) => i === 3 || i === 9
  // The windows of the capped cells are left out of the holes, so those cells stay filled. Each
  // drip starts 4 above its y of 18 to overlap the comb, and the three stand 18.2 apart. The
  // longest ends at 18 + 30 + 0.62 * 8.5, about 53.
  return fused(outline, drip(-13.6, 18, 22, 8), drip(4.6, 18, 12, 7.5), drip(22.8, 18, 30, 8.5)).holed(
    windows.filter((_, i) => !isCapped(i)),
  )
}

/** It lies to the right along the axis; then it is lifted, and what drips from it falls straight down. */
export const dipper = (): Piece[] => {
  const lift = -32
  // Where the honey leaves the head, measured after the lift. Turned back by 32 degrees it is
  // about 18.5 14, on the lower edge of the dipper as drawn below, so another lift needs another
  // point here.
  const [x, y] = [23.1, 2.1]
  // A groove bows 2 units towards the tip: groove(21, 8.6) has its ends at x = 20 and its middle
  // at 22.
  const groove = (at: number, reach: number) =>
    stripe(
      k`${at - 1} ${-reach}, ${at + 0.5} ${-reach / 2}, ${at + 1} 0, ${at + 0.5} ${reach / 2},
        ${at - 1} ${reach}`,
      3.2,
    )
  // The grooves are cut before the turn and so follow the head. The thread of honey joins after it
  // and hangs straight down, starting 4 above the point to overlap the head. The drop is separate,
  // at the same x.
  return [
    fused(
      k`-62 -2.4, -66 -4.6, -71 -3.6, -72.8 0, -71 3.6, -66 4.6, -62 2.4, -40 3.2 c, -6 3.4 c, -3 7.5, 3 11.6,
        11 13.6, 22 13.8, 32 12, 39.5 7.5 c, 42 0, 39.5 -7.5 c, 32 -12, 20 -14, 10 -13.4, 2 -10.8, -3 -7,
        -6 -3.2 c, -40 -3 c`
        .holed(
          groove(5, 6.5),
          groove(13, 8.6),
          groove(21, 8.6),
          groove(29, 8.6),
          groove(36, 5.8),
          dot(-66.5, 0, 1.9),
        )
        .turned(lift),
      limb(k`${x} ${y - 4}, ${x} ${y + 7}, ${x} ${y + 14}`, [6.4, 4.8, 7.6]),
    ),
    half`0 0 c, 2.5 4.5, 3.5 8, 2 11, 0 11.8`.at(x, y + 25),
  ]
}

/**
 * Roof, upper box, lower box and stand lie 3 units apart (-73.5 to -70.5, -48.5 to -45.5, -13 to
 * -10). They never overlap, so a plain list is enough.
 */
export const hiveBox = (): Piece[] => [
  k`-51 -77 c, -3 -100 c, 3 -100 c, 51 -77 c, 51 -73.5 c, -51 -73.5 c`,
  box(-41, -70.5, 41, -48.5, 1.6).holed(
    each([-28, -17, -6, 5, 16, 27], (x) => stripe(k`${x + 0.6} -64, ${x - 0.6} -54`, 3.2)),
  ),
  box(-41, -45.5, 41, -13, 1.6).holed(
    k`-11 -35.5 c, 11 -35.5 c, 12.6 -33.2, 11 -31 c, -11 -31 c, -12.6 -33.2`,
    box(-15, -20.6, 15, -16.6),
  ),
  half`0 -10, 45 -10 c, 45 -5 c, 40 -5 c, 40 10 c, 33 10 c, 33 -5 c, 0 -5`,
]

/** A dipper stands in it. */
export const jar = (): Piece =>
  fused(
    half`0 -59, 21 -59 c, 21 -51.5 c, 19.5 -50.5 c, 24 -46, 30 -41, 31.5 -36 c, 31.5 -6 c, 30.5 -2, 27 0 c,
      0 0`,
    limb(k`7 -56, 22 -79, 37 -99, 41 -104`, [5.6, 5.2, 5.2, 9.4]),
  ).holed(
    stripe(
      k`-24 -35.8, -20.6 -34, -18.6 -29, -17 -23.4, -15 -20.4, -12.5 -19.6, -10 -20.4, -8 -23.4, -6.4 -28.6,
        -3.4 -31.6, -0.2 -30, 1.6 -24.6, 3 -17, 5 -13.4, 7.75 -12.6, 10.4 -13.4, 12.4 -17, 13.8 -25, 15.8 -32,
        19.4 -35.4, 24 -35.8`,
      3,
    ),
  )

/**
 * The drips start at 1.5, the lower edge of the band, and reach up into it. Each loose drop shares
 * its x with a drip and must stay below its end: the drip at -31 ends near 37.4, and the drop
 * under it begins at 50 - 1.9 * 3.4, about 43.5.
 */
export const dripEdge = (): Piece[] =>
  [
    fused(
      k`-68 -9 c, -46 -12.5, -22 -10, 0 -13, 24 -10.5, 46 -13, 68 -9 c, 69.5 -3, 66 1.5 c, -66 1.5 c,
        -69.5 -3`,
      drip(-52, 1.5, 14, 8),
      drip(-31, 1.5, 30, 9.5),
      drip(-11, 1.5, 18, 8),
      drip(9, 1.5, 36, 10),
      drip(30, 1.5, 16, 8),
      drip(50, 1.5, 26, 9),
    ),
    [
      [-31, 50, 3.4],
      [30, 34, 3],
      [-11, 37, 3],
    ].map(([x, y, size]) => half`0 -1.9 c, 0.8 -0.3, 1 0.6, 0 1.25`.at(x, y, 0, size)),
  ].flat()

/** The beekeeper's hat and its veil, on his shoulders. */
export const veiledHat = (): Piece[] => [
  half`0 -76, 16 -74, 25 -67, 29 -52, 30 -46 c, 48 -44, 63 -39, 66 -33, 60 -29, 40 -27, 0 -26`.holed(
    stripe(k`-22 -53, 0 -49, 22 -53`, 3.8),
  ),
  half`0 -21, 36 -22 c, 42 -10, 43 6, 38 20, 27 29 c, 0 32`.holed(
    each([-18, 0, 18], (x) => [mesh(x, -8), mesh(x, 14)]).flat(),
    each([-27, -9, 9, 27], (x) => mesh(x, 3)),
  ),
  half`0 37, 26 34, 46 40, 57 52, 60 64 c, 0 64`,
  smallBee().mirrored().at(56, -76, -10, 1.3),
]

/**
 * One opening of the veil, 12 wide and 15.2 high. The rows at -8, 3 and 14 are staggered by 9, so
 * the veil between the openings remains as crossing threads. The constant is set after veiledHat
 * is defined, which works because veiledHat reads it only when called.
 */
const mesh = (x: number, y: number): Piece => k`0 -7.6 c, 6 0 c, 0 7.6 c, -6 0 c`.at(x, y)
