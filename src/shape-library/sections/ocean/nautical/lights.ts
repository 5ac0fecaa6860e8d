// Lighthouses and buoys.
import { box, half, k, type Node, type Piece, strip } from '../../../drawing'
import { animalPen } from '../../../kits/pens'
import { sea } from './sea'

/**
 * Builds lighthouses from one shared head and buoys from half outlines above a strip of sea. The
 * function lighthouse joins the head to whatever nodes a caller gives for the tower's foot and
 * surroundings, and the caller then cuts doors, slits or stripes. Those holes are given in the
 * finished drawing's coordinates, so moving a head means moving them too. Openings in tapering
 * walls get their width from a straight-line formula that repeats the wall's own end points;
 * change both together.
 */
const { dot } = animalPen

/** The right half of a lighthouse's dome, lantern room and gallery, above the tower. */
const HEAD = k`0 -34 c, 1.8 -30, 4.5 -28.2, 8 -25.5, 10.3 -21.5, 11 -18 c, 12 -18 c, 12 -15.6 c, 8.6 -15.6 c, 8.6 -4 c,
  14.8 -4 c, 14.8 0 c, 10.5 0 c`

/** Both sides of the head, with the nodes of what stands below between them. */
const lighthouse = (below: Iterable<Node>, x: number, y: number, scale = 1): Piece => {
  // The nodes in below are neither moved nor scaled with the head, and must run from the tower's
  // right side round to its left. The mirrored half then climbs back to the tip, where the right
  // half began, so its last node is dropped to avoid a double one.
  const right = HEAD.at(x, y, 0, scale)
  return k`${right}, ${below}, ${right.mirrored(x).nodes.slice(0, -1)}`.holed(
    box(-5.4, -13.2, 5.4, -6.4).at(x, y, 0, scale),
  )
}

const archedDoor = (x: number, y: number, across: number, height: number): Piece => {
  // The arch starts here and rises by half the door's width, making it nearly a half circle: 4.6
  // across and 13 high gives -8.4, with the top at -13. The height must exceed across, or no
  // upright sides remain.
  const spring = across - height
  return k`${-across} 0 c, ${across} 0 c, ${across} ${spring}, ${0.7 * across} ${0.3 * across - height}, 0 ${-height},
    ${-0.7 * across} ${0.3 * across - height}, ${-across} ${spring}`.at(x, y)
}

const slit = (x: number, y: number, across = 1.7, down = 3.4): Piece =>
  box(x - across, y - down, x + across, y + down)

export function onRocks(): Piece[] {
  const rocks = k`15.5 -27 c, 20 -31.2, 26.5 -32 c, 33 -29.6, 37 -23.5 c, 43.6 -18, 46.5 -9 c, 50 -5.4, 51 0 c,
    -49 0 c, -47.4 -8, -42 -14 c, -38 -21, -30.5 -24 c, -26 -28, -20.5 -27 c, -15.5 -27 c`
  // Starts 1.5 clear of the lantern roof, which reaches 12, and widens from 4.9 to 23 whatever its
  // length.
  const beam = (length: number) =>
    k`13.5 -96.5 c, ${13.5 + length} -104.5 c, ${13.5 + length} -81.5 c, 13.5 -91.6 c`
  return [
    lighthouse(rocks, 0, -82).holed(archedDoor(0, -30.5, 4.6, 13), slit(0, -56), slit(0, -70.5)),
    beam(44),
    beam(34).mirrored(),
  ]
}

export function striped(): Piece {
  const stripe = (y: number, height: number) => {
    // Half the tower's width at this height, 10.5 at -90 and 17.5 at -7, less a margin of 3.6. At
    // -72 that is 12.02 - 3.6 = 8.42, so the stripe's right end stands about 2.19 higher than its
    // middle and its left end as much lower.
    const x = 10.5 + (7 * (y + 90)) / 83 - 3.6
    const rise = 0.26 * x
    return k`${-x} ${y - height / 2 + rise} c, ${x} ${y - height / 2 - rise} c, ${x} ${y + height / 2 - rise} c,
      ${-x} ${y + height / 2 + rise} c`
  }
  const foot = k`17.5 -7 c, 21.5 -7 c, 21.5 0 c, -21.5 0 c, -21.5 -7 c, -17.5 -7 c`
  return lighthouse(foot, 0, -90).holed(
    stripe(-72, 9),
    stripe(-50, 9.5),
    stripe(-28, 10),
    archedDoor(0, -10, 4.2, 8.5),
  )
}

