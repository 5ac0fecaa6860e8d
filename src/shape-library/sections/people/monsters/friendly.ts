// Monsters of one's own, robots and visitors from space.
import { both, box, dot, fused, half, k, layered, type Piece, stroke, taper } from '../../../drawing'

/**
 * Placed in the coordinates of the finished body, after any shift of it. The radius is that of the
 * white; pupil and light are worked out from it.
 */
interface Eye {
  readonly x: number
  readonly y: number
  readonly radius: number
}

const eye = (x: number, y: number, radius: number): Eye => ({ x, y, radius })

/** A body that looks with its eyes: white round a pupil, which has a light in it. */
const looking = (
  body: Piece,
  eyes: readonly Eye[],
  ...holes: readonly (Piece | readonly Piece[])[]
): Piece[] => [
  body.holed(
    eyes.map(({ x, y, radius }) => dot(x, y, radius)),
    ...holes,
  ),
  ...eyes.map(({ x, y, radius }) => {
    // The pupil looks slightly right and down. For a radius of 20 it is 11.2 wide from its middle
    // and shifted by 1.6 and 2, so it stays well inside the white at any size.
    const pupil = dot(x + 0.08 * radius, y + 0.1 * radius, 0.56 * radius).detail()
    // Only eyes of 14 or more get a light; at 12 its radius would be just 1.92. The light lies up
    // and to the left of the pupil's middle and wholly inside the pupil, since all its measures
    // grow with the eye.
    return radius < 14 ? pupil : pupil.holed(dot(x - 0.1 * radius, y - 0.12 * radius, 0.16 * radius))
  }),
]

/** A grin with teeth that point down from its upper edge. */
const fangs = (width: number, y: number, depth: number) =>
  k`${-width} ${y} c, ${-0.62 * width} ${y + 2} c, ${-0.42 * width} ${y + 0.62 * depth} c, ${-0.22 * width} ${y + 2.6} c, ${0.22 * width} ${y + 2.6} c,
    ${0.42 * width} ${y + 0.62 * depth} c, ${0.62 * width} ${y + 2} c, ${width} ${y} c, ${0.7 * width} ${y + 0.8 * depth}, 0 ${y + depth + 3},
    ${-0.7 * width} ${y + 0.8 * depth}`

/**
 * The lower edge touches y 0 at 46 and 20 on either side and rises to -5 between, which gives
 * three shallow arches to stand on.
 */
export const blobMonster = () =>
  looking(
    k`-46 0 c, -52 -22, -44 -44, -40 -62, -24 -86, 0 -92, 24 -86, 40 -62, 44 -44, 52 -22, 46 0 c, 36 -5, 28 -5, 20 0 c, 10 -5, -10 -5, -20 0 c,
      -28 -5, -36 -5`,
    [eye(0, -58, 19)],
    fangs(23, -32, 15),
  )

/**
 * The feet begin at y -12 to -14, inside a body that ends near -8, so fusing joins them without a
 * seam. Horns and arms are rooted inside the body in the same way. The single eye of 20 is large
 * enough for a light.
 */
export const cyclops = () =>
  looking(
    fused(
      half`0 -94, 26 -88, 40 -66, 42 -40, 34 -16, 16 -8, 0 -7`,
      both(k`9 -92 c, 18 -104, 28 -110 c, 30 -100, 28 -86 c, 16 -80`),
      both(stroke(7, k`38 -46, 52 -38, 56 -24`)),
      both(k`6 -12 c, 26 -14 c, 30 -4, 30 0 c, 4 0 c`),
    ),
    [eye(0, -60, 20)],
    stroke(4, k`-16 -30, -6 -25, 8 -25, 18 -31`),
  )

/**
 * The middle eye and each outer one are about 25.7 apart with radii of 12 and 10, so some 3.7 of
 * body remains between the whites. Larger eyes would soon run together. None reaches 14, so their
 * pupils stay plain.
 */
