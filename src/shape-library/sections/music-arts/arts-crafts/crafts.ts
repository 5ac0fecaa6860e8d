// Stamping, gluing, crochet and pottery.
import {
  behind,
  both,
  box,
  dot,
  fused,
  half,
  k,
  layered,
  type Piece,
  slot,
  strip,
  stroke,
  taper,
  zigzag,
} from '../../../drawing'

/**
 * The handle runs down to -24 and the block starts at -26, so the two overlap and fuse into one
 * piece. Below them a gap of 2.6 separates block from rubber, and the same gap parts the ink pad
 * from its top.
 */
export const rubberStamp = (): Piece[] => [
  fused(
    half`0 -86, 6 -84.4, 9.4 -77, 7.4 -69, 4.6 -60, 4.8 -46, 7.4 -34, 11.6 -24 c, 0 -24`,
    box(-22, -26, 22, -9.6, 2),
  ).at(-28, 0),
  box(-48, -7, -8, 0, 1.2),
  box(6, -11, 58, 0, 2),
  k`10 -13.6 c, 18 -18.6 c, 46 -18.6 c, 54 -13.6 c`,
]

export const glueGun = (): Piece[] => {
  // Each part reaches into the main body so that the union is one piece: the nozzle starts at 29,
  // inside the edge at 30, and the grip at -46, above the underside at -44.
  const body = fused(
    k`30 -74 c, 30 -44 c, -46 -44 c, -55 -50, -57.4 -59, -55 -68, -46 -74 c`,
    k`29 -68 c, 42 -62 c, 53.6 -59.4 c, 53.6 -54.6 c, 42 -52 c, 29 -48 c`,
    k`-36 -46 c, -10 -46 c, -13 -26, -18 0 c, -42 0 c, -38 -24`,
    stroke(taper(8.4, 6.4), k`-1 -47, 1.4 -38, -0.6 -30, -6 -24`, 'butt', 'round'),
  ).holed(slot(k`33.4 -62, 33.4 -54`, 2.8), slot(k`-36 -68, -27 -52`, 2.8), slot(k`-24 -68, -15 -52`, 2.8))
  // Its right end at -50 lies inside the body, which reaches left to -57.4, so layered has an
  // overlap to part.
  const stick = box(-76, -64, -50, -54, 2)
  // Hangs below the nozzle without touching it, so it needs no layering.
  const drop = half`0 -48 c, 2.4 -43, 4.2 -38, 3 -34.6, 0 -33.4`
  return [...layered([body, stick], { gap: 2.8 }), drop.at(50, 0)]
}

export const crochetHook = (): Piece[] => {
  const hook = k`-64 0, -62 -3, -40 -3.6, -12 -5.4, 12 -4, 44 -3.6 c, 49 0.8 c, 55 -5 c, 59 -3, 60.4 0.4,
    57 4, 48 4.4, 12 4, -12 5.4, -40 3.6, -62 3`.at(-6, -46, -38)
  // A link is 20 tall and the chain steps by 16, from -66 to -50 to -34, so neighbours overlap by
  // 4.
  const link = half`0 -10 c, 4.4 -5.6, 7 1.4, 5.6 7, 0 10`.holed(dot(0, 1.4, 3.2, 5.2))
  const last = fused(link.at(33, -34), stroke(3, k`33 -26.5, 36 -18, 33 -9, 25 -5`, 'butt', 'round'))
  const middle = link.at(33, -50)
  // Each link passes behind the next one down, and the top link behind the hook as well. The last
  // link and the hook go in uncut.
  return [...behind(link.at(33, -66), [hook, middle]), ...behind(middle, [last]), last, hook]
}

/**
 * The label is 2.6 smaller on every side than the window cut for it: -16.4 against -19, and -39.4
 * against -42. Change both boxes together to keep that margin even.
 */
export const glueBottle = (): Piece[] => [
  half`0 -98, 2.2 -97 c, 4.4 -84, 7 -76, 12 -66 c, 0 -66`,
  half`0 -63.6, 12 -63.6 c, 21 -58, 26.2 -47, 26.2 -8, 24 -2, 18 0, 0 0`.holed(box(-19, -42, 19, -12, 3)),
  box(-16.4, -39.4, 16.4, -14.6, 1.6),
]

/**
 * Pot, plate, wheel and base are stacked with gaps of 3 between them, for example from -48 to -45,
 * so moving one means moving those below it.
 */
export const potteryWheel = (): Piece[] => [
  half`0 -104, 17 -104 c, 15.6 -99, 13.4 -92, 17 -80, 23 -66, 21 -55, 16 -48 c, 0 -48`.holed(
    slot(k`-16 -64, 0 -62, 16 -64`),
    slot(k`-11 -80, 0 -78.4, 11 -80`),
  ),
  half`0 -45, 32 -45 c, 32 -40.6 c, 0 -40.6`,
  k`-50 -37.6 c, 50 -37.6 c, 44 -27 c, -44 -27 c`,
  box(-34, -24, 34, 0, 3),
]

/** A zigzag runs round its belly. */
export const amphora = (): Piece =>
  fused(
    half`0 -120, 8.6 -120 c, 8.6 -115 c, 6.6 -108, 6.4 -100, 9 -88, 20 -74, 29 -62, 30.4 -53, 27 -38, 16 -18,
      7.6 -5.4 c, 13.4 0 c, 0 0`,
    both(stroke(4.4, k`4 -106, 15 -110, 23 -103, 25 -92, 21 -81, 17 -74`, 'butt')),
  ).holed(
    strip(2.8, zigzag(22, 3.4, 10))
      .at(0, -56)
      .cornered(),
    slot(k`-11 -75, 0 -73, 11 -75`),
    slot(k`-20 -43, 0 -40.6, 20 -43`),
  )
