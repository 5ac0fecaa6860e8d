// Skis, skates and what is toasted afterwards, in curves.
import { box, fused, half, k, oval, type Piece, placed, slot, stacked, stroke } from '../../../drawing'
import { fire } from '../../../kits/fire'

/** Its tip is up; the binding is in the middle. */
const ski = (): Piece =>
  fused(half`0 -66 c, 5 -61, 7.6 -50, 6 -14, 6.4 24, 8 60, 0 64`, box(-9.6, 2, 9.6, 16, 3)).holed(
    slot(k`0 -50, 0 -22`, 3),
  )

/** Leans to the right, its grip above. */
const pole = fused(stroke(4, k`0 -62, 0 66`), stroke(8.4, k`0 -60, 0 -46`), box(-9, 48, 9, 53, 2)).turned(-38)

export const crossedSkis = (): Piece[] =>
  stacked([ski().at(0, 0, -24, 1.1), ski().at(0, 0, 24, 1.1)], { gap: 3.2 })

export const skisAndPoles = (): Piece[] =>
  stacked([pole, pole.mirrored(), ski().at(-11, 0), ski().at(11, 0)], { gap: 3 })

/** Its toe points to the right. */
export const iceSkate = (): Piece[] => [
  k`-36 -62 c, 0 -62 c, 1 -46, 4 -28, 14 -14, 34 -6, 48 2, 52 14, 52 22 c, -34 22 c, -38 4, -33 -16, -34 -40`.holed(
    placed(slot(k`-9 0, 7 0`, 3.6), k`-8 -46, -6 -33, 0 -20`),
    slot(k`-27 10, -8 8, 20 10, 42 12`, 3.2),
  ),
  fused(box(-24, 19, -14, 42), box(28, 19, 38, 42), stroke(7, k`-42 44, 10 44, 44 44, 56 40, 61 30`)).whole(),
]

/** On a stick over a flame. */
export const toastedMarshmallow = (): Piece[] => {
  const marshmallow = box(-15, -13, 15, 13, 8).holed(slot(k`-7 -5, -7 5`, 3.2))
  return [
    ...stacked(
      [
        stroke(4.6, k`-64 -58, 40 6`, 'round', 'round'),
        marshmallow.at(-8, -24, 32),
        marshmallow.at(22, -5, 32),
      ],
      { gap: 3 },
    ),
    fire().at(10, 44, 0, 38),
  ]
}

/** Three logs that lie across, their sawn ends to the right. */
export const lyingLogs = (): Piece[] => {
  const log = (x: number, y: number): Piece[] =>
    [
      k`-48 -17 c, 34 -17 c, 27 -9, 24 0, 27 9, 34 17 c, -48 17 c, -55 9, -57 0, -55 -9`.holed(
        slot(k`-42 -6, -18 -7`, 3.4),
        slot(k`-30 6, 4 5`, 3.4),
        slot(k`-4 -6, 14 -7`, 3.4),
      ),
      oval(13, 17, 28)
        .at(43, 0)
        .holed(oval(5, 8, 18).at(43, 0)),
    ].map((piece) => piece.at(x, y))
  return [...log(-2, 22), ...log(4, -17), ...log(-6, -56)]
}
