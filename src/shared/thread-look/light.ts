// The light comes from the upper left and from above; the eye looks straight down.

const unit = (x: number, y: number, z: number) => {
  const length = Math.hypot(x, y, z)
  return { x: x / length, y: y / length, z: z / length }
}

export const LIGHT = unit(-0.46, -0.56, 0.72)
/** Halfway between the light and the eye: a surface that faces this way shines. */
export const SHINE = unit(LIGHT.x, LIGHT.y, LIGHT.z + 1)
