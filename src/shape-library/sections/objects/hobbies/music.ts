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

export const MUSIC = [
  figure('hobNote', 'Quaver', () => quaver(0, 0, 1)),
  figure('hobNoteBeamed', 'Beamed notes', () => [
    noteHead(-0.62, 0.66),
    noteHead(0.3, 0.66),
    rect(0.06, 0.66).at(-0.34, 0.02),
    rect(0.06, 0.66).at(0.58, 0.02),
    k`-0.4 -0.6, 0.64 -0.74, 0.64 -0.52, -0.4 -0.38`,
    k`-0.4 -0.24, 0.64 -0.38, 0.64 -0.2, -0.4 -0.06`,
  ]),
  figure('hobNoteMinim', 'Minim', () => [
    oval(0.34, 0.26, 14)
      .holed(oval(0.19, 0.1, 10))
      .at(-0.3, 0.62, -22),
    rect(0.065, 0.68).at(-0.005, 0.02),
  ]),
  figure('hobNoteBadge', 'Note badge', { regular: true }, () => [plate(disc(S, 24)), quaver(0.02, 0, 0.6)]),
  figure('hobGuitar', 'Acoustic guitar', () => [
    disc(0.42, 16).at(0, 0.52),
    disc(0.32, 14).holed(disc(0.14, 10)),
    rect(0.075, 0.3).at(0, -0.54),
    rect(0.13, 0.12).chamfered(0.04).at(0, -0.86),
  ]),
  figure('hobGuitarElectric', 'Electric guitar', () => [
    k`-0.42 -0.12, -0.24 0.12, 0 0.16, 0.14 0.1, 0.3 -0.06, 0.38 0.02, 0.28 0.3, 0.42 0.62, 0.3 0.86, 0 0.94,
      -0.32 0.86, -0.44 0.62,
      -0.32 0.34, -0.5 0.06`.holed(rect(0.18, 0.045).at(-0.02, 0.44), rect(0.18, 0.045).at(-0.02, 0.64)),
    rect(0.065, 0.46).at(-0.04, -0.26),
    k`-0.16 -0.95, 0.06 -0.95, 0.08 -0.64, -0.12 -0.64`,
  ]),
  figure('hobUkulele', 'Ukulele', () => [
    oval(0.42, 0.36, 16).at(0, 0.56),
    oval(0.33, 0.3, 14).at(0, 0.06).holed(disc(0.12, 10).at(0, 0.04)),
    rect(0.085, 0.24).at(0, -0.42),
    rect(0.15, 0.15).chamfered(0.05).at(0, -0.76),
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
    const joint = rect(0.035, 0.46).at(0, 0.08)
    const blackKey = single(joined(rect(0.08, 0.26).at(0, -0.16), rect(0.035, 0.4).at(0, 0.14)))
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
  figure('hobTrumpet', 'Trumpet', () => [
    k`0.3 -0.08, 0.7 -0.16, 0.95 -0.42, 0.95 0.42, 0.7 0.16, 0.3 0.08`,
    rect(0.58, 0.075).at(-0.24, 0),
    k`-0.97 -0.16, -0.78 -0.06, -0.78 0.06, -0.97 0.16`,
    band(0.1, rect(0.46, 0.24).chamfered(0.14).at(-0.14, 0.16)),
    each([-0.38, -0.14, 0.1], (x) => [rect(0.065, 0.24).at(x, -0.2), rect(0.085, 0.05).at(x, -0.44)]),
  ]),
  figure('hobMicrophone', 'Microphone', () => [
    oval(0.4, 0.5, 18).at(0, -0.4).holed(rect(0.24, 0.085).at(0, -0.55), rect(0.24, 0.085).at(0, -0.25)),
    rect(0.14, 0.16).at(0, 0.2),
    rect(0.075, 0.26).at(0, 0.54),
    trapezoid(0.15, 0.38, 0.13).at(0, 0.86),
  ]),
  design('hobHeadphones', 'Headphones', 'headphones, music', () => [
    stroke(9, k`-44 20, -46 -8, -32 -38, 0 -50, 32 -38, 46 -8, 44 20`),
    both(box(24, 2, 40, 48, 6), k`44 6 c, 56 10, 58 25, 56 40, 44 44 c`),
  ]),
  figure('hobVinyl', 'Vinyl record', { regular: true }, () => [
    disc(S, 30).holed(disc(0.36, 14)),
    disc(0.22, 12).holed(disc(0.07, 8)),
  ]),
]
