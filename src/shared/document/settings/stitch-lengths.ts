// Stitch lengths that objects start with and that settings keep to, in millimetres.

/** Along the rows of a fill. */
export const FILL_STITCH_MM = 3.5
export const FILL_STITCH_LENGTH_MIN_MM = 2
/** A stitch longer than this is split unless the object says otherwise. */
export const DEFAULT_MAX_STITCH_MM = 8
/** Longest stitch for garments. */
export const WEARABLE_MAX_STITCH_MM = 7
/** A shorter step is no proper stitch: one may stand alone at a turn, but several in a row perforate the cloth. */
export const SHORTEST_STITCH_MM = 0.5
/** The longest stitch that every machine sews. */
export const MACHINE_MAX_STITCH_MM = 12.1
