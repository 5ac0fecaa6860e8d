// Knights, their armour and the beast on their shields.
import {
  both,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
  slot,
  stroke,
  taper,
} from '../../../drawing'
import { HEAD, headAt } from '../../../kits/animals/horse-rig'
import { wool } from '../../../kits/animals/wool'
import { HEATER } from './shields'

/** His horse wears a long cloth; he holds the lance upright. */
export function mounted(): Piece[] {
  // Only the outline of the head is used, in two parts: its under side opens the horse's contour
  // and its top closes it.
  const head = headAt(HEAD, 38, -92, 52, 1.72)
  // The contour runs once around the horse: under the head, down the chest, back along the hem,
  // round the tail, over the back and up the mane to the top of the head. Each slice(1) drops the
  // first node of a wavy stretch, since the point before it is already written out. The legs start
  // at y -18, just above the hem at -17, so that they fuse with the cloth.
  const horse = fused(
    k`${head.under.nodes.slice(0, 6)}, 46 -62, 49 -46, 50 -32, 52 -17 c, ${wool(
      k`52 -17, -44 -17`,
      6,
      5,
    ).nodes.slice(1)},
      -45 -34, -48 -42 c, -52 -34, -53 -22, -60 -10 c, -68 -26, -66 -46, -56 -58, -42 -63, -26 -62, -10 -60, 6 -61,
      15 -66, ${wool(k`15 -66, 23 -80, 36 -92`, 3, 5).nodes.slice(1)}, ${head.top}`,
    [39, 23, -16, -33].map((x) => k`-4.6 -18, 4.6 -18, 3.6 -8, 6.4 0 c, -4.6 0 c, -3.8 -8`.at(x, 0)),
  )
  // Drawn about x = 0 at its own size, then enlarged by 1.18 and moved. The helmet's top goes from
  // y -111 to -111 * 1.18 + 11, about -120. The eye slit is cut later in final coordinates, so it
  // has to be shifted by hand if the rider moves.
  const rider = [
    k`-13 -56 c, -14 -72, -14 -86, -8 -92, 6 -92, 12 -88, 19 -81, 27 -79 c, 27 -70 c, 18 -70, 13 -73, 12 -56 c`,
    k`-9 -89 c, -9.4 -111 c, 9.4 -111 c, 11 -100, 9 -89 c`,
    stroke(taper(9, 4.6), k`0 -109, -8 -119, -20 -118, -28 -107`),
  ].map((piece) => piece.at(-8, 11, 0, 1.18))
  // The shaft leans 9 across in 96 up, about 5.4 degrees, and the head's turn of 6 keeps it nearly
  // in line. The head's base lies lower than the shaft's end at y -156 and covers it.
  const lance = fused(
    stroke(taper(6, 5), k`19 -60, 28 -156`, 'butt'),
    k`-4.6 2 c, 4.6 2 c, 0 -17 c`.at(28, -155, 6),
    k`27.6 -152 c, 13 -157, 1 -148, -19 -153 c, -9 -144 c, -21 -135 c, -1 -130, 9 -138, 26 -134 c`,
  )
  const lozenge = k`0 -8 c, 5.6 0 c, 0 8 c, -5.6 0 c`
  // From front to back: shield, horse with rider, lance. The rider's hand therefore passes in
  // front of the shaft.
  return layered(
    [
      HEATER.at(-12, -54, 0, 0.28),
      fused(horse, rider).holed(
        dot(50, -81, 2.8, 2.2, 50),
        slot(k`-7 -111, 2 -111`, 3.8),
        [30, -34].map((x) => lozenge.at(x, -36)),
      ),
      lance,
    ],
    { gap: 3.6 },
  )
}

/** Its fingers are up, its thumb is at the right. */
export const gauntlet = (): Piece =>
  k`-26 0 c, 26 0 c, 21 -18, 16 -34 c, 20 -42, 27 -52, 32 -62, 30 -68, 25 -67, 20 -60, 17 -57 c, 17 -64, 17 -84,
    15.6 -91,
    12.4 -92.6, 9.4 -91, 8.8 -84, 8.6 -64 c, 5.8 -64 c, 5.8 -86, 4.4 -95, 1.4 -96.6, -1.6 -95, -2.4 -86, -2.4 -64 c,
    -5.2 -64 c, -5.4 -84, -6.4 -91, -9.4 -92.6, -12.4 -91, -13.4 -84, -13.4 -64 c, -16.2 -64 c, -16.6 -76, -17.6 -82,
    -20.4 -83.6, -23.4 -82, -24 -74, -24 -58, -20 -44, -16 -34 c, -21 -18`.holed(
    slot(k`-19.6 -55, -4 -58.6, 12 -56`, 2.8),
    slot(k`-15 -42, 0 -39, 13 -43`, 2.8),
    slot(k`-17 -23, 0 -19, 17 -23`, 2.8),
    [-14, 0, 14].map((x) => dot(x, -9, 2)),
  )

