// Strips are repeated end to end: a pattern that runs on is cut off upright where it begins anew.
import { behind, box, type Piece } from '../../../drawing'

const FAR = 1000

export const cutOff = (from: number, to: number, ...pieces: readonly (Piece | readonly Piece[])[]): Piece[] =>
  pieces
    .flat()
    .flatMap((piece) =>
      behind(piece, [box(from - FAR, -FAR, from, FAR), box(to, -FAR, to + FAR, FAR)], { gap: 0, least: 4 }),
    )
