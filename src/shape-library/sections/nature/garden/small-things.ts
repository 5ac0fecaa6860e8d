// What several drawings of the garden show.
import { corner, each, k, type Node, type Piece, spot } from '../../../drawing'
import { blossom } from '../../../kits/blossoms'
import { gardenPen } from '../../../kits/pens'

const { slot, dot } = gardenPen

/** A small bird on the origin; it looks to the right. */
export const gardenBird = (): Piece =>
  k`5 -23, 11 -22.4, 13 -19.5 c, 19 -17 c, 13 -15 c, 13 -9, 8 -4, 4 -3 c, 4 0 c, -1 0 c, -1 -3 c, -7 -4.5, -11 -8 c,
    -22 -7.5 c, -21.5 -13 c, -11 -15, -4 -17, 0 -21`.holed(dot(8, -18, 1.5), slot(k`-7 -9, 2.5 -12.5`))

/** A flower with an open middle. */
export const bloom = (radius: number, petals = 6, first = -90): Piece => {
  const side = 108 / petals
  const petal = k`${[spot(0.86 * radius, -side), spot(radius, 0), spot(0.86 * radius, side)]}`
  return blossom(petals, 0.45 * radius, petal, first).holed(dot(0, 0, 0.25 * radius))
}

/** The upper half of a cabbage, with the veins of its outer leaves. */
export const cabbage = (radius: number): Piece => {
  const leaves = each([0, 1, 2, 3], (i): Node[] => {
    const on = (share: number, turn: number) => spot(share * radius, 180 + 45 * i + turn)
    const notch = i > 0 ? [corner(on(0.9, 0))] : []
    return [...notch, on(0.97, 9.9), on(1.04, 22.5), on(0.97, 35.1)]
  }).flat()
  const vein = (side: 1 | -1) => slot(k`-0.48 -0.3, -0.38 -0.45, -0.26 -0.68`.scaled(side * radius, radius))
  return k`${leaves}, ${radius} ${0.12 * radius} c, ${-radius} ${0.12 * radius} c`.holed(vein(1), vein(-1))
}

/** A pointed leaf that grows from the origin to the right. */
export const pointedLeaf = (length: number, half: number): Piece =>
  k`0 -1.6 c, ${0.25 * length} ${-0.8 * half}, ${0.55 * length} ${-half}, ${0.82 * length} ${-0.6 * half},
    ${length} 0 c, ${0.82 * length} ${0.6 * half}, ${0.55 * length} ${half}, ${0.25 * length} ${0.8 * half}, 0 1.6 c`
