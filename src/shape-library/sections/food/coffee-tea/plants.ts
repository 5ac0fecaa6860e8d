// Coffee and tea as they grow, and roasted beans.
import { disc, fused, grownTogether, k, layered, type Piece, placed, stroke, taper } from '../../../drawing'
import { leaf } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'

const { slot, dot } = foodPen

/** Its right end is fuller than its left, and it is flatter below. */
const bean = (scale: number): Piece =>
  k`${Array.from({ length: 20 }, (_, i) => {
    const [cos, sin] = [Math.cos((Math.PI * i) / 10), Math.sin((Math.PI * i) / 10)]
    return { x: 36 * cos, y: 25 * sin * (1 + 0.16 * cos) * (sin > 0 ? 0.86 : 1) }
  })}`
    .holed(slot(k`-25 4, -12 -1, 0 0, 12 1.5, 25 -3.5`, Math.max(3.4 / scale, 3.23)))
    .scaled(scale)

/**
 * The crease is widened before scaling so that it ends up at least 3.4 wide. At 1.2 the lower
 * bound of 3.23 applies and gives 3.23 * 1.2 = 3.88.
 */
export const coffeeBean = (): Piece => bean(1.2).at(0, -40, -32)

/**
 * At 0.86 the crease is cut 3.4 / 0.86 = 3.95 wide and shrinks back to 3.4.
 */
export const coffeeBeans = (): Piece[] =>
  layered([bean(0.86).at(-14, -24, 20), bean(0.86).at(20, -30, -40), bean(0.86).at(-2, -66, 70)])

const RIB = [0.18, 0.74] as const

export const coffeeSprig = (): Piece => {
  // These points serve twice, for the fruits and for the small holes 3.4 below their middles, so
  // moving one moves both.
  const cherries = k`-13 -12, -27 -6, -17 3, -3 0`
  // Two leaves share the joint at 6 -48, which is also a point of the branch. Move it in all three
  // places.
  const leaves = [
    leaf(42, 12.5, 4, RIB).at(6, -48, -44),
    leaf(40, 12, -4, RIB).at(6, -48, 112),
    leaf(32, 9.5, 2, RIB).at(34, -76, 42),
  ]
  const branch = stroke(3.8, k`-16 -12, -10 -26, 6 -48, 36 -78`, 'butt')
  return grownTogether(fused(branch, placed(disc(8.6), cherries)), leaves)
    .holed([...cherries].map(({ x, y }) => dot(x, y + 3.4, 2)))
    .turned(6, 0, -40)
}

/**
 * The leaves are attached at heights the stem passes through: -40, -60 and just below its tip at
 * -81.
 */
export const teaSprig = (): Piece =>
  grownTogether(stroke(taper(4, 3.2), k`-4 0, -1 -40, 2 -60, 4 -81`, 'butt'), [
    leaf(50, 15, 6, RIB).at(0, -40, -62),
    leaf(46, 14, -6, RIB).at(2, -60, 66),
    leaf(34, 7, 0, false).at(4, -80, 6),
  ])
