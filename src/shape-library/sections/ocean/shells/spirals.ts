// Shells that are wound: nautiluses, snails, and the cowrie.
import {
  behind,
  both,
  corner,
  crease,
  half,
  k,
  limb,
  type Node,
  type Piece,
  pen,
  spot,
  strip,
  stroke,
  swell,
  taper,
} from '../../../drawing'
import { animalPen } from '../../../kits/pens'

/**
 * Builds wound shells as closed outlines and cuts their markings out as holes. The two large
 * nautiluses rest on one spiral formula, wall, which gives the silhouette, the outer ends of the
 * stripes and the long sides of the chambers, so a change to its growth moves them together. Their
 * parts are worked out around the origin and turned only at the end, after the holes are in. The
 * other shells are written-out paths, with loops for coils, teeth and whorls.
 */
const { slot, dot } = animalPen
const { slot: roundSlot } = pen({ ends: 'round' })

/** How far the wall is from the middle: a full turn inwards divides it by 3.1. */
const wall = (radius: number, degrees: number): number => radius * 3.1 ** (degrees / 360)

/** The nautiluses are drawn with the lip to the right, then turned so that it is on top. */
const LIP_UP = -90

/**
 * Angles run outwards: with radius 60, from -340 in 17 steps of 20, the radius grows from about
 * 20.6 to 56.3 at -20, and the caller's own node at 60 0 carries the curve on to the lip. Only the
 * first node is a corner, as the outline turns sharply there.
 */
const whorl = (radius: number, from: number, step: number, count: number): Node[] =>
  Array.from({ length: count }, (_, i) => {
    const degrees = from + i * step
    const node = spot(wall(radius, degrees), degrees)
    return i === 0 ? corner(node) : node
  })

/** Stripes from near the middle outwards; they sweep back. */
const stripes = (radius: number, directions: readonly number[], width: number): Piece[] =>
  directions.map((degrees) => {
    const start = (9 * radius) / 60
    // The end is measured at degrees - 14 because the sweep below has turned the stripe that far
    // by t = 1. For -134 the wall at -148 is about 37.7, so the stripe stops at 32.2 and leaves a
    // rim of 5.5.
    const end = wall(radius, degrees - 14) - 5.5
    const way = [0, 1 / 3, 2 / 3, 1].map((t) => spot(start + t * (end - start), degrees - 14 * t * t))
    return roundSlot(way, width)
  })

const nautilusShell = (): Piece => k`${whorl(60, -340, 20, 17)}, 60 0 c, 50 6, 38 10, 27 10`

export const nautilus = (): Piece =>
  nautilusShell()
    .holed(stripes(60, [-318, -282, -246, -210, -172, -134], 2.8), dot(0, 0, 2.6))
    .turned(LIP_UP)

/**
 * Angles of the septa, from the innermost outwards. They must stay in rising order, because
 * nautilusHalf makes a chamber from each neighbouring pair.
 */
const SEPTA = [-470, -434, -398, -364, -332, -300, -268, -236, -204, -172, -141, -112]
const WALL = 2.8

/** The room between two septa, which bow towards the lip. `nodes` are those of each long wall. */
function chamber(from: number, to: number, nodes = 3): Piece {
  // The inner side is the wall one full turn further in. The floor of 8 keeps the innermost
  // chambers off the middle: at -470 the formula alone would give about 5.8.
  const inner = (degrees: number) => Math.max(8, wall(60, degrees - 360) + WALL / 2)
  // Between two turns each chamber gives up half the wall, 1.4 on either side, which leaves 2.8
  // standing. On the last turn there is no neighbour outside, so this chamber leaves the whole
  // 2.8.
  const outer = (degrees: number) => wall(60, degrees) - (degrees > -360 ? WALL : WALL / 2)
  const thickness = (radius: number) => WALL / 2 / radius
  // Half a wall as an angle, which grows as the radius shrinks: about 1.3 degrees at 60 but 4 at
  // 20. A fixed angle would make the septa thin out towards the middle.
  const inset = (radius: number) => (thickness(radius) * 180) / Math.PI
  const side = (reach: (degrees: number) => number) =>
    Array.from({ length: nodes }, (_, i): Node => {
      // Needs at least two nodes, since one would divide zero by zero.
      const degrees = from + ((to - from) * i) / (nodes - 1)
      const radius = reach(degrees)
      if (i === 0) return corner(spot(radius, degrees + inset(radius)))
      return i === nodes - 1 ? corner(spot(radius, degrees - inset(radius))) : spot(radius, degrees)
    })
  const septum = (degrees: number, sign: 1 | -1, shares: readonly number[]) =>
    shares.map((share) => {
      const radius = inner(degrees) + share * (outer(degrees) - inner(degrees))
      // The bow is zero at both walls, so it meets the corners made by side. At a share of 0.3 in
      // a chamber 36 degrees wide it is about 5.8 degrees.
      const bow = 0.2 * (to - from) * Math.sin(Math.PI * share)
      return spot(radius, degrees + sign * inset(radius) + bow)
    })
  // The order walks once round the room: out along the inner wall, across the far septum, back
  // along the outer wall, and across the near septum. Without the reverse the outline would cross
  // itself.
  return k`${[
    ...side(inner),
    ...septum(to, -1, [0.3, 0.7]),
    ...side(outer).reverse(),
    ...septum(from, 1, [0.7, 0.3]),
  ]}`
}

export const nautilusHalf = (): Piece =>
  nautilusShell()
    .holed(
      SEPTA.slice(1).map((septum, i) => chamber(SEPTA[i], septum)),
      chamber(-112, -10, 5),
    )
    .turned(LIP_UP)

