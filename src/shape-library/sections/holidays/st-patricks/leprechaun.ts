// What a leprechaun wears and hides.
import {
  arc,
  behind,
  both,
  box,
  disc,
  fringe,
  fused,
  half,
  k,
  layered,
  oval,
  type Piece,
  type Pieces,
  placed,
  slot,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { sparkle } from '../../../kits/festive'
import { shamrock } from './shamrocks'

export const leprechaunHat = () => {
  // Crown and brim are one outline, given for x of 0 and up, from the top at -74 to the underside
  // at -1.
  const hat = half`0 -74, 15 -74 c, 16 -52, 17.4 -32, 18.6 -12 c, 29 -10.4, 35.4 -9.4, 37 -6, 34 -2.6,
    25 -1.4, 0 -1`
  // Two hat-band lines on each side. Half of the 2.8 width is 1.4, so their outer edges lie at
  // -29.4 and -11.2, level with the top and bottom of the buckle hole.
  const seams = [-28, -12.6].map((y) => both(slot(k`10.4 ${y}, 15 ${y}`, 2.8)))
  // The buckle is a separate piece inside its hole, so both need the same -8 turn or the space
  // around it becomes uneven.
  return [
    hat.holed(seams.flat(), box(-7.6, -29.4, 7.6, -11.2), shamrock(12).at(0, -47)).turned(-8),
    box(-4.4, -26, 4.4, -14.6).turned(-8).detail(),
  ]
}

/** A cauldron on feet; its rim is level at -47. */
const POT = half`0 -47, 25 -47 c, 27 -44.8, 26.6 -41.4 c, 22.6 -40.4 c, 28.6 -32, 30 -22, 27.4 -11, 21 -4.6 c,
  21.4 2.4 c, 14 2.4 c, 12.6 -1.4 c, 0 -0.8`

/** What is piled up over a level line: soft bumps over a dome. */
const heap = (across: number, up: number, bumps: number, bump: number): Piece =>
  k`${-across} 0 c, ${fringe(arc(across, 180, 360, 8, 0, -2, up), bumps, bump, { style: 'soft' })},
    ${across} 0 c`

/** Coins piled up in the pot, the front row first. */
export const potOfGold = (): Pieces => {
  // The rows hold two, one, two and one coins, so each row fills the spaces of the one before it.
  const coins = [k`-13.5 -53, 13.5 -53`, k`0 -58`, k`-15 -64, 15 -64`, k`0 -70`]
  return [
    layered([POT, ...coins.map((row) => placed(oval(12, 8), row))], { gap: 2.8 }),
    sparkle(-32, -80, 6.5),
    sparkle(34, -78, 5),
  ]
}

export const rainbowPot = (): Pieces => {
  const pot = POT.at(36, 4, 0, 0.62)
  // The heap is first set in the pot's own coordinates, 4.4 above the rim at -47, and then placed
  // like the pot. After scaling, the space between them is 4.4 * 0.62, about 2.7.
  const gold = heap(24, 18, 5, 3.6).at(0, -51.4).at(36, 4, 0, 0.62)
  const cloud = heap(20, 14, 5, 5).at(-47, 4)
  // The arc runs 8 degrees past level at both ends, so the ends dip behind the cloud and the pot.
  // Radii 8 apart with a stroke of 5.4 leave 2.6 between bands.
  const bow = (radius: number) => stroke(5.4, arc(radius, 172, 368, 12, -8, -4), 'butt')
  return [cloud, pot, gold, [47, 39, 31].map((radius) => behind(bow(radius), [cloud, pot, gold]))]
}

export const buckledShoes = (): Pieces => {
  const shoe = fused(
    k`3 0 c, 18 0 c, 19 -6 c, 34 -3, 50 -3, 55 -14, 47 -18, 40 -25, 36 -34, 37 -46 c, 24 -43 c, 20 -35,
      11 -35, 4 -42 c, 1 -26, 2 -10`,
    stroke(taper(14, 5), k`44 -9.5, 57 -9, 66 -15, 68 -25, 61 -29`, 'butt', 'round'),
  ).holed(box(-7.4, -7.4, 7.4, 7.4).at(30, -18.6, 38))
  const buckle = box(-3.6, -3.6, 3.6, 3.6).at(30, -18.6, 38).detail()
  // The copy is raised by 50, which puts its sole 4 above the top of the nearer shoe at -46.
  return [shoe, buckle].flatMap((piece) => [piece.at(-17, -50), piece])
}

export const goldCoins = (): Pieces => {
  // Eleven points 30 degrees apart cover 300 degrees. The 60 left open keep the middle of the coin
  // joined to its edge; a closed groove would cut it loose.
  const rim = (radius: number, first: number) =>
    stroke(
      3.2,
      Array.from({ length: 11 }, (_, i) => spot(radius, first + 30 * i)),
      'butt',
    )
  const far = disc(26).holed(rim(20.5, -30)).at(-20, -64)
  const near = disc(30).holed(rim(24, 150)).at(8, -40)
  const leaf = shamrock(16, 20, 3.2, 5).at(36, -14)
  // Each coin is cut only by its neighbour in front, since the far coin does not reach the
  // shamrock.
  return [behind(far, [near]), behind(near, [leaf]), leaf, sparkle(-44, -28, 6.5)]
}

export const tankard = () => {
  const body = half`0 -56, 17 -56 c, 17.6 -8 c, 19.4 -6 c, 19.4 0 c, 0 0`
  // Both ends start at x = 15, inside the body wall at 17, so that the handle fuses with it.
  const handle = stroke(6.4, k`15 -46, 27 -47, 33.6 -37, 32.6 -22, 26 -14.6, 15 -14`, 'butt')
  return [fused(body, handle).holed(shamrock(12).at(-1, -33)), heap(20, 12, 5, 3.4).at(0, -58.8)]
}
