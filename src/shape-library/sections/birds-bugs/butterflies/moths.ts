// Moths: thicker bodies, feathered or plain feelers.
import { disc, half, k, placed, slot } from '../../../drawing'
import { winged } from '../../../kits/butterflies'

/**
 * Used by luna and tiger; the other moths write their own first points. It is broader than the
 * head of the butterflies, 6 against 4.6 at the shoulder, and starts lower, at y -36. There is no
 * helper for the abdomen here: an outline spells out its own down to x 0.
 */
const HEAD = k`0 -36, 3 -34.5, 4.4 -30, 6 -25`

/** Long streamers behind. */
export const luna = () =>
  winged(
    half`${HEAD}, 20 -38, 38 -44.5, 56 -43 c, 52 -31, 46 -19, 39 -9 c, 38 -4 c, 43 5, 41 17, 33 28, 27 40,
      27 54, 33 66, 41 75, 39 82, 30 80, 20 68, 15 52, 13 38, 11 26, 6 14 c, 5 22, 3 30, 0 34`,
    {
      feelers: 'feathers',
      eyes: [
        [32, -28, 4.4, 1.8],
        [25, 10, 4.8, 2],
      ],
    },
  )

/** The largest, with tips like heads of snakes. */
export const atlas = () =>
  winged(
    half`0 -34, 3.6 -32, 5 -27, 7 -22, 20 -37, 42 -52, 60 -58, 73 -55, 75.5 -44 c, 65 -43, 57 -33, 53 -17,
      49 -7 c, 48 -2 c, 57 12, 55 30, 43 44, 28 48, 14 40, 7 16 c, 6.4 28, 4 38, 0 43`,
    {
      feelers: 'feathers',
      marks: [
        k`34 -36 c, 45 -34 c, 37 -23 c`,
        k`30 10 c, 41 14 c, 31 23 c`,
        slot(k`14 -20, 26 -12, 48 -15`, 2.6),
        slot(k`14 30, 28 34, 47 26`, 2.6),
      ],
    },
  )

/** Narrow wings and a thick striped body. */
export const hawk = () =>
  winged(
    half`0 -36, 5 -34, 8 -28, 10 -22, 28 -31, 50 -38, 68.5 -40.5 c, 57 -27, 40 -12, 29 -3, 25 0 c, 25 5 c,
      35 10, 31 20, 19 22, 10 15 c, 10 24, 8 35, 4 43, 0 46`,
    {
      feelers: 'plain',
      marks: [k`22 -22, 40 -30, 54 -33, 44 -22, 30 -11`],
      belts: [slot(k`-5.6 22, 0 23.4, 5.6 22`, 2.4), slot(k`-4.6 30, 0 31.4, 4.6 30`, 2.4)],
    },
  )

/**
 * The four patches lie on the fore wing, above the notch at y -2 to 3, and the three discs on the
 * hind wing, at y 10 to 25. placed returns a list, which stays nested among the marks.
 */
export const tiger = () =>
  winged(
    half`${HEAD}, 18 -37, 38 -46, 52 -45, 60 -36, 54 -21, 44 -8, 38 -2 c, 37 3 c, 45 10, 43 23, 33 33, 19 36,
      12 27, 8 8 c, 5.4 22, 4 32, 0 37`,
    {
      feelers: 'plain',
      marks: [
        k`13 -26, 24 -36, 30 -35, 25 -25, 16 -17`,
        k`35 -39, 46 -41, 47 -34, 37 -29, 33 -33`,
        k`50 -30, 53 -32, 49 -20, 42 -14, 40 -22`,
        k`20 -12, 32 -24, 36 -20, 30 -8, 21 -5`,
        placed(disc(3.2, 16), k`34 13, 22 10, 24 25`),
      ],
    },
  )

/**
 * Its marks are lines of width 2.8, not patches: two slanting ones across the fore wing and one
 * across the hind wing. They end short of the wing's edge, so no line splits a wing.
 */
export const silk = () =>
  winged(
    half`0 -34, 4.6 -32, 6.6 -26, 8 -21, 22 -34, 44 -42, 55 -42, 62.5 -36 c, 54 -30, 50 -18, 43 -6 c, 42 -1 c,
      47 8, 43 24, 31 36, 17 38, 10 28, 8 12 c, 8 22, 5 31, 0 35`,
    {
      feelers: 'feathers',
      marks: [slot(k`18 -25, 28 -8`, 2.8), slot(k`32 -34, 42 -12`, 2.8), slot(k`15 22, 40 12`, 2.8)],
    },
  )

/** An eye on every wing. */
export const emperor = () =>
  winged(
    half`0 -34, 4.4 -32, 6 -26, 7.4 -21, 20 -34, 40 -43, 54 -44, 63 -37, 61 -24, 55 -12, 48 -4 c, 47 1 c,
      55 10, 53 27, 42 41, 27 46, 14 39, 8 10 c, 6 26, 4.6 38, 0 44`,
    {
      feelers: 'feathers',
      eyes: [
        [38, -25, 7, 3.2],
        [31, 19, 7.5, 3.4],
      ],
    },
  )