/** It stands and faces us. */
export function suitOfArmour(): Piece[] {
  const helm = fused(
    half`0 -160, 9 -157, 12 -146, 11.6 -136, 14 -130 c, 0 -127`,
    stroke(taper(9, 4), k`0 -156, 4 -170, 15 -175, 24 -166, 26 -152`),
  ).holed(slot(k`-8 -146, 8 -146`, 3.6), slot(k`0 -142, 0 -134`, 3.6))
  // Only the right one is drawn here, as with the arm; both adds the left one when the layers are
  // put together.
  const pauldron = k`13 -126 c, 24 -127, 33 -120, 35 -108, 33 -101 c, 24 -100, 18 -106`.holed(
    slot(k`20 -110, 25 -109, 31 -110`, 3.6),
  )
  const arm = fused(
    stroke(taper(10, 9), k`28 -106, 31 -84, 31 -66`),
    k`25 -72 c, 37 -72 c, 38 -58, 34 -50, 28 -50, 25 -58`,
  )
  // The half outline goes down the outside of the leg, round the foot and up the inside to y -64,
  // so its mirror image leaves a gap between the legs below that height.
  const body =
    half`0 -130, 10 -128 c, 16 -122, 21 -112, 20 -98, 16 -86 c, 19 -78, 23 -62 c, 20 -60, 19 -50, 18 -44 c,
    20 -40, 18 -34 c, 19 -24, 15 -10 c, 20 -7, 27 -3, 26 0 c, 6 0 c, 5 -10, 5 -34, 3 -58, 0 -64 c`.holed(
      slot(k`-15 -102, 0 -97, 15 -102`, 3.6),
      slot(k`-13 -82, 0 -78, 13 -82`, 3.6),
      both(slot(k`7.6 -39, 11 -41.4, 15 -39`, 3.6), slot(k`7.4 -10, 13 -10`, 3.6)),
    )
  // Nearer parts come first and cover the joints. The arm begins at y -106, under a pauldron that
  // reaches down to -101, and the helm comes down to -127, over the body's top at -130.
  return layered([helm, both(pauldron), both(arm), body], { gap: 3.5 })
}

/**
 * Drawn about the origin with the wrist at the left and three toes at the right. Each use sets it
 * about 2 past the last point of a limb; the wrist's reach back to x -6 makes the two overlap.
 */
const PAW = k`-6 -4.4, 2 -6, 8 -6, 15 -10 c, 13 -3.6 c, 19 -1 c, 13 2.6 c, 15 9 c, 7 6, -2 5, -6 4.4`

/** It stands on one hind foot and looks to the left. */
export function lionRampant(): Piece {
  const head = k`-4 -96, -2 -108, 4 -116 c, 7 -119, 10 -115 c, 16 -115, 22 -112, 30 -111 c, 32 -107, 30 -104 c,
    21 -103 c,
    28 -97 c, 25 -93, 18 -93, 14 -88, 6 -84`
  const mane = k`16 -88, 12 -76, 0 -70 c, ${fringe(k`0 -70, -10 -78, -13 -92, -8 -106, 4 -116`, 5, 8, {
    style: 'mane',
    lean: 0.35,
  })}, 4 -116 c, 12 -104`
  // All parts are drawn looking to the right, and the finished piece is mirrored last, which takes
  // the eye from x 13 to -13. New parts have to be drawn to the right as well, before that step.
  return fused(
    head,
    mane,
    k`-2 -92, 12 -88, 17 -76, 13 -62, 8 -50, 4 -38, -8 -30, -18 -34, -20 -46, -14 -58, -8 -72`,
    limb(k`10 -82, 24 -80, 36 -92`, [13, 8.6, 7]),
    PAW.at(38, -94, -40),
    limb(k`8 -70, 24 -62, 38 -66`, [13, 8.6, 7]),
    PAW.at(40, -66, -8),
    limb(k`-4 -44, 14 -44, 16 -32, 28 -28`, [19, 13, 8, 7]),
    PAW.at(30, -27, 8),
    limb(k`-10 -40, -4 -24, -14 -14, -11 -6`, [20, 14, 8, 7.4]),
    k`-15 -10, -8 -10, 0 -7, 9 -4, 10 0 c, -14 0 c`,
    stroke(taper(6, 4.6), k`-16 -40, -28 -34, -37 -42, -34 -56, -27 -68, -31 -82, -40 -90`),
    k`-38 -86 c, -32 -96, -36 -108 c, -42 -104, -44 -100 c, -48 -106, -54 -106 c, -54 -96, -50 -88, -42 -84 c`,
  )
    .holed(dot(13, -108, 2.2))
    .mirrored()
}
