// Magic things of straight edges.
import { k, paned, star } from '../../../drawing'

export const hat = () => [
  paned(k`-34 -16, -12 -84, 14 -104, 46 -88, 16 -76, 34 -16`, star(5, 11, 4.8).at(0, -42)),
  k`-60 -6, -40 -12, 40 -12, 60 -6, 40 0, -40 0`.straight(),
]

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

export const crystals = () => [
  crystal(104, 13),
  crystal(70, 11).at(-30, 0, -24),
  crystal(74, 11).at(30, 0, 24),
]

export const book = () => [
  paned(
    k`0 -44, 30 -56, 58 -50, 58 -8, 30 -14, 0 0, -30 -14, -58 -8, -58 -50, -30 -56`,
    k`6 -40, 30 -49, 51 -44, 51 -16, 30 -21, 6 -11`,
    k`-6 -40, -30 -49, -51 -44, -51 -16, -30 -21, -6 -11`,
  ),
  star(8, 22, 11.4).at(0, -76).straight(),
]
