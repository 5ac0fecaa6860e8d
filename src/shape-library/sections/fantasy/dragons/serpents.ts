// Serpents with the head of a dragon, on land and in the sea.
import {
  arc,
  both,
  fused,
  half,
  k,
  layered,
  limb,
  type Node,
  type Piece,
  stroke,
  taper,
} from '../../../drawing'
import { APART, clawedLeg, creature, dragonHead, spade, spines } from '../../../kits/dragons'

/** A strip of breaking waves, its foot `deep` below their troughs. */
const breakers = (from: number, to: number, y: number, count: number, high: number, deep = 10): Piece => {
  // Four waves from -66 to 66 are 33 long each. The first then crests at x -42.9, 0.7 of the way
  // along, and drops to its trough at -33; the long rise and short fall make the waves lean to the
  // right.
  const length = (to - from) / count
  const waves = Array.from({ length: count }, (_, i): Piece => {
    const x = from + i * length
    return k`${x + 0.42 * length} ${y - 0.72 * high}, ${x + 0.7 * length} ${y - high} c,
      ${x + 0.78 * length} ${y - 0.5 * high}, ${x + length} ${y} c`
  })
  // The last wave ends exactly at "to", so the corner below it closes the strip with an upright
  // side. A wave leaves out its starting node, as the one before has already set it.
  return k`${from} ${y + deep} c, ${from} ${y} c, ${waves.flatMap(({ nodes }): readonly Node[] => nodes)},
    ${to} ${y + deep} c`
}

export const kraken = () => {
  // Arms start with a blunt end at y -8. That lies within the band of breakers, from -14 down to
  // 0, which is in front and hides the cut.
  const arm = (way: Piece, width: number) => stroke(taper(width, 5), way, 'butt', 'round')
  // The gap is written after the spread so that it replaces the one in APART.
  return layered(
    [
      breakers(-66, 66, -14, 4, 10, 14),
      half`0 -88, 15 -85, 25 -74, 27 -58, 22 -42, 22 -8, 0 -8`.holed(
        both(k`5 -44 c, 17 -52 c, 17 -43, 11 -38`),
      ),
      both(
        arm(k`34 -8, 44 -34, 38 -58, 40 -82, 54 -94, 66 -84, 62 -72, 53 -75`, 15),
        arm(k`56 -8, 64 -24, 65 -36, 74 -46, 83 -40, 81 -31`, 12),
      ),
    ],
    { ...APART, gap: 3.6 },
  )
}

export const seaSerpent = () => {
  const coil = (x: number, span: number, high: number, width: number) => {
    // The upper half of an ellipse, as angles from 180 to 360 lie above the centre. A span of 28
    // and a height of 34 about x -34 give a loop from -48 to -20 that peaks at y -36; its ends at
    // -2 are behind the waves.
    const way = arc(span / 2, 180, 360, 8, x, -2, high)
    // The spines follow a larger arc, half the body's width further out less 0.6, which sinks
    // their roots into the skin. It stops short at 215 and 325 degrees, so none stand near the
    // water.
    return fused(
      stroke(width, way, 'butt'),
      spines(arc(span / 2 + width / 2 - 0.6, 215, 325, 6, x, -2, high + width / 2 - 0.6), 3, 6),
    )
  }
  const neck = k`32 -4, 42 -26, 40 -48, 34 -64, 40 -78`
  return layered(
    [
      breakers(-66, 66, -6, 5, 6, 8),
      coil(-34, 28, 34, 11),
      coil(4, 30, 42, 12),
      creature(
        dragonHead(40, -80, -4, { scale: 1.15, horn: false }),
        limb(neck, [14, 14, 13, 12, 12]),
        spines(k`34 -28, 33 -50, 27 -64, 33 -80`, 4, 7),
        k`40 -84, 30 -98 c, 46 -90`,
      ),
      fused(limb(k`-58 -2, -64 -16, -60 -30`, [9, 7, 5]), spade(k`-64 -16, -60 -30`, 0.9)),
    ],
    APART,
  )
}

/** Skin between rays, spreading from the origin to the right. */
const fin = k`-6 -6 c, 10 -16, 34 -28 c, 33 -19, 42 -9 c, 36 -3, 38 10 c, 28 9, 26 20 c, 12 14, -5 8 c`

