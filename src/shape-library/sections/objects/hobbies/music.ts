// Notes and instruments.
import {
  band,
  both,
  box,
  design,
  disc,
  each,
  figure,
  fused,
  half,
  joined,
  k,
  oval,
  type Piece,
  rect,
  S,
  single,
  slot,
  strip,
  stroke,
  together,
  trapezoid,
} from '../../../drawing'
import { plate } from '../../../kits/signs'

/**
 * The tilt turns the oval about its own centre before it is placed, so x and y are the centre of
 * the head. The quaver and the beamed notes share it. Stems must stand about 0.28 to the right of
 * that centre: with a half width of 0.06 the stem's left edge is then 0.22 out, still inside the
 * oval's reach of about 0.31, so head and stem overlap.
 */
const noteHead = (x: number, y: number) => oval(0.32, 0.24, 12).at(x, y, -22)

/** A quaver: its head, its stem and its flag. */
export const quaver = (x: number, y: number, size: number): Piece[] =>
  together(
    [
      noteHead(-0.3, 0.6),
      rect(0.06, 0.66).at(-0.015, 0.02),
      k`-0.02 -0.64, 0.1 -0.64, 0.16 -0.42, 0.42 -0.14, 0.44 0.12, 0.34 0.36, 0.28 0.34, 0.3 0.1, 0.22 -0.04,
        -0.02 -0.2`,
    ],
    x,
    y,
    0,
    size,
  )

/** An acoustic guitar that leans to the right, about the origin. */
export const guitar = (): Piece[] =>
  [
    half`0 -12, 16 -11, 23 0, 17 13, 19 22, 29 36, 25 55, 0 62`.holed(
      disc(8, 20).at(0, 10),
      slot(k`-9 40, 9 40`, 5),
    ),
    box(-4.5, -58, 4.5, -8),
    k`-7 -78 c, 7 -78 c, 8 -55 c, -8 -55 c`,
    both(stroke(4.4, k`6 -72, 13 -72`), stroke(4.4, k`6 -63, 13 -63`)),
  ]
    .flat()
    .map((piece) => piece.at(0, 0, 26))

/**
 * The beams of the paired notes span -0.4 to 0.64, which are the outer edges of the two stems
 * (-0.34 - 0.06 and 0.58 + 0.06), and both climb by 0.14, so they stay parallel. Moving a stem
 * means moving the beam ends too. The trumpet's valves each pair a stem with a cap centred on the
 * stem's top at -0.44. The violin's body is cut before it is tilted, so its slots tilt with it,
 * while the bow is given in final coordinates. The microphone is laid out upright and every part
 * is then turned by the same 32 degrees.
 */
