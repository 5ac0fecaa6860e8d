/*
 * Draws eyes, glasses, noses, mouths, teeth and hair as single shapes and registers them as one
 * section. Each drawing is a function without arguments that returns a piece or a list of pieces,
 * and the section at the end hands these functions to design uncalled. Light parts such as the
 * white of an eye, teeth or a glint are holes in a filled outline, so a part lying in a hole must
 * be smaller than it for a gap to show. Symmetrical parts are written for the right side and
 * mirrored, while those with a slant or a shine are written out in full.
 */
import {
  arc,
  both,
  crease,
  design,
  dot,
  fused,
  half,
  k,
  layered,
  section,
  stroke,
  swell,
  taper,
  windows,
} from '../../drawing'

/** The lids of an open eye, from corner to corner. */
const almond = k`-60 2 c, -42 -18, -20 -31, 0 -33, 22 -31, 44 -18, 60 2 c, 42 18, 22 27, 0 28, -22 27, -42 18`

/**
 * The iris of 18.6 sits in a hole of 22 round the same middle, which leaves an even ring of 3.4.
 * Change both radii together, and move both middles together, or the ring becomes lopsided. The
 * brow is a piece of its own above the lids.
 */
const almondEye = () => [
  almond.holed(dot(0, -3, 22)),
  dot(0, -3, 18.6).holed(dot(6, -9, 4.6)),
  stroke(swell(4, 7, 3, 0.4), k`-58 -22, -34 -40, 0 -48, 36 -40, 62 -18`),
]

/**
 * The pupil is off the middle by 7 and 6, about 9.2 in all, so with its radius of 27 it reaches
 * 36.2 and still clears the inner edge of the ring at 41. Both lights lie wholly inside the pupil;
 * one that crossed its edge would notch the outline.
 */
const roundEye = () => [
  dot(0, 0, 50).holed(dot(0, 0, 41)),
  dot(7, 6, 27).holed(dot(-3, -5, 8), dot(16, 16, 4)),
]

/**
 * Lid and five lashes are fused, since their strokes overlap at the roots and should read as one
 * line. The brow stays a separate piece, and unlike the lashes it isn't mirrored: its ends lie at
 * -46 and 50.
 */
const wink = () => [
  fused(
    stroke(swell(5, 9, 5), k`-52 -10, -30 8, 0 15, 30 8, 52 -10`),
    both(stroke(taper(7, 4.6), k`26 9, 38 24`), stroke(taper(7, 4.6), k`46 -5, 61 4`)),
    stroke(taper(7, 4.6), k`0 14, 0 33`),
  ),
  stroke(swell(5, 9, 4, 0.35), k`-46 -34, -18 -46, 20 -46, 50 -32`),
]

const eyelashes = () => {
  // Each lash is listed from its root on the lid to its tip, because the taper below runs from 8
  // down to 3.6 in the order of the points. A lash written the other way round would be thick at
  // its tip. Left and right differ slightly, so they can't be replaced by a mirrored half.
  const lashes = [
    k`-50 4, -64 -6, -70 -20`,
    k`-32 -10, -42 -26, -42 -42`,
    k`-10 -17, -14 -36, -9 -54`,
    k`13 -17, 17 -36, 28 -50`,
    k`34 -10, 44 -24, 60 -34`,
    k`52 4, 64 -3, 80 -8`,
  ]
  // The roots lie on or close to the lid line, within the thickness of the strokes, so that fusing
  // gives one body and no loose lashes.
  return fused(
    stroke(swell(5, 10, 5), k`-58 12, -38 -6, 0 -16, 38 -6, 60 12`),
    ...lashes.map((lash) => stroke(taper(8, 3.6), lash)),
  )
}

/**
 * The lenses are opened before the fusing, so whatever is fused on later could cover the openings.
 * The bridge therefore ends inside the rim: its end at 9 -8 is about 25.3 from the lens middle at
 * 33 0, between the inner radius of 21.4 and the outer one of 27. The side arms start at about 26
 * for the same reason.
 */
const glasses = () =>
  fused(
    both(dot(33, 0, 27).holed(dot(33, 0, 21.4))),
    stroke(5, k`-9 -8, 0 -13, 9 -8`),
    both(stroke(5, k`57 -10, 70 -14, 74 -10`)),
  )

