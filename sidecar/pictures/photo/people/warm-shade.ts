/**
 * How much of a shade each channel of light gets: red less and blue more. Shade on skin is warm, and with grey ones the thread of a wall
 * would come nearest.
 */
export const WARM_SHADE = [0.7, 1, 1.3]
