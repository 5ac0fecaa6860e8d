// Where pets sleep and eat, and what they wear.
import { angleVector } from '../../../../shared/geometry/angle'
import { box, dot, fused, half, k, layered, type Piece, slot, stroke } from '../../../drawing'
import { pawMark } from '../../../kits/animals/paw-mark'
import { bone } from '../../../kits/bones'

/** Its roof is half a barrel. */
export const barrelKennel = (): Piece =>
  half`0 -80, 20 -77, 38 -64, 47 -44, 48 -34 c, 41 -34 c, 41 0 c, 0 0`.holed(
    slot(k`-37 -36, -30 -54, -16 -67, 0 -71, 16 -67, 30 -54, 37 -36`, 2.8),
    bone().at(0, -54, 0, 0.34),
    k`-15 -5 c, -15 -28, -9 -38, 0 -41, 9 -38, 15 -28, 15 -5 c`,
  )

/**
 * One half outline yields both bowls, joined by the low bridge at y -33. The paw marks are cuts
 * and so are placed twice, at 31 and -31.
 */
export const doubleBowl = (): Piece =>
  half`0 -33, 5 -33 c, 8 -41 c, 56 -41 c, 59 -36 c, 55 -34, 51 -14, 47 -11 c, 52 0 c, 0 0`.holed(
    slot(k`-42 -6.4, 42 -6.4`, 3),
    pawMark(31, -25, 0.9),
    pawMark(-31, -25, 0.9),
  )

export const puppyInBasket = (): Piece => {
  // Ten slits in two rows. Odd columns move 2 towards the middle in both rows, so the space
  // between the rows is 9 in even columns and 5 in odd ones, which gives the woven look.
  const weave = [-44, -22, 0, 22, 44].flatMap((x, i) => {
    const low = i % 2 ? 2 : 0
    return [box(x - 7, -30 + low, x + 7, -26 + low), box(x - 7, -17 - low, x + 7, -13 - low)]
  })
  return k`-62 -40 c, -32 -40 c, -30 -52, -22 -62, -10 -68, -6 -76, 0 -90, 12 -98, 26 -98, 37 -92, 43 -82,
    46 -77, 54 -76, 60 -72 c, 61 -65, 56 -58, 46 -56, 34 -54, 34 -46 c, 42 -50, 48 -46, 48 -40 c, 62 -40 c,
    62 -34 c, 59 -33, 54 -8, 48 0 c, -48 0 c, -54 -8, -59 -33, -62 -34 c`.holed(
    dot(31, -78, 3.2),
    slot(k`12 -90, 17 -78, 15 -66, 7 -61, 0 -68`, 2.8),
    weave,
  )
}

export const petBed = (): Piece =>
  half`0 -44, 24 -46, 46 -50, 60 -44, 66 -30, 64 -12, 56 -2, 50 0 c, 0 0`.holed(
    slot(k`-50 -36, -40 -26, -20 -22, 0 -21, 20 -22, 40 -26, 50 -36`, 3),
    slot(k`-54 -12, -54 -24`, 2.8),
    slot(k`54 -12, 54 -24`, 2.8),
    pawMark(0, -9, 0.74),
  )

/** A studded collar with its tag; the lead runs up to a loop for the hand. */
export const collarAndLeash = (): Piece[] => {
  // The inner ellipse sits 7 higher than the outer one, so the band is 20.6 deep in front and only
  // 6.6 at the back.
  const collar = dot(-16, -22, 46, 25).holed(
    dot(-16, -29, 35, 11.4),
    [-64, -32, 0, 32, 64].map((degrees) => {
      // The studs follow an ellipse between the two edges: 40.6 lies midway between the radii 46
      // and 35. The middle stud lands at -16 -4.2, on the deep front of the band.
      const way = angleVector(90 + degrees)
      return dot(-16 + 40.6 * way.x, -25.6 + 21.4 * way.y, 2.9)
    }),
  )
  const lead = fused(
    stroke(6.6, k`34 -24, 50 -18, 64 -28, 62 -46, 46 -56, 40 -68, 46 -78`),
    stroke(6.6, k`46 -76, 28 -94, 28 -114, 46 -122, 64 -114, 64 -94, 46 -76`),
    k`26 -29 c, 40 -29 c, 42 -24, 40 -18 c, 26 -18 c`,
  )
  // The tag stays out of layered, so it needs its own clearance: its top is at y 7 and the collar
  // ends at 3.
  return [
    ...layered([lead, collar], { gap: 3.4 }),
    dot(-16, 19, 12).holed(dot(-16, 11.4, 2.2), pawMark(-16, 21, 0.62)),
  ]
}

export const groomingBrush = (): Piece =>
  half`0 -100, 28 -100 c, 31 -99, 32 -96 c, 32 -69 c, 31 -66, 28 -65 c, 14 -62, 7 -54, 6.4 -40, 8 -20, 8 -8,
    5 -1, 0 0`.holed(
    ...[-92, -82.6, -73.2].flatMap((y) => [-24, -14.4, -4.8, 4.8, 14.4, 24].map((x) => dot(x, y, 2.1))),
    dot(0, -9, 2.8),
  )

/**
 * The corners at 0 -38 and 0 18 lie on the mirror line and keep the notch and the point of the
 * heart sharp.
 */
export const nameTag = (): Piece =>
  half`0 -38 c, 8 -47, 22 -48, 33 -38, 35 -24, 28 -6, 12 10, 0 18 c`.holed(
    dot(0, -28, 3.4),
    pawMark(0, -5, 1),
  )
