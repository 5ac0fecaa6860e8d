// The open range: wagons, wells, fires and bones.
import {
  behind,
  both,
  disc,
  dot,
  fused,
  half,
  k,
  type Piece,
  slot,
  spot,
  stroke,
  taper,
  windows,
} from '../../../drawing'
import { blossom, petal } from '../../../kits/blossoms'

/**
 * Sizes of a wheel about the origin. They have to keep hub < rim < radius, as the solid ring is
 * what lies between rim and radius.
 */
interface Wheel {
  readonly radius: number
  readonly hub: number
  /** How far the spokes reach. */
  readonly rim: number
  /**
   * Spread evenly over the full circle, the first one pointing straight up.
   */
  readonly spokes: number
  readonly width: number
}

const wheel = ({ radius, hub, rim, spokes, width }: Wheel): Piece => {
  // Spokes run 2 past the rim into the solid ring, so no sliver opens where they meet it.
  const arms = Array.from({ length: spokes }, (_, i) =>
    stroke(width, [{ x: 0, y: 0 }, spot(rim + 2, (360 * i) / spokes - 90)], 'butt'),
  )
  // The wheel is a full disc with the openings between hub and spokes punched out, so ring, spokes
  // and hub are one piece from the start.
  return disc(radius, 24).holed(windows(dot(0, 0, rim), [dot(0, 0, hub), ...arms], 6))
}

export const wagonWheel = (): Piece[] => {
  const tuft = k`-17 0 c, -20 -14, -27 -24 c, -15 -18, -10 -9 c, -10 -24, -6 -36 c, -1 -22, 1 -10 c, 5 -20,
    13 -28 c, 11 -14, 10 -6 c, 16 -12, 24 -14 c, 19 -6, 17 0 c`
  const tufts = [tuft.at(-34, 52), tuft.mirrored().at(36, 52, 0, 0.9)]
  const round = wheel({ radius: 47, hub: 13.4, rim: 37.6, spokes: 10, width: 5.2 }).holed(dot(0, 0, 4.4))
  // With ten spokes 36 degrees apart, a turn of 18 puts a gap instead of a spoke at the top and at
  // the foot. The tufts are added unturned and cut the wheel.
  return [...behind(round.turned(18), tufts, { least: 40 }), ...tufts]
}

export const coveredWagon = (): Piece[] => {
  // The wheels differ in size but stand on the same ground: 20 + 20 and 24 + 16 both give y = 40.
  const wheels = [
    wheel({ radius: 20, hub: 5.4, rim: 15.4, spokes: 8, width: 3.4 }).at(-28, 20),
    wheel({ radius: 16, hub: 5, rim: 11.8, spokes: 6, width: 3.4 }).at(30, 24),
  ]
  const canvas = k`-46 -12 c, -54 -34, -60 -52 c, -48 -60, -30 -56, -4 -54, 22 -56, 42 -61, 58 -56 c, 52 -36,
    46 -12 c`.holed(
    slot(k`-27 -17, -33 -34, -34 -50`, 3),
    slot(k`-8 -17, -10 -34, -10 -48`, 3),
    slot(k`11 -17, 13 -34, 13 -49`, 3),
    slot(k`30 -17, 35 -34, 37 -54`, 3),
  )
  const bed = fused(
    k`-52 -9 c, 52 -9 c, 48 8 c, -48 8 c`,
    stroke(taper(4.2, 3.8), k`46 4, 74 14`, 'butt', 'round'),
  )
  // The canvas ends at y = -12 and the bed starts at -9, so these two need no cutting; the bed
  // gives way to the wheels.
  return [canvas, ...behind(bed, wheels), ...wheels.map((each) => each.detail())]
}

export const windmill = (): Piece[] => {
  const sails = wheel({ radius: 29, hub: 8, rim: 24.6, spokes: 12, width: 3.6 }).holed(dot(0, 0, 3))
  // The legs are mirrored about x = 0 and moved by -4 afterwards, which centres the tower under
  // the sails at x = -4. Moved first, they would be mirrored about the wrong line.
  return [
    fused(
      sails.at(-4, -36),
      stroke(3.6, k`20 -36, 44 -36`, 'butt'),
      k`42 -40 c, 62 -48 c, 62 -24 c, 42 -32 c`,
      both(stroke(taper(4.4, 5.2), k`3 -14, 22 56`, 'butt')).map((beam) => beam.at(-4, 0)),
      stroke(3.4, k`-15 8, 7 8`, 'butt'),
      stroke(3.4, k`-22 36, 14 36`, 'butt'),
      stroke(3.2, k`-13 9, 12 35`, 'butt'),
    ),
    k`26 38 c, 62 38 c, 58 56 c, 30 56 c`.holed(slot(k`33 44.4, 55 44.4`, 2.8)),
  ]
}

