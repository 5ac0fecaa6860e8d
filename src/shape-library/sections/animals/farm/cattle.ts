// Cattle. They face right and stand on the line y = 0; heads are drawn about their eye.
import {
  both,
  crease,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  type Piece,
  stroke,
  taper,
} from '../../../drawing'
import { legAt } from '../../../kits/animals/legs'

/**
 * Legs are listed from the front top down to the hoof and up the back, with the hoof on y = 0.
 * Outlines below cut them by index, so keep the number and order of points.
 */
const FORE = k`5.4 -28, 4.4 -18, 3.4 -9, 4.8 -5, 6.4 0 c, -3.8 0 c, -3.4 -5, -3 -11, -3.8 -19, -5 -27`
const HIND = k`13 -34, 9 -26, 4 -19, 2.8 -10, 4.2 -5, 5.8 0 c, -4.2 0 c, -3.8 -5, -4 -12, -7 -18, -5.6 -25, -6 -32`
/**
 * The second leg loses its front top, so the line drops from the first leg's back straight to the
 * second one's shin.
 */
const FORELEGS = k`${legAt(FORE, 26)}, ${legAt(FORE, 12).nodes.slice(1)}`
/**
 * The first leg skips two points because the belly line has already come down to -20 -16, close to
 * its third point at -21 -19. The second skips three and joins lower still.
 */
const HINDLEGS = k`${legAt(HIND, -25).nodes.slice(2)}, ${legAt(HIND, -41).nodes.slice(3)}`
/**
 * It fills the gap between FORELEGS and HINDLEGS. The bull and the calf put their own belly points
 * there instead.
 */
const UDDER = k`4 -25, -6 -24, -11 -21, -13 -15, -16 -12, -18 -16, -20 -16`

/** From the buttock round a tail that hangs down to the croup. */
const TAIL = k`-47 -42, -48 -54, -51.6 -50, -52.6 -34, -51 -24, -51 -16, -56 -6 c, -61 -16, -57.4 -24, -58 -36,
  -57.6 -52,
  -53 -63, -44 -67`

/**
 * It takes over where TAIL ends, at -44 -67, and leads to the neck, which the cows that use it
 * draw for themselves.
 */
const BACK = k`-32 -66, -18 -64, 0 -63, 14 -65`

/** Looks out of the picture over its shoulder, drawn about the middle of its forehead. */
const COW_FACE =
  half`0 -13, 6 -14, 9 -13 c, 13 -18, 13 -26 c, 20 -20, 19 -12, 15 -9 c, 24 -13, 35 -8 c, 31 1, 22 2, 15 -1 c,
  13 8, 13 14, 17 20, 17 28, 11 34, 0 35`.holed(both(dot(8, 3, 2.3, 2.6)), both(dot(7, 24, 2.2, 3, -15)))

/** The body passes behind the head. */
const COW = k`${FORELEGS}, ${UDDER}, ${HINDLEGS}, ${TAIL}, ${BACK}, 30 -70, 48 -68, 53 -54, 44 -40, 34 -29`
/**
 * The face comes first because earlier layers lie in front, and the gap of 3.6 parts it from the
 * body.
 */
const cowWith = (body: Piece): Piece[] => layered([COW_FACE.at(48, -70), body], { gap: 3.6 })

export const cow = (): Piece[] => cowWith(COW)

/**
 * The patches are cut from the body before the face is laid over it, so they are written in the
 * body's coordinates.
 */
export const holstein = (): Piece[] =>
  cowWith(
    COW.holed(
      k`20 -59, 23 -50, 29 -42, 28 -34, 20 -31, 13 -36, 14 -46, 11 -55`,
      k`2 -57, 4 -47, -2 -37, -11 -30, -20 -34, -18 -43, -23 -52, -13 -58`,
      k`-32 -60, -30 -50, -33 -42, -40 -37, -43 -46, -42 -56, -38 -61`,
    ),
  )

/** From the side, its muzzle in the grass. */
export const cowGrazing = (): Piece[] => {
  // Head pieces and the eye and nostril holes all go through this one placement, so the head can
  // be moved or tilted as a whole. The patches belong to the body and skip it.
  const onNeck = (piece: Piece) => piece.at(63, -36, 52, 1.08)
  // These are drawn about the head's own origin, with the eye at 3 -1.
  const head = [
    k`-16 -8, -6 -11, 6 -9, 20 -6, 29 -6, 33 0, 33 9, 27 14, 15 12, 3 16, -9 17, -18 10`,
    k`-10 -4, -17 -9, -25 -13, -32 -11 c, -28 -3, -20 2, -12 4`,
    stroke(taper(7.4, 4), k`-4 -6, -2 -14, -5 -21, -12 -25`),
  ]
  const body = k`${FORELEGS}, ${UDDER}, ${HINDLEGS}, ${TAIL}, ${BACK}, 28 -67, 42 -62, 54 -52, 62 -40, 54 -20, 44 -21,
    38 -22, 34 -26`
  return [
    fused(body, head.map(onNeck)).holed(
      [dot(3, -1, 2.4), dot(26, 2, 2, 2.4)].map(onNeck),
      k`19 -58, 26 -50, 27 -40, 19 -33, 10 -36, 9 -46, 4 -53, 9 -58`,
      k`-14 -57, -7 -50, -11 -42, -17 -34, -27 -36, -29 -45, -35 -52, -28 -59`,
    ),
    k`88 0 c, 92 -6, 91 -14 c, 96 -10, 98 -6 c, 100 -13, 106 -18 c, 105 -10, 106 -6 c, 110 -9, 115 -9 c, 111 -4,
      110 0 c`,
  ]
}

