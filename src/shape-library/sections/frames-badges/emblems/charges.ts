// Beasts and an oak, as they stand on shields and above helmets.
import { both, dot, fused, half, k, slot, smoothed, stroke, taper } from '../../../drawing'
import { HEAD, headAt } from '../../../kits/animals/horse-rig'

/** From the front, without a neck. */
export const stagCaboshed = () => {
  const antler = [
    stroke(taper(7.6, 5), k`7 -9, 18 -16, 31 -27, 37 -42, 33 -58`),
    stroke(taper(6, 4.2), k`14 -14, 8 -25, 9 -36`),
    stroke(taper(6, 4.2), k`29 -25, 42 -28, 50 -38`),
    stroke(taper(5.6, 4.2), k`35 -36, 24 -46, 21 -58`),
    stroke(taper(5.6, 4.2), k`37 -44, 46 -50, 49 -60`),
  ]
  return fused(
    half`0 -19, 7 -18, 10.6 -11, 12 -6 c, 20 -13, 30 -14, 36 -9 c, 30 -1, 20 3, 13 2 c, 12 10, 9 20, 9.6 26, 6 32, 0 33.4`,
    both(antler),
  ).holed(both(dot(8, 2, 2.2, 3, 20), dot(3.9, 26.6, 1.8)))
}

/** Wings, legs and tail spread, the head turned aside. */
export const eagleDisplayed = () => {
  const feathers = k`30 -60, 46 -55, 56 -41, 58 -25, 52 -10, 41 1`
  const wing = fused(
    k`4 -26 c, 14 -30, 20 -44, 30 -58, 37 -50, 44 -34, 42 -16, 34 -5, 20 0, 6 2 c`,
    [...feathers].map(({ x, y }) => stroke(taper(8, 9.4), k`18 -18, ${x} ${y}`)),
  )
  const leg = [
    stroke(taper(11, 5), k`7 12, 18 20, 25 27`),
    [k`34 25`, k`35 34`, k`26 38`].map((toe) => stroke(taper(4.6, 3.4), k`24 26, ${toe}`)),
  ].flat()
  const tail = [0, 22].map((degrees) => stroke(taper(8, 11), k`0 20, 0 55`).turned(-degrees, 0, 20))
  return smoothed(
    fused(
      half`0 -32, 7 -28, 13 -14, 14 0, 11 14, 5 28, 0 32`,
      both(wing, leg, tail[1]),
      tail[0],
      k`7 -24, 8 -36, 4 -46, -4 -50, -11 -47, -16 -44, -22 -37 c, -18 -35.6, -13 -37.6 c, -9 -35, -8 -29, -7 -22`,
    ),
    0.8,
  ).holed(dot(-7, -43, 2.1))
}

/** Cut off straight, with a flowing mane. */
export const horseHead = () => {
  const head = headAt(HEAD, 0, 0, 54, 2.5)
  return k`${head.under.nodes.slice(0, -1)}, 0 34, 1 46, 6 58, 12 70 c, -46 70 c, -43 62, -56 60, -62 64 c, -56 54, -50 46 c, -58 44,
    -64 47 c, -56 36, -45 30 c, -52 26, -58 28 c, -48 16, -34 12 c, -40 7, -46 7 c, -34 -2, -22 -3 c, -24 -8, -28 -10 c,
    -16 -12, -6 -8, ${head.top.nodes.slice(1)}`.holed(
    head.eye,
    head.nostril,
    slot(k`-6 4, -20 18, -29 38, -32 60`, 2.8),
  )
}

/** Torn out of the ground with its roots. */
export const oakTree = () =>
  half`0 -58, 10 -58, 15 -50 c, 26 -54, 33 -44, 28 -36 c, 40 -36, 43 -24, 34 -18 c, 40 -10, 32 -1, 22 -4 c,
    18 4, 9 4, 7 -1 c, 6.4 12, 8 24, 14 31, 23 33, 33 41 c, 22 40, 15 39 c, 17 45, 23 52 c, 12 48, 6 41 c, 4 50, 0 58 c`.holed(
    both(slot(k`6 -12, 14 -18, 20 -28`, 2.6)),
    slot(k`0 -8, 0 -38`, 2.6),
  )
