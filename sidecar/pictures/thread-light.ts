// How bright thread is at each place of its surface. It is round and twisted from plies, lies in some direction on the
// cloth, and the light comes from the upper left.

/** Steps in which the surface is told: directions of the thread, places across it, and places along a turn. */
export const DIRECTIONS = 64
export const ACROSS = 16
export const TURN = 8

const LIGHT = { x: -0.42, y: -0.52, z: 0.74 }
/** Halfway between the light and the eye above the cloth: thread that lies across it shines. */
const SHINE = { x: -0.5, y: -0.62 }

export interface ThreadLight {
  /** For each place, the share of the thread's own colour that is seen. */
  body: Float32Array
  /** And the white that lies on it, 0 to 255. */
  gloss: Float32Array
}

/** `twist` is how far the plies stand out, from 0. */
export function threadLight(twist: number): ThreadLight {
  const body = new Float32Array(DIRECTIONS * ACROSS * TURN)
  const gloss = new Float32Array(body.length)
  for (let place = 0; place < body.length; place++) {
    const direction = (2 * Math.PI * Math.floor(place / (ACROSS * TURN))) / DIRECTIONS
    const side = ((2 * (Math.floor(place / TURN) % ACROSS) + 1) / ACROSS - 1) * 0.96
    const turn = (2 * Math.PI * (place % TURN)) / TURN
    const [alongX, alongY] = [Math.cos(direction), Math.sin(direction)]

    const up = Math.sqrt(1 - side * side)
    // The plies run aslant round the thread and tilt its surface to and fro.
    const ply = twist * Math.sin(turn + side * 1.6)
    const lit = up * LIGHT.z + side * (alongX * LIGHT.y - alongY * LIGHT.x) + ply
    const across = 1 - (alongX * SHINE.x + alongY * SHINE.y) ** 2
    body[place] = 0.4 + 0.72 * Math.max(0, lit)
    gloss[place] = 255 * across ** 3 * up ** 6 * (0.3 + ply)
  }
  return { body, gloss }
}

/** The first place of the tables for thread that lies this way. */
export const directionPlace = (alongX: number, alongY: number) => {
  const direction = Math.round((Math.atan2(alongY, alongX) * DIRECTIONS) / (2 * Math.PI))
  return ((direction + DIRECTIONS) % DIRECTIONS) * ACROSS * TURN
}
