// Lanterns, firecrackers, coins and clouds.
import {
  behind,
  box,
  disc,
  fused,
  half,
  k,
  type Piece,
  type Pieces,
  placed,
  rhomb,
  slot,
  spot,
  stroke,
} from '../../../drawing'
import { burst, sparkle } from '../../../kits/festive'

/** It hangs from the origin. Cord and tassel stay wide enough to be sewn when it is small. */
function lantern(x: number, y: number, degrees: number, scale: number): Piece {
  // Dividing by the scale cancels the later shrinking: at 0.5 the cord is 5.6 here and 2.8 when
  // drawn. The floor of 3 holds for lanterns near full size.
  const cord = Math.max(2.8 / scale, 3)
  const tassel = Math.max(5 / scale, 6) / 2
  const rib = k`12 24, 16.8 36, 18.5 48, 16.8 60, 12 71`
  return fused(
    stroke(cord, k`0 -2, 0 14`, 'round', 'butt'),
    box(-15, 12, 15, 19.5),
    half`0 17, 16 18, 28 22.5, 36 32, 38.5 48, 36 64, 28 73.5, 16 78.5, 0 79.5`,
    box(-13, 77.5, 13, 85),
    stroke(cord, k`0 84, 0 97`, 'butt'),
    k`${-tassel} 95.5 c, ${tassel} 95.5 c, ${1.7 * tassel} 119 c, ${-1.7 * tassel} 119 c`,
  )
    .holed(slot(rib, 2.6 / scale), slot(rib.mirrored(), 2.6 / scale))
    .at(x, y, degrees, scale)
}

export const roundLantern = () => lantern(0, -112, 13, 0.92)

/**
 * The lanterns hang from points close to the cord and are fused with it, so the string is one
 * piece.
 */
export const lanternString = () =>
  fused(
    stroke(3.6, k`-64 -110, -32 -97, 0 -93, 32 -97, 64 -110`),
    lantern(-42, -100, -7, 0.46),
    lantern(0, -94, 3, 0.5),
    lantern(42, -100, 7, 0.46),
  )

/** A knot tied to a diamond, as it hangs over charms, with the cords that belong to it. */
const knotted = (x: number, y: number, ...cords: readonly (Piece | Piece[])[]): Piece =>
  fused(rhomb(13.6).at(x, y), ...cords).holed(placed(rhomb(2.7), k`0 -5.4, 5.4 0, 0 5.4, -5.4 0`.at(x, y)))

export const firecrackers = () => {
  // It starts at -2, left of the middle, so that every cracker crosses the cord and fuses with it.
  const cracker = box(-2, -4, 24, 4)
  const right = [-96, -80, -64, -48, -32].map((y) => cracker.at(0, y, 22))
  // These hang 8 higher than those on the right, half the spacing of 16, so the sides alternate.
  const left = [-104, -88, -72, -56, -40].map((y) => cracker.mirrored().at(0, y, -22))
  return [
    knotted(0, -124, stroke(3.6, k`0 -138, 0 -24`, 'butt', 'round'), right, left),
    burst(-6, 3, { rays: 7, from: 5.6, to: 14, widths: [2.8, 4], degrees: 10 }),
    sparkle(22, -4, 5.2),
    sparkle(-30, -16, 4.6, 15),
  ]
}

/** Old coins are round outside and square inside, as heaven and earth. */
export const coinsOnCord = (): Pieces => {
  // The square is cut while the coin is at the origin and moves along with it.
  const far = disc(21, 24)
    .holed(box(-4.6, -4.6, 4.6, 4.6).turned(18))
    .at(-17, -64)
  const near = disc(24, 24)
    .holed(box(-5.4, -5.4, 5.4, 5.4))
    .at(8, -40)
  // The cord ends at -45, just inside the upper edge of the near coin's hole.
  const cord = knotted(
    -4,
    -100,
    stroke(3.8, k`-4 -90, 3 -78, 7.5 -62, 8 -45`, 'butt'),
    stroke(3.6, k`-4 -110, -4 -118`, 'butt', 'round'),
  )
  const tassel = fused(
    stroke(3.8, k`8 -13, 8 -3`, 'butt'),
    k`5 -4.5 c, 11 -4.5 c, 13 6 c, 16 16 c, 0 16 c, 3 6 c`,
  )
  // The far coin makes room for the near coin and the cord, the near coin for the cord alone.
  return [behind(far, [near, cord], { gap: 2.8 }), behind(near, [cord], { gap: 2.8 }), cord, tassel]
}

/**
 * A spiral of 26 points that starts below its centre. The radius goes evenly from one value to the
 * other while the angle covers the turns: 1.2 makes 432 degrees. Negative turns wind the other
 * way.
 */
const curl = (from: number, to: number, turns: number) =>
  k`${Array.from({ length: 26 }, (_, i) => spot(from + ((to - from) * i) / 25, 90 + (360 * turns * i) / 25))}`

export const cloudScroll = (): Piece =>
  fused(
    disc(28, 30).at(-10, -36),
    disc(18, 24).at(-45, -18),
    disc(18, 24).at(30, -26),
    k`-45 -20 c, 30 -30 c, 44 -16, 62 -18, 82 -31 c, 80 -13, 64 0, 42 0, 0 0, -45 0 c`,
  ).holed(
    slot(curl(18, 5, 1.2).at(-10, -37), 4.4),
    slot(curl(10, 3.6, -0.9).at(-46, -18), 4),
    slot(curl(10, 3.6, 0.9).at(31, -27), 4),
  )

/** A boat-shaped ingot with its domed middle. */
export const sycee = () =>
  half`0 -58, 9 -56.5, 16 -51, 19 -43 c, 27 -43, 36 -48, 45 -57 c, 48.5 -55, 49 -49, 46 -40, 40 -28, 31 -18,
    18 -12, 0 -10`.holed(slot(k`-33 -37, -17 -31.5, 0 -30, 17 -31.5, 33 -37`, 3))
