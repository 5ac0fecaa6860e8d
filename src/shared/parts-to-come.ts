// Parts of the application that texts speak of and that are still to be built. Until then other texts stand in for them:
// whoever builds a part takes it from this list, and the texts that stood in from the catalogue.

export type PartToCome = 'guides'

const TO_COME: ReadonlySet<PartToCome> = new Set(['guides'])

export const isToCome = (part: PartToCome): boolean => TO_COME.has(part)