export const threeEyeMonster = () =>
  looking(
    fused(
      box(-44, -84, 44, -7, 26),
      both(stroke(5, k`22 -78, 26 -96, 34 -104`, 'butt')),
      both(dot(36, -105, 6)),
      stroke(5, k`0 -80, 0 -106`, 'butt'),
      dot(0, -109, 6),
      both(k`8 -12 c, 30 -12 c, 33 0 c, 6 0 c`),
    ),
    [eye(-25, -58, 10), eye(0, -64, 12), eye(25, -58, 10)],
    fangs(24, -38, 15),
  )

/**
 * Both ends of a horn, at 14 -76 and 34 -62, lie inside the head, so the horn grows out of it once
 * fused.
 */
export const hornedMonster = () =>
  looking(
    fused(
      half`0 -82, 22 -80, 38 -66, 42 -44, 44 -20, 40 0 c, 28 -6 c, 14 0 c, 0 -6`,
      both(k`14 -76 c, 22 -90, 40 -94, 46 -110 c, 54 -94, 50 -74, 34 -62 c`),
    ),
    [eye(-16, -56, 11), eye(16, -56, 11)],
    fangs(25, -36, 16),
  )

export const furryMonster = () => {
  // Fifteen directions, 24 degrees apart, starting at the top with -90. The spacing and the count
  // must make a full turn of 360.
  const ring = Array.from({ length: 15 }, (_, i) => 24 * i - 90)
  // Every tuft adds four points to one running outline, 60 in all, so the order of the ring is the
  // order of the path. The tuft is drawn at the top, hence the added 90, which makes the first
  // turn 0. Stretching comes after turning, so the whole body grows 6 percent taller; the other
  // way round each tuft would just get longer.
  const fur = ring.flatMap((degrees) => [
    ...k`0 -34 c, 3 -44, 8 -51 c, 13 -44`.turned(degrees + 90).scaled(1, 1.06),
  ])
  // The outline is built round 0 0 and moved up by 52 only here, while the eyes and the grin are
  // given where they finally lie.
  return looking(k`${fur}`.at(0, -52), [eye(-15, -64, 12), eye(15, -64, 12)], fangs(22, -42, 14))
}

/**
 * The eyes are plain slanted holes without pupils, so this head doesn't go through looking.
 */
export const alienHead = () =>
  half`0 -92, 26 -88, 42 -70, 42 -48, 30 -24, 12 -4, 0 0`.holed(
    both(k`7 -34 c, 10 -48, 24 -56, 35 -56 c, 35 -42, 22 -32`),
    stroke(3.4, k`-7 -15, 0 -13, 7 -15`),
  )

/**
 * The neck runs from -80 to -66 and so overlaps the head, which ends at -76, and the body, which
 * starts at -69. Without that overlap the fused figure would fall into loose parts. The eyes are
 * cut last, through the joined body.
 */
export const alienStanding = () =>
  fused(
    half`0 -126, 18 -123, 27 -110, 26 -96, 16 -82, 0 -76`,
    box(-3.4, -80, 3.4, -66),
    half`0 -69, 12 -68, 15 -56, 12 -40, 14 -30, 0 -28`,
    both(stroke(5.6, k`10 -64, 24 -56, 30 -44, 40 -58`)),
    both(stroke(taper(8, 6.4), k`8 -34, 11 -18, 11 -4`, 'round')),
    both(k`6 -6 c, 18 -6, 22 0 c, 5 0 c`),
  ).holed(both(k`5 -94 c, 7 -104, 15 -108, 22 -108 c, 21 -99, 14 -93`))

/**
 * The eyes are discs of 6.4 in holes of 11, which leaves a ring of 4.6. The bars of the mouth run
 * from -27 to -6 across an opening from -24 to -9, so they rest on the face by 3 at both ends.
 */
