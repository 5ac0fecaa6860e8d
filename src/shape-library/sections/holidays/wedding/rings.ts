// Rings, alone and linked, and other links that stand for a pair.
import {
  behind,
  box,
  fused,
  half,
  k,
  layered,
  lowPoly,
  ngon,
  oval,
  type Piece,
  places,
} from '../../../drawing'
import { plumpHeart, sparkle } from '../../../kits/festive'
import { smallBow } from '../../../kits/ribbons'
import { loopBand, woven } from '../../../kits/woven'

/** A round of metal by the radii of its middle line. */
export const hoopRing = (x: number, y: number, across: number, down: number, thick: number): Piece =>
  oval(across + thick / 2, down + thick / 2, 32)
    .holed(oval(across - thick / 2, down - thick / 2, 32))
    .at(x, y)

/** What holds the stone: it widens upwards from its foot. */
export const setting = (x: number, y: number, foot: number, top: number, high: number): Piece =>
  k`${-foot} 0 c, ${foot} 0 c, ${top} ${-high} c, ${-top} ${-high} c`.at(x, y)

/** A cut stone; a large one shows a facet. */
export const gem = (x: number, y: number, scale = 1): Piece =>
  lowPoly(
    places`T1 -8 -8.4, T2 8 -8.4, G2 14.4 -0.6, Cu 0 12.6, G1 -14.4 -0.6, M1 -5.4 0, M2 5.4 0`,
    'T1 T2 G2 Cu G1',
    'T1 T2 M2, T1 M2 M1, G1 M1 Cu, M1 M2 Cu, M2 G2 Cu',
    { rim: 2.6, wall: 2.6 },
  ).at(x, y, 0, scale)

/** Two bands that pass through one another: the first lies on top where they cross higher up. */
const linked = (bands: Parameters<typeof woven>[0], middle: number, gap?: number) =>
  woven(bands, ({ y }) => y < middle, gap)

export const ringsLinked = () => {
  const stone = gem(-14, -77)
  const ring = loopBand(oval(22, 17, 32).at(-14, -44), 6.4)
  const band = loopBand(oval(22, 17, 32).at(15, -30, 24), 6.4)
  // Just the piece is replaced, by the band with its setting. The rest of the loop is kept as it
  // was, for the weaving to use.
  const set = { ...ring, piece: fused(ring.piece, setting(-14, -61.6, 5.4, 8.4, 9.4)) }
  // The bands are woven first, and each resulting piece is then cut back around the stone. The
  // ring with the stone lies on top where they cross above -38, the plain band where they cross
  // below.
  return [
    stone,
    linked([set, band], -38).flatMap((piece) => behind(piece, [stone])),
    sparkle(36, -70, 7),
    sparkle(-44, -6, 5.4, 15),
  ]
}

/**
 * The setting's foot at -49 lies within the metal, from -54.3 to -47.7, and its top at -60 behind
 * the stone, which reaches down to about -53.
 */
export const solitaire = () => [
  layered([gem(0, -69, 1.25), fused(hoopRing(0, -30, 28, 21, 6.6), setting(0, -49, 5.4, 8.4, 11))]),
  sparkle(30, -76, 7.4),
  sparkle(-32, -70, 5.2, 12),
  sparkle(38, -48, 4.6),
]

export const ringBox = () => {
  const lining = k`-30 -37 c, 30 -37 c, 30 -72, 25 -82, 0 -85, -25 -82, -30 -72`
  // From front to back: the box, the stone, the ring, the lid. The ring reaches down to -18, but
  // the box begins at -31 and hides its lower part, so it looks pushed into the cushion.
  return layered([
    box(-38, -31, 38, 0, 3).holed(plumpHeart(0, -15.4, 16)),
    gem(0, -66, 1.15),
    fused(hoopRing(0, -36, 18, 15, 6), setting(0, -50, 4, 7, 9)),
    k`-37 -32.4 c, 37 -32.4 c, 37 -76, 31 -89, 0 -92, -31 -89, -37 -76`.holed(lining),
  ])
}

export const ringCushion = () => {
  const tassel = half`0 -1.6, 2.6 -1.6 c, 2.6 3 c, 3.6 5 c, 6 13 c, 2.2 11.4 c, 0 14 c`
  // The tassel is drawn hanging down, so each corner needs its own turn to point it outwards: 45
  // degrees sends it to the lower left, 135 to the upper left.
  const pillow = fused(
    k`-42 -74 c, 0 -69, 42 -74 c, 38.4 -38, 42 -2 c, 0 -7, -42 -2 c, -38.4 -38`,
    tassel.at(-42, -74, 135),
    tassel.at(42, -74, 225),
    tassel.at(42, -2, 315),
    tassel.at(-42, -2, 45),
  )
  // The left ring is centred at -24 and the right one at -22, tilted opposite ways. The dividing
  // height of -23 used below is the mean of the two.
  const rings = [-1, 1].map((side) => loopBand(oval(13.4, 10.6, 28).at(9.4 * side, side - 23, 10 * side), 5))
  const bow = smallBow.at(0, -58, 0, 0.95)
  // The pillow is cut back by the bow and by the rings as they were before weaving, so the breaks
  // where one passes under the other do not affect the cut.
  return [bow, linked(rings, -23), behind(pillow, [bow, ...rings.map(({ piece }) => piece.whole())])]
}

/**
 * The left heart lies on top where they cross above -52, the right one where they cross below.
 */
export const heartsEntwined = () => [
  linked([loopBand(plumpHeart(-19, -46, 56, -12), 6.6), loopBand(plumpHeart(19, -38, 56, 12), 6.6)], -52),
  sparkle(46, -84, 6.4),
]

/**
 * Both squares are centred at height -40, so they cross once above and once below it and change
 * places there. The woven pieces are made straight once more, and the small heart sits in the
 * space they share.
 */
export const geoLoveKnot = () => [
  linked(
    [-17, 17].map((x) => loopBand(ngon(4, 38).at(x, -40).straight(), 7.4)),
    -40,
  ).map((piece) => piece.straight()),
  k`0 -30, 8.4 -39.6, 8.4 -44, 4.6 -47.6, 0 -43.6, -4.6 -47.6, -8.4 -44, -8.4 -39.6`.straight(),
]
