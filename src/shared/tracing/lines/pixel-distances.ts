// How far pixels are from one another's areas, in time that grows with the picture alone.

/** Steps across a corner count as 7/5 of a pixel: whole numbers are quick. */
export const STRAIGHT = 5
const ACROSS = 7
/** Nearly as much as a cell of the answer holds. */
const FAR = 60_000

/** How far each pixel is from the nearest one that has this value, in fifths of a pixel. */
export function distances(width: number, mask: Uint8Array, value: 0 | 1): Uint16Array {
  const far = new Uint16Array(mask.length)
  const end = mask.length - width - 1
  for (let pixel = 0; pixel < mask.length; pixel++) far[pixel] = mask[pixel] === value ? 0 : FAR
  for (const [first, step] of [
    [width + 1, 1],
    [end - 1, -1],
  ]) {
    const row = step * width
    for (let pixel = first; pixel > width && pixel < end; pixel += step) {
      let least = far[pixel]
      if (least === 0) continue
      least = Math.min(least, far[pixel - step] + STRAIGHT, far[pixel - row] + STRAIGHT)
      far[pixel] = Math.min(least, far[pixel - row - 1] + ACROSS, far[pixel - row + 1] + ACROSS)
    }
  }
  return far
}
