// Pies and tarts.
import { arc, corner, dot, half, k, layered, type Node, type Piece, placed, star } from '../../../drawing'
import { foodPen } from '../../../kits/pens'

const { slot } = foodPen

export const cherryPie = (): Piece[] => {
  // Even steps give corners on the ellipse and odd steps give plain nodes pushed outwards, 10
  // degrees apart. Because 36 is even, the alternation also holds where the last node meets the
  // first.
  const crimps = Array.from({ length: 36 }, (_, i): Node => {
    const [cos, sin] = [Math.cos((Math.PI * i) / 18), Math.sin((Math.PI * i) / 18)]
    // Dividing by the length of the ellipse's normal makes a bulge stand out by 3.2 whatever its
    // direction. At i = 9, out is 3.2 * 24 = 76.8 and y is 24 + 76.8 / 24 - 36 = -8.8.
    const out = i % 2 ? 3.2 / Math.hypot(cos / 54, sin / 24) : 0
    const node = { x: (54 + out / 54) * cos, y: (24 + out / 24) * sin - 36 }
    return i % 2 ? node : corner(node)
  })
  // The row shift of 0.18 per unit of height matches the slant inside a cell, 0.8 over 4.5, so the
  // lattice strips run straight through all three rows. Change the two together.
  const lattice = [-45.5, -38, -30.5].flatMap((y) =>
    [-29.5, -13.5, 2.5, 18.5].map((x) => k`0 0 c, 11 0 c, 11.8 4.5 c, 0.8 4.5 c`.at(x + 0.18 * (y + 36), y)),
  )
  return layered([
    k`${crimps}`.holed(lattice),
    k`${arc(50, 180, 360, 10, 0, -36, 20)}, 50 -30, ${arc(45, 0, 180, 12, 0, -19, 20)}, -50 -30`,
  ])
}

export const meringueSlice = (): Piece[] => {
  /** The line on which the meringue lies. */
  const base = (x: number) => -30 - (22 * (x + 54)) / 104
  // Heights are taken upwards from the sloping base, which falls from -30 at x = -54 to -52 at x =
  // 50. For peak(-14, 30) the base is -38.5, so the tip lies at -68.5.
  const peak = (x: number, high: number) =>
    k`${x - 11} ${base(x - 11) - 0.56 * high}, ${x - 8} ${base(x) - 0.86 * high}, ${x} ${base(x) - high},
      ${x + 8} ${base(x) - 0.86 * high}, ${x + 10.6} ${base(x + 8) - 0.56 * high}`
  // Takes the height of the peak before it, so that the notch fits that peak's right flank.
  const dip = (x: number, high: number) => k`${x} ${base(x) - 0.4 * high} c`
  // Nothing trims these pieces against one another. The gaps of 3 and 3.4 are written into the
  // offsets from base, which also keep the edges parallel.
  return [
    k`-54 -30 c, ${peak(-38, 20)}, ${dip(-26, 20)}, ${peak(-14, 30)}, ${dip(-2, 30)}, ${peak(10, 27)},
      ${dip(22, 27)}, ${peak(33, 23)}, 45 ${base(45) - 9}, 50 -52 c`,
    k`-54 -27 c, 38.6 ${base(38.6) + 3} c, 38.6 ${base(38.6) + 20} c, -54 -10 c`,
    k`-54 -6.6 c, 42 ${base(42) + 23.4} c, 42 ${base(42) + 3} c, 50 -49 c, 50 -20.5 c, -54 1.5 c`,
  ]
}

/** Strawberries and blueberries in a fluted shell. */
export const fruitTart = (): Piece[] => {
  const seeds = placed(dot(0, 0, 2, 2.8), k`0 -28, -6 -17, 6 -17, 0 -8`)
  const strawberry = half`0 -43, 4 -41, 12 -28, 18 -13, 14 0, 0 4`.holed(seeds)
  const blueberry = dot(0, 0, 11).holed(star(5, 5.6, 2.6).at(0, -2))
  // Earlier entries lie in front: the shell covers the feet of the fruit, and the middle
  // strawberry covers the outer two.
  return layered(
    [
      k`-68 -30 c, 0 -31, 68 -30 c, 67 -22 c, 57 0 c, -57 0 c, -67 -22 c`.holed(
        [-40, -20, 0, 20, 40].map((x) => slot(k`${x} -5, ${1.1 * x} -21`, 3.4)),
      ),
      [blueberry.at(-23, -42), blueberry.at(23, -42)],
      strawberry.at(0, -32, 0, 1.16),
      [strawberry.at(-45, -28, -10), strawberry.at(45, -28, 10)],
    ],
    { gap: 3, dropsCutHoles: true },
  )
}
