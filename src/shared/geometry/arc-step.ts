import { degrees } from './angle'

/** How far the steps of an arc may run beside its circle, in document units, and how far each may turn. */
const TOLERANCE = 0.05
const LARGEST_STEP_DEG = 15

/** By how much each step of an arc may turn, in degrees, so that nobody sees it is made of steps. */
export const arcStepDeg = (radius: number): number =>
  Math.min(LARGEST_STEP_DEG, 2 * degrees(Math.acos(Math.max(0, 1 - TOLERANCE / radius))))