/**
 * No standing leg is reused here: the folded legs are part of the outline, and two creases mark
 * them off from the body.
 */
export const cowLying = (): Piece[] =>
  layered(
    [
      COW_FACE.at(46, -58),
      k`40 -30, 43 -20, 54 -16, 64 -11, 65 0 c, 40 0, 0 0, -40 0, -52 -1, -60 -1, -67 -3 c, -66 -12 c, -60 -11, -57 -16,
        -59 -30, -54 -44, -42 -51, -26 -50, 0 -49, 14 -52, 28 -58, 46 -56, 50 -44`.holed(
        crease(k`-12 -6, -17 -20, -32 -27, -46 -20`, 4),
        crease(k`54 -7, 38 -8, 26 -12, 20 -20`, 4),
      ),
    ],
    { gap: 3.8 },
  )

/** A large head without horns, on long legs. */
export const calf = (): Piece => {
  // The calf shares the cow's leg points, so a change to FORE or HIND alters it as well.
  const fore = (x: number) => legAt(FORE, x, { tall: 1.28, wide: 0.95 })
  const hind = (x: number) => legAt(HIND, x, { tall: 1.2, wide: 0.95 })
  // The head is drawn about its own origin and set at 30 -73, and the nostril repeats that
  // placement. The eye at 31 -74 is already in final coordinates. Moving the head means changing
  // all three.
  return k`${fore(16)}, ${fore(2).nodes.slice(1)}, -4 -31, -10 -32, ${hind(-20).nodes.slice(1)},
    ${hind(-35).nodes.slice(3)}, -42 -46, -44 -50, -47 -40, -49 -30 c, -53.6 -38, -51.6 -50, -46 -58, -38 -61,
    -24 -60, -8 -59, 2 -62, ${k`-17 -1 c, -24 2, -34 0 c, -30 -9, -14 -11 c, -11 -17, -3 -18, 5 -13, 11 -6, 17 -2,
    23 0, 27 5, 26 13, 20 17, 12 16, 4 16, -5 21`.at(30, -73, 0, 1.08)}, 24 -42, 21 -34`.holed(
    dot(31, -74, 2.8, 2.6),
    dot(22.6, 6, 1.5, 2, -20).at(30, -73, 0, 1.08),
    k`2 -55, 5 -47, -2 -39, -10 -38, -13 -46, -10 -54`,
    k`-26 -56, -24 -49, -28 -42, -35 -42, -38 -49, -35 -56`,
  )
}

/** It lowers its horns before a hump. */
export const bull = (): Piece[] => {
  // The eyes and nostrils are cut before the face is placed, so they travel with it.
  const face =
    half`0 -12, 7 -13, 12 -16, 22 -18, 30 -26, 32 -36 c, 39 -26, 36 -13, 26 -7, 16 -5 c, 24 -5, 32 0 c, 27 7, 20 6,
      15 3 c,
    13 10, 13 16, 16 22, 15 30, 10 35, 0 36`.holed(
      both(dot(8, 4, 2.6, 2.2, 20)),
      both(dot(7, 25, 2.2, 3, -15)),
    )
  // The legs and tail are the cow's, but the belly points replace the udder and the back climbs to
  // -84 for the hump, where the cow's stays near -65.
  const body = k`${FORELEGS}, 4 -24, -8 -25, -14 -28, -18 -20, -21 -18, ${HINDLEGS}, ${TAIL}, -34 -67, -20 -66,
    -8 -70, 4 -79,
    18 -84, 34 -82, 48 -74, 56 -60, 52 -42, 42 -28, 34 -24`
  return layered([face.at(50, -62), body], { gap: 3.6 })
}

