// Roses and tulips: in bunches, in a buttonhole, on arches and horseshoes.
import { bent, blade, box, disc, fused, k, layered, type Piece, slot, stroke, twig } from '../../../drawing'
import { openRose, roseBloom, spiral } from '../../../kits/blossoms'
import { smallBow } from '../../../kits/ribbons'

/** An open rose with the curl of its middle. */
export const rose = (x: number, y: number, radius: number, degrees = 0): Piece =>
  openRose(1.2 * radius)
    .holed(slot(spiral(2.2, 0.64 * radius, -40, 0.95, 9), 2.2))
    .at(x, y, degrees)

/**
 * Pairs of a place along the leaf and its share of the full half width there. A leaf of half width
 * 4.6 is about 3.3 to each side at a fifth of its length and widest halfway.
 */
const PROFILE = k`0.2 0.72, 0.5 1, 0.8 0.62`
const LEAF = blade(13, 4.6, PROFILE, { rib: false })

/**
 * At 0 degrees the leaf points up; positive degrees turn it to the right.
 */
const leaf = (x: number, y: number, degrees: number, scale = 1): Piece => LEAF.at(x, y, degrees, scale)

export const roseBouquet = () => {
  const places = [
    [0, -52, 10],
    [-22, -58, 9.4],
    [22, -58, 9.4],
    [-11, -77, 9],
    [11, -77, 9],
    [-31, -77, 8],
    [31, -77, 8],
  ]
  const leaves = [leaf(-26, -50, -115, 1.5), leaf(26, -50, 115, 1.5)]
  const tips = [leaf(-20, -80, -20, 1.1), leaf(20, -80, 20, 1.1), leaf(0, -80, 0, 1.1)]
  // Each stem is scaled from one number, so the four draw together at the tie and spread again:
  // the outer one lies at 11.7 on top, 3.24 at the bow and 10.8 at the foot.
  const bunch = fused(
    [-9, -3, 3, 9].map((x) => stroke(3.6, k`${1.3 * x} -42, ${0.36 * x} -17, ${1.2 * x} 8`, 'butt')),
  )
  // The roses are spread into the list one by one, so an earlier one lies over a later one, and
  // the order of the places matters. Each is turned 23 degrees further than the last.
  return layered([
    ...places.map(([x, y, radius], i) => rose(x, y, radius, 23 * i)),
    smallBow.at(0, -19, 0, 1.3),
    [...leaves, ...tips],
    bunch,
  ])
}

export const tulipPosy = () => {
  const cup = k`0 0.6, -6 -1.6, -9 -8, -9.8 -14, -8.6 -21 c, -4.4 -15.4 c, 0 -22.6 c, 4.4 -15.4 c, 8.6 -21 c,
    9.8 -14, 9 -8, 6 -1.6`
  // The stem's first point, 3 up inside the cup, takes the same move as the cup, so the two stay
  // joined at whatever lean and scale. The other end is drawn in to 0.12 of x at -16, where the
  // bow hides it: -2.28 for the tulip at -19. The caller fuses the two.
  const tulip = (x: number, y: number, degrees: number, scale: number) => [
    cup.at(x, y, degrees, scale),
    stroke(3.6, k`${k`0 -3`.at(x, y, degrees, scale)}, ${0.5 * x} ${(y - 12) / 2}, ${0.12 * x} -16`, 'butt'),
  ]
  const long = blade(42, 6, k`0.15 0.8, 0.45 1, 0.8 0.6`, { rib: false })
  // The middle tulip overlaps those at its sides, and the leaves lie behind them all. A leaf is
  // bent before it is moved, in its own upright position.
  return layered([
    smallBow.at(0, -17, 0, 1.3),
    fused(tulip(0, -72, 0, 1.3)),
    [fused(tulip(-19, -58, -16, 1.25)), fused(tulip(19, -56, 18, 1.25))],
    [bent(long, -30).at(-5, -16, -42), bent(long, 30).at(5, -16, 42)],
  ])
}