export const desertSunset = (): Piece[] => {
  // Both arms start on the trunk's centre line, x = 36, so they fuse with it without a notch.
  const cactus = fused(
    stroke(12, k`36 40, 36 -32`),
    stroke(8.6, k`36 14, 22 13, 17 5, 17 -12`),
    stroke(8.6, k`36 4, 50 3, 55 -5, 55 -22`),
  ).holed(slot(k`36 30, 36 -24`, 2.6))
  const mesa = k`-70 39 c, -61 14, -57 -9 c, 1 -9 c, 5 14, 16 39 c`.holed(
    slot(k`-51 3, -28 5, -6 3`, 2.8),
    slot(k`-56 18, -28 20, -2 18`, 2.8),
  )
  // Five rays, 32.5 degrees apart and centred on straight up. They share the sun's centre -28 -13
  // and start at 29, clear of its radius of 22.
  const rays = [-155, -122.5, -90, -57.5, -25].map((degrees) =>
    stroke(4, [spot(29, degrees, -28, -13), spot(39, degrees, -28, -13)]),
  )
  // The sun gives way to the mesa and the mesa to the cactus. The ground starts at y = 42.4, 3.4
  // below the mesa's foot.
  return [
    ...behind(disc(22, 20).at(-28, -13), [mesa], { gap: 3 }),
    ...rays,
    ...behind(mesa, [cactus]),
    cactus,
    k`-72 42.4 c, 72 42.4 c, 66 50, 20 52, -30 50, -66 52`,
  ]
}

export const campfire = (): Piece[] => {
  const logs = [stroke(10, k`-62 40, 8 52`, 'butt'), stroke(10, k`-62 53, 8 39`, 'butt')]
  const flames = k`-50 42 c, -60 24, -56 4, -48 -8 c, -44 2, -40 6 c, -42 -14, -30 -34 c, -28 -18, -18 -12,
    -14 2 c, -10 -4, -8 -12 c, 2 4, 6 26, -4 42 c`.holed(k`-27 34 c, -36 28, -35 16, -27 4 c, -22 14, -17 24`)
  // The body is moved to x = 42, while spout and handle are written in final coordinates. Moving
  // the pot means changing these as well.
  const pot = fused(
    half`0 -12, 3.6 -11, 4 -7, 3 -4 c, 10 -2, 14 3 c, 15 12, 20 48 c, 18 52 c, 0 52`.at(42, 0),
    stroke(taper(8, 3.6), k`27 22, 18 14, 13 4`, 'butt'),
    stroke(3.8, k`55 10, 68 8, 72 20, 68 32, 60 36`, 'butt'),
  )
  // The first log lies on top and stays whole. The second is cut where they cross, and the flames
  // are cut by both.
  return [...behind(flames, logs), ...behind(logs[1], [logs[0]]), logs[0], pot]
}

/**
 * Eye and nostril of the right side, mirrored. They are holes for the longhorn, so they must lie
 * inside its skull.
 */
const sockets = both(dot(13, -8, 5, 6.2, -14), dot(5.4, 44, 2.3, 4.6, 14))

/**
 * The horns start at x = 12, well within the skull, so they fuse with it. Sockets and the middle
 * line are cut from the joined shape.
 */
export const longhorn = (): Piece =>
  fused(
    half`0 -32, 10 -33, 20 -28, 22 -16, 24 -4, 17 6, 14 22, 13 36, 15 46, 11 56, 0 59`,
    both(stroke(taper(11, 4), k`12 -23, 32 -23, 50 -20, 62 -28, 69 -42, 70 -58`, 'butt', 'round')),
  ).holed(sockets, slot(k`0 -2, 0 30`, 2.8))

export const skullAndFlowers = (): Piece[] => {
  // Each size is a share of the radius, so flowers of any size keep their proportions: at 17 the
  // hole in the middle has a radius of about 3.9. It is cut at the origin, before the flower is
  // moved.
  const flower = (x: number, y: number, radius: number, degrees: number) =>
    blossom(
      5,
      0.46 * radius,
      petal(0.5 * radius, 1.04 * radius, 0.5 * radius, { root: 0.28 * radius }),
      degrees,
    )
      .holed(dot(0, 0, 0.23 * radius))
      .at(x, y)
  // The leaf grows upwards from about the origin, so the degrees swing its tip round the place
  // where it is set.
  const leaf = (x: number, y: number, degrees: number) =>
    k`0 3 c, -6 -5, -5 -13, 0 -20 c, 5 -13, 6 -5`.at(x, y, degrees)
  const flowers = fused(
    flower(-15, -33, 17, -80),
    flower(12, -38, 13.4, -100),
    leaf(-26, -38, -70),
    leaf(-2, -46, 4),
    leaf(22, -38, 70),
  )
  const skull = fused(
    half`0 -26, 14 -28, 25 -20, 26 -6, 22 6, 15 18, 13 34, 15 44, 10 56, 0 58`,
    both(stroke(taper(10, 4.4), k`18 -16, 34 -14, 46 -22, 50 -38`, 'butt', 'round')),
  ).holed(both(dot(14, -2, 5.2, 6, -12), dot(5.6, 45, 2.4, 4.4, 14)))
  // The fused flowers cut the skull as one shape and stay whole in front of it.
  return [...behind(skull, [flowers]), flowers]
}
