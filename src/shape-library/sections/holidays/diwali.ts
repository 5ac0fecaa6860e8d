/*
 * Draws lamps, lotuses, fireworks, door garlands and rangoli patterns and registers them as a
 * section. The lamp shapes are constants built once at load and reused by several scenes at
 * different places and scales, so a change to `LAMP` reaches all of these. The builders are handed
 * to `design` uncalled, while `lineArt` and `badge` refer to a design by its id. Round patterns
 * turn an inner ring by half a step so that it shows between the outer points.
 */
import {
  around,
  badge,
  behind,
  blade,
  both,
  box,
  design,
  disc,
  fused,
  half,
  joined,
  k,
  layered,
  lineArt,
  ngon,
  placed,
  rhomb,
  section,
  slot,
  spot,
  star,
  stroke,
  taper,
  together,
  twig,
} from '../../drawing'
import { petal as anyPetal, blossom } from '../../kits/blossoms'
import { facetedStar, floralRope, ruffled, sparkle, tallFlame } from '../../kits/festive'

/** A pointed petal, by how much of its width its foot has. */
const petal = (from: number, to: number, halfWidth: number, foot = 0.5) =>
  anyPetal(from, to, halfWidth, { widest: 0.45, root: foot * halfWidth, tip: 'point' })

/**
 * The spout rises on the right to about x 30, which is why the flames stand at x 31 and not over
 * the middle.
 */
const LAMP = k`-27 -21 c, -12 -19, 2 -19, 13 -20.5, 21 -24, 28.4 -31 c, 31 -29.4 c, 29 -21, 25 -13, 18 -5.5,
  9 -1.4, -4 -0.8, -15 -3.5, -23 -10.5`
const FLAME = tallFlame(31, -34, 25, 12, 8)
const DIYA = [
  LAMP.holed(
    slot(k`-20 -14.6, -10 -13.4, 2 -13.4, 13 -14.6, 21.6 -18`, 2.2),
    placed(rhomb(2.6, 2.7), k`-9.4 -7, 0 -6.4, 9.4 -7`),
  ),
  FLAME,
]
/**
 * For lamps drawn small: no cut pattern, and a flame of 34 by 16 instead of 25 by 12, so that it
 * still reads when scaled down.
 */
const SMALL_DIYA = [LAMP, tallFlame(31, -34.5, 34, 16, 6)]

const diya = () => together(DIYA, 0, 0, 0, 1.3)

/**
 * The side lamps are not placed evenly, because a lamp reaches 31 to the right but 27 to the left.
 * At -57 and 54.5 the row spans about -78 to 79.
 */
const diyaRow = () => [
  together(SMALL_DIYA, -57, 0, 0, 0.78),
  together(SMALL_DIYA, -3, 0, 0, 0.98),
  together(SMALL_DIYA, 54.5, 0, 0, 0.78),
]

const diyaLeaf = () => {
  const leaf = blade(108, 17, k`0.06 0.45, 0.3 0.92, 0.55 1, 0.8 0.7`, { rib: [0.06, 0.88] }).at(-56, 9.5, 84)
  // The leaf is trimmed by a plain lamp that needs the same place and scale as the lamp drawn on
  // top.
  return [behind(leaf, [LAMP.at(0, -4, 0, 1.05)]), together(DIYA, 0, -4, 0, 1.05)]
}

const lotusDiya = () => {
  const leaf = (degrees: number, length: number, halfWidth: number, y: number) =>
    petal(0, length, halfWidth).at(0, y, degrees)
  // A wave of five points; 46 across gives x -46, -23, 0, 23 and 46.
  const ripple = (y: number, across: number) =>
    stroke(3.4, k`${-across} 0, ${-across / 2} 2.4, 0 0, ${across / 2} 2.4, ${across} 0`.at(0, y))
  // Listed from front to back: the upright petal, two pairs beside it, the flame, and a last pair
  // behind that.
  return [
    layered([
      leaf(-90, 33, 12.5, -1),
      both(leaf(-50, 38, 11, -1)),
      both(leaf(-20, 41, 9, -2)),
      tallFlame(0, -38, 26, 11.5),
      both(leaf(-66, 50, 11, -4)),
    ]),
    ripple(5.5, 46),
    ripple(13, 30),
  ]
}

const lotusTop = () => {
  const inner = blossom(8, 24, petal(14, 42, 10, 0.55), -67.5)
  const outer = blossom(8, 36, petal(26, 62, 14.5, 0.7))
  const seeds = around(5, disc(1.9, 10), { radius: 5.6 })
  // The outer flower is trimmed by the inner one before its centre is cut out. The seed disc of
  // 10.4 then sits in a hole of 13.4, leaving a ring of 3.
  return [
    behind(outer, [inner], { gap: 2.8 }),
    inner.holed(disc(13.4, 16)),
    disc(10.4, 16).holed(seeds).detail(),
  ]
}

