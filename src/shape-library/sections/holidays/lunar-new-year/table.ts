// Blossom, fruit and food for the feast.
import {
  arc,
  behind,
  blade,
  both,
  box,
  corner,
  disc,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  type Node,
  type Piece,
  type Pieces,
  placed,
  rhomb,
  slot,
  spot,
  stroke,
  taper,
} from '../../../drawing'

/** Five soft petals, one of them in this direction. */
const plumBloom = (x: number, y: number, size: number, first: number): Piece => {
  // The ring makes one full turn from first + 36 to first + 396, so each of its five petals spans
  // 72 degrees. The last runs from first + 324 to first + 396 and is centred on first + 360, which
  // is the direction asked for.
  const ring = arc(0.58 * size, first + 36, first + 396, 20).nodes
  // The centre is pierced only from size 12 up: at 13.5 the hole has a radius of 2.3, while the
  // blooms of 11.8 and 11 stay closed.
  return k`${[corner(ring[0])]}, ${fringe(ring, 5, 0.42 * size, { style: 'soft' })}`
    .holed(size >= 12 ? [dot(0, 0, 0.17 * size)] : [])
    .at(x, y)
}

export const plumBlossom = (): Pieces => {
  const branch = fused(
    stroke(taper(7.2, 3.8), k`-58 12, -42 -8, -30 -30, -12 -46, 8 -56, 28 -74, 50 -91`, 'butt', 'round'),
    stroke(taper(4.6, 3.6), k`-30 -30, -42 -52, -41 -74`),
    stroke(taper(4.6, 3.6), k`8 -56, 26 -51, 47 -51`),
    k`49 -90 c, 53 -95, 57 -100, 57.5 -105 c, 50.5 -103, 46.5 -97`,
  )
  // Each centre lies on a node of the branch, two on the main stroke and two on the tips of the
  // side twigs. Move a bloom and its node together.
  const blooms = [
    plumBloom(-12, -46, 15, -80),
    plumBloom(28, -74, 13.5, -95),
    plumBloom(-41, -74, 11.8, -70),
    plumBloom(47, -51, 11, -100),
  ]
  return [behind(branch, blooms), blooms]
}

/** Flat fruits with a puckered neck and pores in their peel. */
export const mandarins = (): Pieces => {
  const peel = placed(dot(0, 0, 1.8), k`-20 1, -14 9, -12 -1, -4 13, -5 4, 4 7, 12 12, 13 2, 21 4`)
  const fruit = half`0 -22, 5 -21.4, 11 -19, 21 -15.4, 28 -7, 29.4 2, 25.6 11, 16 17.6, 0 19.6`.holed(
    peel,
    both(slot(k`6 -14, 13 -9.6`)),
    slot(k`0 -14.6, 0 -8`),
  )
  const leaf = blade(34, 7.4, k`0.1 0.5, 0.4 1, 0.75 0.62`, { stalk: 3, foot: 1.8, rib: [0.14, 0.76] })
  const leaves = [leaf.at(11, -49, 64), leaf.at(10, -49, -56, 0.9)]
  // fruit.at(10, -24) stands here twice, once for its outline and once for its holes, which are
  // put back after the fusing. Both calls must name the same place.
  const front = fused(
    fruit.at(10, -24),
    stroke(4, k`10 -43, 11 -54`, 'butt', 'round'),
    leaves.map((each) => each.whole()),
  )
    .whole()
    .holed(
      fruit.at(10, -24).holes,
      leaves.flatMap(({ holes }) => holes),
    )
  return [behind(fruit.at(-28, -29, -10, 0.86), [front], { gap: 2.8, dropsCutHoles: true }), front]
}

/** A crescent of dough, pleated where it is closed. */
const dumpling = (x: number, y: number, degrees: number, scale = 1): Piece =>
  k`-20 0 c, ${fringe(arc(20, 186, 354, 10, 0, 1, 15), 6, 3.4, { style: 'soft' })}, 20 0 c, 15 5.6, 7 8,
    0 8.4, -7 8, -15 5.6`
    .holed(slot(k`-10.6 -2.4, -8.4 2.4`, 2.9), slot(k`0 -4.8, 0 1.6`, 2.9), slot(k`10.6 -2.4, 8.4 2.4`, 2.9))
    .at(x, y, degrees, scale)

export const dumplings = (): Pieces => {
  const bowl = half`0 -30, 42 -30 c, 40 -22, 34 -12, 24 -5, 15 -3 c, 16 2 c, 0 2`
  const filling = [bowl, dumpling(-18, -38, -8), dumpling(17, -39, 10), dumpling(-1, -50, 0)]
  const held = dumpling(28, -76, -14, 0.96)
  const sticks = [k`86 -122, 26 -80`, k`94 -111, 34 -70`].map((way) =>
    stroke(taper(5.8, 4), way, 'butt', 'round'),
  )
  return [layered(filling, { gap: 2.9 }), sticks.map((stick) => behind(stick, [held], { gap: 2.9 })), held]
}

export const kumquatTree = () => {
  // Lobe i peaks at radius 32, and the notch after it lies half a step further, at 180 / 11 = 16.4
  // degrees and radius 27. Starting at -90 puts a lobe at the top.
  const crown = k`${Array.from({ length: 11 }, (_, i): Node[] => {
    const degrees = (360 * i) / 11 - 90
    return [spot(32, degrees), corner(spot(27, degrees + 180 / 11))]
  }).flat()}`
  const fruit = placed(disc(4.6, 12), k`-15 -86, 5 -94, 19 -78, -3 -74, -20 -64, 10 -60`)
  // The fruit is cut after the crown is moved, so its places count from the origin of the whole
  // tree. The trunk stops at -31 and the rim starts at -28, which keeps them separate pieces.
  return [
    fused(crown.scaled(1.12, 1).at(0, -76), stroke(taper(5.5, 7.5), k`0 -52, 0 -40, 0 -31`, 'butt')).holed(
      fruit,
    ),
    box(-26, -28, 26, -21.5),
    k`-21.5 -19 c, 21.5 -19 c, 19 -9, 16 0 c, -16 0 c, -19 -9`.holed(rhomb(6, 5.5).at(0, -10)),
  ]
}