/**
 * Here the lenses stay filled and the holes come after the fusing, so the glints are cut through
 * the finished body.
 */
const sunglasses = () => {
  // Only the right lens is written down; its inner edge at x 7 to 8 leaves a space to its mirror
  // image that the bridge spans.
  const lens = k`8 -20 c, 30 -23, 58 -22 c, 62 -8, 57 10, 42 19, 24 17, 12 6, 7 -8`
  return [
    fused(
      both(lens),
      stroke(7, k`-14 -17, 0 -19, 14 -17`),
      both(k`52 -22 c, 72 -24 c, 72 -15 c, 54 -12 c`),
    ).holed(both(stroke(3.4, k`18 -10, 22 3`))),
  ]
}

/**
 * A profile that looks to the right, its tip at x 44. Both creases are holes, so the wing and the
 * nostril show as gaps within a single piece; they have to stay inside the outline.
 */
const nose = () =>
  k`-18 -66 c, 0 -64, 3 -46, 9 -24, 22 -4, 38 12, 44 26, 37 37, 24 38, 14 40, 8 46, 12 58 c, -10 62, -30 58 c, -34 20, -30 -30`.holed(
    crease(k`-8 36, -15 26, -11 14, 2 11, 11 18`, 5.6),
    crease(k`8 30, 16 26, 25 30`, 6),
  )

const grin = () => {
  // Follows the outline of the mouth at a distance, with its corners at 50 against 60, so a filled
  // rim of lip remains on every side.
  const teeth = k`-50 -14.6 c, -26 -8.6, 26 -8.6, 50 -14.6 c, 43 6, 25 18, 0 20, -25 18, -43 6`
  // Four upright seams and one across part the teeth into five columns and two rows. The upright
  // ones lean inwards going down, as 26 becomes 23.4 at the foot. All run past the edge of the
  // teeth, from -20 to 24 where the teeth end at 20, so that no two teeth stay joined at a seam's
  // end.
  const seams = [
    ...[-26, -9, 9, 26].map((x) => stroke(3.4, k`${x} -20, ${x * 0.9} 24`, 'butt')),
    stroke(3.4, k`-56 -3, -26 4, 0 5, 26 4, 56 -3`, 'butt'),
  ]
  // The teeth are the holes and the seams stay filled, which ties the lower lip to the upper one
  // across the mouth.
  return k`-60 -22 c, -30 -14, 30 -14, 60 -22 c, 56 6, 34 26, 0 28, -34 26, -56 6`.holed(
    windows(teeth, seams, 14),
  )
}

/**
 * Two holes, the upper teeth and the tongue, with a filled band between them. The tongue ends at
 * 29.4 and the mouth at 36, so 6.6 of lip is left below it.
 */
const laugh = () =>
  k`-58 -32 c, -30 -24, 30 -24, 58 -32 c, 58 -4, 38 30, 0 36, -38 30, -58 -4`.holed(
    k`-49 -24 c, -26 -18, 26 -18, 49 -24 c, 46 -9 c, 20 -5, -20 -5, -46 -9 c`,
    k`-24 20, -14 10, 0 13, 14 10, 24 20, 13 27.4, 0 29.4, -13 27.4`,
  )

/**
 * The lower edge of the upper lip and the upper edge of the lower one follow the same wave about 4
 * apart: -5 against -1 in the middle, -9 against -5 at 16. Reshape one edge and the other has to
 * follow, or the lips touch.
 */
const lips = () => [
  k`-60 -2 c, -40 -12, -22 -27, -10 -28, 0 -22, 10 -28, 22 -27, 40 -12, 60 -2 c, 34 -5, 16 -9, 0 -5, -16 -9, -34 -5`,
  k`-52 2 c, -32 0, -16 -5, 0 -1, 16 -5, 32 0, 52 2 c, 36 20, 20 29, 0 29, -20 29, -36 20`.holed(
    stroke(3.4, k`-14 17, 0 20, 12 18`),
  ),
]

/**
 * The tongue comes first and so lies in front; the mouth behind it is cut back to leave a gap of
 * 2.8. Each half runs from the top middle to the bottom middle, which is why its first and last
 * points lie at x 0.
 */
