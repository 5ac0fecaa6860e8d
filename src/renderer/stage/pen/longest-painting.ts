/** Longer the window must not be kept from answering: what is left then is painted in the next frame. */
export const LONGEST_PAINTING_MS = 40
