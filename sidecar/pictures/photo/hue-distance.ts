import type { Lab } from '../../../src/shared/threads/colour'

/** What another hue counts against another lightness. */
const HUE = 2

/** How far two colours are apart where a wrong hue is worse than a wrong shade. */
export const hueDistance = (one: Lab, other: Lab): number =>
  Math.hypot(one.L - other.L, HUE * (one.a - other.a), HUE * (one.b - other.b))