const starLantern = () => {
  const cut = k`${[spot(19, 0), spot(23, 6), spot(27.6, 0), spot(23, -6)]}`.cornered()
  // The sway pushes the tail one way at 0.35 of its run and the other way at 0.7. Those two points
  // have fixed heights, -30 and -18, so a tail has to start above the first and end below the
  // second.
  const tail = (x: number, y: number, end: number, foot: number, sway: number) => {
    const at = (share: number) => x + share * (end - x)
    return stroke(
      3.6,
      k`${x} ${y}, ${at(0.35) + sway} -30, ${at(0.7) - sway} -18, ${end} ${foot}`,
      'butt',
      'round',
    )
  }
  return [
    tail(-13, -38.4, -15, -8, 1),
    tail(-4.4, -42.6, -5, 4, -1),
    tail(4.4, -42.6, 5, 4, 1),
    tail(13, -38.4, 15, -8, -1),
    fused(star(5, 36, 17).at(0, -64), stroke(3.2, k`0 -96, 0 -112`, 'butt')).holed(
      together([disc(7.5, 14), ...around(5, cut)], 0, -64),
    ),
  ]
}

/** A spark that flies away from the origin and bends by so many degrees. */
const spark = (degrees: number, from: number, to: number, head: number, bend = 0) =>
  stroke(
    taper(2.6, head),
    [0, 0.5, 1].map((share) => spot(from + share * (to - from), degrees + share * bend)),
    'point',
    'round',
  )

const chakri = () => {
  // The spiral goes from radius 27 to 7 while turning 576 degrees, or 1.6 turns. Dividing by 29
  // makes the last of the 30 points land exactly on the end. The turns lie 12.5 apart, which
  // leaves about 7 between strokes 5.4 wide.
  const coil = Array.from({ length: 30 }, (_, i) => spot(27 - (20 * i) / 29, 90 + (576 * i) / 29))
  // The sparks are 55 degrees apart but leave 85 free between 295 and 20, where the first sparkle
  // sits.
  return [
    stroke(5.4, coil),
    [20, 75, 130, 185, 240, 295].map((degrees) => spark(degrees, 36, 52, 5.6, -14)),
    sparkle(46, -46, 6),
    sparkle(-48, 40, 5),
  ]
}

const anaar = () => {
  // These are not points: the first number is a direction in degrees and the second a length. The
  // first ray, -90 64, goes straight up, from 12 to 76 away from the pot's mouth.
  const rays = k`-90 64, -68 56, -112 56, -46 46, -134 46, -24 34, -156 34`
  // Read by the same index as the rays, with opposite signs for mirrored pairs.
  const bends = [7, 10, -10, 18, -18, 22, -22]
  return [
    k`-10 -27 c, 10 -27 c, 18 0 c, -18 0 c`.holed(slot(k`-11 -9, 9 -15`, 2.4)),
    rays.nodes.map(({ x, y }, i) => spark(x, 12, 12 + y, 5.4, bends[i]).at(0, -29)),
    sparkle(-44, -82, 6),
    sparkle(46, -86, 5),
  ]
}

const marigoldToran = () => {
  const leaf = blade(17, 5.2, k`0.1 0.6, 0.45 1, 0.8 0.6`, { rib: false })
  // The leaf starts 1 above the rope's end, so the two overlap and fuse.
  const strand = (x: number, foot: number) => [
    floralRope(k`${x} -86, ${x} ${foot}`, 6.4, 5, 2.2),
    leaf.at(x, foot - 1, 180),
  ]
  return fused(
    floralRope(k`-62 -86, 0 -86, 62 -86`, 7.4, 17, 2.2),
    both(floralRope(k`62 -84, 46 -67, 31 -61, 16 -67, 0 -84`, 6.6, 9, 2.2)),
    strand(-62, -48),
    strand(0, -40),
    strand(62, -48),
  )
}

const mangoToran = () => {
  const leaf = blade(36, 7, k`0.06 0.5, 0.35 1, 0.75 0.66`, { stalk: 2, foot: 1.8, rib: false })
  // The places are symmetrical about 0.5, with full-sized leaves at both ends. `as const` keeps
  // the side as the literal -1, where TypeScript would otherwise widen it to number.
  const leaves = [0.11, 0.24, 0.37, 0.5, 0.63, 0.76, 0.89].map((at, i) => ({
    at,
    side: -1 as const,
    leaf,
    lean: 90,
    scale: i % 2 ? 0.85 : 1,
  }))
  return [
    twig(k`-64 -82, -32 -74, 0 -71, 32 -74, 64 -82`, 4.2, leaves),
    both(ruffled(4.6, 6, 1.8).at(70, -84)),
  ]
}

const sweetsBowl = () => {
  const bowl = half`0 -24, 36 -24 c, 31 -14 c, 20 -8 c, 8 -6 c, 8 -3 c, 14 0 c, 0 0`.holed(
    placed(rhomb(2.6, 3), k`-14 -17, 0 -17, 14 -17`),
  )
  const laddoo = disc(9.6, 16).holed(placed(disc(1.4, 10), k`-4 -1.4, 0.6 -4.6, 4.4 0, -0.4 2.8`))
  // The bowl comes first and hides the feet of the lowest sweets. The pile then goes from front to
  // back, bottom row to top.
  return layered([bowl, ...placed(laddoo, k`0 -30, -19 -30, 19 -30, -9.5 -46, 9.5 -46, 0 -62`)])
}