export const seaDragon = () => {
  // One width for each of the 12 nodes, thickest about the belly. With no wing to set apart, all
  // parts merge in a single creature and nothing is layered; the fin is turned by 70 degrees to
  // hang down from the body.
  const spine = k`42 -84, 30 -80, 24 -64, 28 -46, 24 -28, 6 -20, -14 -28, -30 -42, -48 -44, -58 -32, -56 -18,
    -66 -10`
  return creature(
    dragonHead(42, -86, 2, { scale: 1.35 }),
    limb(spine, [14, 15, 18, 22, 24, 24, 21, 17, 13, 10, 8, 6]),
    spines(k`26 -88, 14 -72, 16 -52, 12 -38, 0 -34, -16 -42, -32 -54, -48 -53`, 8, 7, { lean: 0.7, foot: 8 }),
    k`-62 -14 c, -66 -28, -84 -36 c, -82 -24, -90 -16 c, -82 -8, -88 6 c, -72 4, -60 -6 c`,
    fin.at(6, -18, 70, 0.9),
  )
}

/** A king among snakes, with a crown. */
export const basilisk = () => {
  const spine = k`28 -92, 14 -88, 8 -74, 14 -56, 22 -38, 14 -16, -14 -8, -40 -8, -58 -13, -68 -26, -64 -42`
  // The separate stroke is a loop of the body that rises behind the front coil. Both of its blunt
  // ends lie inside the main limb, so fusing hides them.
  return creature(
    dragonHead(28, -94, 0, { scale: 1.2, horn: false }),
    limb(spine, [12, 13, 14, 17, 19, 20, 18, 14, 11, 7.4, 4], { tip: 'point' }),
    stroke(10, k`-30 -10, -26 -28, -8 -34, 6 -28, 12 -14`, 'butt'),
    k`24 -106, 20 -124 c, 29 -114 c, 33 -128 c, 38 -114 c, 47 -122 c, 44 -102`,
  )
}

export const hydra = () => {
  const tail = k`-24 -36, -42 -34, -56 -22, -70 -20, -80 -30, -78 -42`
  const head = (x: number, y: number, degrees: number) => dragonHead(x, y, degrees, { horn: false })
  // The third head is built at x 34 and mirrored about 0, so it looks left from -34 -88, where the
  // third neck ends.
  const heads = [head(50, -76, 8), head(12, -114, -10), head(34, -88, 4).mirrored(0)]
  // Heads go in whole and their holes are cut after the fusion; otherwise a neck that overlaps a
  // head could fill them.
  return layered(
    [
      fused(
        k`-34 -40, -26 -56, -4 -60, 20 -56, 32 -42, 26 -28, 4 -24, -20 -26`,
        heads.map((piece) => piece.whole()),
        limb(k`24 -46, 38 -52, 40 -66, 50 -76`, [20, 14, 12, 11]),
        limb(k`6 -50, 4 -74, -2 -94, 4 -108, 14 -112`, [24, 16, 13, 12, 11]),
        limb(k`-18 -48, -28 -62, -24 -78, -34 -88`, [20, 14, 12, 11]),
        clawedLeg(k`20 -38, 27 -22, 22 -8`, [20, 12, 10]),
        clawedLeg(k`-22 -38, -16 -22, -26 -8`, [22, 13, 10]),
        limb(tail, [20, 14, 9, 7, 5.6, 4.6]),
        spade(tail),
      ).holed(heads.flatMap((piece) => piece.holes)),
    ],
    APART,
  )
}

/** A ring that bites its tail. */
export const ouroboros = () => {
  // Every ring has its centre at 0 -50. The body covers 318 degrees, from the tail tip near 12 -88
  // round to the head near -16 -87, and leaves the gap at the top where jaws and tail meet.
  const ring = (from: number, to: number, radius: number) => arc(radius, from, to, 32, 0, -50)
  // Grows from 4.6 at the tail to 14.6 and then stays: the sine reaches its top at a share of
  // about 0.71. Without the limit of 1 it would fall again, to about 12.7 at the head.
  const girth = (share: number) => 4.6 + 10 * Math.sin(Math.min(1, 1.4 * share) * (Math.PI / 2))
  // The stroke runs from tail to head, hence the point first and the round end last. The spines
  // stand on radius 46, just inside the outer edge of the body, so that their roots merge with it.
  return creature(
    dragonHead(-17, -88, 2, { scale: 1.15 }),
    stroke(girth, ring(-72, 246, 40), 'point', 'round'),
    spines(ring(60, 210, 46), 8, 7),
  )
}
