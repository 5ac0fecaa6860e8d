// Hats, boots and what a cowboy works with.
import {
  arc,
  behind,
  both,
  box,
  disc,
  dot,
  fused,
  half,
  k,
  oval,
  type Piece,
  rhomb,
  slot,
  star,
  stroke,
  swell,
  taper,
} from '../../../drawing'

/**
 * The right half, from the dent in the crown down to the foot of the brim. It has to start and end
 * on x = 0, where the mirrored half joins.
 */
const CATTLEMAN = half`0 -41 c, 5 -45.4, 12 -46.4, 18.6 -42, 21 -26, 22 -4 c, 31 -3.6, 41 -8.6, 49.4 -17.6 c,
  47 -3, 34 7, 16 11.4, 0 12`
/**
 * As wide as the crown at its height or slightly wider, so that cutting by it parts crown from
 * brim.
 */
const BAND = k`-21.6 -13 c, 21.6 -13 c, 22.4 -5.6 c, -22.4 -5.6 c`

/** Seen from the front. */
const hat = (x = 0, y = 0, scale = 1, gap = 2): Piece[] => {
  // Hat and band take the same place and scale. The gap is applied after scaling and so isn't
  // shrunk with them, which is why callers pass it in final units.
  const band = BAND.at(x, y, 0, scale)
  return [...behind(CATTLEMAN.at(x, y, 0, scale), [band], { gap }), band]
}

export const cattlemanHat = (): Piece[] => hat()

export const rancherHat = (): Piece[] => {
  const band = k`-27.4 -10 c, 29 -10 c, 31 -2 c, -29 -2 c`
  const whole = k`-62 -3 c, -46 -3, -29 -2 c, -27 -16, -21 -31, -10 -33, 2 -27, 14 -33, 24 -30, 29 -16,
    31 -2 c, 46 -4, 64 -13 c, 57 1, 36 10, 2 11, -34 9, -54 4`
  return [...behind(whole, [band], { gap: 2.2 }), band]
}

/**
 * The toe points right; the sole lies at y = 9.4 and the heel goes down to 17.
 */
const BOOT = k`-15 -62 c, -8 -55, -1 -53, 6 -55, 13 -62 c, 13.4 -48, 12.4 -34, 12.6 -22, 18 -11, 29 -5,
  42 -1.6, 52 5 c, 44 9.4 c, 8 9.4 c, 2 6.4, -3 8.4 c, -5 17 c, -15 17 c, -18 5, -14.6 -10, -16.4 -36`
/**
 * The order counts: the two ways on the shaft come first, because bootAndSpur takes them by
 * position and leaves out the one on the toe.
 */
const STITCHES = [k`-10 -46, -3 -40, -1 -30, 5 -23`, k`-12 -30, -6 -22, -6 -12`, k`26 0.6, 34 4`].map((way) =>
  slot(way, 2.6),
)

export const boots = (): Piece[] => {
  // The front boot stands 24 to the right of the other and 3 lower, and it is the one that carries
  // the stitches.
  const front = BOOT.holed(STITCHES).at(10, 0)
  return [...behind(BOOT.at(-14, -3), [front]), front]
}

/** The spur hangs on a strap round the ankle. */
export const bootAndSpur = (): Piece[] => {
  // The rowel and its hole share the centre -36 3, and the hole is cut from the fused strap. Move
  // both together.
  const strap = fused(
    stroke(5.4, k`-14 2.6, 20 -10`, 'butt'),
    stroke(taper(4.6, 5.4), k`-30 3, -10 1`, 'butt', 'round'),
    star(10, 13, 7.4).at(-36, 3),
  ).holed(dot(-36, 3, 2.8))
  return [...behind(BOOT.holed(STITCHES.slice(0, 2)).at(8, 0), [strap], { dropsCutHoles: true }), strap]
}

/** Boots that point outwards, the hat on top of them. */
export const hatOnBoots = (): Piece[] => {
  // The boot's leftmost node, at x = -18, lands at 2, so the mirrored pair leaves about 4 between
  // them. The shafts then reach y = -58, while the brim's lowest point is near -61.7, so hat and
  // boots need no cutting.
  const boot = BOOT.holed(slot(k`-10 -42, -3 -36, 4 -42`, 3.2)).at(20, 4)
  return [...hat(0, -73, 0.94, 2.8), ...both(boot)]
}

/**
 * The mirrored pair of discs only supplies two buttons; the map then sets one on each end of the
 * yoke, at y = -23 and 23. The holes come last and repeat these centres.
 */
