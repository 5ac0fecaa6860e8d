import { type Box, pointsBox } from '../geometry/box'
import { remembered } from '../remembered'
import type { Shape } from './shape'

/** Round the nodes of an object; a curve may reach a little farther. */
export const nodesBox = remembered(({ points }: Shape): Box | null => pointsBox(points))
