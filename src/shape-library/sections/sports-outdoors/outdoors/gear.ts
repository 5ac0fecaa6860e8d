// What hikers and campers carry.
import { arc, behind, box, dot, fused, half, k, type Piece, slot, stroke, taper } from '../../../drawing'

/**
 * The steps between 0 and -3 along the bottom edge are three notches in the sole. The line above
 * them is cut here once, so every boot made from this shape has it.
 */
const BOOT = k`-29 0 c, -17 0 c, -16 -3 c, -12 -3 c, -11 0 c, -4 0 c, -3 -3 c, 1 -3 c, 2 0 c, 9 0 c, 10 -3 c,
  14 -3 c, 15 0 c, 28 0 c, 34 -4, 35 -11, 31 -18, 22 -22, 13 -26, 8 -34, 5 -43, 3 -54 c, -5 -55.4, -11 -52 c,
  -23 -53.6 c, -24.6 -42, -27 -28, -31 -16, -31 -8, -29.6 -3`.holed(
  stroke(3, k`-26 -8.4, -6 -8.4, 14 -9.6, 29 -11.6`, 'butt'),
)
const LACES = [k`0 -25.4, 7.4 -28.6`, k`-3.4 -33, 3.2 -36.4`, k`-6 -40.4, 0.4 -43`].map((way) => slot(way))

/**
 * Laces and collar line are cut before placing, so they shrink and move with the boot.
 */
const boot = (x: number, y: number, scale = 1): Piece =>
  BOOT.holed(LACES, slot(k`-20.6 -43, -10 -45`)).at(x, y, 0, scale)

export const bootPair = (): Piece[] => {
  const front = boot(14, 0)
  // The rear boot is smaller, higher and further left, yet its sole line reaches x = 11 while the
  // front boot begins at -17. Its holes therefore run into the cut, which is why dropsCutHoles is
  // set.
  return [...behind(boot(-16, -14, 0.94), [front], { dropsCutHoles: true }), front]
}

/**
 * Two separate pieces: the straps round the roll end at -69, and the pack's top is at -66, so 3
 * units stay open between them.
 */
export const backpack = (): Piece[] => [
  k`-26 0 c, 26 0 c, 30 -12, 30 -40, 27 -58, 18 -65, 0 -66, -18 -65, -27 -58, -30 -40, -30 -12`.holed(
    slot(k`-25 -44, -14 -38.6, 0 -37, 14 -38.6, 25 -44`, 3),
    slot(k`-15 -8, -15 -25, 15 -25, 15 -8`.cornered(), 3),
    slot(k`-23.6 -8, -23.6 -28`, 2.8),
    slot(k`23.6 -8, 23.6 -28`, 2.8),
  ),
  fused(
    box(-36, -86.6, 30, -70.6, 5),
    dot(29, -78.6, 8),
    box(-21, -88.6, -15, -69),
    box(10, -88.6, 16, -69),
  ).holed(stroke(2.6, k`30.4 -79.4, 27.6 -81.4, 24.8 -78.2, 27 -74.8, 30.6 -75`)),
]

/**
 * The glass is cut after all metal parts are fused, so the opening goes through the whole of them.
 * The flame is a piece of its own, from -49 to -26, and floats inside an opening from -57 to -22.
 */
export const hurricaneLantern = (): Piece[] => [
  fused(
    half`0 -18 c, 20 -18 c, 27 -14, 28 -3 c, 26 0 c, 0 0`,
    half`0 -62 c, 14 -62 c, 20.6 -52, 22.6 -39, 20.4 -26, 17 -16 c, 0 -16`,
    half`0 -76 c, 7 -76 c, 8 -69 c, 17 -64 c, 17 -59 c, 0 -59`,
    stroke(3.2, k`-26 -10, -30.4 -34, -27 -62, -14 -83, 0 -89, 14 -83, 27 -62, 30.4 -34, 26 -10`, 'butt'),
  ).holed(half`0 -57 c, 10.6 -57 c, 16 -49, 18 -39, 16 -29, 12.6 -22 c, 0 -22`),
  half`0 -49 c, 4 -40, 6 -33, 3.6 -27, 0 -26`,
]

