// Heads and necks of horses. They look to the right.
import { k, type Piece, slot } from '../../../drawing'
import { ARAB_HEAD, HEAD, headAt } from '../../../kits/animals/horse-rig'
import { wool } from '../../../kits/animals/wool'

export const thoroughbred = (): Piece => {
  const head = headAt(HEAD, 0, 0, 46, 2.5)
  return k`${head.under}, -2 36, 2 46, 12 60, 22 72 c, 0 78, -24 77, -50 68 c, -46 44, -36 22, -22 6, -10 -2,
    ${head.top.nodes.slice(1)}`.holed(head.eye, head.nostril)
}

/** Its mane flies. */
export const arabian = (): Piece => {
  const head = headAt(ARAB_HEAD, 0, 0, 42, 2.7)
  return k`${head.under}, -7 39, -2 50, 8 62, 16 74 c, -6 79, -28 76, -44 68 c, -54 60, -62 62 c, -56 52,
    -54 42 c, -60 40, -64 42 c, -56 32, -48 22, -42 10, -32 0, -18 -9, -8 -11,
    ${head.top.nodes.slice(1)}`.holed(
    head.eye,
    head.nostril,
    slot(k`-4 2, -18 14, -26 32, -28 56`, 3),
    slot(k`-22 2, -36 20, -42 42`, 3),
  )
}

/** Its mane is plaited. */
export const bridled = (): Piece => {
  const head = headAt(HEAD, 0, 0, 44, 2.5)
  const strap = (way: Piece) => slot(way.at(0, 0, 44, 2.5), 2.6)
  return k`${head.under}, -2 36, 2 46, 12 60, 22 72 c, 0 78, -24 77, -50 68 c, ${wool(
    k`-50 68, -44 42, -33 20, -18 4, -4 -2`,
    7,
    4.4,
  ).nodes.slice(1)}, ${head.top.nodes.slice(1)}`.holed(
    head.eye,
    head.nostril,
    strap(k`17 -2.4, 16.4 1, 17 4.6`),
    strap(k`14.6 2.6, 9 4.6, 4.6 5.4`),
    strap(k`4.6 -2.6, 3.4 1, 2.2 7`),
  )
}