/** A coiled shell with a face looking out of it. */
export function babyNautilus(): Piece[] {
  // Fifteen points 36 degrees apart make 1.4 turns, while the radius grows from 4 to 25.7.
  const coil = Array.from({ length: 15 }, (_, i) => spot(4 + 1.55 * i, 110 + 36 * i, -12, -44))
  const stripe = (degrees: number) =>
    slot([spot(31.5, degrees, -10, -46), spot(39, degrees + 5, -10, -46)], 3.4)
  return [
    k`26 -74 c, 42 -70, 54 -58, 58 -44, ${limb(k`54 -36, 67 -32, 76 -20`, taper(12, 7))}, ${limb(
      k`46 -26,
      57 -17, 62 -3`,
      taper(12, 7),
    )}, ${limb(k`33 -19, 40 -9, 41 5`, taper(12, 7))}, 22 -10 c, 8 -2, -12 0,
      -34 -8, -50 -26, -55 -48, -47 -72, -28 -88, -6 -92, 14 -86`.holed(
      slot(k`23 -66, 18 -52, 18 -36, 22 -21`, 3),
      slot(coil, 3.4),
      [165, 190, 215, 240, 265, 290].map(stripe),
      dot(40, -50, 5.6),
    ),
    dot(41.4, -49.4, 2.6).detail(),
  ]
}

/** A glossy egg whose mouth has teeth on both lips. */
export const cowrie = (): Piece => {
  const mouth = stroke(swell(8, 19, 8), k`6 -46, 2 -24, 4 4, -2 46`)
  // Each pair is shifted after it is mirrored, so both teeth move the same way and follow the
  // leaning mouth: by 4.12 at y = -28, but 1.72 at y = 32.
  const teeth = [-28, -16, -4, 8, 20, 32].flatMap((y) =>
    both(stroke(5.4, k`7.6 ${y}, 24 ${y}`)).map((tooth) => tooth.at(3 - 0.04 * y, 0)),
  )
  return half`0 -60, 20 -56, 37 -36, 42 -8, 36 24, 20 48, 0 58`
    .holed(behind(mouth, teeth, { gap: 0.2 }), crease(k`-29 -18, -30 2, -25 20`, 5))
    .turned(18)
}

/** Its opening is on the left, unlike that of nearly all other snails. */
export const whelk = (): Piece =>
  k`6 -126 c, 13 -118, 14 -110 c, 23 -107, 26 -98 c, 36 -97, 40 -88 c, 51 -88, 56 -78, 53 -66, 49 -50, 40 -34,
    27 -18, 14 -2, 6 14, 2 28 c, -8 28 c, -13 14, -24 0, -40 -18, -51 -38, -54 -58, -48 -74, -34 -83 c,
    -26 -94, -16 -97 c, -12 -106, -4 -109 c, -3 -118, 2 -126 c`
    .holed(
      k`-34 -72 c, -20 -66, -14 -52, -11 -34, -7 -14, -4 8 c, -14 -8, -30 -24, -41 -42, -43 -60`,
      slot(k`-20 -84, 0 -79, 22 -80, 40 -77`, 3.2),
      slot(k`-7 -98, 6 -95, 18 -97`, 3.2),
      strip(3, k`6 -70, 13 -60, 4 -50, 11 -40, 4 -28, 8 -16`).straight(),
      strip(3, k`28 -71, 35 -61, 26 -51, 30 -42, 22 -32`).straight(),
    )
    .turned(24)

/** Ten whorls, each a step wider than the one above. */
export function uprightAuger(): Piece {
  const sutures = Array.from({ length: 11 }, (_, i) => {
    const y = -122 + 10.6 * i
    return { y, across: 1.6 + 0.142 * (y + 132) }
  })
  const last = sutures[9]
  // The eleventh suture only closes the tenth whorl, as its `next`; it gets no whorl or groove of
  // its own.
  sutures[10] = { y: last.y + 11, across: last.across + 1.6 }
  const whorls = sutures.slice(0, 10).flatMap(({ y, across }, i) => {
    const next = sutures[i + 1]
    // Two corners make the small ledge at the suture, then one soft node bulges 1.2 beyond the
    // midpoint to the next suture.
    return k`${across - 0.9} ${y} c, ${across + 0.9} ${y + 1.2} c,
      ${(across + next.across) / 2 + 1.2} ${(y + next.y) / 2 + 1}`.nodes
  })
  // Grooves start at the fifth suture, where the half width is about 9. At the first it is 3.02,
  // less than the 3.6 taken off each end, so the ends would swap sides.
  return half`0 -134 c, ${whorls}, 17.5 -16, 14 -7, 8 -1.5, 3 1 c, 0 1 c`.holed(
    sutures
      .slice(4, 10)
      .map(({ y, across }) => slot(k`${3.6 - across} ${y + 4.2}, ${across - 3.6} ${y + 4.2}`, 2.4)),
    k`2 -15, 8.5 -13.5, 8.5 -8, 4 -4, -0.5 -8`,
  )
}

export const auger = (): Piece => uprightAuger().turned(22)

/** A round whorl with a wide opening. */
export const moonSnail = (): Piece =>
  k`-14 -58, 12 -58, 36 -48, 52 -28, 58 -4, 56 24, 44 46, 24 58, 6 54 c, -16 50, -40 40, -54 20, -58 -6, -52 -32, -36 -50`.holed(
    k`41 -6 c, 48 8, 47 28, 36 44, 20 49, 8 45 c, 18 34, 24 16`,
    stroke(
      taper(4.4, 5.4),
      Array.from({ length: 17 }, (_, i) => spot(5 + (34 * i) / 16, 60 + 36 * i, -14, -12)),
    ),
  )