/**
 * Sizes nest with gaps: the inner petals end at 27 inside an opening of 31.
 */
const rangoliFloral = () => [
  blossom(8, 41, petal(32, 62, 13.4, 0.8)).holed(disc(31, 24), around(8, petal(38, 55, 6.6, 0.6))),
  around(8, disc(3, 12), { radius: 55, first: -67.5 }),
  blossom(8, 15, petal(9, 27, 6.1, 0.55), -67.5).holed(disc(6.4, 12)),
  disc(3.2, 10).detail(),
]

const geoRangoliEight = () => [
  facetedStar(8, 58, 34),
  around(8, rhomb(6, 3.6).straight(), { radius: 50, first: -67.5 }),
]

const geoRangoliTwelve = () => [
  facetedStar(12, 60, 43, { isOpen: false }).holed(ngon(12, 30, 0)),
  star(8, 21, 12).straight(),
]

const geoDiya = () => [
  k`-32 -24, -12 -21, 12 -21, 24 -25, 36 -36, 30 -20, 18 -5, 6 -1, -8 -1, -20 -5, -28 -13`
    .straight()
    .holed(placed(rhomb(4.6, 5), k`-15 -12, 0 -11.5, 15 -12`)),
  k`39 -79, 49.4 -57, 46.4 -45, 39 -39.6, 31.6 -45, 28.6 -57`
    .straight()
    .holed(k`39 -64, 43 -54, 39 -47.4, 35 -54`),
]

const geoKandil = () => {
  // The foot is notched by 4, which gives the ribbon a forked end.
  const tail = (x: number, top: number, foot: number) =>
    k`-1.9 ${top}, 1.9 ${top}, 3 ${foot}, 0 ${foot - 4}, -3 ${foot}`.at(x, 0)
  // The hanger starts at -103, inside the star's tip at -106, and the tails begin within the star
  // as well, so the parts overlap.
  return joined(
    facetedStar(8, 40, 25, { rim: 3.2, wall: 3.2 }).at(0, -66),
    box(-1.8, -122, 1.8, -103),
    ...both(tail(4.6, -38, 4), tail(13, -47, -6)),
  )
}

export const shapes = section(
  design('dvlDiya', 'Diya alight', 'diya, clay lamp, oil lamp, flame, diwali', diya),
  design('dvlDiyaRow', 'Row of three diyas', 'diyas, lamps, row, festival of lights, diwali', diyaRow),
  design('dvlDiyaLeaf', 'Diya on a leaf', 'diya, leaf, lamp, offering, diwali', diyaLeaf),
  design('dvlLotusDiya', 'Floating lotus with a flame', 'lotus, floating, flame, water, diwali', lotusDiya),
  design('dvlLotusTop', 'Lotus from above', 'lotus, top view, flower, petals, diwali', lotusTop),
  design(
    'dvlStarLantern',
    'Star lantern (akash kandil)',
    'star lantern, akash kandil, lantern, tails, diwali',
    starLantern,
  ),
  design(
    'dvlChakri',
    'Ground spinner firework (chakri)',
    'chakri, ground spinner, firework, sparks, diwali',
    chakri,
  ),
  design(
    'dvlAnaar',
    'Flowerpot fountain firework (anaar)',
    'anaar, flowerpot, fountain, firework, diwali',
    anaar,
  ),
  design('dvlMarigoldToran', 'Marigold toran', 'marigold, toran, garland, doorway, diwali', marigoldToran),
  design('dvlMangoToran', 'Mango-leaf toran', 'mango leaves, toran, garland, doorway, diwali', mangoToran),
  design('dvlSweetsBowl', 'Bowl of laddoos', 'laddoo, sweets, mithai, bowl, diwali', sweetsBowl),
  design('dvlRangoliFloral', 'Floral rangoli', 'rangoli, floral, petals, pattern, diwali', rangoliFloral),
  design(
    'dvlGeoRangoliEight',
    'Eight-point rangoli (geometric)',
    'rangoli, eight point, star, geometric, diwali',
    geoRangoliEight,
  ),
  design(
    'dvlGeoRangoliTwelve',
    'Twelve-point rangoli (geometric)',
    'rangoli, twelve point, star, geometric, diwali',
    geoRangoliTwelve,
  ),
  design('dvlGeoDiya', 'Faceted diya', 'diya, lamp, faceted, geometric, diwali', geoDiya),
  design(
    'dvlGeoKandil',
    'Faceted star lantern',
    'star lantern, kandil, faceted, geometric, diwali',
    geoKandil,
  ),
  lineArt('dvlDiyaLine', 'Diya (line art)', 'dvlDiya'),
  badge('dvlSweetsBadge', 'Bowl of laddoos badge', 'dvlSweetsBowl', { scale: 0.6 }),
)