export const bullCharging = (): Piece => {
  // A horn narrows from 11 at share 0 to 4 at share 1. Both start inside the head, so their thick
  // ends vanish when fused.
  const horn = (way: Piece) => stroke((share) => 11 - 7 * share, way)
  return fused(
    k`40 -62, 50 -57, 60 -47, 67 -34, 72 -22, 73 -14, 66 -9, 58 -11, 50 -17, 43 -20, 38 -22, 42 -15, 44 -10,
      37 -3, 30 0, 27 -5 c, 33 -10, 30 -16, 24 -22, 16 -26, 10 -16, 2 -4, -6 1, -9 -4 c, -2 -12, 2 -22,
      -2 -30, -14 -32, -24 -32, -26 -22, -22 -12, -18 -4, -18 0 c, -28 0 c, -32 -10, -38 -20, -42 -24,
      -50 -14, -60 -4, -66 -2 c, -70 -8 c, -62 -18, -54 -28, -52 -38, -54 -50, -46 -61, -32 -64, -14 -62,
      2 -70, 20 -76, 32 -70`,
    horn(k`46 -54, 57 -61, 69 -61, 77 -70`),
    horn(k`42 -58, 47 -69, 57 -75, 62 -86`),
    stroke(4.4, k`-48 -56, -62 -62, -68 -76, -80 -84`),
    k`-78 -80, -86 -80, -95 -88 c, -88 -92, -80 -90`,
  ).holed(dot(56, -38, 2.6, 2, 50))
}

/** Its hair hangs over its eyes. */
export const highland = (): Piece => {
  // Six points, again cut by index below.
  const leg = k`6 -17, 6 -8, 8 0 c, -5 0 c, -5 -8, -5 -16`
  // The belly hair replaces leg tops. The second leg loses its last point and the hair starts at 6
  // -17. It ends at -21 -17, just where the first hind leg's dropped top would be (6 - 27 = -21).
  // Moving either leg means moving that end of the fringe.
  return k`${leg.at(26, 0)}, ${leg.at(11, 0).nodes.slice(1, 5)}, 6 -17 c, ${fringe(
    k`6 -17,
    -21 -17`,
    4,
    7,
    {
      lean: 0.1,
      belly: 0.7,
    },
  )}, -21 -17 c, ${leg.at(-27, 0).nodes.slice(1)}, ${leg.at(-42, 0).nodes.slice(1)}, -50 -30, -51 -46,
    -54 -36, -55 -22, -52 -8 c, -57 -12, -62 -10 c, -62 -30, -59 -48, -54 -58, -46 -63, -34 -65, -16 -62.5,
    4 -63, 16 -66, 25 -69 c, 14 -74, 9 -84, 13 -98 c, 17 -86, 25 -79, 38 -79 c, 46 -83, 54 -79 c, 66 -79,
    74 -86, 77 -98 c, 82 -84, 74 -72, 59 -70 c, 62 -62, 61 -54 c, 66 -50, 71 -47 c, 73 -41, 69 -36, 61 -36,
    56 -38 c, 54 -30 c, 50 -36, 46 -27 c, 42 -34, 38 -24 c, 36 -28 c`
}

export const jersey = (): Piece[] => {
  // The bell lies between face and body in the layers, so it hangs in front of the chest and
  // behind the chin.
  const bell = k`-4 -10 c, 4 -10 c, 6 0, 9 7 c, 4 7.6, 3.4 12, -3.4 12, -4 7.6, -9 7 c, -6 0`.at(48, -24)
  return layered([COW_FACE.at(48, -70), bell, COW], { gap: 3.6 })
}

/**
 * Unlike COW_FACE, this stands with its chin near y = 0. The dots are written out for both sides,
 * so the nostrils' tilt changes sign with x.
 */
export const cowFace = (): Piece =>
  half`0 -60, 7 -61, 10 -58 c, 14 -63, 16 -69, 14 -76 c, 22 -70, 22 -60, 17 -53 c, 26 -57, 36 -56, 42 -50 c,
    37 -42, 27 -39, 18 -42 c, 16 -34, 14 -26, 18 -20, 19 -11, 15 -3, 7 1, 0 1`.holed(
    dot(8.5, -42, 2.6),
    dot(-8.5, -42, 2.6),
    dot(7, -11.5, 2, 2.8, -15),
    dot(-7, -11.5, 2, 2.8, 15),
  )

/**
 * The single dot at x = 0 sits on the middle line and needs no partner.
 */
export const bullFace = (): Piece =>
  half`0 -60, 5 -58, 8 -62, 13 -59 c, 24 -60, 36 -66, 38 -82 c, 50 -68, 44 -50, 26 -46 c, 30 -44, 40 -41,
    42 -33 c, 34 -29, 26 -33, 20 -37 c, 19 -28, 15 -22, 17 -16, 18 -7, 16 3, 9 9, 0 10.5`.holed(
    dot(9.5, -38, 2.6),
    dot(-9.5, -38, 2.6),
    dot(7.5, -13, 2, 2.8, -15),
    dot(-7.5, -13, 2, 2.8, 15),
    dot(0, -0.2, 2.8),
  )
