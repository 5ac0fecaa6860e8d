// Doughnuts, biscuits and macarons.
import {
  arc,
  behind,
  box,
  corner,
  disc,
  fringe,
  fused,
  half,
  k,
  layered,
  type Piece,
  spot,
  stroke,
  together,
} from '../../../drawing'
import { foodPen } from '../../../kits/pens'
import { drips, drum, poured, roundEdge } from '../../../kits/sweets'

const { dot } = foodPen

/** A sugar sprinkle or a chip of nut, as a hole. */
export const crumb = (x: number, y: number, degrees: number, length = 7): Piece =>
  stroke(2.8, k`${-length / 2} 0, ${length / 2} 0`).at(x, y, degrees)

/** Takes a bite out of all pieces; its teeth are discs that overlap. */
export const bitten = (
  pieces: readonly Piece[],
  ...teeth: readonly (readonly [x: number, y: number, radius: number])[]
): Piece[] => {
  // The teeth are fused first, so a piece is cut by one outline. behind() returns a list, hence
  // flatMap: the number of pieces can change, and callers shouldn't count on positions in the
  // result.
  const bite = fused(teeth.map(([x, y, radius]) => disc(radius).at(x, y)))
  return pieces.flatMap((piece) => behind(piece, [bite], { gap: 0.2 }))
}

const doughnut = (...sprinkles: readonly Piece[]): Piece[] => {
  const edge = drips(49, roundEdge(50, 21), [
    [33, 8, 4.4],
    [13, 11, 4.6],
    [-9, 7, 4.4],
    [-30, 10, 4.6],
  ])
  // The icing is moved into place before it is pierced, so the crumbs are given in the coordinates
  // of the finished drawing. They have to miss the middle hole, which spans x from -14 to 14 and y
  // from -48.4 to -35.6.
  return layered([
    poured(53.5, 27.5, edge, 4)
      .at(0, -41)
      .holed(dot(0, -42, 14, 6.4), sprinkles),
    drum(52, -40, -26, 26),
  ])
}

export const sprinkledDoughnut = (): Piece[] =>
  doughnut(
    crumb(-30, -50, 30),
    crumb(-14, -59, -40),
    crumb(16, -58, 60),
    crumb(33, -47, -20),
    crumb(-36, -32, -70),
    crumb(24, -31, 25),
    crumb(-4, -28, 80),
  )

/**
 * Neighbouring teeth are about 16 apart with radii of 12 to 13, so they overlap and leave no crust
 * between them.
 */
export const bittenDoughnut = (): Piece[] => bitten(doughnut(), [52, -53, 12.5], [55, -37, 13], [50, -21, 12])

export const doughnutStack = (): Piece[] => {
  // Here the hole is cut before the move, so it is given relative to the icing: -2.5 on the top
  // doughnut ends at -52 - 25 - 2.5 = -79.5. Only that one gets a hole, as the others are covered.
  const iced = (x: number, y: number, drops: Parameters<typeof drips>[2], ...hole: readonly Piece[]) => [
    poured(45.5, 12.5, drips(41, roundEdge(42, 9, 2), drops))
      .holed(hole)
      .at(x, y - 25),
    drum(44, -24, -10, 11).at(x, y),
  ]
  // All six pieces go flat into one list, top doughnut first, so each doughnut is also layered
  // against the ones below it.
  return layered([
    ...iced(
      4,
      -52,
      [
        [28, 4.5, 4],
        [6, 5, 4.2],
        [-16, 4.5, 4],
        [-32, 5, 4],
      ],
      dot(0, -2.5, 10, 3.4),
    ),
    ...iced(-5, -26, [
      [22, 5, 4.2],
      [0, 4.5, 4],
      [-22, 5, 4.2],
    ]),
    ...iced(3, 0, [
      [30, 4.5, 4],
      [8, 5, 4.2],
      [-14, 4.5, 4],
      [-32, 5, 4],
    ]),
  ])
}

export const chocolateChipCookie = (): Piece => {
  // The rim leaves 70 degrees open at the upper right for the bite. Nodes 0 and 20 are its two
  // ends, made corners so the bite starts sharply; the 20 must follow the arc's step count.
  const rim = [...arc(47, -12, 278, 20)].map((node, i) => (i % 20 === 0 ? corner(node) : node))
  const chip = (x: number, y: number, size: number, degrees: number) =>
    k`-4.2 2.6 c, 0.4 -4.4 c, 4.4 2.2 c`.at(x, y, degrees, size)
  return k`${rim}, 13 -36, 22.5 -36.5 c, 27 -27, 36 -25 c, 38.5 -16`.holed(
    chip(-22, -20, 1.2, 10),
    chip(6, -22, 1, -25),
    chip(-26, 12, 1.1, 40),
    chip(4, 8, 1.2, -10),
    chip(26, 20, 1, 30),
    chip(-6, 32, 1, 75),
    chip(28, -6, 0.95, 60),
  )
}

