// What people do outdoors in spring.
import {
  blade,
  fused,
  k,
  lowPoly,
  type Piece,
  placed,
  places,
  slot,
  spot,
  stacked,
  stroke,
  taper,
  twig,
} from '../../../drawing'
import { blossom } from '../../../kits/blossoms'
import { tulip } from './heads'

/**
 * Draws spring outdoor scenes from plotted outlines, with y growing downward and most scenes
 * resting near y = 0. Parts that must read as one silhouette are fused, with their ends
 * overlapping, and openings are cut afterwards. The tulip scenes fuse the whole() outlines of
 * their twigs and then cut the gathered holes from the merged shape. Where parts cover one
 * another, stacked takes them from back to front.
 */
export const kite = (): Piece => {
  // The five names are points used by the lists below. Left, middle and right share y = -44, so
  // the cross spar is straight. The two triangles named are diagonal opposites, upper left and
  // lower right.
  const sail = lowPoly(
    places`top 0 -64, right 24 -44, foot 0 0, left -24 -44, middle 0 -44`,
    'top right foot left',
    'top left middle, middle right foot',
    { wall: 2.6, sharpest: 20 },
  )
  // Symmetrical about its own origin, so at() can centre it on the tail. The first goes to -4 19,
  // halfway between the tail points -4 12 and -4 26.
  const bow = k`2 -2.2 c, 7 -5.4 c, 7.8 0, 7 5.4 c, 2 2.2 c, -2 2.2 c, -7 5.4 c, -7.8 0, -7 -5.4 c, -2 -2.2 c`
  // The turn comes last because sail.holes are in the upright sail's coordinates; cut after the
  // turn, they would miss their facets.
  return fused(
    sail.whole(),
    stroke(2.8, k`0 -2, -4 12, -4 26, -8 40, -9 54, -14 66`),
    bow.at(-4, 19, 0, 1.35),
    bow.at(-8.6, 47, -4, 1.35),
    bow.at(-12, 61, 22, 1.35),
  )
    .holed(sail.holes)
    .turned(22)
}

const tulipLeaf = () =>
  blade(30, 5.2, k`0.1 0.8, 0.35 1, 0.7 0.75, 0.92 0.3`, { rib: false, stalk: 2.5, foot: 1.8 })

export const canOfTulips = (): Piece[] => {
  // Handle and spout start inside the can's walls, at x = -19 and x = 20, so that they fuse with
  // it.
  const can = fused(
    k`-22 -46 c, -17 -49, 0 -49.6, 17 -49, 22 -46 c, 24 -2 c, 21 0 c, -21 0 c, -24 -2 c`,
    stroke(5, k`-19 -42, -31 -42, -37 -30, -34 -17, -23 -12`, 'butt'),
    stroke(taper(6.6, 4.2), k`20 -12, 34 -26, 46 -42`, 'butt'),
    k`0 -3.2 c, 8 -6.6 c, 9.4 0, 8 6.6 c, 0 3.2 c`.at(45, -41, -45),
  ).holed(slot(k`-16 -40, 16 -40`, 2.6))
  const leaf = tulipLeaf()
  // The stems start at y = -26, well below the rim at -46, so their cut ends lie behind the can.
  // The outer two carry the same leaf on opposite sides, at different scales.
  const stems = [
    twig(k`-1.4 -26, -9 -60, -18 -92`, 3.4, [{ at: 0.3, side: 1, lean: 28, leaf, scale: 0.95, bend: -12 }], {
      top: tulip(),
      topScale: 1.25,
    }),
    twig(k`0 -26, 1 -70, 2 -104`, 3.4, [], { top: tulip(), topScale: 1.35 }),
    twig(k`1.4 -26, 11 -60, 21 -88`, 3.4, [{ at: 0.35, side: -1, lean: 30, leaf, scale: 0.9, bend: -12 }], {
      top: tulip(),
      topScale: 1.2,
    }),
  ]
  const bunch = fused(stems.map((stem) => stem.whole())).holed(stems.flatMap(({ holes }) => holes))
  // The can comes last so that it lies in front of the stems.
  return stacked([bunch, can])
}

export const aprilShower = (): Piece[] => {
  const cloud = k`-40 -92 c, -45 -99, -42 -107, -33 -108 c, -31 -117, -22 -120, -14 -117 c, -8 -123, 8 -123, 14 -114 c,
    24 -117, 32 -112, 33 -105 c, 42 -105, 44 -97, 40 -92 c`
  const drops = k`-30 -80, -14 -76, 2 -82, 18 -77, 32 -81, -22 -62, -6 -60, 10 -64, 26 -60`
  // The factor side mirrors the x values: -1 gives -1.4 0, -8 -14, -20 -31. For 0 the stem is
  // upright, and since 0 is falsy it gets no leaf.
  const stems = [-1, 0, 1].map((side) =>
    twig(
      k`${1.4 * side} 0, ${8 * side} -14, ${20 * side} -31`,
      3.4,
      side
        ? [
            {
              at: 0.45,
              side: side < 0 ? 1 : -1,
              lean: 55,
              leaf: tulipLeaf(),
              scale: 0.85,
              bend: -10,
            },
          ]
        : [],
      { top: tulip(), topScale: 1.15 },
    ),
  )
  const ground = k`-13 1 c, -6 -4, 6 -4, 13 1 c`
  return [
    cloud,
    ...placed(stroke(3.4, k`0 -4, -2.4 4`), drops),
    fused(
      stems.map((stem) => stem.whole()),
      ground,
    ).holed(stems.flatMap(({ holes }) => holes)),
  ]
}

export const seedPacket = (): Piece[] => {
  // Seven points zigzag from x = -40 to -6, with y going -64, -67.4, -64 and so on. An odd count
  // makes both ends land on -64, so the packet's sides match.
  const crimps = Array.from({ length: 7 }, (_, i) => ({ x: (i * 34) / 6 - 40, y: i % 2 ? -67.4 : -64 }))
  const flower = blossom(5, 3.2, k`${[spot(7, -22), spot(8.4, 0), spot(7, 22)]}`)
  const packet = k`${crimps}, -6 -4 c, -40 -4 c`
    .cornered()
    .holed(flower.at(-23, -40), slot(k`-22.6 -29, -21.4 -14`, 2.6))
  const seedLeaf = k`0 0 c, -4 -5, -9 -6.4, -12.4 -4 c, -10 -0.4, -5 1.6`
  // For 31, 26, 1 the stem rises from y = -2 to -34 and the two leaves sit at y = -33, 0.6 to
  // either side of it.
  const seedling = ([x, height, scale]: readonly [number, number, number]) => [
    stroke(3.2, k`${x} -2, ${x} ${-8 - height}`, 'butt', 'round'),
    seedLeaf.at(x - 0.6, -7 - height, -8, scale),
    seedLeaf.mirrored().at(x + 0.6, -7 - height, 8, scale),
  ]
  const seed = k`0 -3.2, 1.8 -1.6, 2.2 0.8, 0 3.2, -2.2 0.8, -1.8 -1.6`.detail()
  // The packet tilts about -23 -4, the middle of its bottom edge, so it stays on the ground.
  return [
    packet.turned(-6, -23, -4),
    seed.at(0, -7, 30),
    seed.at(5, -16, -20),
    fused(
      k`8 0 c, 16 -5, 32 -6.4, 48 -5, 57 0 c`,
      [[16, 15, 0.85] as const, [31, 26, 1] as const, [46, 19, 0.85] as const].flatMap(seedling),
    ),
  ]
}
