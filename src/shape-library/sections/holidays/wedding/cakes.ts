// Wedding cakes of three tiers, bells, and what is drunk to the couple.
import {
  blade,
  both,
  box,
  disc,
  dot,
  fused,
  half,
  k,
  layered,
  type Piece,
  stroke,
  taper,
} from '../../../drawing'
import { plumpHeart, sparkle } from '../../../kits/festive'
import { smallBow } from '../../../kits/ribbons'
import { DOVE } from './birds'
import { rose } from './flowers'

/** Half their width, their foot and their top, from the lowest up. */
const TIERS = [
  [34, 0, -28],
  [25, -30.4, -52],
  [16, -54.4, -72],
] as const

/**
 * A tier lists its foot before its top, while the box takes the top first. Between one tier and
 * the next 2.4 stays open, as from -28 to -30.4.
 */
const tiers = TIERS.map(([across, foot, top]) => box(-across, top, across, foot))

/**
 * The plate ends at 6.4 and its foot starts at 5, so the two overlap and fuse into one piece. The
 * plate begins 2.6 below the cake.
 */
const board = fused(k`-42 2.6 c, 42 2.6 c, 39.6 6.4 c, -39.6 6.4 c`, k`-13 5 c, 13 5 c, 10 11 c, -10 11 c`)

export const cakeThreeTier = () => {
  const bow = smallBow.at(0, -13, 0, 0.95)
  // A band 6 high around the foot of each tier, standing out 1.4 on either side: the lowest runs
  // from -35.4 to 35.4. The bands are listed before the tiers to lie over them.
  const ribbons = TIERS.map(([across, foot]) => box(-across - 1.4, foot - 6, across + 1.4, foot))
  return [layered([bow, ribbons, tiers]), board, plumpHeart(0, -82.4, 16)]
}

export const cakeFlowers = () => {
  // The roses fall from the top of the cake to the lower right, each with its own turn so that the
  // same drawing does not look repeated.
  const roses = [rose(4, -79, 8.4), rose(17, -60, 8, 40), rose(25.4, -38, 8.4, 80), rose(33, -14, 8.6, 20)]
  const leaf = blade(12, 4.4, k`0.2 0.7, 0.5 1, 0.8 0.6`, { rib: false })
  // One leaf for each rose, some 4 to 5 to the right of its centre and 3 to 4 above it. If a rose
  // moves, its leaf has to move too.
  const leaves = [
    leaf.at(9, -83, 62, 1.35),
    leaf.at(21, -64, 62, 1.35),
    leaf.at(30, -42, 66, 1.3),
    leaf.at(37, -17, 70, 1.3),
  ]
  return [layered([roses, leaves, tiers]), board]
}

export const cakeDoves = () => {
  // Pearls for each tier, in the order of TIERS. A count must be at least 2, since the spacing
  // below divides by the count less one.
  const pearls = [6, 5, 3]
  // The lowest point comes to about -76, clear of the cake's top at -72, and the foremost to x
  // -2.2, so the two birds face each other across a small gap.
  const dove = DOVE.at(-19.6, -78.4, 0, 0.56)
  // The pearls are holes in the tiers, spread evenly between points 5 in from either side. On the
  // lowest tier they run from -29 to 29 in steps of 11.6.
  return [
    TIERS.map(([across, , top], i) =>
      tiers[i].holed(
        Array.from({ length: pearls[i] }, (_, at) =>
          dot(5 - across + ((2 * across - 10) * at) / (pearls[i] - 1), top + 5.6, 1.8),
        ),
      ),
    ),
    board,
    both(dove),
  ]
}

export const bellsRibbon = () => {
  const bell = fused(
    half`0 -40, 6 -39.4, 10 -35.6, 12 -27, 13 -16, 15.4 -8, 20 -3, 22.4 0 c, 0 0`,
    disc(4.6, 12).at(0, -43.4),
  )
  // The bell is drawn upright and then turned about its mouth, towards the middle: the loop on top
  // of the right one swings in from x 17 to about 5, under the bow.
  const hung = (side: 1 | -1): Piece => bell.at(17 * side, -4, -16 * side)
  // Placed with the same move as its bell, so it hangs at the same slant. Change the numbers in
  // both or the clapper leaves the mouth.
  const clapper = (side: 1 | -1): Piece =>
    dot(-1.6 * side, 6.4, 3.8)
      .at(17 * side, -4, -16 * side)
      .detail()
  const tail = stroke(taper(5, 4), k`4 -60, 16 -50, 30 -54, 40 -44, 46 -30`, 'butt', 'round')
  return [
    layered([fused(smallBow.at(0, -62, 0, 1.3), both(tail)), hung(1), hung(-1)], { least: 30 }),
    clapper(1),
    clapper(-1),
  ]
}

export const champagneTower = () => {
  // The bubbles are cut after the half has been completed, so they need not be symmetrical as the
  // outline is.
  const coupe = half`0 -28, 17.4 -28 c, 15.4 -22, 9.6 -17.4, 2.4 -15.6 c, 2.4 -4 c, 8 -2.4, 10.4 0 c,
    0 0`.holed(dot(-5, -22.6, 1.8), dot(4, -21, 1.7))
  // A glass is 28 high and 34.8 wide. Rows about 30.5 apart and glasses 36.8 apart therefore keep
  // some 2 to 2.6 open all round, and each upper glass stands midway between two lower ones.
  return [
    layered([
      coupe.at(0, -61),
      [coupe.at(-18.4, -30.6), coupe.at(18.4, -30.6)],
      [coupe.at(-36.8, 0), coupe, coupe.at(36.8, 0)],
    ]),
    sparkle(-30, -76, 6.4),
    sparkle(32, -72, 5.4, 15),
  ]
}

/** Their stems cross where the bow is. */
export const flutesRibbon = () => {
  const flute = half`0 -90, 8.8 -90 c, 9.2 -78, 8.2 -66, 5.6 -55, 2.6 -48, 2 -43 c, 2 -6 c, 5 -4, 12 -2.8 c,
    12 0 c, 0 0`.holed(
    k`-5.8 -86.8 c, 5.8 -86.8 c, 6 -79 c, -6 -79 c`,
    dot(-1.6, -69, 1.8),
    dot(1.6, -61, 1.7),
  )
  // Each flute leans 22 degrees about its foot at 13 from the middle, so the stems cross 13 / tan
  // 22, or about 32, above the ground. The bow at -33 covers that spot and has to follow if the
  // lean or the distance changes.
  return [
    layered([smallBow.at(0, -33, 0, 0.95), flute.at(13, 0, -22), flute.at(-13, 0, 22)]),
    sparkle(0, -92, 7.4),
  ]
}