/**
 * Handle and head are drawn lying flat and then tilted by one shared at, which keeps them joined.
 * The cutting edge, about 21 below the origin, ends near y = -55 and so meets the stump's top.
 */
export const axeInStump = (): Piece =>
  fused(
    k`-52 0 c, -42 -6, -35 -20, -33 -49 c, -20 -55, 0 -57, 20 -55, 33 -49 c, 35 -20, 42 -6, 52 0 c, 30 -1.4,
      16 0 c, 0 -4, -16 0 c, -30 -1.4`,
    [
      stroke(taper(5.6, 6.8), k`-8 0, 30 1, 68 -1`, 'butt', 'round'),
      k`-9 -6 c, 7 -6 c, 7.6 4, 13 20 c, -1 23, -15 20 c, -9.6 4`,
    ].map((piece) => piece.at(-14, -72, -34)),
  ).holed(
    slot(k`-27 -44.6, -14 -40, 0 -38.6, 14 -40, 27 -44.6`, 3.2),
    slot(k`-14 -31, -16 -10`, 2.8),
    slot(k`9 -30, 11 -14`, 2.8),
  )

/**
 * Each lens of radius 9 lies in a hole of 12, leaving a ring of 3. The glints are both offset by
 * (-3, -3), so the light falls from one side; mirroring one lens to get the other would break
 * that.
 */
export const binoculars = (): Piece[] => [
  fused(
    dot(-18, -24, 17),
    dot(18, -24, 17),
    box(-6, -40, 6, -22),
    box(-5, -47, 5, -38, 1.6),
    stroke(4, k`-30 -34, -40 -48, -36 -64, -18 -73, 0 -75, 18 -73, 36 -64, 40 -48, 30 -34`, 'butt'),
  ).holed(dot(-18, -24, 12), dot(18, -24, 12)),
  dot(-18, -24, 9)
    .holed(dot(-21, -27, 2.6))
    .detail(),
  dot(18, -24, 9)
    .holed(dot(15, -27, 2.6))
    .detail(),
]

/**
 * The needle reaches 16 from its pivot at (0, -51) inside a dial of radius 19, so its tips stay 3
 * clear. Each scale mark starts at x = -20 and is as long as its second number: [-16, 8] runs from
 * -20 to -12.
 */
export const baseplateCompass = (): Piece[] => [
  box(-25, -100, 25, 0, 4).holed(
    dot(0, -51, 19),
    k`0 -95 c, 8 -83 c, 3 -83 c, 3 -75 c, -3 -75 c, -3 -83 c, -8 -83 c`,
    [
      [-8, 13],
      [-16, 8],
      [-24, 13],
    ].map(([y, long]) => box(-20, y - 1.3, long - 20, y + 1.3)),
    dot(15, -10, 3.4),
  ),
  k`0 -67 c, 6 -51 c, 0 -35 c, -6 -51 c`.holed(dot(0, -51, 2.2)),
]

/**
 * The two fold lines at -16 and 16 are each broken where the dashed trail crosses, at about -35
 * and -42, so that fold and dashes do not merge into one hole. The tilt comes last, about the
 * sheet's middle, and takes every cut with it.
 */
export const trailMap = (): Piece =>
  k`-48 -74 c, -16 -80 c, 16 -74 c, 48 -80 c, 48 -6 c, 16 0 c, -16 -6 c, -48 0 c`
    .holed(
      slot(k`-16 -74, -16 -46`, 3),
      slot(k`-16 -26, -16 -11`, 3),
      slot(k`16 -68, 16 -50`, 3),
      slot(k`16 -34, 16 -6`, 3),
      dot(-37, -17, 3.6),
      [k`-30 -21, -23 -26`, k`-17 -32, -11 -38`, k`-4 -41, 4 -42`, k`11 -42, 19 -42`, k`25 -40, 31 -37`].map(
        (dash) => stroke(3.4, dash, 'butt'),
      ),
      k`33 -44 c, 28 -53, 26.6 -60, 30 -66, 36 -66, 39.4 -60, 38 -53`,
    )
    .turned(-9, 0, -40)

