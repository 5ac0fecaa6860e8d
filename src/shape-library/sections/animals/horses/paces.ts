// Horses without a rider. They face right and stand on the line y = 0.
import { fringe, k, type Piece, slot } from '../../../drawing'
import { FORE, HEAD, HIND, headAt, leg, TOPLINE } from '../../../kits/animals/horse-rig'

/** Locks that get smaller towards the poll. */
const mane = (crest: Piece, locks: number, height: number, lean: number) =>
  fringe(crest, locks, (i) => height - 0.5 * i, { lean, belly: 0.55 })

/**
 * Stands square: no leg gets angles, and the gaps between the legs are plain nodes such as 16.8
 * -25.
 */
export const standing = (): Piece => {
  // The mane's crest ends at 34 -88.5, level with this point and 3 behind it. Moving the head
  // therefore means moving the crest and the throat nodes too, or the neck gets a kink.
  const head = headAt(HEAD, 37, -88.5, 50)
  // One outline runs from under the head down the chest, round both fore legs, along the belly,
  // round both hind legs, through the tail and forward over back and mane to the top of the head.
  // The slices drop the leg nodes that would lie inside the body, so they depend on the node order
  // and count of FORE and HIND.
  return k`${head.under.nodes.slice(0, 6)}, 38 -70, 38.5 -63, 38 -55, 34 -47,
    ${leg(FORE, 21.5, -36).slice(0, 18)}, 16.8 -25, ${leg(FORE, 11.5, -36).slice(2, 19)}, 2 -33, -7 -34.5,
    ${leg(HIND, -12, -38).slice(1, 16)}, -23.3 -23.5, ${leg(HIND, -22, -38).slice(3, 19)}, -35 -46, -38 -49,
    -41.5 -44, -43 -34, -43 -22, -40 -10 c, -45 -15, -49 -12 c, -52 -28, -51 -44, -47 -55, -40 -61, -34 -62.4,
    ${TOPLINE}, ${mane(k`15.5 -64.5, 21 -73, 27 -81, 34 -88.5`, 4, 6.4, 0.55)}, ${head.top}`.holed(head.eye)
}

export const galloping = (): Piece => {
  const head = headAt(HEAD, 46, -80, 36, 1.32)
  // The three angles pose a leg. A negative first one brings it forward and a positive one sends
  // it back: of the hind legs, -34 reaches under the belly and 42 pushes off behind.
  return k`${head.under.nodes.slice(0, 6)}, 47 -62, 42 -57, 38 -51, 32 -44,
    ${leg(FORE, 21.5, -36, [-48, 8, 5]).slice(0, 19)}, ${leg(FORE, 16, -37, [-20, 96, 30]).slice(2, 18)},
    4 -33, -6 -35, ${leg(HIND, -14, -38, [-34, -6, 6]).slice(2, 17)},
    ${leg(HIND, -22, -38, [42, 5, 26]).slice(4, 19)}, -35 -50, -44 -48, -56 -44, -66 -38 c, -62 -46,
    -72 -47 c, -65 -52, -70 -57 c, -58 -59, -46 -62, -37 -62.8, ${TOPLINE}, ${mane(
      k`15.5 -64.5, 26 -71, 35 -76.5, 43 -79.5`,
      4,
      6.6,
      0.62,
    )}, ${head.top}`.holed(head.eye)
}

export const cantering = (): Piece => {
  const head = headAt(HEAD, 38, -91, 44)
  // The eye is cut before the turn, so it turns along with the horse. The pivot -22 -38 is the
  // place of the second hind leg, so the forehand rises while the haunches hardly move.
  return k`${head.under.nodes.slice(0, 6)}, 40 -72, 40 -64, 39 -56, 33 -47,
    ${leg(FORE, 21.5, -36, [-62, 62, 25]).slice(0, 19)}, ${leg(FORE, 14, -37, [-16, 30, 20]).slice(2, 18)},
    3 -32, -6 -34, ${leg(HIND, -13, -38, [-26, -2, 10]).slice(2, 17)},
    ${leg(HIND, -22, -38, [26, 4, 22]).slice(3, 19)}, -35 -48, -42 -48, -50 -42, -58 -33 c, -56 -42,
    -65 -42 c, -62 -52, -52 -60, -40 -62.8, ${TOPLINE}, ${mane(
      k`15.5 -64.5, 22 -74, 28 -83, 35 -91`,
      4,
      6.6,
      0.6,
    )}, ${head.top}`
    .holed(head.eye)
    .turned(-6, -22, -38)
}

/** Its mane and tail have never been cut. */
export const mustang = (): Piece => {
  const head = headAt(HEAD, 43, -88, 34)
  // Calls fringe itself, because mane makes each lock shorter than the last: here three locks keep
  // a height of 14.
  return k`${head.under.nodes.slice(0, 6)}, 44 -69, 42 -61, 39 -53, 32 -45,
    ${leg(FORE, 21.5, -36, [-70, 40, 20]).slice(0, 19)}, ${leg(FORE, 16, -37, [-34, 92, 30]).slice(2, 18)},
    4 -33, -6 -35, ${leg(HIND, -14, -38, [-14, -12, 6]).slice(2, 17)},
    ${leg(HIND, -22, -38, [38, 5, 26]).slice(4, 19)}, -35 -50, -43 -52, -52 -46, -64 -44 c, -61 -52,
    -76 -53 c, -68 -59, -80 -66 c, -66 -68, -72 -77 c, -56 -74, -46 -67, -37 -63, ${TOPLINE},
    ${fringe(k`15.5 -64.5, 24 -73, 32 -81, 41 -88`, 3, 14, { lean: 0.7, belly: 0.5 })}, ${head.top}`.holed(
    head.eye,
  )
}

