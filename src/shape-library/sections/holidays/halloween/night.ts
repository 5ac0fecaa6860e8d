// Houses, trees and lights at night.
import {
  arc,
  both,
  box,
  design,
  disc,
  figure,
  fused,
  half,
  k,
  type Piece,
  placed,
  rect,
  S,
  slot,
  stacked,
  stroke,
  triangle,
} from '../../../drawing'
import { catHead } from '../../../kits/animals/cat-heads'
import { flame } from '../../../kits/fire'
import { flyingBat, scarecrow, smallBat } from '../../../kits/holidays'

/**
 * The bats are holes in a single disc. `flyingBat` is one shared piece placed three times, not a
 * function, so this counts on `at` leaving the original unchanged. The scales fall from 0.76 to
 * 0.32, which makes the bats seem to be at different distances.
 */
const batsOverMoon = (): Piece =>
  disc(62, 60).holed(
    flyingBat.at(2, -18, -10, 0.76),
    flyingBat.at(-24, 22, -6, 0.44),
    flyingBat.at(24, 33, -14, 0.32),
  )

/** Its tail hangs below the moon. */
const catInMoon = (): Piece[] => {
  // Gives the two runs of head outline and the eye for a head at this place; the cat's body below
  // is written to meet them.
  const head = catHead(44, -73, { scale: 1.05 })
  // The moon comes first and the cat over it, with a gap of 3. The crescent follows an outer arc
  // of radius 56 from 40 to 250 degrees, then returns along an inner arc of radius 50 from 222
  // back to 65 about a shifted centre; the reversed direction is what closes it into one outline.
  // The moon's lowest point is y 0, so the tail, which reaches 16, shows below it.
  return stacked(
    [
      k`49.3 -29.5 c, ${arc(56, 40, 250, 24, 0, -56)}, -8 -111.4 c, ${arc(50, 222, 65, 20, 20, -70)}`,
      k`${head.under}, 31 -54, 34 -42, 35 -30, 36 -22, 40 -19, 40 -18 c, 10 -18 c, 8 -6, 8 4, 12 10, 10 16, 4 14, 0 4, 1 -10, -2 -18 c, -8 -26, -7 -40, 2 -52, 12 -62, 19 -68, ${head.top.nodes}`.holed(
        head.eye,
        slot(k`8 -26, 18 -34, 25 -28, 24 -22`, 3),
      ),
    ],
    { gap: 3 },
  )
}

/**
 * Details are cut in final coordinates after the parts are in place. In the haunted house the
 * overlapping walls and roofs are fused first, so that no wall covers a window. The castle's tower
 * is moved to x 0.6 and then gets its window at x 0.6, and `both` mirrors tower and roof to the
 * left. The fence has pickets 0.22 wide every 0.38, leaving 0.16 between them. The lantern's
 * flame, from y -8 to 28, fits inside the opening from -14 to 34. The full moon's craters are
 * holes of different sizes, set off centre.
 */
export const SCENE = [
  design('hwHauntedHouse', 'Haunted house', 'haunted house, spooky house', () => [
    fused(
      k`-34 58 c, -30 -2 c, 22 -2 c, 26 58 c`,
      k`-48 4 c, -10 -32 c, 14 -28 c, 32 4 c`,
      k`4 0 c, 6 -44 c, 34 -40 c, 30 0 c, 36 58 c, 16 58 c`,
      k`-4 -38 c, 20 -76 c, 26 -76 c, 44 -34 c`,
      k`-31 -4 c, -30 -36 c, -19 -36 c, -20 -10 c`,
      k`-60 54 c, 60 54 c, 60 60 c, -60 60 c`,
    ).holed(
      k`-10 50 c, -9 32 c, -1 24, 7 32 c, 8 50 c`,
      k`-25 22 c, -24 8 c, -13 8 c, -14 22 c`,
      k`14 22 c, 13 8 c, 24 8 c, 25 22 c`,
      k`14 -14 c, 14 -28 c, 25 -26 c, 24 -12 c`,
    ),
    half`0 -3, 3 -8 c, 6 -2 c, 14 -7, 23 2 c, 13 1, 8 7 c, 0 10 c`.at(-40, -50),
  ]),
  figure('hwCastle', 'Haunted castle', () => [
    rect(0.4, 0.36)
      .notched(0, { shape: 'square', count: 3, width: 0.5, depth: 0.12 })
      .at(0, 0.5)
      .holed(k`-0.14 0.76, -0.14 0.5, 0 0.36, 0.14 0.5, 0.14 0.76`),
    both(
      rect(0.2, 0.6).at(0.6, 0.26).holed(rect(0.055, 0.12).at(0.6, 0)),
      triangle(0.3, 0.26).at(0.6, -0.56),
    ),
    smallBat(0.3).at(0, -0.36),
  ]),
  figure('hwDeadTree', 'Dead tree', () => [
    k`-0.12 0.9, -0.1 0.2, -0.16 -0.1, -0.5 -0.3, -0.9 -0.34, -0.56 -0.44, -0.7 -0.8, -0.42 -0.46,
      -0.08 -0.26, 0 -0.56, -0.1 -0.95, 0.14 -0.6, 0.14 -0.26, 0.46 -0.5, 0.5 -0.9, 0.6 -0.54, 0.92 -0.6,
      0.6 -0.36, 0.24 -0.02, 0.14 0.2, 0.2 0.9`,
    k`-0.5 0.95, -0.3 0.84, 0.36 0.84, 0.56 0.95`,
  ]),
  figure('hwFence', 'Picket fence', () => [
    placed(rect(0.11, 0.78).chamfered(0.09, 0, 1), k`-0.76 0.1, -0.38 0.1, 0 0.1, 0.38 0.1, 0.76 0.1`),
    rect(0.95, 0.07).at(0, -0.12),
    rect(0.95, 0.07).at(0, 0.46),
  ]),
  design(
    'hwMoonBats',
    'Bats across the full moon',
    'bats, full moon, halloween, night, flying',
    batsOverMoon,
  ),
  design(
    'hwCrescentCat',
    'Cat sitting in a crescent moon',
    'cat, crescent moon, halloween, night, sitting',
    catInMoon,
  ),
  figure('hwCandle', 'Candle', () => [
    k`-0.26 0.76, -0.26 -0.2, -0.1 -0.28, 0.04 -0.14, 0.1 -0.28, 0.26 -0.2, 0.26 0.76`,
    flame(0.3).at(0, -0.64),
    rect(0.5, 0.08).chamfered(0.03).at(0, 0.84),
  ]),
  design('hwLanternHung', 'Lantern', 'lantern, light, hanging', () => [
    stroke(6, k`-18 -40, -12 -58, 0 -64, 12 -58, 18 -40`),
    k`-26 -40 c, 26 -40 c, 36 -26 c, -36 -26 c`,
    k`-30 -22 c, 30 -22 c, 34 42 c, -34 42 c`.holed(k`-21 -14 c, 21 -14 c, 24 34 c, -24 34 c`),
    half`0 -8 c, 10 8, 11 20, 0 28`,
    box(-40, 46, 40, 58, 4),
  ]),
  figure('hwScarecrowHw', 'Scarecrow', () => scarecrow()),
  figure('hwFullMoon', 'Full moon', { soft: true, regular: true }, () =>
    disc(S, 26).holed(
      disc(0.22, 9).at(-0.34, -0.3),
      disc(0.3, 10).at(0.3, 0.1),
      disc(0.17, 8).at(-0.14, 0.46),
    ),
  ),
]