export const boutonniere = () => {
  const grown = (length: number, half: number) => blade(length, half, PROFILE, { rib: false })
  // The stem runs upwards from 52 to -10, so the places of the leaves count from the cut end. Its
  // upper end disappears in the bloom at -14.
  const stem = twig(
    k`0 52, 0 22, 0 -10`,
    5,
    [
      { at: 0.46, side: 1, leaf: grown(25, 8.4), lean: 56 },
      { at: 0.6, side: -1, leaf: grown(23, 7.8), lean: 60 },
    ],
    { top: 'butt' },
  )
  const pin = fused(stroke(4, k`-24 50, 0 41, 22 32`, 'point', 'butt'), disc(4.6, 14).at(22, 32))
  // The pin comes first so that it passes in front of the stem.
  return layered([pin, fused(roseBloom.at(0, -14, 0, 0.62), stem)])
}

export const flowerArch = () => {
  const roses = [
    [-31, -64, 8.6],
    [-20, -80, 7.8],
    [-36, -48, 6.8],
    [33, -40, 8.2],
    [35, -24, 6.8],
    [4, -89, 7.6],
  ]
  const leaves = [
    leaf(-38, -66, -60),
    leaf(-10, -89, 50),
    leaf(-40, -46, -110),
    leaf(38, -43, 100),
    leaf(30, -46, 10),
    leaf(10, -91, 80),
    leaf(-14, -80, 130),
  ]
  // The feet are centred on the arch's ends at x -34 and 34 and start 2 above them, so they
  // overlap and fuse.
  const arch = fused(
    stroke(5, k`-34 0, -34 -50, -30 -70, -17 -84, 0 -89, 17 -84, 30 -70, 34 -50, 34 0`, 'butt'),
    box(-39, -2, -29, 3),
    box(29, -2, 39, 3),
  )
  return layered([...roses.map(([x, y, radius], i) => rose(x, y, radius, 31 * i)), leaves, arch])
}

export const horseshoeBow = () => {
  // Place and turn of each nail hole, the turn following the bend of the shoe. They have to lie on
  // the metal, 5.5 to either side of its middle line.
  const nails = [
    [-25.8, -49, -2],
    [-25.2, -37, 6],
    [-23.4, -25, 20],
    [25.4, -54, 4],
    [25.6, -40, -2],
    [22.2, -26, -22],
  ]
  // The open ends point upwards and are cut straight. The left one is covered by the rose and its
  // leaves, the lower bend by the bow.
  const shoe = stroke(
    11,
    k`-22 -64, -26 -44, -24 -24, -14 -9, 0 -4.4, 14 -9, 24 -24, 26 -44, 22 -64`,
    'butt',
  ).holed(nails.map(([x, y, degrees]) => box(-1.3, -2.4, 1.3, 2.4).at(x, y, degrees)))
  return layered([
    smallBow.at(0, -6, 0, 1.2),
    rose(-21, -68, 7.6, 20),
    [leaf(-27, -66, -70, 0.9), leaf(-15, -68, 60, 0.9)],
    shoe,
  ])
}

export const laurelHeart = () => {
  const grown = blade(12, 3.8, k`0.2 0.75, 0.5 1, 0.82 0.6`, { rib: false })
  // The branch starts right of the middle at 8 2, passes 0 -6 and climbs the left side. Leaves
  // alternate from side to side, and one more ends the tip.
  const branch = twig(
    k`8 2, 0 -6, -14 -20, -28 -36, -35 -52, -32 -66, -23 -73, -13 -70`,
    3.4,
    [0.22, 0.34, 0.46, 0.58, 0.7].map((at, i) => ({
      at,
      side: i % 2 ? -1 : 1,
      leaf: grown,
      lean: 52,
      scale: 1.1,
    })),
    { top: grown },
  )
  // The mirrored branch passes 0 -6 as well, so the stems cross there and fuse at the point of the
  // heart. The tips end apart at -13 and 13.
  return fused(branch, branch.mirrored())
}
