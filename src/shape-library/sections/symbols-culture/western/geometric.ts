// Straight edges and windows.
import {
  arc,
  behind,
  both,
  k,
  lowPoly,
  type Piece,
  paned,
  places,
  rect,
  star,
  strip,
  without,
} from '../../../drawing'

export const angularHorseshoe = (): Piece => {
  // Each nail is set at 33.6 on the x axis and then turned about the origin, which puts it near
  // the middle of the strip, whose arc has radius 34. The four go 22 degrees apart down the right
  // side and are mirrored.
  const nails = [-14, 8, 30, 52].map((degrees) => rect(1.8, 3.4).at(33.6, 0).turned(degrees))
  // From 185 down to -5 degrees the arc passes the bottom, so the shoe opens upwards.
  return paned(strip(15, k`-22 -44, -31 -27, ${arc(34, 185, -5, 8)}, 31 -27, 22 -44`), both(nails))
}

/** A star on its shaft, a spur at its heel. */
export const angularBoot = (): Piece[] => {
  const boot = k`-24 -66, -5 -55, 14 -66, 13 -24, 22 -11, 42 -4, 58 2, 62 10, 56 14, 12 14, 2 8, -5 22, -22 22, -24 4, -18 -18`
  // The strips start and end outside the boot. A strip that stopped short would leave the planes
  // joined. The star on the shaft is cut before the boot is parted.
  return [
    ...without(
      boot.straight().holed(star(5, 12, 5.6).at(-3, -37).straight()),
      strip(4.4, k`-30 -10, 4 -5, 16 -20`),
      strip(4.4, k`20 -20, 24 2, 20 24`),
    ),
    star(6, 13, 7).at(-40, 0).straight(),
  ]
}

/** Its crown and its brim by flat planes. */
export const angularHat = (): Piece[] => {
  // The crown ends at y = -14, the band fills -11 to -3 and the brim's middle starts at 0, so 3
  // stays free on either side of the band without any cutting.
  const crown = k`-24 -14, -20 -42, -9 -52, 0 -46, 9 -52, 20 -42, 24 -14`.straight()
  const band = k`-25 -11, 25 -11, 26 -3, -26 -3`.straight()
  const brim = k`-68 -22, -46 -6, -28 0, 28 0, 46 -6, 68 -22, 58 2, 34 16, 0 20, -34 16, -58 2`.straight()
  // The order counts, as the lines are picked by position: the first two cross the crown, the
  // third and fourth the brim.
  const folds = [
    k`-9 -60, -9 -44, -14 -6`,
    k`9 -60, 9 -44, 14 -6`,
    k`-28 -4, -34 22`,
    k`28 -4, 34 22`,
    k`-12 -6, 0 26`,
  ]
  const lines = folds.map((fold) => strip(2.8, fold))
  return [...without(crown, ...lines.slice(0, 2)), band, ...without(brim, ...lines.slice(2, 4))]
}

export const angularLonghorn = (): Piece => {
  // Only the right side is placed by hand. The left copies it with x negated and R turned to L, so
  // R4 66 -54 gives L4 -66 -54.
  const right = places`R1 14 -26, R2 40 -25, R3 58 -32, R4 66 -54, R5 72 -30, R6 50 -12, R7 24 -10, R8 22 4, R9 12 18, R10 15 44,
    R11 8 58, RE 11 -8`
  const left = Object.fromEntries(
    Object.entries(right).map(([name, { x, y }]) => [name.replace('R', 'L'), { x: -x, y }]),
  )
  // The outline goes down the right side and back up the left. The facets are written once with X
  // for the side, so 'top X1 mid' becomes 'top R1 mid' and 'top L1 mid'; no other point name may
  // contain an X.
  return lowPoly(
    { ...right, ...left, ...places`top 0 -30, mid 0 14, foot 0 58` },
    'top R1 R2 R3 R4 R5 R6 R7 R8 R9 R10 R11 L11 L10 L9 L8 L7 L6 L5 L4 L3 L2 L1',
    ['R', 'L']
      .map((side) =>
        'top X1 mid, X1 X7 mid, X7 X8 X9 mid, mid X9 X10 foot, X1 X2 X7, X2 X6 X7, X2 X3 X6, X3 X5 X6, X3 X4 X5'.replaceAll(
          'X',
          side,
        ),
      )
      .join(', '),
    { rim: 3.2, wall: 2.8, sharpest: 22 },
  )
}

export const angularMesas = (): Piece[] => {
  // Half the sun's width at a height, for a circle of radius 36 about y = 4. It holds for y from
  // -32 to 40; beyond that the root is NaN. At -17 it gives about 29.2.
  const edge = (y: number) => Math.sqrt(36 ** 2 - (y - 4) ** 2)
  const stripe = (top: number, foot: number): Piece => {
    const side = [0, 0.25, 0.5, 0.75, 1].map((share) => {
      const y = top + (foot - top) * share
      return { x: edge(y), y }
    })
    // The left side is reversed so that the outline runs down one side and up the other without
    // crossing itself.
    return k`${side}, ${side.map(({ x, y }) => ({ x: -x, y })).reverse()}`.at(2, 0).straight()
  }
  const mesas = [
    paned(
      k`-68 40, -58 18, -52 18, -50 -16, -44 -20, -27 -18, -24 18, -18 18, -8 40`,
      k`-45 6, -44 -1,
      -32 -1, -31 6`,
    ),
    paned(k`-4 40, 6 22, 12 22, 14 0, 42 -3, 46 22, 53 22, 68 40`, k`20 16, 21 9, 36 9, 38 16`),
  ]
  // The first stripe starts at the very top, where the width is 0. The stripes leave 3 between
  // them.
  const sun = [stripe(-32, -20), stripe(-17, -9), stripe(-6, 4)]
  // Mesas cut the sun and stay whole. The cut pieces are made straight again to keep the flat
  // look.
  return [
    ...sun.flatMap((each) => behind(each, mesas, { gap: 2.8 })).map((each) => each.straight()),
    ...mesas,
  ]
}
