// The English catalogue: the reference for the other languages, and what they fall back to.

export const en = {}
