// Lambs look to the right and stand on the line y = 0.
import { dot, k, type Piece } from '../../drawing'
import { wool } from './wool'

/** About its eye: an ear that hangs behind, a tuft, and a short face. */
export const LAMB_HEAD = k`-14 -2 c, -20 0, -29 3 c, -31 -6, -24 -12, -13 -11 c, -13 -18, -8 -23, -1 -23, 5 -20,
  7 -13 c, 11 -7, 14 -1, 18 4 c, 18 11, 12 14, 4 13, -5 13`

const LEG = k`4.4 -22, 3.5 -8, 4.8 0 c, -4 0 c, -3.3 -8, -4 -21`

/** All four, with the belly between them. */
export const LAMB_LEGS = k`${LEG.at(16, 0).nodes.slice(1)}, ${LEG.at(3, 0).nodes.slice(1, 5)},
  -1 -19, -6 -18, -11 -19, ${LEG.at(-17, 0).nodes.slice(1)}, ${LEG.at(-31, 0).nodes.slice(1)}`

/** The rump, with its tail. */
export const LAMB_RUMP = k`-37 -24 c, -42 -18, -47 -20, -48 -28, -45 -36, -39 -40 c`

export const lamb = (): Piece =>
  k`${LAMB_LEGS}, ${LAMB_RUMP}, ${wool(k`-39 -40, -29 -47, -12 -48, 6 -48, 18 -54`, 4, 3.6).nodes.slice(1)},
    ${LAMB_HEAD.at(33.5, -60)}, ${wool(k`27 -43, 26 -32, 20 -20`, 2, 3)}`.holed(dot(34, -60, 2.4))
