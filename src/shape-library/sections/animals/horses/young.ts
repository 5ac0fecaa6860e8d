// Foals and ponies: large heads, short bodies. They face right and stand on the line y = 0.
import { crease, dot, fringe, k, type Piece } from '../../../drawing'
import { FOAL_HEAD, FORE, HEAD, HIND, headAt, leg, legScaled } from '../../../kits/animals/horse-rig'
import { legAt } from '../../../kits/animals/legs'
import { wool } from '../../../kits/animals/wool'

/** Full locks that fall back. */
const locks = (crest: Piece, count: number, height: number) =>
  fringe(crest, count, height, { lean: 0.5, belly: 0.8 })

/** The body of a foal on long legs; its far legs stand so far behind the near ones. */
export const foal = (wide = 1.15, apart = 11): Piece => {
  const [fore, hind] = [FORE, HIND].map((each) => legScaled(each, wide, 1.22))
  const head = headAt(FOAL_HEAD, 21, -92, 26, 1.3)
  return k`${head.under}, 27 -68, 25 -60, 21 -52, ${leg(fore, 14, -44, [-4, 0, 4]).slice(2, 18)},
    ${leg(fore, 14 - apart, -44, [5, 0, -5]).slice(2, 19)}, -2 -41, -7 -42,
    ${leg(hind, -11, -46.4, [-5, 0, 5]).slice(2, 16)}, ${leg(hind, -11 - apart, -46.4, [4, 0, -4]).slice(3, 19)},
    -29 -54, -33 -54, -38 -47, -40 -37 c, -46 -40, -47 -50, -43 -60, -36 -66, -28 -68, -14 -66, -2 -66, 7 -69,
    ${locks(k`7 -69, 11 -77, 15 -84, 20 -92`, 3, 5)}, ${head.top}`.holed(head.eye)
}

export const foalStanding = () => foal()

/** A round belly, short stout legs, a heavy mane and a tail to the ground. */
export const shetland = (): Piece => {
  const fore = legScaled(FORE, 1.45, 0.95)
  const hind = legScaled(HIND, 1.35, 0.95)
  const head = headAt(HEAD, 34, -95, 42, 1.66)
  return k`${head.under.nodes.slice(0, 6)}, 39 -66, 40 -54, 36 -42, ${leg(fore, 24, -34.2).slice(2, 18)}, 17 -25,
    ${leg(fore, 8, -34.2).slice(2, 19)}, 0 -27, -9 -27, ${leg(hind, -14, -36.1).slice(2, 16)}, -26 -23,
    ${leg(hind, -30, -36.1).slice(3, 19)}, -46 -44, -50 -48, -53 -34, -52 -4 c, -58 -8, -63 -2 c, -72 -22, -71 -46, -62 -61,
    -48 -68, -30 -68, -12 -66, ${wool(k`-2 -67, 6 -83, 18 -95, 32 -99`, 4, 6.5)}, ${head.top.nodes.slice(1)}`.holed(
    head.eye,
    crease(k`27 -93, 21 -79, 16 -61`, 4.4),
  )
}

/** About its eye: from the poll over the ears and the muzzle to the throat. */
const CUTE_HEAD = k`-18 -19, -21 -26, -19 -35 c, -12 -31, -8 -24 c, -3 -29, 5 -34 c, 8 -27, 7 -20, 14 -13, 20 -4,
  29 2, 38 7,
  41 15, 37 22, 28 24 c, 17 20, 7 23, -5 25`
const CUTE_FEATURES = [dot(0, 0, 3.5, 4.3), dot(33, 13, 1.7, 2.3, -30)]
const STOUT = k`7 -24, 5 -11, 6.6 0 c, -5.4 0 c, -4.4 -11, -6 -22`
const STOUT_HIND = k`9 -26, 5 -17, 4.6 -9, 6.6 0 c, -5.4 0 c, -5.6 -9, -9 -16, -7 -24`

/** For the nursery: a head as long as its legs. */
export const cuteFoal = (): Piece =>
  k`${CUTE_HEAD.at(19, -76)}, 17 -46,
    17 -34, ${legAt(STOUT, 10, { tall: 1.2 })}, ${legAt(STOUT, -7, { tall: 1.2 }).nodes.slice(1, 5)},
    -13 -27, ${legAt(STOUT_HIND, -22, { tall: 1.2 }).nodes.slice(1)}, ${legAt(STOUT_HIND, -41, { tall: 1.2 }).nodes.slice(1)}, -50 -42,
    -54 -36, -57 -24 c, -65 -34, -64 -48, -54 -56, -40 -60, -26 -59, ${wool(k`-12 -60, -11 -77, -3 -92`, 3, 8)}`.holed(
    CUTE_FEATURES.map((piece) => piece.at(19, -76)),
  )

/** The same on sturdier legs, under a heavy mane. */
export const cutePony = (): Piece => {
  const build = { tall: 1.5, wide: 1.1 }
  return k`${CUTE_HEAD.at(22, -81)}, 24 -51, 24 -40, ${legAt(STOUT, 15, build).nodes.slice(1)},
    ${legAt(STOUT, -5, build).nodes.slice(1, 5)}, -14 -31, ${legAt(STOUT_HIND, -23, build).nodes.slice(1)},
    ${legAt(STOUT_HIND, -43, build).nodes.slice(1, 5)}, -52 -28, -54 -42, -59 -30, -58 -4 c, -67 -3, -77 -12 c, -82 -42, -73 -59,
    -58 -67, -40 -68, -24 -66, ${wool(k`-12 -65, -13 -81, -8 -93, 0 -101`, 3, 9)}`.holed(
    CUTE_FEATURES.map((piece) => piece.at(22, -81)),
    crease(k`3 -95, -3 -81, -3 -65`, 4.4),
  )
}

/** Its legs are folded under it. */
export const cuteFoalLying = (): Piece => {
  const head = headAt(FOAL_HEAD, 22, -80, 22, 1.8)
  return k`${head.under}, 30 -44, 34 -30, 32 -17, 44 -14, 56 -13, 62 -6, 60 0 c, 44 0 c, 30 -4, 8 0 c, 2 -5, -6 -6,
    -12 0 c, -32 0,
    -46 -1, -58 -3, -72 -1 c, -75 -14, -66 -22 c, -56 -28, -50 -36, -40 -42, -24 -43, -6 -42, 2 -45,
    ${wool(k`3 -46, 10 -64, 20 -78`, 3, 7)}, ${head.top}`.holed(
    head.eye,
    crease(k`-10 -9, -16 -20, -28 -24, -38 -16`, 4.6),
  )
}
