// Tools, a rod, a barbecue and other things that fathers are given.
import {
  arc,
  behind,
  both,
  box,
  corner,
  disc,
  dot,
  fused,
  half,
  k,
  ngon,
  type Pieces,
  star,
  stroke,
  taper,
} from '../../../drawing'
import { plumpHeart } from '../../../kits/festive'
import { curl } from './steam'

/**
 * The handle ends at -41, one unit below the top edge at -42, so it joins the box without a seam.
 */
export const toolboxHeart = () =>
  fused(
    half`0 -42, 39 -42, 39 -31, 36 -31, 36 0, 0 0`.straight(),
    stroke(5, k`-18 -41, -15 -54, 0 -58, 15 -54, 18 -41`, 'butt'),
  ).holed(both(box(23, -38.4, 29, -33.4)), plumpHeart(0, -15, 20))

const HAMMER = k`-3.6 2 c, 3.6 2 c, 4.2 -74 c, 6 -80 c, 17 -80 c, 19 -82 c, 19 -92 c, 17 -94 c, -6 -94 c, -14 -93, -22 -88,
  -27 -80 c, -21 -82.6, -13 -84.6, -6 -82 c, -4.2 -74 c`

const spanner = () => {
  // Sixteen steps give seventeen nodes, hence `jaw[16]` for the last one; change both numbers
  // together. The sweep covers 320 degrees and leaves a mouth of 40 degrees at the top.
  const jaw = [...arc(12, -70, 250, 16, 0, -84)]
  // The two ends of the arc become corners, and the path then dips to -86 between them to cut the
  // notch of the jaw.
  const open = k`${[corner(jaw[0])]}, ${jaw.slice(1, -1)}, ${[corner(jaw[16])]}, -3.8 -86 c, 3.8 -86 c`
  return fused(open, k`-4.2 -80 c, 4.2 -80 c, 4.6 -12 c, -4.6 -12 c`, disc(10, 16).at(0, -6)).holed(
    ngon(6, 4.8, 30).at(0, -6),
  )
}

/**
 * One placed hammer serves both as the shape that the spanner lies behind and as the piece drawn,
 * so the two cannot drift apart.
 */
export const hammerSpanner = (): Pieces => {
  const hammer = HAMMER.at(-34, 6, 36)
  return [behind(spanner().at(34, 6, -36), [hammer]), hammer]
}

export const fishingRod = () => {
  const fish = k`17 -1 c, 11 -5.6, 3 -8, -6 -5.6, -13 -1.8 c, -20 -8 c, -17.4 0 c, -20 8 c, -13 1.8 c, -6 5, 3 7.4, 12 4.4`
  // The fish and its eye take the same position, turn and scale; change one and the eye leaves the
  // head. The line stops at -26, inside the fish, whose nose lands near -32.
  return fused(
    stroke(taper(6, 3.2), k`-54 44, -30 14, -4 -24, 22 -52, 42 -66`),
    disc(7.4, 14).at(-36, 24),
    stroke(2.9, k`42 -66, 46 -44, 47 -26`, 'butt'),
    fish.at(47, -9.6, -84, 1.3),
  ).holed(dot(-36, 24, 2.8), dot(10.4, -2.4, 1.6).at(47, -9.6, -84, 1.3))
}

/**
 * The lid ends at -56 and the bowl starts at -53.4, which leaves a gap of 2.6 between the pieces.
 * The legs start above the bottom of the bowl so that they fuse with it.
 */
export const barbecue = () => {
  const lid = half`0 -88.4, 7 -88.4 c, 7 -84.4 c, 2.6 -84.4 c, 2.6 -79.6 c, 15 -77, 26 -69, 31 -56 c, 0 -56`
  const bowl = half`0 -53.4, 31.6 -53.4 c, 27 -39, 15 -30.4, 0 -28.4`
  return [
    lid.holed(dot(-12, -67, 2.4), dot(0, -67, 2.4), dot(12, -67, 2.4)),
    fused(bowl, both(stroke(4, k`13 -34, 26 0`, 'butt')), stroke(4, k`0 -32, 0 0`, 'butt')),
    curl(-10, -93, 24),
    curl(8, -93, 28),
  ]
}

export const golfBag = () => {
  const bag = k`-15 -72 c, 15 -72 c, 15 -66 c, 13.4 -64, 14 -8, 10 -0.6, 0 1, -10 -0.6, -14 -8, -13.4 -64 c, -15 -66 c`
  const strap = stroke(4.4, k`-13 -56, -24 -48, -27 -30, -20 -14, -13 -12`, 'butt')
  // Each shaft starts at -75, three units above the bag's top at -72, and its blunt end keeps that
  // gap open.
  const shaft = (x: number, top: number) => stroke(3.2, k`${x} -75, ${x} ${top}`, 'butt')
  const wood = k`-9.5 -106 c, -13 -109.6, -20 -110, -26 -107, -27 -102, -22 -100, -12 -100.6, -6.5 -104 c`
  return [
    fused(bag, strap).holed(box(3, -50, 10, -18)),
    fused(shaft(-8, -108), wood),
    fused(shaft(1, -116), k`-0.5 -112 c, 2.6 -118 c, 12 -120 c, 13 -112 c, 2.5 -110 c`),
    fused(shaft(10, -102), k`8.4 -98 c, 8.4 -104 c, 21 -104 c, 21 -98 c`),
  ].map((piece) => piece.turned(12))
}

/**
 * Both ends of the handle lie just inside the cup's wall, so only the loop shows and the space
 * within it stays open.
 */
export const trophy = () => {
  const cup = half`0 -94, 24 -94 c, 22 -78, 15 -65, 5 -58 c, 4.4 -51 c, 10 -43 c, 5.4 -40.6 c, 5.4 -26 c, 16 -26 c, 16 -14 c,
    21 -14 c, 21 0 c, 0 0`
  return fused(cup, both(stroke(4.4, k`21 -88, 33 -86, 35 -74, 27 -66, 15 -66`, 'butt'))).holed(
    star(5, 9, 4).at(0, -78),
    box(-11, -10.6, 11, -4),
  )
}
