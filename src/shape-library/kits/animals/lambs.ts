// Lambs: all wool, with a bare face that looks out of the picture between two ears. They stand on the line y = 0.
import { both, crease, dot, fused, half, k, layered, type Piece } from '../../drawing'
import { pompom } from './wool'

/** About the middle between its eyes. */
const LAMB_FACE = fused(
  half`0 -12, 8 -11, 12 -7 c, 20 -11, 30 -8, 34 0 c, 26 5, 13 3 c, 12 11, 8 18, 0 20`,
  pompom(13, 8, 7).at(0, -13),
).holed(both(dot(6, 1, 2.2, 2.7)), k`-3.6 10 c, 3.6 10 c, 0 14.4 c`)

interface Pose {
  /** The middle of its face. */
  readonly x: number
  readonly y: number
  readonly degrees?: number
  readonly creases?: Piece
}

/** Puts the head on a body, whose wool goes on over the forehead. */
export const woollyLamb = (
  { x, y, degrees = 0, creases }: Pose,
  ...body: readonly (Piece | Piece[])[]
): Piece[] => {
  const fleece = fused(pompom(13, 14, 8).at(x - 9, y + 8), ...body)
  return layered([LAMB_FACE.at(x, y, degrees), creases ? fleece.holed(creases) : fleece], { gap: 4.3 })
}

const LEG = k`-5 -27, 5 -27, 3.8 -14, 3.6 -7, 5.4 0 c, -4.4 0 c, -3.8 -8`

export const lamb = (): Piece[] =>
  woollyLamb(
    { x: 31, y: -62 },
    pompom(33, 20, 11).at(-6, -39),
    [19, 5, -17, -31].map((x) => LEG.at(x, 0)),
    k`-34 -46, -44 -50, -49 -42, -47 -32, -42 -28, -36 -34`,
  )

/** A foreleg lies before it, the others under its wool. */
export const lambAtRest = (): Piece[] =>
  woollyLamb(
    { x: 30, y: -46, creases: crease(k`34 -7, 18 -7.4, 5 -12, -1 -20`, 4) },
    k`-40 0 c, -44 -8, -40 -16, 20 -16, 34 -12, 46 -11, 50 -5, 48 0 c`,
    pompom(38, 20, 12).at(-8, -21),
  )
