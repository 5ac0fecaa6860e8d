// Animals with horns and antlers. They face right and stand on the line y = 0.
import {
  antler,
  both,
  crease,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
  slot,
  spot,
} from '../../../drawing'
import { REINDEER_ANTLER } from '../../../kits/animals/antlers'
import { deerForelegs, deerHindLegs, REINDEER } from '../../../kits/animals/deer'

/** Antlers like a crown, and a pale bib. */
export const reindeer = (): Piece =>
  fused(
    k`${REINDEER.at(54, -83)}, ${fringe(k`53 -66, 44 -58, 37 -44`, 3, 7, {
      lean: 0.2,
    })}, 37 -44 c, ${deerForelegs(30, 16, { wide: 1.3 }).nodes.slice(1)}, 8 -38, -8 -38,
      ${deerHindLegs(-22, -37, { wide: 1.2 })}, -46 -50, -54 -48, -56 -58, -46 -68, -28 -72, -6 -70, 14 -72,
      30 -80`,
    REINDEER_ANTLER.at(46, -93),
  ).holed(dot(54, -83, 2.8))

/**
 * Open run of head points about its own origin, spliced into a longer body outline, so their order
 * matters. At 44 -64 it runs from 29 -66 to 55 -48, and the body takes over at 52 -46. Both
 * animals put the eye 1 to the right of the point they pass to it.
 */
const GOAT = k`-15 -2 c, -23 0, -31 4 c, -31 -5, -23 -11, -13 -10 c, -6 -12, 2 -10, 9 -3, 17 4, 22 8 c, 23 14,
  18 18, 11 16`

/**
 * Hoof on y = 0 and top at y = -24, a little above the belly edge at -20 to -22, so each leg
 * overlaps the coat and fuses with it.
 */
const shaggyLeg = k`7 -24, 7 -12 c, 4 -11, 4 -4, 6 0 c, -3.6 0 c, -4 -5, -4 -11 c, -7 -12 c, -7 -24`

/** White and shaggy, on a crag. */
export const mountainGoat = (): Piece[] => [
  fused(
    k`${GOAT.at(44, -64)}, 52 -46 c, 50 -36 c, 46 -46, 42 -46, 41 -36 c, ${fringe(k`41 -36, 30 -20`, 2, 6, {
      lean: 0.1,
    })}, 30 -20 c, 12 -21 c, ${fringe(
      k`12 -21,
      -18 -22`,
      4,
      7,
      {
        lean: 0.1,
        belly: 0.5,
      },
    )}, -18 -22 c, -36 -20 c, -43 -30, -46 -40 c, -52 -42, -51 -50, -42 -56, -26 -62, -8 -64, 8 -72,
      22 -76`,
    [25, 12, -21, -35].map((x) => shaggyLeg.at(x, 0)),
    limb(k`40 -72, 37 -84, 29 -92`, [7, 5.6, 4], { tip: 'point' }),
  ).holed(dot(45, -64, 2.5)),
  k`-56 4 c, -30 4 c, -10 4 c, 40 4 c, 48 14 c, 44 24 c, 60 34 c, 66 52 c, -66 52 c, -58 36 c, -64 22 c`
    .straight()
    .holed(slot(k`-26 16, -18 30, -24 42`, 3.2), slot(k`16 14, 10 26`, 3.2), slot(k`34 28, 30 42`, 3.2)),
]

/** Knobs along a horn as long as its back. */
export const ibex = (): Piece =>
  fused(
    k`${GOAT.at(46, -68)}, 52 -48, 48 -38 c, 44 -46, 41 -46, 38 -38,
      ${deerForelegs(28, 14, { wide: 1.2, tall: 0.86 }).nodes.slice(1)}, 6 -34, -8 -34,
      ${deerHindLegs(-22, -36, { wide: 1.15, tall: 0.86 })}, -44 -44, -50 -46, -52 -54, -44 -60, -26 -62,
      -6 -60, 12 -59, 24 -60`,
    antler(k`44 -74, 40 -90, 30 -104, 14 -113, -4 -114, -18 -106, -26 -94`, (share) => 10 - 5 * share, [
      ...[0.12, 0.24, 0.36, 0.48, 0.6, 0.72].map((at) => ({ at, side: -1 as const, width: 6, length: 4 })),
    ]),
  ).holed(dot(47, -68, 2.5))

/** Its horns wind round its cheeks. */
export const bighorn = (): Piece => {
  // Both horn edges and both grooves turn about this point. The diamond that fills the centre
  // repeats it as plain numbers, so move the two together.
  const middle = { x: 32, y: -72 }
  /** The edge of the horn, outside for 1 and inside for -1. */
  const edge = (from: number, to: number, side: number) =>
    Array.from({ length: 13 }, (_, i) => {
      // Dividing by 12 for 13 points includes both ends: -60 to -330 goes in steps of -22.5.
      const degrees = from + ((to - from) * i) / 12
      // Taken from the angle and not from i, so a groove over part of the turn follows the same
      // taper as the whole horn. It is 0 at -60 and about 0.84 at -330.
      const share = (-60 - degrees) / 320
      // Middle radius plus or minus half the width. Side -1 stays at radius 7 all the way, while
      // side 1 shrinks from 19 to about 15.6.
      return spot(13 - 2 * share + (side * (12 - 4 * share)) / 2, degrees, middle.x, middle.y)
    })
  // The horn goes out along its outer edge and back along its inner one, so the two runs close
  // into one band. The diamond reaches 8 from the middle, past the inner radius of 7, and so joins
  // it. The grooves are cut after fusing: at 1.25 the second one runs just outside the horn and
  // parts it from the neck.
  return fused(
    k`34 -80, 44 -86, 52 -80, 60 -70, 68 -62 c, 69 -55, 62 -51, 52 -53, 44 -52, 41 -42, 37 -38,
      ${deerForelegs(28, 14, {
        wide: 1.25,
        tall: 0.9,
      }).nodes.slice(1)}, 6 -34, -8 -35, ${deerHindLegs(-22, -36, { wide: 1.2, tall: 0.9 })}, -46 -46,
      -50 -56, -42 -64, -24 -67, -4 -65, 14 -66`,
    k`${edge(-60, -330, 1)}, ${edge(-330, -60, -1)}`,
    k`24 -72, 32 -80, 40 -72, 32 -64`,
  ).holed(
    dot(54, -69, 2.5),
    slot(k`${edge(-100, -330, -1.05)}`, 2.8),
    slot(k`${edge(-210, -335, 1.25)}`, 2.8),
  )
}