export const icedCookie = (): Piece[] => {
  // The cosine's size repeats after 6 steps of 10 degrees, which gives six petals. At i = 3, 9, 15
  // and so on it is zero: the notch between two petals, kept sharp by a corner. The biscuit thus
  // runs from 34 at a notch to 34 + 12 = 46 at a tip, and the icing from 24.5 to 34.
  const flower = (radius: number, lobe: number) =>
    k`${Array.from({ length: 36 }, (_, i) => {
      const node = spot(radius + lobe * Math.abs(Math.cos((Math.PI * i) / 6)), 10 * i - 60)
      return i % 6 === 3 ? corner(node) : node
    })}`.at(0, -46)
  return layered([flower(24.5, 9.5).holed(dot(0, -46, 7)), flower(34, 12)])
}

export const sandwichCookie = (): Piece[] => {
  const pricks = [0, 45, 90, 135, 180, 225, 270, 315].map((turn) => {
    // Halving y flattens the ring to the slant of the biscuit's top: turn 90 gives (0, 28) and
    // lands at y = -26.
    const { x, y } = spot(28, turn)
    return dot(x, y / 2 - 40, 2.8, 2.2)
  })
  return bitten(
    layered([drum(45, -40, -33, 23).holed(pricks), drum(45.5, -33, -23, 23), drum(45, -23, -16, 23)]),
    [38, -62, 12],
    [49, -48, 12.5],
    [52, -32, 12],
  )
}

/** Two shells on ruffled feet with their filling, about the middle. */
export const macaron = (): Piece[] => {
  // Runs from right to left, because it continues the shell's outline from its right end back to
  // its start.
  const feet = fringe(k`46 -9.4, -46 -9.4`, 9, 3, { style: 'soft' })
  const shell = k`-46 -9.4 c, -46.6 -13, -43 -14 c, -42 -26, -28 -34, 0 -37, 28 -34, 42 -26, 43 -14 c,
    46.6 -13, 46 -9.4 c, ${feet}`
  // The lower shell is the upper one flipped over y = 0, so the filling must stay centred there.
  return [shell, box(-40, -3.2, 40, 3.2, 2.4), shell.flipped()]
}

/**
 * A macaron is 74 high, at 0.78 about 57.7. Steps of 60.5 leave nearly 3 between them, which
 * matters as nothing here is layered.
 */
export const macaronStack = (): Piece[] => [
  ...together(macaron(), 4, -121, 5, 0.78),
  ...together(macaron(), -5, -60.5, -4, 0.78),
  ...together(macaron(), 2, 0, 1, 0.78),
]

export const cookieJar = (): Piece[] => {
  // The one-point paths serve only as a short way to write the three chip positions.
  const cookie = (x: number, y: number, degrees: number) =>
    drum(25, -3, 3, 8)
      .holed(
        ...[k`-11 -4`, k`4 -6.5`, k`12 -2.5`].map(({ nodes: [at] }) =>
          k`-2.6 1.4 c, 2.6 1.4 c, 0 -2.2 c`.at(at.x, at.y),
        ),
      )
      .at(x, y, degrees)
  // The jar is a wall, about 5.4 thick, around a hole. The biscuits lie wholly inside that hole,
  // so they are layered only among themselves.
  return [
    fused(k`-32 -89.5 c, 32 -89.5 c, 30 -98.5 c, -30 -98.5 c`, disc(6.5).at(0, -104)),
    half`0 -86, 28 -86 c, 29.5 -82, 38 -74, 41 -62, 41.2 -37, 41 -12, 38 -3, 30 0 c, 0 0`.holed(
      half`0 -77.5, 25 -77.5, 32.5 -70, 35.6 -60, 35.8 -37, 35.6 -14, 33 -8, 25 -5.5, 0 -5.5`,
    ),
    ...layered([cookie(-3, -56, -9), cookie(3, -37.4, 8), cookie(-2, -19.6, -4)]),
  ]
}
