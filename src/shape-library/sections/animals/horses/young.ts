// Foals and ponies: large heads, short bodies. They face right and stand on the line y = 0.
import { fringe, k, type Piece, slot } from '../../../drawing'
import { FOAL_HEAD, FORE, HEAD, HIND, headAt, leg, legScaled } from '../../../kits/animals/horse-rig'

/** Full locks that fall back. */
const locks = (crest: Piece, count: number, height: number) =>
  fringe(crest, count, height, { lean: 0.5, belly: 0.65 })

/** The body of a foal on long legs; its far legs stand so far behind the near ones. */
export const foal = (wide = 1.1, apart = 10): Piece => {
  const [fore, hind] = [FORE, HIND].map((each) => legScaled(each, wide))
  const head = headAt(FOAL_HEAD, 22, -79, 18, 1.14)
  return k`${head.under}, 24 -58, 25 -52, 24 -44, ${leg(fore, 15, -36, [-3, 0, 3]).slice(2, 18)},
    ${leg(fore, 15 - apart, -36, [4, 0, -4]).slice(2, 19)}, -1 -33, -6 -34,
    ${leg(hind, -9, -38, [-4, 0, 4]).slice(2, 16)}, ${leg(hind, -9 - apart, -38, [3, 0, -3]).slice(3, 19)},
    -24 -46, -28 -45, -34 -38, -37 -28 c, -39 -34, -42 -33 c, -39 -46, -33 -54, -25 -58, -12 -57, 0 -56,
    8 -58, ${locks(k`8 -58, 13 -65, 17 -73, 21 -79`, 4, 4)}, ${head.top}`.holed(head.eye)
}

export const foalStanding = () => foal()

/** A round belly, short legs and hair to the ground. */
export const shetland = (): Piece => {
  const fore = legScaled(FORE, 1.4, 0.78)
  const hind = legScaled(HIND, 1.3, 0.78)
  const head = headAt(HEAD, 34, -70, 46, 1.46)
  return k`${head.under.nodes.slice(0, 6)}, 36 -46, 36 -39, 32 -31, ${leg(fore, 22, -28).slice(3, 18)},
    ${leg(fore, 9, -28).slice(3, 18)}, 2 -17, -6 -17, ${leg(hind, -13, -29.6).slice(4, 15)},
    ${leg(hind, -27, -29.6).slice(4, 17)}, -42 -28, -44 -32, -46 -18, -44 -2 c, -48 -5, -52 -1 c, -56 -4,
    -61 -3 c, -62 -24, -58 -42, -49 -51, -38 -54, -22 -51.4, -6 -50, 4 -51, ${locks(
      k`4 -51, 12 -59, 20 -67, 30 -74`,
      4,
      9,
    )}, ${head.top}`.holed(head.eye)
}

/** For the nursery: a head as long as its legs. */
export const cuteFoal = (): Piece => {
  const [fore, hind] = [FORE, HIND].map((each) => legScaled(each, 1.25, 0.9))
  const head = headAt(FOAL_HEAD, 6, -72, 8, 1.5)
  return k`${head.under}, 15 -46, 18 -38, ${leg(fore, 12, -32.4, [-6, 0, 6]).slice(2, 18)},
    ${leg(fore, 0, -32.4, [5, 0, -5]).slice(2, 19)}, -6 -28, ${leg(hind, -9, -34.2, [-4, 0, 4]).slice(3, 16)},
    ${leg(hind, -21, -34.2, [5, 0, -5]).slice(3, 19)}, -36 -42, -42 -38, -47 -28 c, -50 -34, -56 -34 c,
    -54 -46, -47 -55, -37 -58, -24 -57, -12 -56, -8 -58, ${locks(k`-8 -58, -5 -64, -1 -69, 5 -74`, 3, 6)},
    ${head.top}`.holed(head.eye)
}

export const cutePony = (): Piece => {
  const fore = legScaled(FORE, 1.6, 0.66)
  const hind = legScaled(HIND, 1.5, 0.66)
  const head = headAt(FOAL_HEAD, 8, -68, 10, 1.6)
  return k`${head.under}, 19 -38, 21 -30, ${leg(fore, 15, -23.8).slice(3, 18)},
    ${leg(fore, 1, -23.8).slice(3, 18)}, -6 -14, ${leg(hind, -10, -25.1).slice(4, 15)},
    ${leg(hind, -25, -25.1).slice(4, 17)}, -41 -28, -44 -26, -47 -14, -46 -2 c, -52 -6, -58 -3 c, -61 -10,
    -67 -10 c, -66 -30, -58 -46, -46 -51, -34 -52, -18 -49, -8 -50, ${locks(
      k`-8 -50, -6 -58, -2 -65, 6 -71`,
      3,
      9,
    )}, ${head.top}`.holed(head.eye)
}

export const cuteFoalLying = (): Piece => {
  const head = headAt(FOAL_HEAD, 4, -54, 10, 1.5)
  return k`${head.under}, 14 -28, 16 -18, 20 -13, 32 -13, 41 -10, 47 -8, 50 0 c, 41 0 c, 34 -3, 4 0 c, 0 -5,
    -8 -6, -13 0 c, -30 0, -42 -1, -53 -3 c, -52 -8, -60 -12 c, -52 -18, -45 -28, -36 -35, -24 -38, -14 -38,
    -10 -40, ${locks(k`-10 -40, -7 -46, -3 -51, 3 -56`, 3, 6)}, ${head.top}`.holed(
    head.eye,
    slot(k`-10 -10, -16 -17, -25 -19, -32 -13`),
  )
}