/**
 * Shared by the yak and the musk ox. Its top at y = -14 must reach above the hem of the coat, or
 * the foot comes loose.
 */
const stump = k`6 -14, 5 -5, 7 0 c, -6 0 c, -5 -5, -6 -14`

/** A hump, hair down to its knees, and a forelock. */
export const yak = (): Piece[] => {
  // Drawn about x = 0 because the mirroring needs that axis; it is moved into place only when
  // layered.
  const face =
    half`0 -15, 8 -16 c, 18 -12, 31 -16, 37 -27, 35 -42 c, 46 -32, 46 -16, 36 -6, 21 -1 c, 30 0, 36 6 c, 28 12, 19 9,
    14 7 c, 13 18, 18 25, 17 33, 10 39, 0 40`.holed(
      crease(k`1 -11, 1 -2, 7 5`, 4),
      both(dot(10, 12, 2.5)),
      both(dot(7, 30, 2.2, 2.9, -15)),
    )
  // The fringe starts and ends on the same points as its neighbours, 40 -12 and -42 -12, so a
  // change to the hem needs both copies.
  const coat = k`56 -58, 54 -40, 46 -24, 40 -12 c, ${fringe(k`40 -12, -42 -12`, 7, 7, {
    lean: 0.1,
    belly: 0.5,
  })}, -42 -12 c,
    -50 -28, -52 -44, -45 -58, -32 -65, -14 -66, 2 -75, 18 -84, 36 -83, 50 -74`
  // The tail starts inside the coat and has one width for each of its four points.
  const body = fused(
    coat,
    [26, 9, -17, -34].map((x) => stump.at(x, 0)),
    limb(k`-42 -54, -56 -46, -62 -28, -60 -10`, [7, 10, 15, 13]),
  )
  // Front piece first: the face lies over the body, with the gap setting them apart.
  return layered([face.at(50, -62), body], { gap: 3.8 })
}

/** Horns that part on its brow and hook up beside its face; only its feet show below its coat. */
export const muskOx = (): Piece[] => {
  // The right horn, already in its final place, with six widths for six points.
  const horn = limb(k`51 -58, 62 -56, 70 -44, 72 -32, 82 -30, 87 -42`, [14, 13, 10, 8.6, 7, 4], {
    tip: 'point',
  })
  // The head is symmetrical about x = 50. Mirroring turns x into -x and the shift by 100 makes it
  // 100 - x, so the horn's root at 51 gives one at 49. The roots merge, and the slot down x = 50
  // parts them again.
  const head = fused(
    k`40 -58, 50 -62, 60 -58, 64 -44, 61 -26, 59 -14, 50 -9, 41 -14, 39 -26, 36 -44`,
    horn,
    horn.mirrored().at(100, 0),
  ).holed(
    dot(42.4, -38, 2.4),
    dot(57.6, -38, 2.4),
    dot(46, -17, 2.2),
    dot(54, -17, 2.2),
    slot(k`50 -61, 50 -50`, 2.8),
  )
  // The head is listed first and so lies over the coat. The feet stand 1 lower than the yak's, but
  // their tops at -13 still reach into the coat, whose hem is at -10 to -8.
  return layered(
    [
      head,
      fused(
        k`44 -10 c, ${fringe(k`44 -10, -50 -8`, 10, 6, { lean: 0.1, belly: 0.5 })}, -50 -8 c, -59 -24,
          -61 -42, -52 -56, -34 -62, -12 -64, 6 -76, 24 -80, 42 -76, 56 -66, 60 -50`,
        [32, 14, -18, -38].map((x) => stump.at(x, 1)),
      ),
    ],
    { gap: 3 },
  )
}

/** White and woolly, with buds for horns. */
export const goatKid = (): Piece =>
  fused(
    k`24 -66, 27 -73 c, 17 -70, 7 -72 c, 12 -81, 24 -84, 31 -82 c, 38 -86, 46 -84, 51 -77, 57 -69, 64 -63 c,
      65 -56, 59 -52, 52 -52 c, 50 -42 c, 45 -51, 40 -52, 34 -46, 31 -40,
      ${deerForelegs(24, 9, { wide: 1.4, tall: 0.78 }).nodes.slice(1)}, 1 -31,
      ${deerHindLegs(-17, -35, { wide: 1.3, tall: 0.76 })}, -42 -44, -38 -54, -24 -58, -4 -56, 14 -58`,
    limb(k`-36 -48, -44 -56, -44 -66`, 7),
    limb(k`38 -80, 37 -91, 32 -98`, [7, 6, 4.4]),
  ).holed(dot(45, -71, 3.2))