export const withCottage = (): Piece =>
  lighthouse(
    k`-18.57 -43.5 c, 14 -63 c, 28 -49.8 c, 28 -59 c, 34.5 -59 c, 34.5 -43.7 c, 48.5 -30.5 c, 43.5 -30.5 c,
      43.5 0 c, -43.5 0 c`,
    -30,
    -84,
    0.9,
  ).holed(
    slit(-30, -56),
    slit(-30, -72),
    strip(3.2, k`-10 -42.2, 14.6 -56, 37 -33.8`).straight(),
    dot(14, -45.5, 3.2),
    box(21.5, -24, 33.5, -12.5),
    box(3.5, -25, 11.5, -3),
    archedDoor(-30, -3, 4, 11),
  )

export function channelBuoy(): Piece[] {
  // Half the buoy's width at a height: 9.4 at -76 and 18 at -28, the same corners as in the
  // outline below.
  const side = (y: number) => 18 - (8.6 * (-28 - y)) / 48
  /** The two openings beside a bar that rises from the lower left. */
  const besideBar = (top: number, bottom: number) => {
    // Each tier keeps 3.2 free at top and bottom, so two tiers that meet at -52 leave a crossbar
    // of 6.4. The second tier is mirrored, which makes the bars zigzag.
    const [a, b] = [top + 3.2, bottom - 3.2]
    const [upper, lower] = [side(a) - 3.4, side(b) - 3.4]
    const bar = 7.5
    return [
      k`${-upper} ${a} c, ${upper - bar} ${a} c, ${-lower} ${b - (bar * (b - a)) / (2 * lower)} c`,
      k`${upper} ${a + (bar * (b - a)) / (2 * upper)} c, ${lower} ${b} c, ${bar - lower} ${b} c`,
    ]
  }
  return [
    half`0 -114 c, 11 -95 c, 2.6 -95 c, 2.6 -88.5 c, 6 -88.5 c, 6 -79 c, 10.5 -79 c, 10.5 -76 c, 9.4 -76 c, 18 -28 c,
      33 -28 c, 33 -24 c, 32 -15, 28.5 -6.5 c, 0 -6.5`.holed(
      besideBar(-76, -52),
      besideBar(-52, -28).map((opening) => opening.mirrored()),
      slit(0, -83.7, 2.6, 2.2),
    ),
    sea(-56, 56, 0, 4, { depth: 5 }),
  ]
}

/** It leans. */
export function bellBuoy(): Piece[] {
  // Half the opening's width: the tower's side, 26 at -26 and 10 at -88, less a 4.6 frame.
  const side = (y: number) => 26 - (16 * (-26 - y)) / 62 - 4.6
  const tower = half`0 -104 c, 2.4 -101, 2.4 -97.5 c, 7 -97.5, 10.5 -94.5, 12.5 -90.5 c, 12.5 -88 c, 10 -88 c,
    26 -26 c, 31 -26 c, 31 -22.5 c, 29.5 -13, 24.5 -5.5 c, 0 -5.5`.holed(
    k`${-side(-84)} -84 c, ${side(-84)} -84 c, ${side(-31)} -31 c, ${-side(-31)} -31 c`,
  )
  const bell = half`0 -81, 3.4 -81 c, 3.4 -77.8 c, 5.6 -77, 6.8 -73, 7.4 -66, 8.6 -59, 11 -53 c, 11 -50 c, 0 -50`
  const clapper = dot(0, -42.5, 3.4).detail()
  // All three turn about the same point, so the bell keeps its place in the opening while the sea
  // stays level.
  return [
    ...[tower, bell, clapper].map((piece) => piece.turned(-7, 0, -6)),
    sea(-56, 56, 1.5, 4, { depth: 5 }),
  ]
}