const tongueOut = () =>
  layered(
    [
      half`0 5, 14 3, 22 11, 24 30, 18 48, 0 56`.holed(stroke(3.6, k`0 17, 0 37`)),
      half`0 -22, 30 -25, 52 -34, 60 -36, 62 -31, 54 -6, 38 14, 20 23, 0 26`.holed(
        half`0 -15, 28 -17, 48 -23 c, 42 -13 c, 24 -8, 0 -6`,
      ),
    ],
    { gap: 2.8 },
  )

/**
 * The half outline ends at 0 9, well above the root's lowest point at 50, and that rise is what
 * parts the two roots. The shine is added after the mirroring and so appears on the left alone.
 */
const tooth = () =>
  half`0 -44, 12 -50, 30 -52, 40 -40, 40 -20, 33 0, 30 20, 26 44, 19 50, 13 42, 11 24, 6 12, 0 9`.holed(
    stroke(3.6, k`-28 -28, -26 -37, -18 -41`),
  )

/**
 * The inner edge stands at x 2.4, so the half and its mirror image stay 4.8 apart and don't merge
 * under the nose.
 */
const moustache = () =>
  both(
    k`2.4 -14 c, 14 -22, 28 -20, 40 -8, 50 -3, 58 -8, 57 -17, 50 -19, 48 -26, 56 -30, 66 -24, 70 -10, 63 6, 46 14, 24 12, 10 6, 2.4 4 c`,
  )

/**
 * The corners at 44 -30, 48 -58 and 58 -58 form the sideburn, which rises above the chin part. The
 * mouth is a hole, and the strands are holes as well, two on each side, all kept clear of one
 * another.
 */
const beard = () =>
  half`0 -28, 10 -33, 24 -30, 34 -20, 44 -30 c, 48 -58 c, 58 -58 c, 59 -30, 56 0, 46 26, 28 48, 10 58, 0 62`.holed(
    k`-18 -13 c, -8 -17, 8 -17, 18 -13 c, 12 -3, 6 0, -6 0, -12 -3`,
    both(stroke(3.4, k`16 14, 14 28, 8 40`)),
    both(stroke(3.4, k`32 4, 31 16, 26 28`)),
  )

/** Curls over the forehead and down to the shoulders, open where the neck is. */
const curlyHair = () => {
  // Ten steps over 280 degrees give eleven places, 28 degrees apart. With y pointing down, 90
  // degrees is the bottom, so the 80 degrees from 50 to 130 stay free for the neck.
  const places = [...arc(41, 130, 410, 10)]
  // These points are never drawn as a line; they are just the middles of three smaller curls. With
  // a radius of 11 they hang down to y -9 and -13, below the inner edge of the hair band at -23.
  const forehead = k`-17 -20, 0 -24, 17 -20`
  // The curl lines are holes cut after the fusing, in every place but the first and last. Each is
  // set at the top, 0 -41, and then turned into place: the second place lies at 158 degrees, the
  // top at 270, so the first turn is -112 and the next -84. The radius 41 and the step of 28 must
  // match the arc of the places, or the lines drift off their curls.
  return fused(
    stroke(22, arc(34, 130, 410, 16)),
    places.map(({ x, y }) => dot(x, y, 15)),
    forehead.nodes.map(({ x, y }) => dot(x, y, 11)),
  ).holed(
    places.slice(1, -1).map((_, i) =>
      stroke(3.4, arc(7, 190, 400, 6))
        .at(0, -41)
        .turned(28 * i - 112),
    ),
  )
}

export const shapes = section(
  design('eyeAlmond', 'Eye (almond)', almondEye),
  design('eyeRound', 'Eye (round, with shine)', roundEye),
  design('eyeWink', 'Eye (wink)', wink),
  design('eyelashes', 'Eyelashes', eyelashes),
  design('glasses', 'Glasses (round)', glasses),
  design('sunglasses', 'Sunglasses', sunglasses),
  design('noseSide', 'Nose (profile)', nose),
  design('mouthGrin', 'Mouth (grin + teeth)', grin),
  design('mouthOpen', 'Mouth (laughing)', laugh),
  design('lips', 'Lips', lips),
  design('mouthTongue', 'Mouth (tongue out)', tongueOut),
  design('tooth', 'Tooth', tooth),
  design('moustache', 'Moustache (handlebar)', moustache),
  design('beardShape', 'Beard', beard),
  design('hairCurly', 'Hair (curly)', curlyHair),
)
