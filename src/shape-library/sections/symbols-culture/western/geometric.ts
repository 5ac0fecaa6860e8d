// Straight edges and windows.
import { behind, both, k, lowPoly, type Piece, paned, places, rect, strip } from '../../../drawing'

export const angularHorseshoe = (): Piece => {
  const nails = k`30 -21, 31.4 -2, 21 16`.nodes.map(({ x, y }, i) =>
    rect(3.2, 1.7).at(x, y, [104, 90, 126][i]),
  )
  return paned(strip(14, k`-27 -38, -33 -8, -25 19, 0 35, 25 19, 33 -8, 27 -38`), both(nails))
}

export const angularBoot = (): Piece =>
  lowPoly(
    places`A -20 -62, B -3 -53, C 14 -62, D 13 -18, E 30 -6, F 54 5, G 48 13, H 12 13, I 2 8, J -2 20, K -17 20, L -19 4,
      M -15 -16, X -2 -32`,
    'A B C D E F G H I J K L M',
    'C D X, D M X, M A X, M D I L, D E H I, E F G H',
    { rim: 3.8, wall: 3.4, sharpest: 24 },
  )

export const angularHat = (): Piece => {
  const right = places`R1 12 -46, R2 22 -38, R3 24 -8, R4 40 -8, R5 62 -24, R6 56 -4, R7 28 12, RI 0 0`
  const spots = { ...right, ...places`top 0 -38, foot 0 14, mid 0 -12` }
  const left = Object.fromEntries(
    Object.entries(right).map(([name, { x, y }]) => [name.replace('R', 'L'), { x: -x, y }]),
  )
  return lowPoly(
    { ...spots, ...left },
    'top R1 R2 R3 R4 R5 R6 R7 foot L7 L6 L5 L4 L3 L2 L1',
    ['R', 'L']
      .map((side) =>
        'top X1 mid, X1 X2 X3, X1 X3 mid, X3 X7 mid, mid X7 foot, X3 X4 X7, X4 X6 X7, X4 X5 X6'.replaceAll(
          'X',
          side,
        ),
      )
      .join(', '),
    { rim: 3.2, wall: 2.8, sharpest: 24 },
  )
}

export const angularLonghorn = (): Piece => {
  const right = places`R1 14 -26, R2 40 -25, R3 58 -32, R4 66 -54, R5 72 -30, R6 50 -12, R7 24 -10, R8 22 4, R9 12 18, R10 15 44,
    R11 8 58, RE 11 -8`
  const left = Object.fromEntries(
    Object.entries(right).map(([name, { x, y }]) => [name.replace('R', 'L'), { x: -x, y }]),
  )
  return lowPoly(
    { ...right, ...left, ...places`top 0 -30, mid 0 14, foot 0 58` },
    'top R1 R2 R3 R4 R5 R6 R7 R8 R9 R10 R11 L11 L10 L9 L8 L7 L6 L5 L4 L3 L2 L1',
    ['R', 'L']
      .map((side) =>
        'top X1 mid, X1 X7 mid, X7 X8 X9 mid, mid X9 X10 foot, X1 X2 X7, X2 X6 X7, X2 X3 X6, X3 X5 X6, X3 X4 X5'.replaceAll(
          'X',
          side,
        ),
      )
      .join(', '),
    { rim: 3.2, wall: 2.8, sharpest: 22 },
  )
}

export const angularMesas = (): Piece[] => {
  const edge = (y: number) => Math.sqrt(36 ** 2 - (y - 4) ** 2)
  const stripe = (top: number, foot: number): Piece => {
    const side = [0, 0.25, 0.5, 0.75, 1].map((share) => {
      const y = top + (foot - top) * share
      return { x: edge(y), y }
    })
    return k`${side}, ${side.map(({ x, y }) => ({ x: -x, y })).reverse()}`.at(2, 0).straight()
  }
  const mesas = [
    paned(
      k`-68 40, -58 18, -52 18, -50 -16, -44 -20, -27 -18, -24 18, -18 18, -8 40`,
      k`-45 6, -44 -1,
      -32 -1, -31 6`,
    ),
    paned(k`-4 40, 6 22, 12 22, 14 0, 42 -3, 46 22, 53 22, 68 40`, k`20 16, 21 9, 36 9, 38 16`),
  ]
  const sun = [stripe(-32, -20), stripe(-17, -9), stripe(-6, 4)]
  return [
    ...sun.flatMap((each) => behind(each, mesas, { gap: 2.8 })).map((each) => each.straight()),
    ...mesas,
  ]
}
