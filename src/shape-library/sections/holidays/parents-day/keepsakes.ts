// Jewels, a handbag, and a hen with her brood.
import { polylineLength } from '../../../../shared/geometry/polyline'
import {
  arc,
  both,
  disc,
  dot,
  fringe,
  fused,
  half,
  k,
  type Piece,
  placed,
  rhomb,
  slot,
  strip,
  stroke,
} from '../../../drawing'
import { placeOn } from '../../../drawing/words/ways'
import { plumpHeart } from '../../../kits/festive'

/**
 * The chain starts about 10.8 from the centre of the hanging ring, well outside its 5.6 radius, so
 * it stays a separate piece from the locket.
 */
export const heartLocket = () => {
  // Leaving out the first node keeps the groove from running the whole way round, so a bridge
  // still holds the middle of the heart to its rim.
  const groove = plumpHeart(0, -34, 27).nodes.slice(1)
  return [
    fused(plumpHeart(0, -31, 50), stroke(4.4, k`0 -44, 0 -60`, 'butt'), disc(5.6, 14).at(0, -62))
      .whole()
      .holed(dot(0, -62, 2.4), stroke(3.2, groove, 'butt')),
    both(stroke(3.2, k`-6.6 -70.6, -14 -84, -28 -100, -46 -110`)),
  ]
}

/** The pearls grow towards the middle, where a drop hangs. */
export const pearlNecklace = () => {
  // The angles 208 and -28 lie evenly about 90, so the halfway point of the thread is its lowest
  // point, 0 -46, where the first pearl sits.
  const thread = arc(40, 208, -28, 60, 0, -96, 50).nodes
  const length = polylineLength(thread)
  const radius = (i: number) => 7.6 - 0.42 * i
  const pearls: Piece[] = [disc(radius(0), 16).at(0, -46)]
  let way = 0
  for (let i = 1; i <= 6; i++) {
    // Centres stand at 0.84 of the distance at which two pearls would just touch, so neighbours
    // overlap and can fuse. The first step is 0.84 * (7.6 + 7.18), about 12.4.
    way += 0.84 * (radius(i - 1) + radius(i))
    for (const side of [-1, 1]) {
      // `placeOn` takes a share of the whole length, so the distance is divided by it and counted
      // both ways from the middle, 0.5.
      const { point } = placeOn(thread, 0.5 + (side * way) / length)
      pearls.push(disc(radius(i), 16).at(point.x, point.y))
    }
  }
  // The drop begins at -40.8, above the lowest edge of the middle pearl at -38.4, so the two join.
  const drop = half`0 -40.8 c, 2.8 -36.2, 6.6 -29.8, 7.6 -24.2, 5.4 -19.2, 0 -17.4`
  return fused(pearls, drop)
}

export const handbag = () =>
  fused(
    k`-24 -46 c, 24 -46 c, 31 -8, 30.6 -2.6, 27 0 c, -27 0 c, -30.6 -2.6, -31 -8`,
    stroke(5, k`-15 -45, -12 -60, 0 -68, 12 -60, 15 -45`, 'butt'),
  ).holed(strip(2.8, k`-20.4 -40.6, 0 -26.6, 20.4 -40.6`).cornered(), dot(0, -20.2, 2.8))

export const crownHeart = () =>
  fused(
    half`0 -60, 8 -29, 17 -52, 24 -27, 37 -45, 32 -15, 30 0, 0 0`.straight(),
    placed(disc(5.4, 14), k`-37 -45, -17 -52, 0 -60, 17 -52, 37 -45`),
  ).holed(plumpHeart(0, -9.4, 13), both(rhomb(3.6, 5.6).at(17, -8)), dot(0, -32, 3.2))

const HEN =
  k`42 -55 c, 35.4 -52 c, 36.4 -47, 33.6 -43.6, 30 -44.6 c, 33 -36, 33 -28, 26 -14, 14 -7, 10.4 -6.4 c, 10.4 -2.6 c, 17 -2.2 c, 17 1.2 c, 3.8 1.2 c, 6 -2.6 c, 6 -6 c, -3 -6.4 c, -3 -2.6 c, 0.4 -2.2 c, 0.4 1.2 c, -12 1.2 c, -7.4 -2.6 c, -7.4 -7.6 c, -18 -11, -27 -19 c,
  ${fringe(k`-27 -19, -34 -29, -37 -42, -33 -56`, 3, 6, { style: 'mane', lean: 0.3 })}, -33 -56 c, -24 -50, -12 -45,
  2 -46, 13 -52, 21.6 -64 c, ${fringe(k`21.6 -64, 26 -70.6, 32 -71, 37 -66`, 3, 3.8, { style: 'soft' })}, 37 -66 c,
  39.6 -62, 39.6 -57.4 c`.holed(dot(31, -58, 2.1), slot(k`-16 -38, -10 -28, 4 -25, 14 -32`, 2.8))

const CHICK = fused(
  k`14.8 -21.4 c, 9 -18.4 c, 10.6 -11.6, 7.4 -5.4, 0 -2.8, -8 -4.4, -12.6 -9, -17 -16 c, -10 -15.6, -4.4 -17, -3.4 -24.6,
    2.4 -29.6, 8.4 -27.4 c`,
  stroke(3.2, k`3 -5, 3 0, 7.6 0.4`, 'butt', 'round'),
  stroke(3.2, k`-5 -5, -5 0, -0.4 0.4`, 'butt', 'round'),
).holed(dot(3.6, -22, 2.2))

/**
 * The second chick is mirrored before it is moved; the other way round, its offset would be
 * mirrored too.
 */
export const henChicks = () => [HEN, CHICK.at(56, 0), CHICK.mirrored().at(-52, 0, 0, 0.92)]
