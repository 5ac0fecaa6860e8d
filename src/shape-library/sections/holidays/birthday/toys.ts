// Animals of a party: of paper, of balloons, of plush, and one that is alive.
import {
  behind,
  both,
  disc,
  dot,
  fringe,
  fused,
  k,
  limb,
  type Piece,
  slot,
  stroke,
  swell,
  taper,
} from '../../../drawing'
import { PUPPY, PUPPY_EAR } from '../../../kits/animals/dogs'
import { balloon } from './balloons'
import { HAT, pompom } from './hats'

/** Fringed all over; a zigzag of paper runs round it. */
export const donkeyPinata = () => {
  const locks = { style: 'mane', lean: 0 } as const
  const zigzag = Array.from({ length: 9 }, (_, i) => ({
    x: 5.25 * i - 30,
    y: -26 - 0.75 * i + (i % 2 ? 1.8 : -1.8),
  }))
  return k`41 -76.4, 47 -73, 47.6 -66, 45 -61 c, 38 -60, 33 -60.5 c, 29 -52, 26 -40, 23.4 -28, 22.2 -14,
    22.6 0 c, 12.6 0 c, 12.4 -15 c, ${fringe(k`12.4 -15, -24 -15`, 5, 3.4, locks)}, -24 -15 c, -24.4 0 c,
    -34.4 0 c, -34.8 -14, -36.4 -24, -38 -33, ${limb(k`-38.4 -38.6, -43.6 -34, -47 -22`, taper(4.2, 6))},
    -37 -44 c, -20 -46, 0 -45.6, 17.6 -47 c, ${fringe(k`17.6 -47, 21.6 -70`, 4, 4, {
      style: 'mane',
      lean: 0.2,
    })}, 21.6 -70 c, 16.6 -84, 19.6 -98 c, 25.4 -90, 28 -78 c, 30.4 -90, 35.4 -99 c, 39.4 -90,
    36 -78 c`.holed(slot(k`${zigzag}`.cornered(), 2.4), dot(38, -69.4, 1.9))
}

export const balloonDog = () => {
  const lobe = (way: Piece, width = 14) => stroke(swell(0.6 * width, width, 0.6 * width), way)
  return fused(
    lobe(k`-23 -30, -24 -18, -25 -5.8`),
    lobe(k`-27 -38, -6 -38, 15 -38`, 16),
    lobe(k`13 -30, 14 -18, 15 -5.8`),
    lobe(k`18 -44, 20.5 -52, 23 -60`),
    lobe(k`22 -68, 34 -69, 47 -70`),
    lobe(k`18 -73, 14.5 -79, 11 -85`, 12),
    lobe(k`25 -75, 26.5 -81.5, 28 -88`, 12),
    lobe(k`-29 -44, -33 -56, -37 -68`, 12),
  )
}

export const teddyBalloon = () => {
  const arm = (way: Piece) => limb(way, [14, 13, 15])
  const teddy = fused(
    disc(26, 30).scaled(1, 0.86).at(0, -72),
    both(disc(9.4).at(19.6, -90), disc(13.4).at(23, -11)),
    disc(22, 30).scaled(1, 1.2).at(0, -30),
    arm(k`-13 -41, -27 -37, -35 -27`),
    arm(k`13 -42, 28 -45, 38 -57`),
  )
  return [
    teddy.holed(
      both(disc(4).at(20.6, -91.4), disc(6).at(24, -10.6), disc(3).at(10, -77)),
      disc(10.4).scaled(1, 0.8).at(0, -64.6),
    ),
    disc(5).scaled(1, 0.7).at(0, -66.6).detail(),
    balloon(48, -94, 8, 1.05),
    stroke(3.4, k`40 -71, 44 -82, 47 -92`),
  ]
}

export const puppyHat = () => {
  const hat = [HAT.holed(k`-6 -20 c, 8.4 -26 c, 6.6 -31 c, -4.4 -26.4 c`), pompom(0, -70.4, 7, 7)].map(
    (piece) => piece.at(11, -77, 14, 0.5),
  )
  const puppy = k`${PUPPY.at(17, -61)}, 17 -40, 18 -26, 17 -10, 19 -4, 23 -2.4, 23 0 c, 12 0 c, 10 -6,
    7.5 0 c, -14 0 c, -20 -1, -28 -7.5 c, -28 -13, -22 -14, -20 -24, -14 -38`
  return [
    hat,
    behind(
      puppy.holed(dot(18, -61, 2.4), slot(PUPPY_EAR.at(17, -61), 2.6), slot(k`-2 -6, -4 -15, -11 -18`, 2.6)),
      hat,
    ),
  ]
}
