// Mermaids; all but the girl face right. Each outline runs from the crown down the face, along arm and tail, and up the hair.
import {
  crease,
  fringe,
  fused,
  k,
  limb,
  type Node,
  type Piece,
  stroke,
  tailFin,
  taper,
} from '../../../drawing'
import { animalPen } from '../../../kits/pens'
import { BEARDED_FACE, eye, FACE, FIN, SOFT_FIN } from './parts'
import { TRIDENT_HEAD } from './trident'

const { slot, dot } = animalPen

/** Locks at the ends of the hair. */
const locks = (way: Iterable<Node>, count: number, height = 6.5, lean = 0.3): Piece =>
  fringe(way, count, height, { style: 'mane', lean })

/** A ray in each lobe of the fin at the end of a tail. */
function finRays(tail: Piece, scale = 1): Piece[] {
  // The last two points give the direction in which the tail ends. The path needs at least two,
  // because with one point end is undefined and the next line throws.
  const [before, end] = tail.nodes.slice(-2)
  // The tail of the swimming mermaid ends with a step of -7 -12, which gives about -120 degrees:
  // up and to the left.
  const degrees = (Math.atan2(end.y - before.y, end.x - before.x) * 180) / Math.PI
  // The rays are drawn about the x axis because the fins point right from their root at the
  // origin; the same turn then suits both. The scale is separate from the one given to tailFin:
  // diving passes 1.6 here and 1.3 there.
  return [k`7.5 -5, 12.2 -11.4`, k`7.5 5, 12.2 11.4`].map((ray) =>
    slot(ray, 2.6).at(end.x, end.y, degrees, scale),
  )
}

export function onRock(): Piece[] {
  // The root lies inside the shoulder, between the outline points 10 -66.6 and 12.6 -57, so the
  // arm grows out of the body without a notch.
  const arm = limb(k`11.5 -62.8, 19.5 -62, 26.5 -69, 31 -80`, taper(4.8, 3.8))
  // Face and eye are placed by the same call, at 6 -84, which brings the eye to 10.4 -84.6; move
  // one and the other must follow. The rock is a piece of its own, and its top at about -25.5
  // leaves a gap of 3 below her, so the two do not merge.
  return [
    k`-3 -93.6, 4 -95.4, ${FACE.at(6, -84)}, 9 -70, 10 -66.6, ${arm}, 12.6 -57, 10.4 -50.6, 8 -45.6, 11 -42,
      21 -42.6, 33 -40.6, 43 -38.6, 49.6 -41.6, 52.6 -48.6, 57 -57.5 c, 61.4 -51, 63.5 -43.5 c, 69 -43.8,
      75.5 -41.5 c, 69.6 -35.6, 61 -32.4, 51 -30.4, 39 -29.2, 25 -28.6, 9 -28.6, -2 -30.2, -7 -35.4, -7 -41,
      -11.5 -45.5 c, ${locks(k`-11.5 -45.5, -17 -47.5, -23.5 -51.5`, 3)}, -23.5 -51.5 c, -20 -62, -14.4 -74,
      -10.6 -86`.holed(
      eye(1.4, 1.1).at(6, -84),
      slot(k`3.6 -89.6, -0.6 -81, 0 -70, -5.4 -52`, 2.6),
      slot(k`-3 -41, -0.4 -38.8, 2.6 -38.6, 5.4 -40.6`),
    ),
    k`-44 0 c, -42 -9, -34 -14 c, -30 -22, -20 -25 c, 4 -25.6, 30 -25.4 c, 40 -23, 45 -15 c, 55 -11,
      63 0 c`.holed(slot(k`-18 -18, -12 -12, -14 -5`, 2.4), slot(k`20 -19, 25 -12, 22 -6`, 2.4)),
  ]
}

export function swimming(): Piece {
  // The path is used twice, for the tail in the outline and for the rays in its fin, so that both
  // stay in line when it is edited.
  const tail = k`2 -30.5, -10 -28, -22 -29, -34 -34.6, -43 -44, -50 -56`
  // The eye repeats the turn of 12 and the scale of 1.35 given to the face. Its size is stated
  // before scaling: 1.26 becomes about 1.7.
  return k`36 -69, 45 -70.6, ${FACE.at(44, -56, 12, 1.35)}, 42 -38.6, ${limb(
    k`37 -32, 47 -29.6, 58 -31,
    68 -30`,
    taper(5, 4),
  )}, 32 -25, 23 -23.4, 13 -24.4, ${tailFin(tail, taper(12, 6), FIN)}, 15 -40.2 c,
    ${locks(k`15 -40.2, 12 -50.5, 10 -61`, 3)}, 10 -61 c, 18 -64.6, 27 -67`.holed(
    finRays(tail),
    eye(1.26, 0.96).at(44, -56, 12, 1.35),
    slot(k`45.4 -64, 36 -51.6, 21 -43.6`, 3),
    slot(k`6 -33.6, 8 -28.6`),
  )
}

/** Head first, both arms before her, her hair streaming behind. */
export function diving(): Piece {
  const tail = k`-4 -26, -22 -22, -42 -24, -60 -34, -74 -50, -82 -72`
  // The arms cross the body, so they are fused into one outline before anything is cut. Everything
  // is drawn nearly level, and the turn by 48 comes last to tip figure, eye and creases together.
  return fused(
    k`38 -88, 50 -86, ${FACE.at(52, -68, 12, 1.75)}, 50 -44, 49 -32, 40 -22, 24 -16, 8 -14, ${tailFin(tail, taper(24, 9), FIN, 1.3)},
      8 -36, 22 -39, 33 -46, 33 -54 c, 16 -54, 0 -57, -16 -66, -34 -86 c, -16 -84, 4 -88, 22 -90`,
    stroke(taper(9, 7.4), k`42 -36, 64 -38, 86 -47, 104 -58`),
    stroke(taper(9, 7.4), k`40 -28, 64 -23, 90 -28, 110 -39`),
  )
    .holed(
      finRays(tail, 1.6),
      eye(2.2, 1.8).at(52, -68, 12, 1.75),
      crease(k`38 -78, 22 -74, 4 -74`, 4.4),
      [-6, -24, -40].map((x) => crease(k`${x} -29, ${x - 4} -23, ${x} -18`, 4)),
    )
    .turned(48)
}