export const trotting = (): Piece => {
  const head = headAt(HEAD, 39, -87, 52)
  // Only one fore leg is folded, by 84; the other has no angles and carries the horse.
  return k`${head.under.nodes.slice(0, 6)}, 40 -69, 39.5 -62, 38.5 -55, 33 -46,
    ${leg(FORE, 21.5, -36, [-50, 84, 25]).slice(0, 19)}, ${leg(FORE, 9.5, -36).slice(1, 19)}, 0 -33, -7 -34.5,
    ${leg(HIND, -11, -38, [-26, -4, 4]).slice(1, 17)}, ${leg(HIND, -22, -38, [14, 4, -18]).slice(2, 19)},
    -36 -46, -40 -48, -46 -42, -52 -30 c, -52 -38, -59 -36 c, -58 -48, -50 -58, -39 -62.4, ${TOPLINE},
    ${mane(k`15.5 -64.5, 22 -72, 29 -80, 36 -87`, 4, 6.4, 0.58)}, ${head.top}`.holed(head.eye)
}

export const rearing = (): Piece => {
  const head = headAt(HEAD, 3, -117, 40)
  // The same turn serves forehand and back, so the two still meet the haunches. The hind legs stay
  // out of it and keep the ground.
  const lifted = (piece: Piece) => piece.turned(-48, -22, -38)
  const forehand = lifted(
    k`36 -52, 32 -45, ${leg(FORE, 21.5, -36, [-64, 100, 25]).slice(0, 19)},
      ${leg(FORE, 17, -37, [-14, 84, 25]).slice(2, 18)}, 4 -33, -6 -34`,
  )
  // The crest is typed in already lifted. Its usual start 15.5 -64.5 would turn to about -16.6
  // -83.6, close to the -14.6 -84 used here.
  return k`${head.under.nodes.slice(0, 6)}, 2 -98, 4 -92, ${forehand},
    ${leg(HIND, -10, -36, [-4, -30, 34]).slice(3, 17)}, ${leg(HIND, -22, -38, [2, -6, 4]).slice(3, 18)},
    -37 -36, -42 -34, -47 -24, -50 -8 c, -54 -14, -60 -10 c, -60 -26, -54 -40, -48 -47, -41 -56,
    ${lifted(TOPLINE).nodes.slice(1)}, ${mane(k`-14.6 -84, -12 -96, -7 -108, 0 -117`, 4, 6.6, 0.58)},
    ${head.top}`.holed(head.eye)
}

export const grazing = (): Piece => {
  const head = headAt(HEAD, 47, -35, 76)
  // TOPLINE and mane are left out, since both lead up to a raised neck. The back is written out
  // instead and falls from 18 -62 to 43 -41, where the lowered head takes over.
  return k`${head.under.nodes.slice(0, 6)}, 38 -30, 35 -35, 32 -42,
    ${leg(FORE, 21.5, -36, [-6, 0, 6]).slice(1, 18)}, 16 -25,
    ${leg(FORE, 11.5, -36, [8, 0, -8]).slice(2, 19)}, 2 -33, -7 -34.5, ${leg(HIND, -12, -38).slice(1, 16)},
    -23.3 -23.5, ${leg(HIND, -22, -38).slice(3, 19)}, -35 -46, -38 -49, -41.5 -44, -43 -34, -43 -22,
    -40 -10 c, -45 -15, -49 -12 c, -52 -28, -51 -44, -47 -55, -40 -61, -34 -62.4, -29.5 -62.6, -13 -61.8,
    1 -60.2, 10 -61.6, 18 -62, 27 -58, 36 -50, 43 -41, ${head.top}`.holed(head.eye)
}

export const lying = (): Piece => {
  const head = headAt(HEAD, 34, -64, 52)
  // The folded legs are plain nodes along the ground, without the leg rig. The slot cuts the curve
  // of the thigh into the body, which the outline alone cannot show.
  return k`${head.under.nodes.slice(0, 6)}, 36 -46, 37 -38, 37 -30, 34 -22, 33 -15, 42 -12, 52 -8, 60 -7,
    63 0 c, 55 0 c, 44 -3, 30 0, 10 0, 2 -4, -2 0 c, -30 0, -42 -1, -52 -3, -61 -1 c, -57 -6, -62 -10 c,
    -54 -14, -48 -20, -46 -28, -40 -35, -32 -38, -20 -38, -4 -36, 6 -37, 13 -40.5, ${mane(
      k`13 -40.5, 19 -49, 25 -57, 31 -64`,
      4,
      6.4,
      0.55,
    )}, ${head.top}`.holed(head.eye, slot(k`-8 -6, -14 -18, -26 -24, -36 -20`))
}
