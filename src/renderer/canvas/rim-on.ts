import { isDarkGround } from '../../shared/thread-look/rim'

/**
 * Half of a rim is seen round its object. Dark letters need enough to be read by, as if they lay on light cloth. Where rims
 * cross, see-through ones would be brighter, and to draw all as one line takes many times as long.
 */
const ON_DARK = { colour: '#96979b', width: 6 }
const ON_LIGHT = { colour: '#87888c', width: 3 }

/** What sets objects off from a ground of nearly their colour. */
export const rimOn = (ground: string) => (isDarkGround(ground) ? ON_DARK : ON_LIGHT)