export const campChair = (): Piece =>
  fused(
    stroke(4, k`-26 -1, 29 -45`, 'butt'),
    stroke(4, k`28 -1, -27 -45`, 'butt'),
    box(-33, -4, -21, 0),
    box(23, -4, 35, 0),
    stroke(6.4, k`-29 -46, -12 -41, 10 -41, 32 -46`),
    stroke(6.4, k`-29 -46, -33 -66, -40 -90`),
    stroke(4.4, k`-34 -67, 30 -67`),
    stroke(4, k`27 -66, 29 -46`, 'butt'),
    k`28 -71 c, 42 -71 c, 40 -56 c, 30 -56 c`,
  )

/**
 * The blade is drawn level and opened by 32 degrees about the pivot at (-3, 0). The slot on the
 * blade repeats the same at, since it is cut only after fusing; change one and the other must
 * follow.
 */
export const pocketKnife = (): Piece =>
  fused(
    k`-60 0, -57 -8, -48 -11 c, -8 -11 c, 2 -9, 8 0, 2 9, -8 11 c, -48 11 c, -57 8`,
    k`-6 8 c, -6 -8 c, 30 -7 c, 48 -7.6, 66 -10 c, 58 2, 44 8, 26 9, 10 9 c`.at(-3, 0, -32),
  ).holed(
    dot(-3, 0, 2.8),
    dot(-48, 0, 2.8),
    slot(k`-39 0, -12 0`, 3),
    slot(k`20 -2.4, 36 -2.4`).at(-3, 0, -32),
  )

export const carabinerAndRope = (): Piece[] => {
  // Kept solid, without its opening, because the coil is later cut against the full outline.
  const frame = k`-8 -106, 6 -107, 16 -100, 17 -88, 14 -66, 8 -54, -4 -51, -15 -56, -19 -68, -19 -92`
  const open = k`-7 -99, 5 -100, 10 -96, 10.4 -88, 8 -68, 4 -60, -4 -58, -10 -62, -12.4 -70, -12.4 -91`
  const gate = stroke(6, k`13.8 -94, 11.2 -67`, 'butt')
  // Draws one groove over 114 degrees: side 1 runs from 54 to -60, side -1 from 126 to 240. That
  // leaves 72 degrees free at the wrap and 60 opposite. The factor 1.06 follows the coil's own
  // shape, 33 by 35.
  const strand = (side: 1 | -1, reach: number) =>
    slot(k`${arc(reach, 90 - 36 * side, 90 - 150 * side, 8, 0, -26, 1.06 * reach)}`, 2.8)
  const wrap = box(-11, -9, 11, 13, 3)
  // The ring's hole is cut before fusing, so it cannot bite into the wrap or the loose end.
  // Grooves at 21 and 27 split the band from 15 to 33 into three strands of 6.
  const coil = fused(
    dot(0, -26, 33, 35).holed(dot(0, -26, 15, 16)),
    wrap,
    stroke(6, k`6 9, 14 18, 28 18, 38 12`),
  ).holed(
    strand(1, 21),
    strand(-1, 21),
    strand(1, 27),
    strand(-1, 27),
    slot(k`-4 -6, -4 10`, 2.8),
    slot(k`4 -6, 4 10`, 2.8),
  )
  // The frame gives way to the gate, and the coil to the frame. Since the coil's top at -61
  // reaches past the opening's lower edge at -58, using the holed frame here would let a sliver of
  // rope show inside the opening.
  return [...behind(frame.holed(open), [gate], { gap: 2.8 }), gate, ...behind(coil, [frame], { gap: 2.8 })]
}
