import { UNITS_PER_MM } from '../geometry/units'

/** How wide thread lies on the cloth. */
export const THREAD_WIDTH_MM = 0.38

/** The same in document units. Borders are sewn over an edge and stand out a little. */
export const THREAD_WIDTH_BODY = THREAD_WIDTH_MM * UNITS_PER_MM
export const THREAD_WIDTH_BORDER = 4.4

/** How far apart rows of thread may lie until the eye sees cloth between them, in document units. */
export const THREAD_COVER = 4
