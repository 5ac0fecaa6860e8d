// Magic things of straight edges.
import { both, k, paned, star, strip } from '../../../drawing'

/**
 * The cone ends at y = -16 and the brim starts at -12, so a gap of 4 parts them.
 */
export const hat = () => [
  paned(k`-34 -16, -12 -84, 14 -104, 46 -88, 16 -76, 34 -16`, star(5, 11, 4.8).at(0, -42)),
  k`-60 -6, -40 -12, 40 -12, 60 -6, 40 0, -40 0`.straight(),
]

/**
 * The stopper ends 4 above the neck, at -82 against -78.
 */
export const potion = () => [
  paned(
    k`-10 -78, 10 -78, 10 -58, 28 -38, 28 -14, 16 0, -16 0, -28 -14, -28 -38, -10 -58`,
    k`-20 -32, 20 -28, 20 -16, 12 -8, -12 -8, -20 -16`,
  ),
  k`-8 -82, -10 -94, 10 -94, 8 -82`.straight(),
]

/** It stands on its foot, its light on the left. */
const crystal = (high: number, half: number) =>
  paned(
    k`${-half} 0, ${-half} ${-0.72 * high}, 0 ${-high}, ${half} ${-0.72 * high}, ${half} 0`,
    k`${3.4 - half} -4, ${3.4 - half} ${-0.6 * high}, -1.4 ${-0.7 * high}, -1.4 -4`,
  )

/**
 * Each crystal has the middle of its foot at the origin, so the outer two turn about their feet
 * and lean outwards by 24 degrees. At height 104 the shoulders are at about -74.9.
 */
export const crystals = () => [
  crystal(104, 13),
  crystal(70, 11).at(-30, 0, -24),
  crystal(74, 11).at(30, 0, 24),
]

/** Written pages on their cover. */
export const book = () => {
  // The right page only. It starts at x = 2, which leaves 4 for the fold once it is mirrored.
  const page = k`2 -42, 14 -52, 34 -55, 54 -50, 54 -10, 34 -15, 14 -12, 2 -3`
  // Three lines of writing, 11 apart, that follow the curve of the page; the last starts at y =
  // -18.
  const lines = [0, 11, 22].map((down) =>
    strip(3.2, k`11 ${-40 + down}, 33 ${-45 + down}, 46 ${-42.6 + down}`),
  )
  // The lines are passed as panes of the page, so mirroring carries them to the left page too.
  return [
    ...both(paned(page, lines)),
    k`-60 -44, -57 -44, -57 -5, -34 -11, -14 -8, 0 2, 14 -8, 34 -11, 57 -5, 57 -44, 60 -44, 62 3, 36 -2, 16 1, 4 9, -4 9, -16 1,
      -36 -2, -62 3`.straight(),
    star(8, 20, 10).at(0, -78).straight(),
  ]
}