export const spur = (): Piece =>
  fused(
    stroke(7.4, k`52 -23, 34 -25, 16 -18, 8 0, 16 18, 34 25, 52 23`, 'butt'),
    both(disc(6, 10).at(0, 0)).map((button, i) => button.at(53, i ? 23 : -23)),
    stroke(taper(6, 5.4), k`8 0, -26 0`, 'butt'),
    star(10, 21, 12.6, { first: -72 }).at(-38, 0),
  ).holed(dot(-38, 0, 4.4), dot(53, -23, 2.4), dot(53, 23, 2.4))

/** Three turns of rope, tied at the foot; the end with its eye hangs out. */
export const lasso = (): Piece[] => {
  const wrap = k`-10 22 c, 8 20 c, 10 50 c, -8 52 c`.holed(slot(k`-5 31, 5 28`), slot(k`-4 42, 6 39`))
  // Each ring is 5.2 wide and the next one is 8 smaller, which leaves 2.8 between them: 45 - 5.2 =
  // 39.8, and the next turn starts at 37.
  const turns = [45, 37, 29].map((across) =>
    oval(across, across + 3, 28).holed(oval(across - 5.2, across - 2.2, 28)),
  )
  // The eye is opened before fusing, and the rope stops at about the disc's edge, 9.2 from its
  // centre, so it doesn't fill the hole.
  const end = fused(
    stroke(5, k`4 46, 22 58, 38 58, 52 48`, 'butt'),
    disc(9, 18)
      .at(58, 41)
      .holed(dot(58, 41, 4.2)),
  )
  // The wrap lies on top and stays whole; the loose end passes under it, and the turns pass under
  // both.
  return [wrap, ...turns.flatMap((turn) => behind(turn, [wrap, end])), ...behind(end, [wrap])]
}

/** The iron above the steer that bears its mark. */
export const brandingIron = (): Piece[] => {
  // One drawing serves twice: solid as the head of the iron and cut out as the brand on the steer.
  // Angles from 24 to 156 run below the centre, so the arc lies under the rhomb.
  const mark = [rhomb(8, 9.4), stroke(5.8, arc(15.6, 24, 156, 7, 0, -1.4), 'round')]
  // The shaft starts at y = 13, where it overlaps the foot of the arc, and runs 4 into the thicker
  // grip.
  const iron = fused(stroke(6, k`0 13, 0 -52`, 'butt'), stroke(11, k`0 -48, 0 -66`), mark)
  const steer = fused(
    k`40 -67, 52 -74, 66 -72, 76 -58, 84 -44, 82 -36, 72 -34, 63 -42 c, 54 -34, 46 -24 c, 45 0 c, 34 0 c, 31 -20, 2 -15, -26 -22 c,
      -30 0 c, -41 0 c, -44 -24, -50 -40 c, -53 -26, -52 -8 c, -60 -8 c, -64 -34, -58 -56, -44 -65, -8 -62`,
    stroke(taper(8, 5), k`52 -70, 44 -80, 46 -94`),
    stroke(taper(8, 5), k`64 -70, 74 -80, 74 -94`),
  )
  // Only the iron is tilted, by 34 degrees; the brand stays upright.
  return [iron.at(-25, -88, 34), steer.holed(mark.map((piece) => piece.at(-18, -42)))]
}

export const saddleOnFence = (): Piece[] => {
  const saddle = k`-42 -30, -38 -40, -31 -39, -25 -28, -12 -20, 2 -20, 12 -26, 17 -35 c, 12 -38, 13 -44,
    23 -45, 32 -43, 32 -39, 26 -35 c, 29 -25, 37 -16, 42 -4 c, 43 6 c, 26 8 c, 22 20, 18 30 c, 25 36, 29 48 c,
    26 52, 2 52, -1 48 c, 3 36, 10 30 c, 6 20, 2 8 c, -40 6 c, -45 -8`.holed(
    k`5 46 c, 8 38, 14 35.6, 20 38, 23 46 c`,
    slot(k`-36 -10, -14 -8, 8 -9, 34 -8`, 2.8),
    slot(k`12 2, 14 22`, 2.8),
  )
  // Rails and posts are one piece, so the saddle is cut out of the fence as a whole.
  const fence = fused(box(-66, -2, 66, 8), box(-66, 30, 66, 40), both(box(48, -12, 58, 64)))
  return [saddle, ...behind(fence, [saddle], { opening: 1 })]
}

/** Strands that lie over one another, and a whipping at both ends. */
export const ropeStrip = (): Piece[] => [
  ...Array.from({ length: 7 }, (_, i) =>
    stroke(swell(7, 12, 7), k`-10 15, -5 10, 5 -10, 10 -15`).at(17 * (i - 3), 0),
  ),
  ...both([70, 83].map((x) => box(x, -18, x + 8, 18, 2))),
]
