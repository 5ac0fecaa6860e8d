// Instruments in straight edges.
import {
  box,
  half,
  joined,
  k,
  lowPoly,
  octagon,
  type Piece,
  paned,
  places,
  row,
  single,
} from '../../../drawing'

/**
 * The outline comes first and what is cut from it after: sound hole, bridge and a slit in the
 * head. The turn applies to all of it together.
 */
export const facetedGuitar = (): Piece =>
  paned(
    half`0 -106, 5 -106, 4 -88, 2.8 -86, 3.2 -50, 10 -50, 15 -44, 15 -37, 12 -30, 19.6 -16, 19.6 -6, 13 0,
      0 0`,
    octagon(5.4).at(0, -34),
    box(-6, -14.6, 6, -11.4),
    box(-1.7, -102, 1.7, -92),
  ).turned(30, 0, -52)

export const facetedViolin = (): Piece => {
  // The neck has to overlap body and head for joined to yield the one piece that single hands on:
  // it starts 2 above the head's foot at -102 and ends 12 below the body's top at -62.
  const body = half`0 -62, 9 -62, 17 -58, 21 -50, 20 -42, 14 -37, 12 -30, 14 -23, 21 -18, 26 -9, 26 1, 20 10,
    11 15, 0 15`
  const soundHole = k`5.4 -36, 8.4 -36, 8.8 -20, 5.8 -20`
  return paned(
    single(
      joined(
        body,
        box(-2.8, -104, 2.8, -50),
        k`-4.6 -110, 0 -114, 4.6 -110, 4.6 -102, -4.6 -102`,
        box(-9, -101, 9, -97),
        box(-9, -94, 9, -90),
      ),
    ),
    soundHole,
    soundHole.mirrored(),
    k`-2.6 -12, 2.6 -12, 4 2, -4 2`,
  ).turned(28)
}

/**
 * The ten openings are 6 wide and step by 10.8, which leaves walls of 4.8 between them.
 */
export const harmonica = (): Piece =>
  paned(
    k`-52 -15, 52 -15, 56 -11, 56 -5, 68 -5, 68 5, 56 5, 56 11, 52 15, -52 15, -56 11, -56 5, -68 5, -68 -5,
      -56 -5, -56 -11`,
    row(10, 10.8, box(-52.4, -3.2, -46.4, 3.2)),
  ).turned(-12)

export const panpipes = (): Piece => {
  // Seven pipes, each 9 wide, span -31.5 to 31.5, and each foot is 8 higher than the last, from
  // -10 up to -58.
  const pipes = Array.from({ length: 7 }, (_, i) => ({ left: -31.5 + 9 * i, foot: -10 - 8 * i }))
  // Goes from right to left because the outline has just come along the top to the right corner.
  // Two points a pipe make the steps: 31.5 -58, 22.5 -58, then 22.5 -50 and so on.
  const feet = pipes.toReversed().flatMap(({ left, foot }) => [
    { x: left + 9, y: foot },
    { x: left, y: foot },
  ])
  // The first pipe's left side is the outer edge, so only the other six mark a join. The lower
  // cuts also leave out the last join, where the foot at -58 would allow a cut of just 2, from -64
  // to -62.
  const joins = pipes.slice(1)
  return paned(
    k`-31.5 -90, 31.5 -90, ${feet}`,
    joins.map(({ left }) => box(left - 1.2, -86, left + 1.2, -76)),
    joins.slice(0, -1).map(({ left, foot }) => box(left - 1.2, -64, left + 1.2, foot - 4)),
  ).turned(10, 0, -50)
}

/** Two octaves; there is no black key between every third and fourth of its white ones. */
export const keyboard = (): Piece => {
  // Fourteen white keys have thirteen joins, about 8.86 apart. Counting from 0, joins 2, 6 and 9
  // lie after the third, seventh and tenth white key and get no black one, which leaves ten black
  // keys.
  const joins = Array.from({ length: 13 }, (_, i) => ({
    x: -62 + (124 / 14) * (i + 1),
    hasBlackKey: ![2, 6, 9].includes(i),
  }))
  // A join with a black key is cut as the key and a short line below it; the others get one long
  // line.
  return paned(
    k`-60 -46, 60 -46, 62 -44, 62 0, -62 0, -62 -44`,
    box(-54, -42, -26, -34),
    row(4, 12, octagon(3.4).at(6, -38)),
    joins.flatMap(({ x, hasBlackKey }) =>
      hasBlackKey
        ? [box(x - 2.5, -28, x + 2.5, -12), box(x - 1.4, -8.6, x + 1.4, -3.6)]
        : [box(x - 1.4, -28, x + 1.4, -3.6)],
    ),
  ).turned(-8, 0, -22)
}

/**
 * Rod and weight are one outline that widens from 1.5 to 5 between -60 and -52. It swings 10
 * degrees about a point near its foot before it is cut out.
 */
export const facetedMetronome = (): Piece =>
  paned(
    k`-9 -100, 9 -100, 26 -12, 30 -12, 30 0, -30 0, -30 -12, -26 -12`,
    half`0 -76, 1.5 -76, 1.5 -60, 5 -60, 5 -52, 1.5 -52, 1.5 -24, 0 -24`.turned(10, 0, -22),
    box(-20, -8, 20, -4.6),
  )

export const marchingDrum = (): Piece => {
  // Only the holes of this net are used, so its own outline never appears. The places alternate
  // between top and bottom row, which makes the cords zigzag, and the rim of 3.4 applies to the
  // net alone.
  const cords = lowPoly(
    places`T0 -36 -54, T1 -12 -54, T2 12 -54, T3 36 -54, B0 -24 -16, B1 0 -16, B2 24 -16`,
    'T0 T1 T2 T3 B2 B1 B0',
    'T0 T1 B0, T1 T2 B1, T2 T3 B2, B0 B1 T1, B1 B2 T2',
    { rim: 3.4 },
  )
  return half`0 -63, 43 -63, 43 -56.4, 38 -56.4, 38 -13.6, 43 -13.6, 43 -7, 0 -7`
    .straight()
    .holed(cords.holes, box(-34, -57.6, 34, -55.2), box(-34, -14.8, 34, -12.4))
}

/**
 * Each cone is smaller than the opening around it, 17.6 in 20.6, 7 in 9.8 and 6.6 in 9.6, so a gap
 * shows between them. Opening and cone share a centre, at -32 or -77, and must move together.
 */
export const facetedSpeaker = (): Piece[] => [
  paned(box(-30, -100, 30, 0).chamfered(2), octagon(20.6).at(0, -32), octagon(9.6).at(0, -77)),
  paned(octagon(17.6), octagon(9.8)).at(0, -32),
  paned(octagon(7).at(0, -32)),
  paned(octagon(6.6).at(0, -77)),
]