export const MUSIC = [
  figure('hobNote', 'Quaver', { soft: true }, () => quaver(0, 0, 1)),
  figure('hobNoteBeamed', 'Beamed notes', () => [
    noteHead(-0.62, 0.66),
    noteHead(0.3, 0.66),
    rect(0.06, 0.66).at(-0.34, 0.02),
    rect(0.06, 0.66).at(0.58, 0.02),
    k`-0.4 -0.6, 0.64 -0.74, 0.64 -0.52, -0.4 -0.38`,
    k`-0.4 -0.24, 0.64 -0.38, 0.64 -0.2, -0.4 -0.06`,
  ]),
  figure('hobNoteMinim', 'Minim', { soft: true }, () => [
    oval(0.34, 0.26, 14)
      .holed(oval(0.19, 0.1, 10))
      .at(-0.3, 0.62, -22),
    rect(0.065, 0.68).at(-0.005, 0.02),
  ]),
  figure('hobNoteBadge', 'Note badge', { regular: true }, () => [plate(disc(S, 24)), quaver(0.02, 0, 0.6)]),
  design('hobGuitar', 'Acoustic guitar', 'guitar, acoustic, music', () => guitar()),
  figure('hobGuitarElectric', 'Electric guitar', { soft: true }, () => [
    k`-0.42 -0.12, -0.24 0.12, 0 0.16, 0.14 0.1, 0.3 -0.06, 0.38 0.02, 0.28 0.3, 0.42 0.62, 0.3 0.86, 0 0.94,
      -0.32 0.86, -0.44 0.62,
      -0.32 0.34, -0.5 0.06`.holed(rect(0.18, 0.045).at(-0.02, 0.44), rect(0.18, 0.045).at(-0.02, 0.64)),
    rect(0.065, 0.46).at(-0.04, -0.26),
    k`-0.16 -0.95, 0.06 -0.95, 0.08 -0.64, -0.12 -0.64`,
  ]),
  design('hobUkulele', 'Ukulele', 'ukulele, strings, music', () => [
    half`0 -6, 18 -5, 25 8, 20 20, 28 34, 26 50, 0 58`.holed(
      disc(7.5, 20).at(0, 16),
      slot(k`-9 40, 9 40`, 5),
    ),
    box(-5, -40, 5, -2),
    k`-10 -62 c, 10 -62 c, 8 -38 c, -8 -38 c`,
    both(stroke(4.4, k`8 -56, 15 -56`), stroke(4.4, k`8 -46, 15 -46`)),
  ]),
  design('hobViolin', 'Violin', 'violin, fiddle, strings, music', () => [
    fused(
      half`0 -12, 16 -10, 23 2, 17 13, 14 20, 18 27, 27 40, 22 56, 0 62`,
      box(-4, -54, 4, -4),
      stroke(6, k`-1 -54, 0 -66, 9 -66, 8 -57`),
      stroke(5, k`-10 -48, 10 -48`),
    )
      .holed(both(slot(k`9 17, 7 26, 10 35`, 3.6)), slot(k`-8 45, 8 45`, 4))
      .at(-8, 0, 24),
    stroke(5, k`46 -50, 40 56`),
  ]),
  figure('hobPianoKeys', 'Piano keys', () => {
    // A plain line between two white keys, running from y -0.38 to 0.54. It marks the one place in
    // the row that has no black key.
    const joint = rect(0.035, 0.46).at(0, 0.08)
    // The wide upper part spans y -0.42 to 0.1 and the narrow line below it -0.26 to 0.54. They
    // overlap, so they are joined into one outline before being used as a cut, and that one piece
    // is then repeated at each x. The line has the joint's half width of 0.035 and the same lower
    // end, so all the white keys look alike.
    const blackKey = single(joined(rect(0.08, 0.26).at(0, -0.16), rect(0.035, 0.4).at(0, 0.14)))
    // Six cuts about 0.27 apart divide the board into seven white keys, with two black keys to the
    // left of the plain joint and three to the right. The cuts are not shifted by 0.06, because
    // they are made after the board has moved. They stay between y -0.42 and 0.54 while the board
    // spans -0.56 to 0.68, so a solid edge holds the keys together above and below.
    return rect(S, 0.62)
      .at(0, 0.06)
      .holed(
        each([-0.68, -0.41, 0.14, 0.41, 0.68], (x) => blackKey.at(x, 0)),
        joint.at(-0.135, 0),
      )
  }),
  figure('hobDrum', 'Drum', () => [
    trapezoid(0.6, 0.54, 0.32)
      .at(0, 0.2)
      .holed(strip(0.07, k`-0.44 0.36, -0.22 0.04, 0 0.36, 0.22 0.04, 0.44 0.36`)),
    rect(0.68, 0.12).chamfered(0.05).at(0, -0.18),
    rect(0.62, 0.12).chamfered(0.05).at(0, 0.58),
    both(strip(0.09, k`0.76 -0.86, -0.28 -0.24`)),
  ]),
  figure('hobDrumsticks', 'Drumsticks', () =>
    both(...together([trapezoid(0.05, 0.09, 0.9), oval(0.1, 0.13, 10).at(0, -0.9)], 0, 0, 24)),
  ),
  figure('hobTrumpet', 'Trumpet', { soft: true }, () => [
    k`0.3 -0.08, 0.7 -0.16, 0.95 -0.42, 0.95 0.42, 0.7 0.16, 0.3 0.08`,
    rect(0.58, 0.075).at(-0.24, 0),
    k`-0.97 -0.16, -0.78 -0.06, -0.78 0.06, -0.97 0.16`,
    band(0.1, rect(0.46, 0.24).chamfered(0.14).at(-0.14, 0.16)),
    each([-0.38, -0.14, 0.1], (x) => [rect(0.065, 0.24).at(x, -0.2), rect(0.085, 0.05).at(x, -0.44)]),
  ]),
  design('hobMicrophone', 'Microphone', 'microphone, mic, singing, karaoke', () =>
    [
      half`0 -62, 17 -57, 25 -42, 24 -26, 18 -11 c, 0 -11 c`.holed(
        slot(k`-17 -40, 17 -40`, 3.4),
        slot(k`-17 -28, 17 -28`, 3.4),
      ),
      box(-20, -7, 20, 0, 2.4),
      half`0 4 c, 15 4 c, 9 62 c, 4 66, 0 66`.holed(box(-3.4, 16, 3.4, 30, 2)),
    ].map((piece) => piece.turned(32)),
  ),
  design('hobHeadphones', 'Headphones', 'headphones, music', () => [
    stroke(9, k`-44 20, -46 -8, -32 -38, 0 -50, 32 -38, 46 -8, 44 20`),
    both(box(24, 2, 40, 48, 6), k`44 6 c, 56 10, 58 25, 56 40, 44 44 c`),
  ]),
  figure('hobVinyl', 'Vinyl record', { soft: true, regular: true }, () => [
    disc(S, 30).holed(disc(0.36, 14)),
    disc(0.22, 12).holed(disc(0.07, 8)),
  ]),
]
