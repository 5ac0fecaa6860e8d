import type { Shape } from '../document/shape'
import { type Box, pointsBox } from '../geometry/box'
import { sewnOutline } from '../outlines/shape-outline'
import { remembered } from '../remembered'

/** Where an object is sewn; null when it isn't. */
export const shapeBox = remembered((shape: Shape): Box | null => pointsBox(sewnOutline(shape)))
