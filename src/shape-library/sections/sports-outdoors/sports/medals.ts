// Medals, wreaths and rosettes.
import {
  arc,
  around,
  behind,
  both,
  corner,
  dot,
  fused,
  half,
  k,
  type Piece,
  slot,
  spot,
  star,
} from '../../../drawing'
import { laurel, laurelLeaf } from './cups'

/** Short cuts all round a rim. */
const rimCuts = (radius: number, count: number): Piece[] => around(count, slot(k`-3.5 0, 3.5 0`), { radius })

/**
 * The medal is cut while centred on the origin, where the ring of rim cuts is laid out, and moved
 * down to y -34 afterwards.
 */
export const goldMedal = () => [
  k`-32 -132 c, -14 -132 c, 0 -95 c, 14 -132 c, 32 -132 c, 11 -72 c, -11 -72 c`.holed(slot(k`0 -90, 0 -77`)),
  dot(0, 0, 32)
    .holed(rimCuts(25, 16), star(5, 15, 7.8))
    .at(0, -34)
    .detail(),
]

export const medalTrio = () =>
  [-41, 0, 41].flatMap((x) => {
    // Lowers the middle medal with its ribbon: the ribbon's point goes from y -59 to -49 and the
    // disc's centre from -37 to -27, so the gap of 4 between them is the same for all three.
    const drop = x === 0 ? 10 : 0
    return [
      k`-9 -112 c, 9 -112 c, 9 ${-66 + drop} c, 0 ${-59 + drop} c, -9 ${-66 + drop} c`.at(x, 0),
      dot(0, 0, 18)
        .holed(star(5, 9, 4.6))
        .at(x, -37 + drop)
        .detail(),
    ]
  })

export const victoryWreath = () => {
  // One-sidedness is left at its default, so the leaves alternate between the two sides of the
  // stem.
  const branch = laurel(
    arc(46, 112, 240, 8, 0, -66),
    [0.1, 0.22, 0.34, 0.48, 0.58, 0.72, 0.82],
    laurelLeaf(21, 5.6),
  )
  const bow = half`0 -22, 4 -23 c, 12 -28, 22 -28, 26 -20, 22 -12, 12 -11, 5 -14 c, 14 -4, 20 10 c, 12 10.6 c,
    3 -8 c, 0 -9`
  // Each piece of the branches is cut where the bow lies over it, and the bow itself stays whole.
  return [...both(branch).flatMap((piece) => behind(piece, [bow])), bow.holed(both(dot(17.6, -19.4, 3)))]
}

export const rosetteTails = () => {
  // 18 steps of 20 degrees close the circle. Each sharp notch at radius 36.4 is followed, 10
  // degrees on, by a rounded bulge at 41.
  const scallops = Array.from({ length: 18 }, (_, i) => [
    corner(spot(36.4, -90 + 20 * i, 0, -78)),
    spot(41, -80 + 20 * i, 0, -78),
  ])
  const rosette = k`${scallops.flat()}`
  // The end is notched 8 deep; the top hangs at y -58, hidden behind the rosette, so the three
  // tails fan out from one point.
  const tail = (length: number, degrees: number) =>
    k`-8 0 c, 8 0 c, 9 ${length} c, 0 ${length - 8} c, -9 ${length} c`.at(0, -58, degrees)
  return [
    ...behind(fused(tail(72, 24), tail(82, 0), tail(72, -24)), [rosette]),
    rosette.holed(
      rimCuts(27, 14).map((cut) => cut.at(0, -78)),
      dot(0, -78, 11.6),
    ),
    dot(0, -78, 8.4).detail(),
  ]
}