/** A scallop in her hand, its root at the origin. */
const HELD_SHELL = k`2 -2.4 c, 3.4 -5.6 c, 6.2 -6.2 c, 8.4 -9.6 c, ${fringe(
  k`8.4 -9.6, 14.5 -9.5, 19 -4.5,
  20.2 0, 19 4.5, 14.5 9.5, 8.4 9.6`,
  5,
  1.9,
  { style: 'soft' },
)}, 8.4 9.6 c, 6.2 6.2 c, 3.4 5.6 c, 2 2.4 c`

export function withShell(): Piece {
  const tail = k`3 -46, 6 -34, 3 -21, -7 -12, -21 -9, -36 -12, -50 -21`
  // tailFin serves for the arm as well: it ends the limb with the shell, as it ends a tail with a
  // fin.
  const arm = k`10.5 -67, 19 -69, 25 -79, 28.5 -94`
  // The angle of the arm's last step, from 25 -79 to 28.5 -94, about -77 degrees. The numbers are
  // copied by hand, so a new end for the arm must be entered here and where the ribs are placed.
  const heading = (Math.atan2(-15, 3.5) * 180) / Math.PI
  // Given in the shell's own measure, with its root at the origin. They need the same 1.25 as the
  // shell to land between its scallops.
  const ribs = [k`9 -3.5, 15.5 -5.6`, k`9.5 0, 16.8 0`, k`9 3.5, 15.5 5.6`]
  return k`-5 -97.4, 1 -99.2, ${FACE.at(4, -88, -18, 1.05)}, 8.6 -74.6,
    ${tailFin(arm, taper(4.8, 3.8), HELD_SHELL, 1.25)}, 12.6 -60, 10.6 -54, 9 -50,
    ${tailFin(tail, taper(12, 6), FIN)}, -3.8 -51, -6.5 -55.5 c, ${locks(
      k`-6.5 -55.5, -12 -58,
    -18.5 -62`,
      3,
      6.2,
    )}, -18.5 -62 c, -16.4 -74, -12.6 -88`.holed(
    finRays(tail),
    ribs.map((rib) => slot(rib).at(28.5, -94, heading, 1.25)),
    eye(1.38, 1.1).at(4, -88, -18, 1.05),
    slot(k`2 -94.4, -2.4 -86, -1 -76, -3.6 -61`, 2.6),
    slot(k`0 -47.6, 3 -45.8, 6 -47.6`),
  )
}

export function merman(): Piece {
  const tail = k`1.5 -50, 2 -38, 5 -25, 14 -14, 28 -10, 42 -15, 54 -27`
  // Trident, hand and body form one outline. The line climbs from the shoulder to the fist, goes
  // round the trident's head, then down past the fist on the right of the shaft and up again on
  // its left. The shaft is 4 wide, from x 29 to 33, so a shift of the head must be matched in
  // those points.
  return k`-8 -102, 0 -104.4, ${BEARDED_FACE.at(2, -92, 0, 1.15)}, 8 -75.4, 14 -71.4, 20 -69.6, 26 -71.6,
    29 -71 c, ${TRIDENT_HEAD.at(31, -112, 0, 0.75)}, 33 -71 c, 36.4 -69, 37 -65.6, 35.6 -62.4, 33 -61 c,
    33 -40 c, 31 -37 c, 29 -40 c, 29 -61 c, 22 -61, 15.6 -62.6 c, 14 -57.6, 10.4 -53.6,
    ${tailFin(tail, taper(13, 6.5), FIN, 1.05)}, -8 -57, -11.4 -66, -9.6 -73.5 c, -16.6 -74.6 c, -13.6 -82,
    -17.6 -88 c, -13 -95`.holed(eye(1.3, 1).at(2, -92, 0, 1.15))
}

/** From the front: a large head with a fringe, and a tail that curls up beside her. */
export function girl(): Piece[] {
  const tail = k`0 -28, 2 -11, 11 3, 28 8, 45 1, 56 -14`
  // The face is a hole in the hair, so eyes and mouth cannot be holes as well; they are separate
  // pieces laid into the opening and marked as detail. The arms are written out once for each
  // side, and a change to one has to be mirrored in the other.
  return [
    k`0 -112, 20 -108, 33 -94, 36 -76, 35 -60, 40 -46 c, 28 -43, 17 -45 c, ${limb(
      k`13 -38, 22 -30,
      31 -22`,
      taper(8, 7),
    )}, 10 -30, ${tailFin(tail, taper(20, 9), SOFT_FIN, 1.05)}, -10 -30,
      ${limb(k`-13 -38, -22 -30, -31 -22`, taper(8, 7))}, -17 -45 c, -28 -43, -40 -46 c, -35 -60, -36 -76,
      -33 -94, -20 -108`.holed(
      k`-23 -72, -20 -84 c, -4 -83, 10 -93 c, 13 -86, 21 -82 c, 23 -70, 18 -58, 8 -52, -8 -52, -18 -58`,
    ),
    dot(-9.5, -70, 3.2, 4.2).detail(),
    dot(9.5, -70, 3.2, 4.2).detail(),
    stroke(2.8, k`-5.4 -61, 0 -58, 5.4 -61`).detail(),
  ]
}
