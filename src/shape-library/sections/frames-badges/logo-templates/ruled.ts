import { band, disc, type Piece, S, twin } from '../../../drawing'

export const ring = (radius = S): Piece => disc(radius, 32).curved()

/** The usual edge of a template: a band, and a fine line inside it. */
export const ruled = (outline: Piece, gap = 0.09): Piece[] => twin(outline, { outer: 0.1, gap, inner: 0.06 })

export const framed = (outline: Piece): Piece => band(0.1, outline)