export const robotHead = () => [
  fused(
    box(-42, -70, 42, 0, 8),
    stroke(5, k`0 -66, 0 -88`, 'butt'),
    dot(0, -92, 7),
    both(box(39, -48, 54, -22, 3)),
  ).holed(both(dot(18, -44, 11)), box(-26, -24, 26, -9, 2)),
  both(dot(18, -44, 6.4)),
  [-18, -6, 6, 18].map((x) => stroke(3.4, k`${x} -27, ${x} -6`, 'butt')),
]

/**
 * Head and body are two pieces, the neck reaching 2 up into the head. The four bars at the end
 * stand free inside the panel on the chest: they share a foot at -57.4, above the panel's lower
 * edge at -54, and just their tops differ, from -62 to -69.
 */
export const robotBody = () => [
  fused(box(-24, -122, 24, -88, 6), stroke(4.6, k`0 -120, 0 -134`, 'butt'), dot(0, -137, 5)).holed(
    both(dot(10, -108, 5.4)),
    stroke(3.6, k`-10 -95, 10 -95`, 'butt'),
  ),
  fused(
    box(-6, -90, 6, -78),
    box(-30, -82, 30, -34, 5),
    both(stroke(7, k`28 -74, 44 -66, 46 -46`, 'butt', 'round')),
    both(dot(46, -38, 8)),
    both(stroke(9, k`13 -38, 13 -6`, 'butt')),
    both(box(5, -10, 27, 0, 3)),
  ).holed(box(-20, -74, 20, -54, 2), dot(-13, -44, 3.4), dot(0, -44, 3.4), dot(13, -44, 3.4)),
  [-66, -62, -69, -64].map((y, i) => stroke(3.6, k`${-12 + 8 * i} ${y}, ${-12 + 8 * i} -57.4`, 'butt')),
]

/**
 * Three arms are drawn on the right and mirrored to make six. Each starts inside the body, whose
 * lowest point in the middle is -36, and tapers towards its tip, so the points must run from root
 * to tip.
 */
export const tentacleMonster = () =>
  looking(
    fused(
      half`0 -100, 26 -96, 40 -78, 38 -56, 26 -40, 0 -36`,
      both(stroke(taper(13, 6), k`28 -52, 40 -30, 54 -24, 60 -36, 54 -42`)),
      both(stroke(taper(13, 6), k`17 -46, 22 -22, 34 -6, 46 -8, 44 -18`)),
      both(stroke(taper(12, 6), k`6 -44, 6 -22, 12 -6, 22 -1`)),
    ),
    [eye(-14, -72, 12), eye(14, -72, 12)],
    stroke(3.8, k`-10 -52, 0 -48, 10 -52`),
  )

/**
 * The drips differ in length, the longest reaching y 54, so the outline is written out in full
 * instead of being mirrored. Eyes of 13 fall just short of the size that gets a light.
 */
export const slimeDrip = () =>
  looking(
    k`-62 -20, -54 -36, -36 -44, -20 -54, 4 -58, 26 -52, 40 -42, 56 -34, 62 -18, 58 -4, 52 2, 50 20, 45 28, 39 20,
      38 6, 30 2, 22 6, 21 34, 18 50, 11 54, 4 48, 3 18, -4 8, -12 10, -15 26, -21 33, -27 26, -28 8, -36 2, -42 8,
      -44 16, -50 15, -52 6, -60 -4`,
    [eye(-17, -28, 13), eye(17, -28, 13)],
    stroke(3.8, k`-12 -6, 0 -2, 12 -6`),
  )

/**
 * The ball comes first and covers the roots of the wings, which start about 25 from its middle,
 * inside its radius of 28. The pupil is added outside the layering and leaves a ring of 3.4 in the
 * hole of 17.
 */
export const flyingEyeball = () => [
  layered([
    dot(0, -40, 28).holed(dot(0, -40, 17)),
    both(
      k`22 -52 c, 34 -74, 56 -84, 76 -80 c, 70 -72, 72 -64 c, 62 -64, 62 -54 c, 52 -56, 50 -46 c, 42 -48, 36 -38, 26 -36 c`,
    ),
  ]),
  dot(0, -40, 13.6).holed(dot(-4, -45, 4)),
]
