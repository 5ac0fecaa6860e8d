// Mandalas of lobes, petals and dots round a middle.
import { around, behind, disc, k } from '../../../drawing'
import { mandalaPen } from '../../../kits/pens'
import { dots, inwardPetals, lobes, middle, petal, petals } from './petals'

const { dot } = mandalaPen

/**
 * Sixteen lobes take turns, so the pointed ones fall every 45 degrees from the top and the round
 * ones at -67.5 and on. The outer petals lie under the points, the dots under the round lobes. The
 * inner petals run from 17 to 33, which leaves 3 before the outer ring starts at 36.
 */
export const eightPetal = () =>
  lobes(16, 46, { to: 62 }, { to: 53, isRound: true }).holed(
    petals(8, 36, 16, 8),
    dots(8, 47, 2.2, -67.5),
    petals(8, 17, 16, 8, -67.5),
    lobes(8, 5, { to: 10, isRound: true }),
  )

/**
 * The outer petals start at 57 and point in to 43. The inner ring, from 20 to 36, is turned by
 * half a step of 36 degrees, hence -72.
 */
export const tenPetal = () =>
  lobes(10, 50, { to: 62, isRound: true }).holed(
    inwardPetals(10, 57, 14, 8.4),
    petals(10, 20, 16, 8.4, -72),
    dots(10, 13, 1.7),
    middle(6),
  )

/**
 * Pointed and round lobes lie 15 degrees apart, so a start of -75 puts a dot under each round one.
 */
export const twelveScallop = () =>
  lobes(24, 52, { to: 62 }, { to: 57, isRound: true }).holed(
    petals(12, 29, 19, 7),
    dots(12, 49, 2, -75),
    lobes(12, 12, { to: 20 }),
  )

/**
 * The blunt petals go through around directly, since petals makes pointed ones only. Their start
 * of -78.75 is half of 22.5 past the top, so each lies between two outer petals.
 */
export const sixteenFold = () =>
  lobes(16, 52, { to: 62 }).holed(
    petals(16, 37, 14, 5),
    around(8, petal(18, 9, true), { radius: 12, first: -78.75 }),
    middle(5),
  )

/** Eight broad petals, and eight more behind them. */
export const lotusEight = () => {
  const broad = k`14 -4.4 c, 24 -8.6, 35 -12.4, 47 -9, 59 0 c, 47 9, 35 12.4, 24 8.6, 14 4.4 c`
  const fronts = around(8, broad.holed(petal(20, 8.6).at(26, 0)))
  // The extra turn of 22.5 degrees, half a step, puts the back petals between the front ones.
  const backs = around(8, k`30 -12 c, 62 0 c, 30 12 c`.at(0, 0, 22.5))
  // A back petal is cut by all the fronts and may come back in several parts, hence flatMap. The
  // disc ends at 10.6, short of the front petals, which start at 14.
  return [...fronts, ...backs.flatMap((back) => behind(back, fronts)), disc(10.6, 30).holed(middle(4.4))]
}

export const lotusTwelve = () =>
  lobes(12, 46, { to: 62, width: 0.95 }).holed(
    petals(12, 44, 13, 5),
    petals(12, 18, 21, 8.6, -75),
    lobes(6, 6, { to: 11, isRound: true }),
  )

export const sun = () =>
  lobes(24, 48, { to: 63, width: 1.1 }, { to: 55, isRound: true, width: 1.1 }).holed(
    dots(12, 38, 2.6, -75),
    petals(12, 14, 16, 6.4),
    middle(6),
  )

/**
 * The lean grows with height: a lobe's foot stays in place, its flank shifts by 4 degrees at 0.45
 * of the way up, and its tip by the full 9.
 */
export const flameSun = () =>
  lobes(16, 46, { to: 62, width: 1.1, tilt: 9 }).holed(
    dots(16, 40, 2.1),
    petals(8, 14, 18, 9),
    lobes(8, 4.6, { to: 9, isRound: true }),
  )

/**
 * Long and short points take turns. The long petals, from 30 to 54, fill the long points; the
 * inner ones, started at -67.5, aim at the short points.
 */
export const star = () =>
  lobes(16, 34, { to: 63, width: 1.3 }, { to: 48, width: 1.1 }).holed(
    petals(8, 30, 24, 5.6),
    petals(8, 7, 16, 7, -67.5),
    middle(3.4),
  )

/** Six broad petals, a teardrop in each. */
export const teardrops = () =>
  lobes(6, 20, { to: 62, isRound: true, width: 1.02 }).holed(
    inwardPetals(6, 54, 22, 13),
    dots(6, 12, 2, -60),
    middle(5),
  )

/**
 * The dots follow the lean of the lobes. Radius 28 is about 0.28 of the way from 15 to 61, which
 * shifts the lobe's middle by some 8.5 of its 30 degrees, hence -81; radius 44 shifts it by about
 * 19, hence -70.
 */
export const whirl = () =>
  lobes(7, 15, { to: 61, width: 1.05, tilt: 30 }).holed(
    around(7, dot(0, 0, 3.3), { radius: 28, first: -81 }),
    around(7, dot(0, 0, 2.7), { radius: 44, first: -70 }),
    middle(5),
  )

/**
 * The large lobes lie every 60 degrees and each holds a petal pointing in; the dots start at -60
 * and so sit under the small lobes between them.
 */
export const flowerSix = () =>
  lobes(12, 28, { to: 62, isRound: true, width: 1.15 }, { to: 50, isRound: true, width: 1.15 }).holed(
    inwardPetals(6, 54, 22, 12),
    dots(6, 36, 2.2, -60),
    lobes(6, 6, { to: 12, isRound: true }),
  )

/**
 * Twelve dots at 21 and six at 11.4 lie about equally far from their neighbours, near 11. The
 * loose petals start at 32, 3 outside the disc.
 */
export const sunflower = () => [
  disc(29, 40).holed(dots(12, 21, 2.3), dots(6, 11.4, 2.3), middle(2.6)),
  ...around(16, k`32 -4.8 c, 43 -7, 53 -5, 62 0 c, 53 5, 43 7, 32 4.8 c`),
]
